namespace form;

/// <summary>An upright view: the bowl between heads, one of the sheets below it, and the button that begins.</summary>
internal sealed partial class EntryScreen
{
    /// <summary>The scene gives way to the sheets, which must hold a bowl's values.</summary>
    private const int SCENE = 166, SHEETS = 180, HEADS = 26, LIKES = 24, WITH_HEADS = 42;

    private void DrawUpright(Area view)
    {
        var scene = view.Top(Math.Min(SCENE, view.Height - SHEETS), out var rest);
        DrawHeadsRound(scene);
        if (IsUnderWindow)
        {
            // The sign would look out above the window, and buttons below it.
            return;
        }
        scene.At((scene.Width - 176) / 2, 6, 176, 26).Heading(Entry.Name);
        rest = rest.Inset(4);
        DrawStartButton(rest.Bottom(34, out rest).Item(buttons_, START));
        rest = rest.Inset(0, 0, 0, 4);
        rest.Top(Area.TAB, out rest).Tabs(pages_, 0, "チーム", "メニュー", "出場");
        var page = rest.Paper().Inset(5, 4, 5, 4);
        switch (pages_.Current)
        {
            case TEAM:
                DrawTeam(page);
                break;
            case BOWL:
                DrawBowl(page);
                break;
            default:
                var advice = page.Bottom(30, out page);
                if (advice_ != "")
                {
                    team_[0].Clerk!.DrawHead(advice.G, advice.X + 10, advice.Y + 26, Customer.HEAD_SMILE);
                    DrawAdvice(advice.Inset(24, 0, 0, 0));
                }
                DrawChances(page);
                DrawLikes(page.Inset(0, CanCharge ? 30 + Area.BUTTON : 30, 0, 0));
                break;
        }
    }

    /// <summary>What those who judge love, and their heads below it if there is room.</summary>
    private void DrawLikes(Area page)
    {
        for (int i = 0; i < seats_.Length && page.Height >= LIKES; i++)
        {
            var seat = seats_[i];
            int x = page.X + page.Width * (2 * i + 1) / (2 * Math.Max(seats_.Length, 4));
            if (page.Height >= WITH_HEADS)
            {
                seat.Guest.DrawHead(page.G, x, page.Y + WITH_HEADS, seat.Face == Customer.HEAD_WOW ? Customer.HEAD_SMILE : seat.Face, 1);
            }
            pictures_!.DrawLikes(page.G, x, page.Y + 3, seat.Soup, seat.Noodles, seat.IsSpecial);
        }
    }

    private void DrawHeadsRound(Area scene)
    {
        int table = scene.Height - 50;
        pictures_!.DrawSky(scene.Top(table));
        EntryPictures.DrawWood(scene.Inset(0, table, 0, 0));
        DrawBowlAt(scene.G, scene.X + scene.Width / 2, scene.Y + scene.Height - 20);
        for (int i = 0; i < team_.Count && team_[i].Clerk is { } cook; i++)
        {
            cook.DrawHead(scene.G, scene.X + 18, scene.Y + 62 + HEADS * i, team_[i].IsLost ? Customer.HEAD_WOW : Customer.HEAD_SMILE);
        }
        for (int i = 0; i < seats_.Length; i++)
        {
            var (x, y) = (scene.X + scene.Width - 18 - (1 - i % 2) * HEADS, scene.Y + 62 + HEADS * (i / 2));
            seats_[i].Guest.DrawHead(scene.G, x, y, seats_[i].Face == Customer.HEAD_WOW ? Customer.HEAD_SMILE : seats_[i].Face, 1);
            if (seats_[i].Face == Customer.HEAD_WOW)
            {
                new Area(null, scene.G, x + 2, y - 22, 12, 12).Icon(Icon.Heart);
            }
        }
    }
}
