namespace form;

/// <summary>The parts of a kind that the player has or can have made. Pressed ones are mounted, or bought first.</summary>
/// <param name="picture">The truck, on which the part that is shown is seen.</param>
internal sealed class PartsScreen(int kind = 0, TruckPicture? picture = null) : Screen(SubForm.TYPE_SUGOROKU_EQUIP_LIST)
{
    private const int DETAILS = 92, PRICE = 44, PART = 24, PURSE = 16;

    /// <summary>Upright the truck stands above the list.</summary>
    private const int SMALL_PART = 20, SMALL_DETAILS = 70;

    private readonly Tabs kinds_ = new() { Current = kind };
    private readonly Choice parts_ = new() { ChoosesFirst = true };
    private CarParts[] rows_ = [];

    /// <summary>What the chosen part waits for.</summary>
    private int Deed => rows_.ElementAtOrDefault(parts_.Current) is not { } part || Hub.player_.carData_.getModel(part.type_) == part ? AppData.SOFT_NONE
        : part.find_ == 0 ? AppData.SOFT_TUKERU : AppData.SOFT_BUY;

    internal override int MainKey => Deed == AppData.SOFT_NONE ? -1 : 0;

    protected override int? Lesson => FixEvent.EV_SUGOROKU_EQUIP_BODY + kinds_.Current;

    protected override void Begin()
    {
        Focus = parts_;
        List();
    }

    protected override void Update()
    {
        if (kinds_.Turn(CarParts.TYPE_LIST.Length))
        {
            List();
        }
        parts_.Move(rows_.Length);
        picture?.Tried = rows_.Length > 0 ? rows_[parts_.Shown] : null;
        SetKeys(Deed, AppData.SOFT_MODORU);
        if (parts_.IsPressed || PressedSoft(AppData.SOFT_TUKERU) || PressedSoft(AppData.SOFT_BUY))
        {
            Take(rows_[parts_.Current]);
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "パーツ選択");
        var tabs = page.Top(Area.TAB, out page);
        tabs.Tabs(kinds_, 0, CarParts.TYPE_LIST);
        for (int i = 0; i < CarParts.TYPE_LIST.Length; i++)
        {
            tabs.Column(i, CarParts.TYPE_LIST.Length, 0).Dot(HasNew(i));
        }
        var details = page.Bottom(IsWide ? DETAILS : SMALL_DETAILS, out page);
        if (!IsWide)
        {
            picture?.DrawInside(page.Top(page.Height - rows_.Length * SMALL_PART - 4 - Area.GAP, out page), null, Form.loopCounter_);
        }
        foreach (var row in page.Inset(0, 0, 0, Area.GAP).Paper().Rows(parts_, IsWide ? PART : SMALL_PART))
        {
            DrawPart(row.Ground(), rows_[row.Index]);
        }
        if (rows_.Length > 0)
        {
            var part = rows_[parts_.Shown];
            part.new_ = Lib.NO;
            TruckScreen.DrawFigures(details.Top(48, out details), part.stock_, part.gusTank_, part.consume_, part.diceAdd_);
            if (IsWide)
            {
                // The garage covers the bar with the purse.
                details.Bottom(PURSE, out details).Inset(4, 0, 4, 0).Text("所持金", color: Palette.Sumi[2]).Text(Area.Sum(Hub.player_.GetMoney()), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            }
            details.CentredLines(part.explain_);
        }
    }

    protected override void End()
    {
        picture?.Tried = null;
        MarkedData.EndNewMarks(Hub.carPartsList_);
    }

    private static void DrawPart(Area line, CarParts part)
    {
        part.newDelete_ = 0;
        bool isMounted = Hub.player_.carData_.getModel(part.type_) == part;
        var picture = line.Left(22, out line);
        picture.Picture(Hub.resWindow_, RESWINDOW_SEB_SUGOROKU_CAR_ICON, part.type_);
        picture.Dot(part.new_ == 0);
        if (part.find_ != 0)
        {
            line.Right(PRICE, out line).Price(part.cost_, Hub.player_.GetMoney());
        }
        BoardHazards.Draw(line, part);
        line.Text(part.name_, color: isMounted ? Palette.Leaf[1] : null, letters: isMounted ? Letters.Bold : null);
    }

    private static bool HasNew(int type)
    {
        foreach (var part in Hub.carPartsList_)
        {
            if (part.type_ == type && part.new_ == 0 && (part.find_ == 0 || part.isCustom()))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The mounted part is chosen.</summary>
    private void List()
    {
        rows_ = [.. Hub.carPartsList_.Where(part => part.type_ == kinds_.Current && (part.find_ == 0 || part.isCustom()))];
        parts_.Reset();
        parts_.Current = Math.Max(Array.IndexOf(rows_, Hub.player_.carData_.getModel(kinds_.Current)), 0);
    }

    private void Take(CarParts part)
    {
        if (part.find_ == 0)
        {
            Mount(part);
        }
        else
        {
            AskToPay(LT("<0>を<br>購入しますか", part.name_), new(part.cost_), () => Mount(part));
        }
    }

    /// <summary>Whoever has bought a part wants to drive with it, too.</summary>
    private void Mount(CarParts part)
    {
        part.find_ = 0;
        Hub.player_.carData_.setModel(part);
        Close();
    }
}
