namespace form;

/// <summary>Who runs the shop: its name and the owner's looks, and before a new game the region to begin in.</summary>
/// <param name="isNewGame">
/// With the form's result 0 a game can begin: with the name <see cref="SubForm.text_"/> in the region <see cref="SubForm.value1_"/>.
/// </param>
/// <param name="takesData">Looks that were found in earlier games can be chosen, and won regions count.</param>
internal sealed partial class OwnerScreen(bool isNewGame = false, bool takesData = false) : Screen(SubForm.TYPE_EDIT_AVATAR)
{
    private const int NAME_LENGTH = 16, COLUMNS = 3;

    private readonly Choice name_ = new() { IsQuiet = true }, start_ = new(), region_ = new() { IsQuiet = true }, map_ = new() { OnlyChooses = true, TakesFocus = false }, again_ = new() { IsQuiet = true };
    private readonly Choice[] parts_ = [.. Enumerable.Range(0, Avatar.TYPE_MAX).Select(_ => new Choice(COLUMNS) { OnlyChooses = true })];
    private readonly ResourceManager dolls_ = new(), large_ = new();

    /// <summary>The parts to choose from, by kind. Null stands for no costume.</summary>
    private Avatar?[][] offered_ = [[], [], []];

    /// <summary>Regions won before.</summary>
    private int won_;

    /// <summary>Upright there is room for the looks or for the region.</summary>
    private bool choosesRegion_;

    private string best_ = "", explain_ = "";

    public int[] Looks => [.. offered_.Select((parts, kind) => parts[parts_[kind].Current]?.id_ ?? -1)];

    private bool IsNewGame => isNewGame;

    /// <summary>What was collected in a won region goes along.</summary>
    public bool TakesData => takesData;

    private JapanRegion Region => Hub.japanRegionList_[Form.value1_];

    protected override void Begin()
    {
        Form.ForceDraw();
        back_ = new(null);
        dolls_.Load(1, AppData.RES_ENTRY, 0);
        large_.Load(1, AppData.RES_TASTERS, 0);
        if (IsNewGame)
        {
            // Of the game before nothing is won here.
            Array.ForEach(Hub.japanRegionList_, region => region.NewGame());
        }
        if (TakesData)
        {
            Hub.ReadTaken(Hub.avatarList_);
            Hub.ReadTaken(Hub.japanRegionList_);
            won_ = Hub.japanRegionList_.Count(region => region.clear_ == 0);
            Form.value1_ = Math.Max(Array.FindIndex(Hub.japanRegionList_, region => region.clear_ != 0 && region.IsOpen(won_)), 0);
        }
        offered_ = [.. Enumerable.Range(0, Avatar.TYPE_MAX).Select(PartsOf)];
        // Whoever travels on stays who he is.
        var before = TakesData && SavedShop.Read() is { Avatar: not null } shop ? shop : null;
        Form.text_ = before?.Name ?? (IsNewGame ? Player.defTeamName : Hub.player_.saveName_);
        int[] looks = before?.Avatar ?? (IsNewGame ? [] : Hub.player_.avatar_);
        for (int kind = 0; kind < Math.Min(looks.Length, Avatar.TYPE_MAX); kind++)
        {
            parts_[kind].Current = Math.Max(Array.FindIndex(offered_[kind], part => (part?.id_ ?? -1) == looks[kind]), 0);
        }
        Focus = IsNewGame ? start_ : parts_[0];
        ShowRegion(0);
    }

    /// <summary>A new game has what everybody begins with, unless a won region's finds go along.</summary>
    private Avatar?[] PartsOf(int kind)
    {
        var owned = Hub.avatarList_.Where(part => part.type_ == kind && (IsNewGame && !TakesData ? part.firstFind_ : part.find_) == 0);
        return kind == Avatar.TYPE_YURU ? [null, .. owned] : [.. owned];
    }

    protected override void Update()
    {
        name_.Move(1);
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            if (parts_[kind].Move(offered_[kind].Length))
            {
                Wear();
            }
        }
        again_.Move(1);
        region_.Columns = 2;
        region_.Move(2);
        map_.Move(Hub.japanRegionList_.Length);
        start_.Move(1);
        if (name_.IsPressed)
        {
            Show(new MainPanel("店の名前", Form.text_, NAME_LENGTH, Rename));
        }
        else if (again_.IsPressed)
        {
            Surprise();
        }
        else if (region_.IsPressed)
        {
            ShowRegion(region_.Current == 0 ? -1 : 1);
        }
        else if (map_.Current != Form.value1_)
        {
            ShowRegion(map_.Current - Form.value1_);
        }
        else if (start_.IsPressed)
        {
            GoOn(false);
        }
        else if (IsNewGame && Array.FindIndex(parts_, static kind => kind.IsPressed) is >= 0 and var chosen)
        {
            // Whoever has chosen by keys goes on from there: from the head to the clothes, which would cost him the head on his way through the rows.
            int next = GameView.ShowsKeys ? Array.FindIndex(offered_, chosen + 1, static parts => parts.Length > 1) : -1;
            Focus = next >= 0 ? parts_[next] : start_;
        }
        else if (Back)
        {
            GoOn(true);
        }
    }

    private void Rename(string name)
    {
        Form.text_ = name;
        if (!IsNewGame)
        {
            Hub.player_.Rename(name);
        }
    }

    /// <summary>The owner of a running game is at once who is seen here, however the page is left.</summary>
    private void Wear()
    {
        if (!IsNewGame)
        {
            Hub.player_.avatar_ = Looks;
        }
    }

    /// <summary>Without a costume, in which nobody would see who it is.</summary>
    private void Surprise()
    {
        for (int kind = 0; kind < parts_.Length; kind++)
        {
            parts_[kind].Current = kind == Avatar.TYPE_YURU ? 0 : Lib.Random(parts_[kind].Count);
        }
    }

    private void ShowRegion(int step)
    {
        int count = Hub.japanRegionList_.Length;
        Form.value1_ = (Form.value1_ + step + count) % count;
        map_.Current = Form.value1_;
        risen_ = 0;
        explain_ = Region.GetObstacle(won_) ?? Region.GetExplain(won_);
        best_ = TakesData && Region.clear_ == 0 ? LT("最高 <0>P", MyFormBase.Comma(Region.highScore_)) : "";
    }

    private void GoOn(bool back)
    {
        if (!IsNewGame)
        {
            Close();
        }
        else if (!IsWide && choosesRegion_ == back)
        {
            choosesRegion_ = !back;
            BeginPage();
        }
        else if (back)
        {
            Close();
        }
        else if (Region.IsOpen(won_))
        {
            Form.Pop(0);
        }
    }

    protected override void End()
    {
        dolls_.Dispose();
        large_.Dispose();
        country_?.Dispose();
        // What was seen isn't new any more, worn or not.
        MarkedData.EndNewMarks(Hub.avatarList_);
        if (TakesData)
        {
            // A game that begins reads them itself.
            Array.ForEach(Hub.avatarList_, part => part.NewGame());
            Array.ForEach(Hub.japanRegionList_, region => region.NewGame());
        }
    }
}
