/*
 * Shows the effects of a kind of building as rows and lets the player spend items to raise one of
 * them. processStep_ leads from reading to choosing a row or to buying items, and back;
 * ProChipInfo hands each step to its method. ListFacilityRows copies the values out of chipModel_,
 * and the drawing reads these copies, so the rows must be listed again after a change. build_ is
 * null when only the kind is looked at, and whatever depends on a place on the map is then left
 * out.
 */
namespace form;

/// <summary>All about a kind of building, and what items can make of it. What is raised holds for every building of the kind.</summary>
public partial class SubForm
{
    /// <summary>
    /// The first three are values of processStep_; FACILITY_STEP is the distance in pixels from one
    /// row to the next.
    /// </summary>
    private const int FACILITY_READ = 0, FACILITY_RAISE = 1, FACILITY_BUY = 2, FACILITY_STEP = 20;

    internal static readonly Screen facilityScreen_ = new Screen<SubForm>(TYPE_CHIP_INFO)
    {
        Init = form => form.ListFacilityRows(), Update = form => form.ProChipInfo(), Draw = (form, g) => form.DrawChipInfo(g),
    };

    /// <summary>What the building does to its surroundings, in three rows, and to itself.</summary>
    private FacilityRow[] facilityRows_;

    /// <param name="Text">In words, or null for a plain number.</param>
    private sealed record FacilityRow(int Param, string Label, string Text, int Value);

    /// <param name="build">The building on the map; null when only its kind is looked at.</param>
    public static SubForm CreateChipInfo(ShopBuild build, ChipModel model) => new(TYPE_CHIP_INFO) { build_ = build, chipModel_ = model };

    /// <summary>
    /// The chip must have a building on it, since building_ is used without a test.
    /// </summary>
    public static SubForm CreateChipInfo(ShopChip chip) => CreateChipInfo(chip.building_, chip.building_.GetModel());

    private static ItemData BuildUpItem => ItemData.buildUpItem_;

    /// <summary>
    /// Guards the use of BuildUpItem, which may be null. The steps for raising and buying are
    /// entered only through BeginToRaise, and that is called only when this holds, so they don't
    /// test again.
    /// </summary>
    private bool CanBeRaised => chipModel_.IsLvupBuild() && BuildUpItem != null;

    private void ListFacilityRows()
    {
        // Adds the rows that matter for this type of building. A type that isn't named here adds
        // none and keeps just the three common rows.
        int[] own = chipModel_.buildType_ switch
        {
            ChipModel.BUILD_TYPE_FACILITY =>
            [
                ChipModel.PARAM_EFFECT_USAGEFEE, ChipModel.PRAME_EFFECT_THIS_POPULAR, ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL,
                ChipModel.PARAM_EFFECT_INTEREST_HEAL,
            ],
            ChipModel.BUILD_TYPE_EXERCISE =>
            [
                ChipModel.PARAM_EFFECT_USAGEFEE, ChipModel.PRAME_EFFECT_THIS_POPULAR, ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL,
                ChipModel.PRAMA_EFFECT_EXERCISE,
            ],
            ChipModel.BUILD_TYPE_ENVIRONMENT or ChipModel.BUILD_TYPE_ATM => [ChipModel.PRAME_EFFECT_THIS_POPULAR],
            _ => [],
        };
        // The three effects on the surroundings must stay in front, because DrawFacilityRows puts
        // rows 0 to 2 in the upper box and the rest in the lower one.
        int[] all = [ChipModel.PARAM_EFFECT_AREA, ChipModel.PARAM_EFFECT_POPULAR, ChipModel.PARAM_EFFECT_CHARISMA, .. own];
        facilityRows_ = Array.ConvertAll(all, DescribeParam);
    }

    private FacilityRow DescribeParam(int param)
    {
        int value = chipModel_.GetParam(param)[0];
        // A null text makes DrawFacilityRow print the number instead. An area of 3 becomes "3ﾏｽ",
        // a popularity of 5 has a null text and is drawn as a number, and either at 0 becomes
        // "なし".
        var (label, text) = param switch
        {
            ChipModel.PARAM_EFFECT_AREA => ("影響範囲", value > 0 ? LT("<0>ﾏｽ", value) : "なし"),
            ChipModel.PARAM_EFFECT_CHARISMA => ("ｶﾘｽﾏ", value > 0 ? null : "なし"),
            ChipModel.PARAM_EFFECT_USAGEFEE => ("利用", value > 0 ? null : "なし"),
            ChipModel.PARAM_EFFECT_POPULAR => ("人気", value > 0 ? null : "なし"),
            ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL => ("獲得まで", chipModel_.GetPointIntervalStr()),
            ChipModel.PARAM_EFFECT_INTEREST_HEAL => ("興味回復", chipModel_.GetInterestLvStr()),
            ChipModel.PRAMA_EFFECT_EXERCISE => ("運動効果", null),
            _ => ("人気", null),
        };
        // Only the building's own popularity takes in its neighbours: 10 of its own and 5 from
        // around are shown as 15. The other rows show the bare value of the kind.
        return new(param, label, text, param == ChipModel.PRAME_EFFECT_THIS_POPULAR ? value + NeighboursPopularity() : value);
    }

