namespace form;

/// <summary>Soup from the ladle and noodles from the strainer meet in the great bowl; the clerk ties them together.</summary>
internal sealed partial class BowlScreen
{
    /// <summary>How long soup pours and noodles slide after a new choice, and when the thread is tied.</summary>
    private const int POUR_FRAMES = 12, SLIDE_FRAMES = 14, TIE = 16, TIE_FRAMES = 6, CLERK_X = 200, FINISHER_X = 270, CLERK_FOOT = 124, BOW_Y = 152, WHOLE = 255;

    private static readonly (string Verdict, string Praise)[] verdicts_ =
        [("ここでは、はじめてです", "どうなるかな？"), ("うーん…", "しらんぷり"), ("まあまあ", "顔見知り"), ("いい感じ！", "なかよし"), ("最高！", "大親友")];

    private int sinceChoice_;

    /// <summary>What good friends a soup and its noodles are.</summary>
    internal static string Friendship(int match) => verdicts_[Math.Clamp(match + 1, 0, verdicts_.Length - 1)].Praise;

    /// <summary>The mat names what is in the bowl.</summary>
    private readonly Written<(SoupRecipe? Soup, NoodlesRecipe? Noodles)> pair_ =
        new(pair => pair.Soup == null || pair.Noodles == null ? "" : $"{LT(pair.Soup.GetName())} ＋ {LT(pair.Noodles.GetName())}");

