namespace form;

/// <summary>The festival's ground: a drum in the middle, four stalls, and everybody who strolls, queues, eats and dances there.</summary>
internal sealed partial class FestivalScene(Fes festival, FestivalPictures pictures)
{
    /// <summary>How high the ground is from the stars to the heads at its lower edge.</summary>
    public const int HEIGHT = 272;

    /// <summary>The middles of the stalls, and of the tower between them.</summary>
    private static readonly int[] stalls_ = [56, 165, 308, 382];

    private const int TOWER = 235;

    /// <summary>Steps of an hour of the sky, and how much later each lower layer changes.</summary>
    private const int HOUR = 1200, LATER = 60;

    /// <summary>When a town has the light of the sky by day, in the evening and at night: a festival has hours of its own.</summary>
    private static readonly int[] minutes_ = [16 * 60, 17 * 60 + 36, 19 * 60];

    private const int LANTERNS = 8, FRAMES = 20, BEAT = 10;

    private readonly Fireworks fireworks_ = new();
    private readonly int[] hours_ = new int[6];

    /// <summary>Frames of the music that have been heard: who beats the drum and who dances keeps time with it.</summary>
    private int heard_;

    private int tick_, sold_ = festival.stores_.Get(0).saleCount_;

    /// <summary>Where the ground's 0, 0 is in the view.</summary>
    private (int X, int Y) corner_;

    /// <summary>The right edge of what is seen.</summary>
    private int right_;

    /// <summary>How far people and lanterns go: to the ground's edges, or to the view's where it is wider.</summary>
    private (int Left, int Right) reach_ = (0, FestivalPictures.WIDTH);

    /// <summary>The stall under the mouse, or -1.</summary>
    private int pointed_ = -1;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The light of the town beside it, which changes for as long as one layer after the other does.</summary>
    public int Light
    {
        get
        {
            int hour = hours_[0], from = minutes_[Math.Max(hour - 1, 0)], length = LATER * hours_.Length;
            return AppData.GetSmoothColor(from + (minutes_[hour] - from) * Math.Clamp(festival.time_ - HOUR * hour, 0, length) / length);
        }
    }

    private bool IsSnowy => festival.GetModel().IsSnowy;

    private bool IsNight => hours_[0] == FestivalPictures.NIGHT;

    /// <summary>The drum sounds twice as often in a frenzy.</summary>
    private int Beat => heard_ / (festival.IsFrenzy() ? BEAT / 2 : BEAT);

    /// <summary>Moves what moves by itself; the guests follow the festival.</summary>
    public void Step()
    {
        tick_++;
        heard_ = float.IsNaN(Hub.MusicTime) ? tick_ : (int)(Hub.MusicTime * FRAMES);
        for (int layer = 0; layer < hours_.Length; layer++)
        {
            hours_[layer] = Math.Clamp((festival.time_ - LATER * layer) / HOUR, FestivalPictures.DAY, FestivalPictures.NIGHT);
        }
        PlaySounds();
        MoveGuests();
        if (fireworks_.Step(IsNight && festival.processStep_ == Fes.PRO_FES, festival.IsFrenzy()))
        {
            Hub.PlaySe(RESSND_SE_FIREWORK);
        }
    }

    /// <summary>Drums as it opens and in a frenzy; a bowl that is eaten at the player's stall rings.</summary>
    private void PlaySounds()
    {
        if (festival.processStep_ != Fes.PRO_FES)
        {
            return;
        }
        if (festival.time_ == 1 || festival.frenzyTime_ == Fes.FRENZY_TIME)
        {
            Hub.PlaySe(RESSND_SE_DRUMROLL);
        }
        else if (festival.stores_.Get(0).saleCount_ > sold_)
        {
            Hub.PlaySe(RESSND_SE_ICON_FLY);
        }
        sold_ = festival.stores_.Get(0).saleCount_;
    }

    /// <summary>How far a strip has glided that shows a part of the ground; it rests now and then.</summary>
    public int Glide(int steps) => (tick_ / 300 * 100 + Math.Clamp(tick_ % 300 - 200, 0, 100)) % Math.Max(steps, 1);

