namespace form;

/// <summary>Upright, the poster, the stalls and the time table are three pages under one cloth. The great button stays at the foot.</summary>
internal sealed partial class FestivalScreen
{
    private const int PAGES = 3, POSTER = 0, STALLS = 1, TIMES = 2;

    /// <summary>Higher, the poster would only have more paper around its prize.</summary>
    private const int POSTER_HEIGHT = 260;

    private static readonly string[] pageNames_ = ["ポスター", "屋台", "タイムテーブル"];

    private void DrawPages(Area view)
    {
        var tabs = view.At(6, TOP + 3, view.Width - 12, 17);
        tabs.Tabs(pages_, 0, pageNames_);
        DrawOpen(view.Bottom(46).Inset(6, 0, 6, 3));
        var page = view.Inset(4, TOP + 22, 4, 48);
        switch (pages_.Current)
        {
            case POSTER:
                DrawPoster(page.Middle(180, Math.Min(page.Height, POSTER_HEIGHT)));
                break;
            case STALLS:
                DrawCards(page);
                break;
            default:
                DrawTable(page);
                break;
        }
    }

    /// <summary>Two cards side by side, or those who can be asked.</summary>
    private void DrawCards(Area page)
    {
        if (invites_ != NOBODY)
        {
            DrawOthers(page.Bottom(Area.BUTTON, out page));
            // Each takes a line of his own: his stall isn't seen beside the list.
            DrawList(page.Inset(0, 0, 0, Area.GAP).Paper().Inset(3), people_, 1);
            return;
        }
        for (int i = 0; i < Fes.FES_MAX_TEAM; i++)
        {
            var place = page.Cell(i, 2, 2, 2);
            place.Clip();
            DrawStall(place.G, i, place.X + place.Width / 2, place.Y + place.Height - CARD_HEIGHT + 22, place.Y);
            place.G.PopClip();
            DrawCard(place.Bottom(CARD_HEIGHT), i);
        }
    }

    private void DrawTable(Area page)
    {
        var slots = page.Inset(0, 2, 0, 0).Top(96, out page);
        for (int i = 0; i < Player.FES_EVENT_MAX; i++)
        {
            DrawSlot(slots.Cell(i, 2, 3, 2), i);
        }
        var facts = page.Inset(0, 2, 0, 0).Top(18, out page);
        facts.Fill(Palette.Cedar[2]);
        if (Explained is { } words)
        {
            facts.Inset(5, 0, 0, 0).Text(words, color: Palette.Cream[4]);
        }
        else
        {
            DrawFacts(facts);
        }
        if (IsFilled)
        {
            facts.Right(50).Item(tools_, 0).Button("消去", foot: 1);
        }
        DrawTabs(page.Inset(0, 3, 0, 0).Top(17, out page));
        DrawList(page.Inset(0, 2, 0, 0).Paper().Inset(3), boosts_, 2);
    }

    /// <summary>How long it lasts and what the boosts cost.</summary>
    private void DrawFacts(Area facts)
    {
        facts.Left(16, out facts).Icon(Icon.Hourglass);
        facts.Left(36, out facts).Text(length_.Of(FestivalPlan.Length), color: Palette.Cream[4], letters: Letters.Bold);
        facts.Left(16, out facts).Icon(Icon.Coin);
        facts.Left(60, out facts).Text(Area.Sum(FestivalPlan.Price), color: Palette.Cream[4], letters: Letters.Bold);
    }

    /// <summary>His bowl, how it suits the festival, and the stamina that he adds.</summary>
    private static void DrawOffer(Area face, StallCard stall)
    {
        var name = face.Top(face.Height / 2, out face);
        name.Right(20, out name).Text(Area.Gain(stall.Stamina), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        name.Right(16, out name).Icon(Icon.Bolt);
        DrawFit(name.Right(42, out name), stall.Fit);
        name.Text(stall.Name, letters: Letters.Bold);
        DrawTaste(face.Right(46, out face), stall.Taste);
        face.Text(stall.Bowl, letters: Letters.Small);
    }
}
