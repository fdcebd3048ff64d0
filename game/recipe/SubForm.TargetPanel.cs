namespace form;

/// <summary>
/// The box that tells whom a bowl is made for, over the menu of a shop and over the kitchens. Below its commands the guests of a prefecture or
/// the judges of a rally show what they think. What was chosen there holds for the next screen, too.
/// </summary>
public partial class SubForm
{
    private const int TARGET_RECIPES = 0, TARGET_REGION = 1, TARGET_RALLY = 2, TARGET_TIPS = 3, TARGET_ITEMS = 4;

    private static int targetRegionIndex_, targetRallyIndex_;

    private Prefecture[] targetRegion_ = [];
    private RallyData[] targetRally_ = [];
    private int[] targetCommands_ = [];
    private readonly sbyte[] targetArrows_ = new sbyte[TARGET_ITEMS + 1];

    /// <summary>The bowl that the panel is about; null in the kitchens, where it is still to come.</summary>
    private RamenRecipe TargetBowl => type_ == TYPE_MENU_EDIT ? SelectedBowl : null;

    private int TargetCommand => targetCommands_[targetCommandFocus_];

    /// <summary>Makes the panel ready.</summary>
    /// <param name="reset">It begins at its first command and with the prefecture of the head shop.</param>
    /// <param name="mode">Something is being made, which may be for a rally.</param>
    public void InitTarget(bool reset, bool mode = true)
    {
        var player = apdat_.player_;
        targetRegion_ = [.. player.GetRegion().GetEnablePrefecture().Where(place => place.find_ != 1)];
        targetRally_ = mode && player.CheckEventFlag(Player.FLAG_RALLY_OPEN) ? Array.FindAll(apdat_.rallyList_, rally => rally.IsListUp()) : [];
        targetCommands_ =
        [
            .. type_ is TYPE_COOK_NOODLES_2 or TYPE_COOK_SOUP_2 ? [TARGET_TIPS] : (int[])[],
            TARGET_RECIPES, .. type_ == TYPE_MENU_EDIT ? [TARGET_ITEMS] : (int[])[], TARGET_REGION, .. targetRally_.Length > 0 ? [TARGET_RALLY] : (int[])[],
        ];
        if (reset)
        {
            (targetRegionIndex_, targetRallyIndex_, targetCommandFocus_) = (Array.IndexOf(targetRegion_, player.GetPrefecture()), 0, 0);
        }
        targetRegionIndex_ = Lib.CheckLength(targetRegion_, targetRegionIndex_) ? targetRegionIndex_ : 0;
        targetRallyIndex_ = Lib.CheckLength(targetRally_, targetRallyIndex_) ? targetRallyIndex_ : 0;
        targetCommandFocus_ = Lib.CheckLength(targetCommands_, targetCommandFocus_) ? targetCommandFocus_ : 0;
    }

