namespace form;

/// <summary>A clerk as a row of a list: his head, his name and what he can do.</summary>
internal static class ClerkRow
{
    public const int HEIGHT = 40;

    private const int NARROW = 24, ICON = 9, EDGE = 2;

    private static readonly Icon[] jobs_ = [Icon.Ladle, Icon.Dumplings, Icon.Clipboard, Icon.Bowl];

    private static AppData Hub => AppData.GetInstance();

    public static Icon GetIcon(Job job) => jobs_[Array.IndexOf(Job.All, job)];

    /// <param name="tellsShop">Which shop somebody works in.</param>
    public static void Draw(Area row, Member member, bool tellsShop)
    {
        var line = DrawHead(row.Ground(), member);
        var upper = line.Top(line.Height / 2, out line);
        if (member.Worker is { } worker)
        {
            upper.Right(16, out upper).Icon(GetIcon(worker.Job));
            if (tellsShop)
            {
                var shop = upper.Right(20, out upper);
                Hub.player_.DrawStoreIcon(shop.G, worker.Shop, shop.X, shop.Y + 1);
            }
        }
        else
        {
            upper.Right(16, out upper).Icon(Icon.Moon);
        }
        upper.Text(member.Clerk.name_, letters: Letters.Bold);
        line.Right(38, out line).Inset(4, 5, 2, 0).Gauge(member.Freshness, member.StrengthRamp);
        DrawAbilities(line, member);
    }

    /// <summary>The same for an event: how well somebody cooks, and whether his skill helps there.</summary>
    public static void DrawForEvent(Area line, Member member)
    {
        line = DrawHead(line, member);
        var upper = line.Top(line.Height / 2, out line);
        bool isLost = member.Trouble != null;
        upper.Right(28, out upper).Text(Area.Figure(member.GetParam(Clerk.PARAM_COOK)), Graphics.ANCHOR_RIGHT, isLost ? Palette.Shu[1] : null, Letters.Figures);
        upper.Right(14, out upper).Icon(isLost ? Icon.Warning : Icon.Ladle);
        upper.Text(member.Clerk.name_, letters: Letters.Bold);
        if (member.Worker is { } worker)
        {
            line.Right(16, out line).Icon(GetIcon(worker.Job));
            var shop = line.Right(20, out line);
            Hub.player_.DrawStoreIcon(shop.G, worker.Shop, shop.X, shop.Y);
        }
        var skill = member.Clerk.GetEventSkill();
        skill.DrawIcon(line.G, line.X, line.Y);
        if (member.Helps)
        {
            line.Right(16, out line).Icon(Icon.Star);
        }
        line.Inset(19, 0, 0, 0).Text(skill.name_, color: member.Helps ? null : Palette.Sumi[2]);
    }

    /// <summary>The head at the left; answers the rest of the row.</summary>
    public static Area DrawHead(Area row, Member member)
    {
        member.Clerk.DrawHead(row.G, row.X + 12, row.Y + 28, member.Face);
        return row.Inset(28, 2, 0, 0);
    }

    /// <summary>The same on a small card, where long figures take the room that short ones leave. They are written smaller before they lose their icons.</summary>
    private static void DrawAbilitiesClose(Area line, Member member)
    {
        int room = line.Width + 1, icons = ICON * Clerk.PARAM_LENGTH - 2 * EDGE;
        int bold = room - WidthOf(member, Letters.Bold), small = room - WidthOf(member, Letters.Small), icon = small < icons ? 0 : ICON;
        bool isBold = bold >= Math.Max(icon, 1) * Clerk.PARAM_LENGTH;
        var letters = isBold ? Letters.Bold : Letters.Small;
        int rest = (isBold ? bold : small) - icon * Clerk.PARAM_LENGTH;
        // The card's edges lend some room.
        int edge = rest < 0 ? EDGE : 0;
        rest += 2 * edge;
        for (int i = 0, x = -1 - edge; i < Clerk.PARAM_LENGTH; i++)
        {
            string figure = Area.Plain(member.GetParam(i));
            int width = letters.StringWidth(figure);
            if (icon > 0)
            {
                Hub.resWindow_.DrawSeb(line.G, line.X + x, line.Y + 2, RESWINDOW_SEB_CLERK_STATUS_ICON, i);
            }
            line.At(x + icon, 0, width, 12).Text(figure, letters: letters);
            x += icon + width + rest / (Clerk.PARAM_LENGTH - 1);
        }
    }

    private static int WidthOf(Member member, Font letters)
    {
        int width = 0;
        for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
        {
            width += letters.StringWidth(Area.Plain(member.GetParam(i)));
        }
        return width;
    }

    /// <summary>Cooking, service and speed side by side.</summary>
    public static void DrawAbilities(Area line, Member member)
    {
        int step = (line.Width + 2) / Clerk.PARAM_LENGTH;
        if (step < NARROW || WidthOf(member, Letters.Bold) > Clerk.PARAM_LENGTH * Math.Min(step - 10, 24))
        {
            DrawAbilitiesClose(line, member);
            return;
        }
        for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
        {
            Hub.resWindow_.DrawSeb(line.G, line.X - 1 + i * step, line.Y + 2, RESWINDOW_SEB_CLERK_STATUS_ICON, i);
            // Where the next icon follows at once, a short figure keeps to its own.
            line.At(i * step + 8, 0, Math.Min(step - 10, 24), 12).Text(
                Area.Figure(member.GetParam(i)), step - 10 < 24 ? Graphics.ANCHOR_LEFT : Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
    }
}
