namespace form;

/// <summary>
/// A kind of building: what it does, and what tools can make of it. What is improved holds for every building of the kind.
/// </summary>
/// <param name="building">The one on the map; null when only its kind is looked at.</param>
internal sealed class FacilityScreen(ChipModel model, ShopBuild? building = null) : Screen(SubForm.TYPE_CHIP_INFO)
{
    private const int PICTURE = 84, ROW = 21, BUY = 0, PAIRS = 1;

    private readonly Choice rows_ = new() { ChoosesFirst = true }, buttons_ = new(2) { IsQuiet = true };
    private Effect[] effects_ = [];

    /// <summary>The building on the map; null when only its kind is looked at.</summary>
    private ShopBuild? Building => building;

    public static FacilityScreen Of(ShopChip cell) => new(cell.Building.GetModel(), cell.Building);

    private ChipModel Model => model;

    private static ItemData Tools => ItemData.buildUpItem_!;

    private bool CanBeImproved => Model.IsLvupBuild() && ItemData.buildUpItem_ != null;

    /// <summary>Nobody finds the way to it. Others of its kind may do better, so it can be improved all the same.</summary>
    private bool IsCutOff => Building is { } building && Model.IsPointGetChip() && building.parentChip_.noRoad_ == 0;

    protected override void Begin()
    {
        Focus = rows_;
        List();
    }

    /// <summary>What it does for its surroundings, then for itself.</summary>
    private void List()
    {
        int[] own = Model.buildType_ switch
        {
            ChipModel.BUILD_TYPE_FACILITY =>
            [
                ChipModel.PARAM_EFFECT_USAGEFEE, ChipModel.PRAME_EFFECT_THIS_POPULAR, ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL, ChipModel.PARAM_EFFECT_INTEREST_HEAL,
            ],
            ChipModel.BUILD_TYPE_EXERCISE =>
            [
                ChipModel.PARAM_EFFECT_USAGEFEE, ChipModel.PRAME_EFFECT_THIS_POPULAR, ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL, ChipModel.PRAMA_EFFECT_EXERCISE,
            ],
            ChipModel.BUILD_TYPE_ENVIRONMENT or ChipModel.BUILD_TYPE_ATM => [ChipModel.PRAME_EFFECT_THIS_POPULAR],
            _ => [],
        };
        effects_ = [.. ((int[])[ChipModel.PARAM_EFFECT_AREA, ChipModel.PARAM_EFFECT_POPULAR, ChipModel.PARAM_EFFECT_CHARISMA, .. own]).Select(Describe)];
    }

    private Effect Describe(int param)
    {
        int value = Model.GetParam(param)[0];
        string figure = value > 0 ? Area.Figure(value) : LT("なし");
        var (name, text) = param switch
        {
            ChipModel.PARAM_EFFECT_AREA => ("影響範囲", value > 0 ? LT("<0>マス", value) : figure),
            ChipModel.PARAM_EFFECT_POPULAR => ("まわりの人気", value > 0 ? Area.Gain(value) : figure),
            ChipModel.PARAM_EFFECT_CHARISMA => ("まわりのカリスマ", value > 0 ? Area.Gain(value) : figure),
            ChipModel.PARAM_EFFECT_USAGEFEE => ("利用料", value > 0 ? Area.Sum(value) : figure),
            ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL => ("獲得まで", LT(Model.GetPointIntervalStr())),
            ChipModel.PARAM_EFFECT_INTEREST_HEAL => ("興味回復", LT(Model.GetInterestLvStr())),
            ChipModel.PRAMA_EFFECT_EXERCISE => ("運動効果", Area.Figure(value)),
            _ => ("人気", Area.Figure(value + CountNeighbours())),
        };
        int cost = CanBeImproved ? Model.GetLvupCost(param) : 0, upkeep = Model.GetRunningCost(), more = cost > 0 && cost <= Tools.GetNum() ? ChipModel.GetLvupUpkeep(param) : 0;
        return new(
            param, name, text, cost, CanBeImproved && Model.IsParamMax(param), more > 0 ? $"{Area.Figure(upkeep)}→{Area.Sum(upkeep + more)}" : Area.Sum(upkeep));
    }

    /// <summary>The popularity that the buildings around add to this one.</summary>
    private int CountNeighbours() => Building is not { } building ? 0
        : building.effect_.Sum(chip => chip.Building.GetModel().buildEffectPopular_) + building.combo_.Sum(combo => combo.popular_);

