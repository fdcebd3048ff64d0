namespace form;

/// <summary>Before noodles are made, medals can make success likelier.</summary>
public partial class SubForm2
{
    /// <summary>Percent for each medal.</summary>
    public const int NOODLE_ADD_RATIO = 10;

    internal static readonly Screen noodleBoostScreen_ = new Screen<SubForm2>(TYPE_CREATE_NOODLE_ADD)
    {
        Init = form => form.result_ = 0, Update = form => form.ProCreateNoodelAdd(), Draw = (form, g) => form.DrawCreateNoodelAdd(g),
    };

    public NoodlesRecipe.WorkNoodles workNoodles_;

    /// <summary>The medals are its <see cref="MyFormBase.result_"/>; -1: the player went back.</summary>
    public static SubForm2 CreateNoodleAdd(NoodlesRecipe.WorkNoodles noodles) => new(TYPE_CREATE_NOODLE_ADD) { workNoodles_ = noodles };

    private int BoostedStability => workNoodles_.GetParam(NoodlesMaterial.PARAM_STABILITY) + result_ * NOODLE_ADD_RATIO;

    private bool ProCreateNoodelAdd()
    {
        formMan_.DrawAllForms();
        if (IsPushKeyRepeat(Canvas.KEY_UP))
        {
            result_ += BoostedStability < 100 && apdat_.GetMedal() > result_ ? 1 : 0;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            result_ = Math.Max(result_ - 1, 0);
        }
        if (IsPushSelect)
        {
            Pop();
        }
        else if (IsPushBack)
        {
            Pop(-1);
        }
        return true;
    }

    private void DrawCreateNoodelAdd(Graphics g)
    {
        DrawWindow(g, 210, 122, 0, WINDOW_OFFSET_Y, "製麺準備");
        apdat_.DrawBox(g, 13, 28, 184, 70);
        DrawMiddle(g, NoodlesMaterial.PARAM_LIST[NoodlesMaterial.PARAM_STABILITY], 50, 35, 56, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawNumImage(
            g, result_ > 0 ? RESCOM_SEB_NUM_BONUS : RESCOM_SEB_NUM_YELLOW_2, Math.Min(BoostedStability, 100), 127, 38, 0, Graphics.ANCHOR_CENTER);
        apdat_.resWindow_.DrawSeb(g, 142, 38, RESWINDOW_SEB_PERCENT);
        view_.AddTouch(g, GameView.ID_PLUS_PRESS, 157, 54, 24, 24, GameView.KEYID_UP);
        view_.AddTouch(g, GameView.ID_MINUS_PRESS, 29, 54, 24, 24, GameView.KEYID_DOWN);
        apdat_.resCom_.DrawSeb(g, 73, 58, RESCOM_SEB_RESEARCH_POINT_ICON, 1);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, result_, 112, 62, 0, Graphics.ANCHOR_RIGHT);
        g.DrawString2(LT("/ <0>", apdat_.GetMedal()), 116, 60, 0, AppData.COLOR_FONT_BROWN);
        DrawMiddle(g, "1メダルで10%UP!!", 20, 79, 170, 15, AppData.COLOR_FONT_BLUE);
        DrawSelectBox(g, "製麺開始", 105, 99, Graphics.ANCHOR_CENTER, true, true, Click());
    }
}
