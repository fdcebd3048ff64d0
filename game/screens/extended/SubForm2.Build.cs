namespace form;

/// <summary>The catalogue of everything that can be put on the maps. What is chosen is placed on the main screen next.</summary>
public partial class SubForm2
{
    private const int BUILD_STEP = 53, BUILD_CELL_H = 49, BUILD_TAB_STEP = 32;

    internal static readonly Screen buildScreen_ = new Screen<SubForm2>(TYPE_BUILD_2)
    {
        Init = form => form.InitBuild2(), Update = form => form.ProBuild2(), Draw = (form, g) => form.DrawBuild2(g),
    };

    /// <summary>What is told when a tab is opened for the first time.</summary>
    private static readonly int[] buildLessons_ =
        [FixEvent.EV_BUILD_FIRST_OPEN_KITCHEN, FixEvent.EV_BUILD_FIRST_OPEN_IN_STORE, FixEvent.EV_BUILD_FIRST_OPEN_ENVIROMENT];

    /// <summary>Opens the menu on one of its tabs.</summary>
    public static SubForm2 CreateBuild(int tab) => new(TYPE_BUILD_2) { tab_ = tab };

    /// <summary>There is something on a tab that the player hasn't seen.</summary>
    public static bool IsBuildTabNew(int tab) => new BuildTab(tab).content_.Exists(IsNewEntry);

    private BuildTab[] buildTabs_;

    /// <summary>What stands on each tab: records, and before them the tools.</summary>
    private object[][] buildEntries_;

    /// <summary>The building that was described last, and the words for it.</summary>
    private (ChipModel Building, string Text) described_;

    private enum BuildTool { Remove, Move }

    /// <summary>What the player reads about an entry.</summary>
    private readonly record struct BuildFacts(string Name, int Price = 0, int Popularity = 0, string Explain = "");

    private BuildTab CurrentBuildTab => buildTabs_[tab_];

    private object SelectedBuild => buildEntries_[tab_].ElementAtOrDefault(select_);

    /// <summary>Town has tabs of its own. The list opens at <see cref="SubForm.object_"/> if that is on it.</summary>
    private void InitBuild2()
    {
        int tabs = apdat_.player_.CheckEventFlag(Player.FLAG_MAP_CHANGE) ? BuildTab.TAB_LIST.Length : BuildTab.TAB_BUILD;
        buildTabs_ = [.. Enumerable.Range(0, tabs).Select(tab => new BuildTab(tab))];
        buildEntries_ = [.. buildTabs_.Select(tab => tab.content_.Cast<object>().ToArray())];
        buildEntries_[BuildTab.TAB_KITCHEN] = [BuildTool.Remove, BuildTool.Move, .. buildEntries_[BuildTab.TAB_KITCHEN]];
        tab_ = object_ == null ? Math.Min(tab_, tabs - 1) : Math.Max(Array.FindIndex(buildEntries_, entries => entries.Contains(object_)), 0);
        select_ = Math.Max(Array.IndexOf(buildEntries_[tab_], object_), 0);
        value1_ = tab_;
    }