    /// <param name="left">Where the ground begins in the place, which may show more or less than all of it.</param>
    /// <param name="cut">How much of the lower edge isn't seen.</param>
    public void Draw(Area place, int left, int cut = 0)
    {
        var g = place.G;
        right_ = place.X + place.Width;
        reach_ = (Math.Min(-left, 0), Math.Max(place.Width - left, FestivalPictures.WIDTH));
        corner_ = (place.X + left, place.Y + place.Height - HEIGHT + cut);
        place.Clip();
        FestivalPictures.DrawSky(place, hours_[0]);
        // In the end words stand where the fireworks were.
        bool hasFireworks = IsNight && festival.processStep_ != Fes.PRO_END;
        if (hasFireworks)
        {
            fireworks_.DrawGlow(g, corner_.X, corner_.Y);
        }
        pictures.DrawClouds(place, corner_.X, corner_.Y, hours_);
        if (hasFireworks)
        {
            fireworks_.Draw(g, corner_.X, corner_.Y);
        }
        pictures.DrawEarth(place, corner_.X, corner_.Y, hours_[^1], IsSnowy);
        DrawTrees(place);
        DrawTower(g);
        DrawStalls(place);
        DrawFloor(place);
        DrawPoints(g);
        pictures.Repeat(place, RESFES_WATCHERS, corner_.X, corner_.Y + HEIGHT, festival.IsFrenzy() ? Beat % 2 : 0);
        if (IsSnowy)
        {
            SeasonDrift.Draw(g, place, place.X - corner_.X, 0, AppData.WINTER, IsNight ? 100 : 0, tick_);
        }
        DrawWords(g);
        DrawPointed(place);
        g.PopClip();
    }

    private void Put(Graphics g, int picture, int x, int y, int frame = 0) => pictures.Put(g, picture, corner_.X + x, corner_.Y + y, frame);

    /// <summary>Where the view is wider than the festival.</summary>
    private void DrawTrees(Area place)
    {
        const int gap = 38, edge = 26;
        int beside = Math.Max(corner_.X - place.X, 0), look = FestivalPictures.Ground(hours_[^1], IsSnowy);
        for (int x = edge, number = 0; x < beside; x += gap, number++)
        {
            int y = FestivalPictures.HORIZON + 6 + number % 2 * 9;
            Put(place.G, RESFES_TREE, -x, y, look);
            Put(place.G, RESFES_TREE, FestivalPictures.WIDTH + x, y, look);
        }
    }

    private void DrawTower(Graphics g)
    {
        const int foot = FestivalPictures.HORIZON + 3, floor = foot - 67;
        Put(g, RESFES_TOWER, TOWER, foot);
        Put(g, RESFES_DRUM, TOWER, foot - 65 - (heard_ % BEAT < 2 ? 1 : 0));
        Put(g, RESFES_DRUMMER, TOWER - 17, floor, Beat % 2);
        Put(g, RESFES_DRUMMER, TOWER + 18, floor, 3 - Beat % 2);
        HangLanterns(g, TOWER - 34, reach_.Left - 10, 0);
        HangLanterns(g, TOWER + 34, reach_.Right + 10, LANTERNS);
    }

    /// <summary>A string from the tower to the edge. In the evening its lanterns go on one by one.</summary>
    private void HangLanterns(Graphics g, int from, int to, int first)
    {
        const int high = 81, low = 92, sag = 32, points = 60;
        int step = Math.Sign(to - from), begin = from, height = high;
        for (int x = from; x != to; x += step)
        {
            int y = Hang((x - from) / (float)(to - from));
            if (y != height || x + step == to)
            {
                g.FillRect(corner_.X + Math.Min(begin, x), corner_.Y + height, Math.Abs(x - begin) + 1, 1, Palette.Sumi[0]);
                (begin, height) = (x, y);
            }
        }
        for (int i = 0; i < LANTERNS; i++)
        {
            float t = (i + 0.5f) / LANTERNS;
            int number = first == 0 ? LANTERNS - 1 - i : first + i, x = from + (int)((to - from) * t);
            bool isLit = festival.time_ > 3 * HOUR / 2 + points * number / 4 || IsNight;
            Put(g, RESFES_LANTERN, x + (tick_ / 20 + i) % 4 / 3, Hang(t), isLit ? 1 : 0);
        }

        static int Hang(float t) => (int)(high + (low - high) * t + sag * t * (1 - t));
    }

    private void DrawStalls(Area place)
    {
        var g = place.G;
        pointed_ = -1;
        for (int i = 0; i < festival.stores_.Size(); i++)
        {
            var stall = festival.stores_.Get(i);
            pictures.DrawStall(
                g, i, stall.GetRecipe(), Cook(stall, 0), Cook(stall, 1), corner_.X + stalls_[i], corner_.Y + FestivalPictures.FOOT, hours_[1] > FestivalPictures.DAY, false, tick_);
            int width = i == 0 ? 98 : 62;
            if (place.At(corner_.X - place.X + stalls_[i] - width / 2, corner_.Y - place.Y + FestivalPictures.FOOT - 74, width, 74).IsHovered)
            {
                pointed_ = i;
            }
            if (festival.IsFrenzy() && (tick_ / 4 + i) % 3 == 0)
            {
                Put(g, RESFES_SPARKLE, stalls_[i] - 20 + (tick_ / 12 * 17 + 9 * i) % 40, FestivalPictures.FOOT - 64, tick_ / 4 % 2);
            }
        }
        Put(g, RESFES_BANNER, 112, FestivalPictures.FOOT + 8);
    }

    private static Clerk? Cook(Fes.Store stall, int number) => number < stall.clerk_.Size() ? stall.clerk_.Get(number).clerk_ : null;

