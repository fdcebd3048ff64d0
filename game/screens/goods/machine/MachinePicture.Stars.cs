namespace form;

/// <summary>The three drums, and the capsule that comes when they stand.</summary>
internal sealed partial class MachinePicture
{
    private const int DRUMS = 3, SYMBOL = 38;

    private const int PAPERS = 90;

    private const int STAR = 0, CAPSULE_FRAMES = 10;

    /// <summary>Frames of a capsule: it pushes the door's cloth aside, jumps up, wobbles, and opens.</summary>
    private const int DOOR = 8, JUMP = 22, WOBBLE = 34, OPEN = 44;

    private static readonly int[][] papers_ = [Palette.Shu, Palette.Amber, Palette.Teal, Palette.Sakura, Palette.Leaf];

    private readonly PrizeName won_ = new();

    /// <summary>Frames since the stars woke, and until the last of them stands; since the prize came, or -1.</summary>
    private int turned_, turnFrames_, prize_ = -1;
    private int stars_;
    private bool turnsStars_;

    /// <summary>For how many frames the player has seen what was in the capsule; negative before it opens.</summary>
    public int PrizeSeenFor => prize_ - OPEN;

    private bool IsPrizeSeen => prize_ >= 0;

    /// <summary>The drums know where they will stand, and stop one by one.</summary>
    public void WakeStars((int Stars, int Frames) outcome)
    {
        (stars_, turnFrames_, turned_, turnsStars_) = (outcome.Stars, outcome.Frames, 0, true);
        Speak("しーっ。星がめざめるよ。", Pose.Points);
    }

    public void BringPrize()
    {
        (turnsStars_, prize_) = (false, 0);
        Speak(stars_ switch { 0 => "一つ星。腹はふくれるさ。", 1 => "二つ星！　いい指だねえ。", _ => "三つ星！！　婆も腰がぬけた！" }, Pose.Speaks);
    }

    public void TakePrize() => prize_ = -1;

    private void StepStars()
    {
        if (turnsStars_)
        {
            turned_++;
            for (int drum = 0; drum < DRUMS - 1; drum++)
            {
                if (turned_ == StopOf(drum))
                {
                    Hub.PlaySe(RESSND_SE_GACHA_ROULETTE_STOP);
                }
            }
            pose_ = turned_ > StopOf(1) ? Pose.HoldsBreath : pose_;
        }
        if (prize_ >= 0)
        {
            prize_++;
            switch (prize_)
            {
                case DOOR: Hub.PlaySe(RESSND_SE_GACHA_CAPSULE_FALL); break;
                case WOBBLE: Hub.PlaySe(RESSND_SE_GACHA_CAPSULE_OPEN); break;
                case OPEN when stars_ == 2: Hub.PlaySe(RESSND_SE_KIRAN_2); break;
            }
        }
    }

    private int StopOf(int drum) => turnFrames_ * (drum + 2) / (DRUMS + 1);

    private void DrawDrums(Area scene)
    {
        for (int drum = 0; drum < DRUMS; drum++)
        {
            var window = scene.At(239 + 57 * drum, 43, 49, 38);
            window.Clip();
            // What is left of the way grows with the square of the time that is left.
            int rest = turnsStars_ ? Math.Max(StopOf(drum) - turned_, 0) : 0, way = rest * rest * 3 / 10;
            for (int symbol = way / SYMBOL - 1; symbol <= way / SYMBOL + 2; symbol++)
            {
                Put(window, RESGACHA_DRUM, 24, 19 - way + symbol * SYMBOL, SymbolOf(drum, symbol));
            }
            Put(window, RESGACHA_DRUM_SHADE, 0, 0);
            window.G.PopClip();
        }
    }

    /// <summary>The first drum has a star on every face, the others on every second one; face 0 is the one that stops in the middle.</summary>
    private int SymbolOf(int drum, int face)
    {
        int stars = turnsStars_ || prize_ >= 0 ? stars_ : machine_.Stars;
        bool isStar = drum == 0 || drum <= stars == (face % 2 == 0);
        return isStar ? STAR : 1 + (face / 2 + drum & 1);
    }

    /// <summary>Draws the capsule, and what was in it.</summary>
    /// <param name="view">The whole view, which grows a little darker.</param>
    public void DrawPrize(Area scene, Area view)
    {
        if (!IsPrizeSeen || machine_.Prize is not { } prize)
        {
            return;
        }
        if (prize_ < DOOR)
        {
            return;
        }
        var g = view.G;
        Lib.FillAlpha(g, true, Palette.Indigo[0], view.X, view.Y, view.Width, view.Height, Math.Min((prize_ - DOOR) * 6, 80));
        if (stars_ == 2 && prize_ >= OPEN)
        {
            DrawPaperRain(view);
        }
        int x = Graph.Easing(234, 320, JUMP - DOOR, prize_ - DOOR, 80), y = Graph.Easing(326, 190, JUMP - DOOR, prize_ - DOOR, 100);
        int shake = prize_ is > JUMP and < WOBBLE ? prize_ / 2 % 2 * 2 - 1 : 0, open = Math.Clamp(prize_ - WOBBLE, 0, CAPSULE_FRAMES - 1);
        if (prize_ >= WOBBLE)
        {
            Double(scene, 320, 178, RESGACHA_BURST, -40, -40, frame_ / 4 % 2);
        }
        if (open < CAPSULE_FRAMES - 1)
        {
            Double(scene, x + shake, y, RESGACHA_SEB_CAPSULE, 0, 14, stars_ * CAPSULE_FRAMES + open);
        }
        if (prize_ >= OPEN)
        {
            DrawOpened(scene, prize);
        }
    }

    /// <summary>Granny's cat must have prepared it.</summary>
    private void DrawPaperRain(Area view)
    {
        for (int i = 0; i < PAPERS; i++)
        {
            int x = (i * 197 + prize_ / 3 % 5) % view.Width, y = (prize_ - OPEN) * (3 + i % 3) - i * 61 % view.Height;
            if (y is > 0 && y < view.Height)
            {
                view.At(x, y, 3, 2).Fill(papers_[i % papers_.Length][3]);
            }
        }
    }

    private void Double(Area scene, int x, int y, int picture, int dx, int dy, int frame)
    {
        Lib.BeginDouble(scene.G, scene.X + x, scene.Y + y);
        Pictures.DrawSeb(scene.G, dx, dy, picture, frame);
        Lib.EndScale(scene.G);
    }

    private void DrawOpened(Area scene, int[] prize)
    {
        int hop = Math.Max(0, 6 - Math.Abs(prize_ - OPEN - 6));
        PrizePicture.Draw(scene.At(296, 150 - hop, 48, 48), prize);
        bool isPlan = prize is [Get.TYPE_MAP_CHIP, var building, ..] && Hub.chipModelList_[building].IsPlan;
        var label = scene.At(234, 214, 172, isPlan ? 56 : 42);
        label.Frame();
        label = label.Inset(8, 7, 8, 6);
        if (isPlan)
        {
            label.Bottom(14, out label).Centred("建築可能になりました", Palette.Leaf[1]);
        }
        for (int star = 0; star <= stars_; star++)
        {
            label.At(label.Width / 2 - 7 * (stars_ + 1) + 14 * star, 0, 14, 14).Icon(Icon.Star);
        }
        label.Bottom(14).Centred(won_.Of(prize), letters: Letters.Bold);
    }
}