    /// <summary>Answers false when the panel is to be closed.</summary>
    public bool ProCreateTarget()
    {
        formMan_.DrawAllForms();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        targetCommandFocus_ = Stepped(targetCommandFocus_, targetCommands_.Length, Canvas.KEY_UP, Canvas.KEY_DOWN);
        if (TargetCommand == TARGET_REGION)
        {
            targetRegionIndex_ = Stepped(targetRegionIndex_, targetRegion_.Length, Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        }
        else if (TargetCommand == TARGET_RALLY)
        {
            targetRallyIndex_ = Stepped(targetRallyIndex_, targetRally_.Length, Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        }
        return IsPushSelect ? FollowTarget() : !IsPushBack;
    }

    /// <summary>Moves on or back with two keys, round and round.</summary>
    protected int Stepped(int value, int count, int back, int forward) => count == 0 ? 0
        : (value + (IsPushKeyRepeat(back) ? count - 1 : IsPushKeyRepeat(forward) ? 1 : 0)) % count;

    private bool FollowTarget()
    {
        switch (TargetCommand)
        {
            case TARGET_RECIPES when type_ == TYPE_MENU_EDIT:
                Push(CreateMenuDetail(storeInfo_, select_));
                return false;
            case TARGET_RECIPES:
                Push(type_ == TYPE_COOK_SOUP_2 ? CreateSoupLogList() : CreateNoodlesRecipeLog());
                break;
            case TARGET_TIPS:
                Push(type_ == TYPE_COOK_SOUP_2 ? CreateSoupTopicsList() : CreateNoodlesTopicList());
                break;
            case TARGET_ITEMS:
                Push(CreateUseItemRamen(TargetBowl));
                break;
            case TARGET_REGION:
                Push(SubForm2.CreateLookRegion(targetRegion_[targetRegionIndex_]));
                break;
            case TARGET_RALLY:
                Push(CreateRallySelect(targetRally_, targetRallyIndex_));
                break;
        }
        return true;
    }

    public void DrawCreateTarget(Graphics g)
    {
        for (int i = 0; i < targetCommands_.Length; i++)
        {
            int choices = targetCommands_[i] switch { TARGET_REGION => targetRegion_.Length, TARGET_RALLY => targetRally_.Length, _ => 0 };
            targetArrows_[i] = (sbyte)(i == targetCommandFocus_ && choices > 1 ? 1 : 0);
        }
        int[] box = DrawSubCommandBox(
            g, "情報", Array.ConvertAll(targetCommands_, LabelOf), targetCommandFocus_, GameView.VALUE_TARGET_COMMAND_FOCUS, null, targetArrows_);
        g.PushOrigin(box[0], box[1], false);
        if (TargetCommand == TARGET_RALLY)
        {
            DrawJudges(g, targetRally_[targetRallyIndex_], box[2], box[3]);
        }
        else if (TargetCommand != TARGET_ITEMS && targetRegion_.Length > 0)
        {
            DrawRegionOpinion(g, targetRegion_[targetRegionIndex_], box[2], box[3]);
        }
        g.PopOrigin();
    }

    private string LabelOf(int command) => command switch
    {
        TARGET_RECIPES => type_ == TYPE_MENU_EDIT ? "詳細" : "作成履歴",
        TARGET_TIPS => type_ == TYPE_COOK_SOUP_2 ? "スープ作りの極意" : "製麺の極意",
        TARGET_ITEMS => "ｱｲﾃﾑで強化",
        TARGET_REGION => Numbered("地域情報", targetRegionIndex_, targetRegion_.Length),
        _ => Numbered("大会情報", targetRallyIndex_, targetRally_.Length),
    };

    private static string Numbered(string label, int index, int count) => count > 1 ? $"{LT(label)} {index + 1}/{count}" : label;

    /// <summary>How much of a guest's favourite bowl is in what is being made: 0 nothing, 1 a part, 2 all that could be.</summary>
    protected virtual int GetAgreement(Customer guest) => 0;

    private void DrawRegionOpinion(Graphics g, Prefecture region, int w, int h)
    {
        if (TargetBowl is { } bowl)
        {
            DrawRamenLike(g, region, bowl, w, h);
            return;
        }
        int left = DrawOpinionPanel(g, region, w, h);
        for (int i = 0; i < region.GetCustomerLength(); i++)
        {
            var guest = region.GetCustomer(i);
            DrawFace(g, guest, guest?.IsLikeFound() == true ? GetAgreement(guest) : -1, left + GUEST_SLOT * i, h + 22);
        }
    }

    private void DrawJudges(Graphics g, RallyData rally, int w, int h)
    {
        const int step = 30;
        int x = (w - SHOP_PANEL) / 2, left = (w - step * rally.guest_.Length) / 2;
        DrawShopBox(g, x, h + 4, SHOP_PANEL, 49);
        DrawMiddle(g, LT("<co=ff1919><0></co>審査員の好み", rally.name_), x + 6, h + 7, SHOP_PANEL - 12, 14, AppData.COLOR_FONT_BLACK);
        for (int i = 0; i < rally.guest_.Length; i++)
        {
            int[] guest = rally.guest_[i];
            DrawFace(g, apdat_.customerList_[guest[0]], GetAgreement(apdat_.customerList_[guest[0]]), left + step * i + 5, h + 22);
            if (guest[1] == 0)
            {
                apdat_.resWindow_.DrawSeb(g, left + step * i + 5, h + 33, RESWINDOW_SEB_REGULAR_STAR);
            }
        }
    }

    /// <param name="agreement">-1: nobody knows yet.</param>
    private static void DrawFace(Graphics g, Customer guest, int agreement, int x, int y) => DrawFace(
        g, guest, agreement > 0 ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL, agreement switch { 2 => FEELING_LIKED, < 0 => FEELING_UNKNOWN, _ => -1 }, x, y);
}
