namespace form;

/// <summary>A street seen from the front, with a page about the neighbour who is chosen. Upright the page lies over the lower half.</summary>
internal abstract class StreetScreen(int type = Screen.UNLISTED) : Screen(type)
{
    private const int TABS = 22, SHELF = 29, EDGE = 5, UPRIGHT_PAGE = 133;

    /// <summary>Updates until the window hangs.</summary>
    private const int DROP = 6;

    protected readonly Choice places_ = new() { ChoosesFirst = true };

    private readonly Written<int> cost_ = new(JString.ValueOf);
    private FriendPictures? pictures_;

    protected FriendPictures Pictures => pictures_!;

    protected static Player Player => Hub.player_;

    protected Neighbour[] Neighbours { get; set; } = [];

    protected Neighbour? Current => Neighbours.ElementAtOrDefault(places_.Current);

    /// <summary>The one that the page is about.</summary>
    protected Neighbour? Shown => Neighbours.ElementAtOrDefault(places_.Shown);

    /// <summary>The name of the window on the desk.</summary>
    protected virtual string Title => Shown?.ShopName ?? "";

    /// <summary>Nothing is asked of the server before the screen is there.</summary>
    protected bool IsThere => Form.update_ >= DROP;

    protected static long Now => ClockTime.GetTime() / 1000;

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        Focus = places_;
    }

    protected override void End() => pictures_?.Dispose();

    /// <summary>Asks the server, and goes on when it has answered.</summary>
    /// <param name="name">Of the player whom it is about.</param>
    protected void Send(Action ask, Action then, string name = "", Action? otherwise = null) => Show(new HttpForm(ask, name), answer =>
    {
        (answer.result_ == HttpForm.SUCCESS ? then : otherwise)?.Invoke();
        // Often it comes within a double press, and other people and buttons are there now.
        BeginPage();
    });

    /// <summary>What stands over the street.</summary>
    protected abstract void DrawTabs(Area place);

    /// <summary>What stands on the shelf below it.</summary>
    protected abstract void DrawShelf(Area shelf);

    /// <summary>The page about whoever is chosen.</summary>
    protected abstract void DrawPage(Area page);

    protected sealed override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        if (IsWide)
        {
            var left = view.Inset(0, 0, surface.Desk.WIDTH, 0);
            left.Fill(Palette.Cedar[0]);
            left.Inset(0, 0, 1, 0).Fill(Palette.Cedar[2]);
            DrawShelf(left.Bottom(SHELF, out left).Inset(EDGE, 5, EDGE, 5));
            // What the terraces don't need stands above the tabs.
            int tabs = TABS + (left.Height - TABS - 2) % FriendPictures.HIGH;
            DrawTabs(left.Top(tabs < 2 * TABS ? tabs : TABS, out left).Bottom(TABS - 3).Inset(EDGE, 0, EDGE, 0));
            DrawStreet(left.Inset(EDGE - 2, 0, EDGE - 1, 0));
            view.Desk(out _).Left(1).Fill(Palette.Cedar[0]);
            DrawPage(Window(g, Title));
        }
        else
        {
            view.Fill(Palette.Cedar[2]);
            DrawTabs(view.Top(TABS, out view).Inset(3, 3, 3, 0));
            var page = view.Bottom(UPRIGHT_PAGE, out view);
            DrawStreet(view.Inset(0, 0, 0, 2));
            DrawPage(page.Inset(3, 0, 3, 2).Paper().Inset(6, 4, 6, 4));
        }
    }

    protected virtual void DrawStreet(Area street)
    {
        street.Fill(Palette.Cedar[0]);
        street = street.Inset(IsWide ? 1 : 0);
        int columns = Math.Max(street.Width / FriendPictures.WIDE, 1), spare = street.Width - columns * FriendPictures.WIDE;
        places_.Columns = columns;
        DrawGround(street, columns, spare / 2);
        var places = places_.Scrolls(street.Height, FriendPictures.HIGH) ? street : street.At(spare / 2, 0, columns * FriendPictures.WIDE, street.Height);
        foreach (var place in places.Rows(places_, FriendPictures.HIGH))
        {
            DrawPlace(place);
            place.Touch();
            place.At(2, FriendPictures.HIGH - 30, 74, 24).Hand();
        }
    }

    protected virtual void DrawPlace(Area place) => Pictures.DrawPlace(place, Neighbours[place.Index], Form.loopCounter_);

    /// <summary>The street goes on beyond its last shop.</summary>
    protected void DrawGround(Area street, int columns, int left)
    {
        street.Clip();
        for (int row = places_.Position / FriendPictures.HIGH; row * FriendPictures.HIGH - places_.Position < street.Height; row++)
        {
            for (int column = -1; column <= columns; column++)
            {
                Pictures.DrawGround(
                    street.G, street.X + left + column * FriendPictures.WIDE, street.Y + row * FriendPictures.HIGH - places_.Position, column, row);
            }
        }
        street.G.PopClip();
    }

    /// <summary>Who it is, where he is from and what he is proud of; answers what is left of the page.</summary>
    protected Area DrawWho(Area page, Neighbour who, bool speaks = true)
    {
        if (IsWide)
        {
            var scene = page.Top(104, out page);
            Pictures.DrawHome(scene, who, who.Favourite, who.Crockery, Form.loopCounter_);
            if (speaks && who.Greeting is { } words)
            {
                scene.At(6, 6, Letters.Bold.StringWidth(LT(words)) + 10, 17).Balloon(30).Text(words, letters: Letters.Bold);
            }
            page.Top(3, out page);
        }
        var slips = page.Top(Area.SLIP, out page);
        slips.Column(0, 2).Slip(who.Name).Icon(Icon.Heart);
        slips.Column(1, 2).Slip(who.Prefecture.name_).Icon(Icon.Map);
        page.Top(2, out page);
        if (who.Favourite is { } bowl)
        {
            var row = page.Top(Area.FIGURE, out page);
            row.Left(20).Icon(Icon.Bowl);
            var line = row.Inset(22, 0, 3, 1);
            line.Left(Letters.Words.StringWidth(LT("じまんの一杯")) + 4, out line).Text("じまんの一杯", color: Palette.Sumi[1]);
            line.Text(BowlRow.Fit(bowl.name_, line.Width), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            row.Bottom(1).Fill(Palette.Cream[2]);
            if (page.Height < Area.FIGURE)
            {
                return page;
            }
            row = page.Top(Area.FIGURE, out page);
            DrawFact(row.Column(0, 2), "味", Area.Figure(bowl.GetTaste(false)));
            DrawFact(row.Column(1, 2), "魅力", Area.Figure(bowl.GetCharm(false)));
        }
        return page;
    }

    /// <summary>Ends where the names of bowls do: nothing here has a grade.</summary>
    protected static void DrawFact(Area row, string name, string value)
    {
        row.Inset(3, 0, 3, 1).Text(name, color: Palette.Sumi[1]).Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        row.Bottom(1).Fill(Palette.Cream[2]);
    }

    /// <summary>A button that says what stamina it takes, red if there isn't enough.</summary>
    protected void DrawCostly(Area button, string caption, int cost)
    {
        var face = button.Tag();
        button.Touch();
        int width = Letters.Bold.StringWidth(LT(caption));
        var row = face.Middle(width + 32, face.Height);
        row.Left(width + 4, out row).Text(caption, letters: Letters.Bold);
        row.Left(14, out row).Icon(Icon.Bolt);
        row.Text(cost_.Of(cost), color: Player.GetStamina() < cost ? Palette.Shu[1] : null, letters: Letters.Figures);
    }

    /// <summary>Lets somebody open his shop on the player's street.</summary>
    protected void Invite(FriendInfo who)
    {
        int cost = SubForm2.GetCallRandomStaminaCost();
        if (Visits.Guest is { } guest)
        {
            Say(LT("<0>さんが<br>撤退するまで待ちましょう", guest.name_));
        }
        else if (CanPay(new(Strength: cost)))
        {
            Bring(who, cost);
        }
    }

    private void Bring(FriendInfo who, int cost)
    {
        if (who.info_ == null)
        {
            Send(() => Visits.LoadShop(who), () => Invite(who));
        }
        else if (!Visits.Open(who, cost))
        {
            Say("いまはとなりに<br>お店を出せません");
        }
    }

    /// <summary>Looks into somebody's shop.</summary>
    protected void Visit(FriendInfo who)
    {
        if (who.info_ == null)
        {
            Send(() => Visits.LoadShop(who), () => Visit(who));
        }
        else
        {
            Show(new FriendVisitScreen(who));
        }
    }
}