    private int Grade => Math.Clamp(Match + 1, 0, verdicts_.Length - 1);

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g));
        DrawRoom();
        Stage.Enter(true);
        Stage.DrawCounter();
        picture_.DrawMat();
        DrawBowl(g);
        Stage.Leave();
        if (IsWide)
        {
            var (x, y) = Stage.ToView(200, 345, true);
            new Area(this, g, x - 150, y - 8, 300, 16).Centred(pair_.Of((Soup, Noodles)), Palette.Cream[4], Letters.Bold);
        }
        if (IsWide || Now == Doing.Finishing)
        {
            DrawSpeech();
        }
        DrawCabinet(g);
        if (making_ != null)
        {
            DrawGains(g, making_.Gains);
        }
    }

    /// <summary>Somebody else comes for the finishing touch. The clerk who cooks is there already.</summary>
    private bool HasVisitor => finisher_ != null && finisher_ != KitchenStage.Clerk;

    /// <summary>Where somebody stands for the finishing touch. In a high view that is the edge: words stand beside the head there.</summary>
    private int FinisherX => !IsWide ? Stage.Inside(Stage.Right) : HasVisitor ? FINISHER_X : CLERK_X;

    private int ClerkX => finisher_ == null || HasVisitor ? CLERK_X : FinisherX;

    private void DrawRoom()
    {
        Stage.Enter(false);
        Stage.DrawRoom(lanterns: [117, 257]);
        int face = Now == Doing.Choosing ? Grade switch { 1 => Customer.HEAD_SLEEP, 0 => Customer.HEAD_NORMAL, _ => Customer.HEAD_SMILE } : Customer.HEAD_SMILE;
        int come = touch_ == Touch.Comes ? Math.Max(0, 30 - frame_) : 0;
        if (HasVisitor)
        {
            Stage.DrawPerson(FinisherX + 4 * come, CLERK_FOOT, finisher_!.imgHead_, RESGUESTS_UNIFORM + finisher_.imgBody_, Customer.HEAD_SMILE, Frame);
        }
        // In a high view the clerk would stand where the words are.
        bool isAlone = !IsWide && HasVisitor && come == 0;
        if (!isAlone)
        {
            Stage.DrawClerk(ClerkX, CLERK_FOOT, face, Frame);
        }
        Stage.DrawLedge();
        Stage.DrawHands(isAlone ? FinisherX : ClerkX, 22);
        Stage.Leave();
    }

    private void DrawSpeech()
    {
        if (Now == Doing.Choosing && Soup != null && Noodles != null)
        {
            Stage.DrawSpeech(CLERK_X, LT(verdicts_[Grade].Verdict));
        }
        else if (Now == Doing.Cooking)
        {
            Stage.DrawSpeech(CLERK_X, LT(making_!.HasBonus ? "相性ボーナス!!" : "まざって、まざって…"));
        }
        else if (Now == Doing.Finishing && touch_ is Touch.Speaks or Touch.Works && touchWords_ != "")
        {
            Stage.DrawSpeech(FinisherX, touchWords_);
        }
    }

    private void DrawBowl(Graphics g)
    {
        bool isChoosing = Now == Doing.Choosing;
        int poured = isChoosing ? Math.Min(sinceChoice_ * WHOLE / SLIDE_FRAMES, WHOLE) : WHOLE;
        picture_.Draw(Dish, bowl_?.soup_ ?? Soup, bowl_?.noodles_ ?? Noodles, poured, poured);
        picture_.DrawSteam(Dish, 90, 196, Frame, 0);
        picture_.DrawSteam(Dish, 310, 200, Frame, 4);
        if (!isChoosing)
        {
            Stage.Draw(RESKITCHEN_SPARK, 110 + Frame * 37 % 180, 190 + Frame * 13 % 60, Frame / 2 % 4);
            return;
        }
        int away = Math.Max(0, POUR_FRAMES - sinceChoice_) * 3;
        if (Noodles != null)
        {
            Stage.Draw(RESKITCHEN_STRAINER, away, -away);
            if (sinceChoice_ > 2)
            {
                g.ClipRect(-200, 0, 800, 60 + 190 * Math.Min(sinceChoice_, SLIDE_FRAMES) / SLIDE_FRAMES, true);
                Stage.Draw(RESKITCHEN_SLIDING, 0, 0, GreatBowl.KindOf(Noodles));
                g.PopClip();
            }
        }
        if (Soup != null)
        {
            int color = Soup.GetShownColor();
            if (sinceChoice_ > 2)
            {
                g.ClipRect(0, 70, 400, 150 * Math.Min(sinceChoice_, POUR_FRAMES) / POUR_FRAMES, true);
                Stage.Draw(RESKITCHEN_POURING, 0, 0, color);
                g.PopClip();
            }
            Stage.Draw(RESKITCHEN_LADLE, -away, -away, color);
        }
        if (Soup != null && Noodles != null && sinceChoice_ > TIE)
        {
            Tie();
        }
    }

    /// <summary>The thread is tied as well as the two match. Of strangers it slips off; where nobody knows it hangs loose.</summary>
    private void Tie()
    {
        int tight = Math.Min(sinceChoice_ - TIE, TIE_FRAMES), sag = 26 - 3 * tight;
        if (Grade == 1)
        {
            int slipped = Math.Min(4 * (sinceChoice_ - TIE), 120);
            Stage.DrawThread(120 + slipped / 4, BOW_Y + slipped, 240, BOW_Y + slipped, 20);
            return;
        }
        Stage.DrawThread(92, 112, 196, BOW_Y, sag);
        Stage.DrawThread(204, BOW_Y, 262, 134, sag / 2);
        if (Grade == 0)
        {
            Stage.Draw(RESKITCHEN_KNOT, 193, BOW_Y - 6);
            return;
        }
        Stage.Draw(RESKITCHEN_BOW, 200, BOW_Y);
        for (int spark = 0; spark < Grade - 1; spark++)
        {
            Stage.Draw(RESKITCHEN_SPARK, 166 + 34 * spark, BOW_Y - 26 + spark % 2 * 8, (Frame / 4 + spark) % 4);
        }
    }

    /// <summary>What the bowl gains jumps out of it and flies to its gauge.</summary>
    private void DrawGains(Graphics g, RamenGains gains)
    {
        var (middleX, middleY) = Stage.ToView(200, 210, true);
        foreach (var piece in gains.Pieces)
        {
            if (piece.Delay >= 0)
            {
                continue;
            }
            // The pieces bounce about a middle of their own.
            int x = middleX + piece.X / 100 - 120, y = middleY + piece.Y / 100 - 63;
            if (piece.Frame > HOMING)
            {
                var (toX, toY) = gauges_[piece.Param];
                int part = Math.Min(piece.Frame - HOMING, HOMING);
                (x, y) = (x + (toX - x) * part / HOMING, y + (toY - y) * part / HOMING);
            }
            new Area(null, g, x - 8, y - 8, 16, 16).Icon(ToppingFigures.Tastes[piece.Param].Icon);
        }
    }
}