    protected override void Update()
    {
        rows_.Move(CanBeImproved ? effects_.Length : 0);
        buttons_.Move(CanBeImproved ? 2 : Building == null ? 0 : 1);
        if (rows_.IsPressed)
        {
            Improve(effects_[rows_.Current].Param);
        }
        else if (buttons_.IsPressed)
        {
            Press(CanBeImproved ? buttons_.Current : PAIRS);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Press(int button)
    {
        if (button == BUY)
        {
            AskToBuy(Tools, List);
        }
        else if (Building is { } building)
        {
            Show(new PairingsScreen(building));
        }
        else
        {
            Say("町に立っているものをおすと、<br>まわりとの相性がわかります");
        }
    }

    private void Improve(int param)
    {
        int cost = Model.GetLvupCost(param);
        if (Model.IsParamMax(param))
        {
            Say("これ以上強化できません");
        }
        else if (cost < 1)
        {
            Say("この項目は強化できません");
        }
        else if (Tools.GetNum() < cost)
        {
            Say(LT("<0>が<br>不足しています", LT(Tools.GetName())));
        }
        else if (!TellFirst(FixEvent.EV_USE_BUILD_ITEM))
        {
            Tools.Add(-cost);
            Model.LvupParam(param);
            Hub.player_.UpdataMapInfo(null);
            Hub.PlaySe(RESSND_SE_KIRAN);
            List();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Model.name_);
        DrawFacts(page.Top(PICTURE, out page));
        if (buttons_.Count > 0)
        {
            var buttons = page.Bottom(Area.BUTTON, out page);
            if (CanBeImproved)
            {
                buttons.Buttons(buttons_, "とんかち箱を買う", "相性表");
            }
            else
            {
                buttons.Buttons(buttons_, "相性表");
            }
        }
        page = page.Inset(0, 4, 0, 4);
        for (int i = 0; i < effects_.Length; i++)
        {
            DrawEffect(page.Top(ROW, out page).Item(rows_, i), effects_[i]);
        }
    }

    /// <summary>The building; what it costs a month, the tools that there are, and the points that it gathers.</summary>
    private void DrawFacts(Area place)
    {
        var lawn = place.Left(92, out place).Plate(Palette.Leaf[1], Palette.Leaf[4]).Inset(2);
        lawn.Clip();
        Model.DrawCenter(place.G, lawn.X, lawn.Y, lawn.Width, lawn.Height);
        place.G.PopClip();
        BuildingCard.DrawStyle(lawn, Model, isNamed: true);
        place = place.Inset(6, 0, 0, 0);
        place.Top(Area.FIGURE, out place).Value("維持費", effects_[rows_.Shown].Upkeep);
        if (CanBeImproved)
        {
            place.Top(Area.FIGURE, out place).Value(Tools.GetName(), Area.Count(Tools.GetNum()));
        }
        if (IsCutOff)
        {
            place.Inset(3, 3, 0, 0).Lines("道がないため<br>効果を発揮しません", color: Palette.Shu[1], space: 2);
            return;
        }
        if (Building is { } building && Model.IsPointGetChip())
        {
            var points = place.Top(Area.FIGURE, out place);
            points.Left(18, out points).Icon(Icon.Flask);
            points.Inset(2, 6, 3, 0).Gauge(building.GetPointGetRatio(), Palette.Teal);
        }
        place.Inset(3, 3, 0, 0).Lines(Model.explain_, color: Palette.Cedar[1], space: 2);
    }

    /// <summary>At the right stands how many tools the next step takes.</summary>
    private void DrawEffect(Area row, Effect effect)
    {
        var line = rows_.Count > 0 ? row.Ground() : row.Inset(4, 0, 4, 1);
        if (CanBeImproved)
        {
            var cost = line.Right(44, out line);
            if (effect.IsBest)
            {
                cost.Text("MAX", Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Bold);
            }
            else if (effect.Cost > 0)
            {
                cost.At(6, 0, 16, cost.Height).Icon(Icon.Toolbox);
                cost.Text(Area.Count(effect.Cost), Graphics.ANCHOR_RIGHT, effect.Cost > Tools.GetNum() ? Palette.Shu[1] : null, Letters.Bold);
            }
        }
        line.Text(effect.Name, color: Palette.Sumi[1]).Text(effect.Text, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <param name="Cost">The tools that the next step takes; 0 if there is none.</param>
    /// <param name="Upkeep">Of the building, and after that step if the player has the tools for it.</param>
    private sealed record Effect(int Param, string Name, string Text, int Cost, bool IsBest, string Upkeep);
}