    private bool ProBuild2()
    {
        formMan_.DrawAllForms();
        if (tab_ < buildLessons_.Length && apdat_.eventList_[buildLessons_[tab_]].ExeEvent())
        {
            return true;
        }
        int columns = CurrentBuildTab.div_, column = select_ % columns;
        SlipScrollControl(buildEntries_[tab_].Length, CurrentBuildTab.showMax_, BUILD_STEP, columns);
        TurnBuildTab(column == 0 && slipScrollControlKeyState_[2] ? -1 : column == columns - 1 && slipScrollControlKeyState_[3] ? 1 : 0);
        var model = SelectedBuild as ChipModel is { type_: ChipModel.TYPE_BUILD } building ? building : null;
        SetSoftLabel(model == null ? AppData.SOFT_NONE : AppData.SOFT_SYOUSAI, AppData.SOFT_MODORU);
        if (IsPushSelect)
        {
            StartBuild(SelectedBuild);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_SYOUSAI))
        {
            Push(CreateChipInfo(null, model));
        }
        else if (HasComboBook && canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            Push(CreateBuildComboPictureBook());
        }
        return true;
    }

    /// <summary>Combinations are formed in town.</summary>
    private static bool HasComboBook => apdat_.player_.CheckEventFlag(Player.FLAG_MAP_CHANGE);

    /// <summary>At the list's edge the keys lead to the next tab. Each tab begins at its top.</summary>
    private void TurnBuildTab(int step)
    {
        tab_ = (tab_ + step + buildTabs_.Length) % buildTabs_.Length;
        if (tab_ != value1_)
        {
            (value1_, select_) = (tab_, 0);
            ResetSlipCameraValue();
        }
    }

    private void StartBuild(object entry)
    {
        if (entry == null)
        {
            return;
        }
        var game = apdat_.frmGame_;
        if (entry is StoreData or ChipModel && entry is not ChipModel { buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT, type_: ChipModel.TYPE_BUILD })
        {
            apdat_.player_.mapFocus_ = 1;
            game.MapChangeUpdate(false);
        }
        switch (entry)
        {
            case StoreData store: game.StoreBuildMode(store.id_); break;
            case ChipModel building: game.BuildMode(building.id_); break;
            case StoreEquip equipment: game.BuildKitchenMode(equipment.id_); break;
            case StoreParts furniture: game.BuildInStoreMode(furniture.id_); break;
            case BuildTool.Remove: game.DestructMode(0); break;
            case BuildTool.Move: game.ReplaceMode(0); break;
        }
        formMan_.ChangeCurrentForm(game);
    }

    private void DrawBuild2(Graphics g)
    {
        // The main menu shows it above its buttons.
        bool preview = parent_ != null;
        DrawWindow(g, 230, preview ? 190 : 234, 0, WINDOW_OFFSET_Y, "たてる");
        for (int i = 0; i < buildTabs_.Length; i++)
        {
            DrawBuildTab(g, i, 24 + BUILD_TAB_STEP * i);
        }
        apdat_.DrawBox(g, 70, 20, 152, 166);
        var entries = buildEntries_[tab_];
        int columns = CurrentBuildTab.div_, width = columns == 1 ? 136 : 66;
        foreach (var (i, top) in DrawRows(g, 74, 24, 142, 158, BUILD_STEP, entries.Length, CurrentBuildTab.showMax_, columns))
        {
            DrawBuildCell(g, entries[i], 75 + i % columns * 70, top + 2, width, i == select_);
            AddTouchSlipClick(g, 75 + i % columns * 70, top + 2, width, BUILD_CELL_H, Tv(GameView.VALUE_SELECT, i), true);
        }
        if (preview)
        {
            return;
        }
        if (SelectedBuild is { } selected)
        {
            DrawBuildFacts(g, FactsOf(selected));
        }
        if (HasComboBook)
        {
            AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_BUILD_COMPATI, 200, 8, GameView.KEYID_1, false);
            DrawNew(g, 182, -2, Array.Exists(apdat_.buildComboList_, combo => combo.find_ == 0 && combo.new_ == 0));
        }
    }

    private void DrawBuildTab(Graphics g, int tab, int y)
    {
        bool shown = tab == tab_;
        Lib.DrawTag(g, 7, y, 60, 27, shown ? Palette.Amber : Palette.Hinoki);
        apdat_.resCom_.DrawSeb(g, 11, y + 4, RESCOM_SEB_BUILD_ICON, buildTabs_[tab].tab_, shown ? 0 : 1);
        DrawMiddle(g, buildTabs_[tab].name_, 30, y, 35, 25, AppData.COLOR_FONT_BLACK);
        DrawNew(g, 40, y - 3, Array.Exists(buildEntries_[tab], IsNewEntry));
        AddTouch(g, 7, y, 60, 27, Enter(Tv(GameView.VALUE_TAB, tab)));
    }

    private static bool IsNewEntry(object entry) => entry is BaseDataExt { new_: 0 } or StoreParts { new_: 0 };

    private static void DrawBuildCell(Graphics g, object entry, int x, int y, int w, bool focus)
    {
        int[] ramp = focus ? Palette.Amber : Palette.Steel;
        Lib.DrawRoundBox(g, x, y, w, BUILD_CELL_H, ramp[1], ramp[3], ramp[4]);
        g.ClipRect(x + 2, y + 2, w - 4, BUILD_CELL_H - 4, true);
        switch (entry)
        {
            case StoreData store: store.DrawMini(g, x, y); break;
            case BaseDataExt thing: thing.DrawCenter(g, x, y, w, BUILD_CELL_H); break;
            case StoreParts { type_: StoreParts.TYPE_TABLE_BIG } table: table.DrawPlain(g, x - 11, y + 27); break;
            case StoreParts table: table.DrawPlain(g, x + 8, y + 16); break;
            case BuildTool.Remove: apdat_.resGame_.DrawSeb(g, x + w - ShopMap.SIZE_W, y - ShopMap.SIZE_H + BUILD_CELL_H, RESGAME_SEB_DESTRUCT); break;
            case BuildTool.Move: apdat_.resCom_.DrawSeb(g, x + 2, y + 4, RESCOM_SEB_MAPCHIP_CHANGE); break;
        }
        g.PopClip();
        DrawBuildSigns(g, entry, x, y);
        if (entry is StoreData or ChipModel { noNumLimit_: 1 } || entry is StoreEquip equipment && equipment.IsNumLimit())
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_4_0, ((BaseDataExt)entry).GetNum(), x + w - 5, y + 4, 0, Graphics.ANCHOR_RIGHT);
        }
        DrawNew(g, entry is StoreData ? x + w - 48 : x + 3, y + 3, IsNewEntry(entry));
    }

    /// <summary>What a building is good for, or what equipment serves.</summary>
    private static void DrawBuildSigns(Graphics g, object entry, int x, int y)
    {
        switch (entry)
        {
            case ChipModel { buildSubType_: >= 0 } building:
                apdat_.resCom_.DrawSeb(g, x + 3, y + 33, RESCOM_SEB_BUILD_TYPE_ICON, building.buildSubType_);
                break;
            case StoreEquip { type_: StoreEquip.TYPE_BOIL or StoreEquip.TYPE_STOVE or StoreEquip.TYPE_WORKTOP }:
                apdat_.resWindow_.DrawSeb(g, x + 2, y + 31, RESWINDOW_SEB_MENU_TYPE_ICON, 0);
                break;
            case StoreEquip { type_: StoreEquip.TYPE_FOOD or StoreEquip.TYPE_DRINK } machine:
                apdat_.resWindow_.DrawSeb(g, x + 2, y + 31, RESWINDOW_SEB_MENU_TYPE_ICON, machine.type_ == StoreEquip.TYPE_FOOD ? 1 : 2);
                break;
        }
    }

    private BuildFacts FactsOf(object entry) => entry switch
    {
        StoreData store => new(store.name_, store.buildCost_, 0, store.explain_),
        ChipModel { type_: ChipModel.TYPE_BUILD } building =>
            new(building.name_, building.buildCost_, building.thisPopular_, Describe(building)),
        ChipModel entrance => new(entrance.name_, entrance.buildCost_, entrance.thisPopular_, entrance.explain_),
        StoreEquip equipment => new(equipment.name_, equipment.price_, 0, equipment.GetExplain()),
        StoreParts furniture => new(furniture.name_, furniture.price_, 0, furniture.GetEffectExplain()),
        BuildTool.Remove => new("撤去"),
        _ => new("配置換え"),
    };

    private string Describe(ChipModel building)
    {
        if (described_.Building != building)
        {
            described_ = (building, building.GetEffectExplain(true));
        }
        return described_.Text;
    }

    private void DrawBuildFacts(Graphics g, BuildFacts facts)
    {
        TextLayout.Draw(
            g, facts.Name, 10, 188, 110, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        if (facts.Popularity > 0)
        {
            apdat_.resWindow_.DrawSeb(g, 122, 187, RESWINDOW_SEB_RIVAL_INFO_SET, 0);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, facts.Popularity, 138, 191, 0, Graphics.ANCHOR_LEFT);
        }
        if (facts.Price > 0)
        {
            apdat_.resCom_.DrawSeb(g, 162, 188, RESCOM_SEB_ROLL_MONEY);
            DrawCost(g, facts.Price, apdat_.player_.GetMoney(), 218, 191);
        }
        DrawMiddle(g, facts.Explain, 10, 203, 210, 27, AppData.COLOR_FONT_BLACK, 1);
    }
}