    /// <summary>What the buildings around add to this one.</summary>
    private int NeighboursPopularity() => build_ == null ? 0
        : build_.effect_.Sum(chip => chip.building_.GetModel().buildEffectPopular_) + build_.combo_.Sum(combo => combo.popular_);

    private bool ProChipInfo()
    {
        formMan_.DrawAllForms();
        switch (processStep_)
        {
            case FACILITY_READ:
                ProFacility();
                break;
            case FACILITY_RAISE:
                ProRaiseFacility();
                break;
            // The guard runs the quick shop each time this step is processed. The step stays as it
            // is until ProQuickShop returns true, and then the form goes back to reading.
            case FACILITY_BUY when ProQuickShop(BuildUpItem):
                processStep_ = FACILITY_READ;
                break;
        }
        return true;
    }

    private void ProFacility()
    {
        // The list behind this label is made from build_, so the label is offered only when there
        // is a building on the map.
        SetSoftLabel(build_ == null ? AppData.SOFT_NONE : AppData.SOFT_AISYOU, AppData.SOFT_MODORU);
        if (IsPushKeyRepeat(Canvas.KEY_LEFT) || IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            // Swaps the two buttons at the foot: 0 is strengthening and 1 is buying, as
            // DrawFacilityFoot draws them.
            value1_ = 1 - value1_;
        }
        if (CanBeRaised && IsPushSelect)
        {
            BeginToRaise();
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_AISYOU))
        {
            Push(CreateBuildComboList(build_));
        }
    }

    /// <summary>
    /// Follows the chosen button. One item is enough to get to the choice of a row, since the cost
    /// differs by row and Raise checks it there.
    /// </summary>
    private void BeginToRaise()
    {
        if (value1_ != 0)
        {
            processStep_ = FACILITY_BUY;
        }
        else if (BuildUpItem.GetNum() < 1)
        {
            Push(LT("<0>が<br>ありません", BuildUpItem.GetName()));
        }
        else
        {
            (processStep_, select_) = (FACILITY_RAISE, 0);
            apdat_.eventList_[FixEvent.EV_USE_BUILD_ITEM].ExeEvent();
        }
    }

    private void ProRaiseFacility()
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        int step = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        // Wraps round at both ends: with 7 rows, up from 0 gives (0 - 1 + 7) % 7 = 6. Without a
        // key the step is 0 and the row stays. There are at least three rows, so the remainder is
        // always defined.
        select_ = (select_ + step + facilityRows_.Length) % facilityRows_.Length;
        if (IsPushSelect)
        {
            Raise(facilityRows_[select_].Param);
        }
        else if (IsPushBack)
        {
            processStep_ = FACILITY_READ;
        }
    }

    /// <summary>
    /// Tries to raise one effect and tells the player why when it can't. The test for a cost below
    /// 1 has to come before the one for the stock, because any stock would cover a cost of 0 and
    /// the effect would be raised for nothing.
    /// </summary>
    private void Raise(int param)
    {
        int cost = chipModel_.GetLvupCost(param);
        if (chipModel_.IsParamMax(param))
        {
            Push("これ以上強化できません");
        }
        else if (cost < 1)
        {
            Push("この項目は強化できません");
        }
        else if (BuildUpItem.GetNum() < cost)
        {
            Push(LT("<0>が<br>不足しています", BuildUpItem.GetName()));
        }
        else
        {
            BuildUpItem.Add(-cost);
            chipModel_.LvupParam(param);
            apdat_.player_.UpdataMapInfo(null);
            apdat_.PlaySe(RESSND_SE_KIRAN);
            // Fetches the new values, for the rows still hold the old ones. select_ stays valid,
            // because the number of rows depends only on the type of building.
            ListFacilityRows();
        }
    }

    private void DrawChipInfo(Graphics g)
    {
        DrawWindow(g, 230, 232, 0, WINDOW_OFFSET_Y, "施設情報");
        DrawBold(g, chipModel_.name_, 9, 20, 110, 16, AppData.COLOR_FONT_BLACK);
        DrawLabelled(g, 124, 21, 97, 15, 38, "維持費", Palette.Shu);
        DrawNumber(g, 163, 21, 57, 15, chipModel_.GetRunningCost());
        apdat_.DrawBox(g, 8, 39, 72, 78);
        g.ClipRect(11, 42, 66, 72, true);
        chipModel_.DrawCenter(g, 8, 39, 72, 78);
        g.PopClip();
        apdat_.DrawBox(g, 82, 39, 140, 78);
        apdat_.DrawBox(g, 8, 119, 214, 88);
        // While raising or buying, the rows are shown whatever the road, since the player chooses
        // among them. A kind without a building has no parent chip to ask, so the test for null
        // must stand before that one.
        bool reachable = processStep_ != FACILITY_READ || build_ == null || !chipModel_.IsPointGetChip() || build_.parentChip_.noRoad_ != 0;
        if (reachable)
        {
            DrawFacilityRows(g);
        }
        else
        {
            DrawMiddle(g, "道がないため<br>効果を発揮しません", 12, 121, 206, 84, AppData.COLOR_FONT_RED, 6);
        }
        if (build_ != null && chipModel_.IsPointGetChip())
        {
            apdat_.player_.DrawResearchIcon(g, 12, 98);
            Lib.DrawMater(g, RESCOM_SEB_MATER, 28, 101, build_.GetPointGetRatio());
        }
        DrawFacilityFoot(g, 210);
        // Drawn last, so that the quick shop lies over the window.
        if (processStep_ == FACILITY_BUY)
        {
            DrawQuickShop(g, BuildUpItem, -1);
        }
    }

    private void DrawFacilityRows(Graphics g)
    {
        DrawMiddle(g, "周囲への影響", 86, 41, 132, 13, AppData.COLOR_FONT_GRAY);
        // What is left after the three common rows; these go in the lower box.
        int own = facilityRows_.Length - 3;
        for (int i = 0; i < facilityRows_.Length; i++)
        {
            // Centres the lower rows on y = 163, the middle of a box that runs from 119 to 207.
            // Each row moves the start up by half a step: four rows begin at 163 - 40 = 123, a
            // single one at 153.
            var (x, y, w) = i < 3 ? (86, 55 + FACILITY_STEP * i, 132) : (12, 163 - 10 * own + FACILITY_STEP * (i - 3), 206);
            DrawFacilityRow(g, x, y, w, i);
        }
    }

    private void DrawFacilityRow(Graphics g, int x, int y, int w, int index)
    {
        var row = facilityRows_[index];
        bool raising = processStep_ == FACILITY_RAISE, focus = raising && index == select_;
        DrawLabelled(g, x, y, w, 18, 58, row.Label, focus ? Palette.Amber : Palette.Indigo);
        if (row.Text != null)
        {
            DrawMiddle(g, row.Text, x + 62, y + 1, w - 90, 16, AppData.COLOR_FONT_BLACK);
        }
        else
        {
            DrawNumber(g, x + 62, y, w - 92, 18, row.Value, row.Param is ChipModel.PARAM_EFFECT_POPULAR or ChipModel.PARAM_EFFECT_CHARISMA ? Lib.YES : Lib.NO);
        }
        if (CanBeRaised && chipModel_.IsParamMax(row.Param))
        {
            apdat_.resCom_.DrawSeb(g, x + w - 27, y + 5, RESCOM_SEB_MAX_MINI);
        }
        // Rows can be touched and pointed at only while one is being chosen; when reading they are
        // plain text.
        if (raising)
        {
            AddTouch(g, x, y, w, 18, Drug_sel(Tv(GameView.VALUE_SELECT, index), 0));
            DrawFinger(g, x + w, y + 9, focus);
        }
    }

    /// <summary>What strengthening takes; for what can't be strengthened, a word about it.</summary>
    private void DrawFacilityFoot(Graphics g, int y)
    {
        if (!CanBeRaised)
        {
            DrawMiddle(g, chipModel_.explain_, 9, y, 212, 18, AppData.COLOR_FONT_BLACK);
            return;
        }
        BuildUpItem.DrawIcon(g, 8, y - 3);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, BuildUpItem.GetNum(), 52, y + 4, 0, Graphics.ANCHOR_RIGHT);
        if (processStep_ == FACILITY_RAISE)
        {
            DrawLabelled(g, 130, y, 88, 17, 44, "使用", Palette.Shu);
            int cost = chipModel_.GetLvupCost(facilityRows_[select_].Param);
            // A cost below 1 marks an effect that Raise refuses, so no price is shown for it.
            if (cost > 0)
            {
                DrawCost(g, cost, BuildUpItem.GetNum(), 214, y + 4);
            }
            return;
        }
        DrawSelectBox(g, "施設強化", 95, y - 1, 74, Graphics.ANCHOR_CENTER, true, value1_ == 0, Drug(Tv(GameView.VALUE_1, 0), 1));
        DrawSelectBox(g, "購入する", 183, y - 1, 74, Graphics.ANCHOR_CENTER, true, value1_ == 1, Drug(Tv(GameView.VALUE_1, 1), 1));
    }
}