    /// <summary>Cloth on a rod hides the stalls until all begins, and falls in the end.</summary>
    private void DrawCurtain(Area place)
    {
        const int rod = 94, height = 108, cloth = 190;
        int down = festival.processStep_ switch
        {
            Fes.PRO_READY => festival.subProcess_ == 2 ? Graph.Easing(height, 0, Fes.OPENING_TIME, festival.frame_, 80) : height,
            Fes.PRO_END => Graph.Easing(0, height, Fes.OPENING_TIME, Math.Min(festival.frame_, Fes.OPENING_TIME), 80),
            _ => 0,
        };
        if (down == 0)
        {
            return;
        }
        var area = place.At(0, corner_.Y - place.Y + rod, place.Width, down);
        area.Clip();
        pictures.Repeat(place, RESFES_START_SHUTTER, corner_.X, area.Y + down - cloth, 0, 40);
        for (int mark = 48; mark < FestivalPictures.WIDTH; mark += 82)
        {
            Put(place.G, RESFES_SIGN, mark, rod + down - 40);
        }
        place.G.PopClip();
        area.At(0, -3, area.Width, 5).Fill(Palette.Cedar[0]);
        area.At(0, -2, area.Width, 3).Fill(Palette.Cedar[2]);
        area.At(0, -2, area.Width, 1).Fill(Palette.Cedar[3]);
        if (festival.processStep_ == Fes.PRO_END)
        {
            // A narrow view shows less of the sky, and the ground glides through it.
            pictures.Put(place.G, RESFES_END_FONT, Math.Max(corner_.X + 92, place.X + 58), Math.Max(corner_.Y + 56, place.Y + 16), 0);
        }
    }

    /// <summary>The sponsor tells what begins, letter by letter; in a frenzy everybody shouts.</summary>
    private void DrawWords(Graphics g)
    {
        const int x = 60, y = 236;
        DrawSponsor(g, x, y);
        // Somebody else may have a word before the first letter.
        if (festival.processStep_ == Fes.PRO_READY && festival.subProcess_ == 1 && festival.frame_ / 2 is > 0 and var letters)
        {
            string words = festival.Greeting;
            Say(g, x + 14, y - 34, words[..Math.Min(letters, words.Length)], Letters.Words.StringWidth(words));
        }
        else if (festival.IsFrenzy() && tick_ % 40 < 28)
        {
            string shout = MyFormBase.LT("わっしょい！");
            Say(g, TOWER - 62, 76, shout, Letters.Words.StringWidth(shout));
        }
    }

    /// <summary>He walks off as the curtain rises.</summary>
    private void DrawSponsor(Graphics g, int x, int y)
    {
        const int pace = 3;
        int walked = festival.processStep_ != Fes.PRO_READY ? Fes.OPENING_TIME + festival.time_ : festival.subProcess_ == 2 ? festival.frame_ : 0;
        x -= pace * walked;
        if (x > reach_.Left - 16)
        {
            var sponsor = Hub.customerList_[festival.GetModel().sponsor_];
            int pose = walked > 0 ? sponsor.GetWalkSebHead() + 2 : RESBODY_SEB_WAIT_DOWN;
            sponsor.Draw(g, corner_.X + x, corner_.Y + y, pose, walked % Hub.resBody_.seb[pose].GetMaxFrame(), null);
        }
    }

    private void Say(Graphics g, int x, int y, string words, int width)
    {
        var balloon = new Area(null, g, Math.Max(Math.Min(corner_.X + x, right_ - width - 14), 1), corner_.Y + y, width + 12, 17);
        balloon.Plate(Palette.Indigo[1], Palette.Cream[4]);
        balloon.Inset(6, 0, 4, 0).Text(words);
    }

    /// <summary>Whose stall it is, its bowl, how many were sold and how many wait.</summary>
    private void DrawPointed(Area place)
    {
        if (pointed_ < 0 || festival.stores_.Get(pointed_) is not { } stall || stall.GetModel() is not { } owner)
        {
            return;
        }
        const int width = 118, height = 46;
        int x = Math.Max(Math.Min(corner_.X - place.X + stalls_[pointed_] - width / 2, place.Width - width - 2), 2);
        var card = place.At(x, corner_.Y - place.Y + 62, width, height);
        card.Plate(Palette.Indigo[1], Palette.Cream[4]);
        card = card.Inset(4, 2, 4, 2);
        card.Top(14, out card).Centred(owner.friendInfo_?.name_ ?? "わたしの屋台", letters: Letters.Bold);
        card.Top(13, out card).Centred(stall.GetRecipe()?.name_ ?? "");
        var line = card.Column(0, 2);
        line.Left(16, out line).Icon(Icon.Bowl);
        line.Text(Area.Figure(stall.saleCount_), letters: Letters.Figures);
        line = card.Column(1, 2);
        line.Left(16, out line).Icon(Icon.People);
        line.Text(Area.Figure(stall.GetLineNum()), letters: Letters.Figures);
    }
}
