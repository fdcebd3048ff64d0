namespace form;

/// <summary>Chooses what a shop serves its ramen in.</summary>
public partial class SubForm
{
    internal static readonly Screen selectBowlScreen_ = new Screen<SubForm>(TYPE_SELECT_BOWL)
    {
        Init = form => form.InitSelectBowl(), Update = form => form.ProSelectBowl(), Draw = (form, g) => form.DrawSelectBowl(g),
        Finish = _ => EndBowlMarks(),
    };

    private Bowl[] bowls_;

    public static SubForm CreateSelectBowl(StoreInfo info) => new(TYPE_SELECT_BOWL) { storeInfo_ = info };

    private static void EndBowlMarks()
    {
        foreach (var bowl in apdat_.bowlList_)
        {
            (bowl.new_, bowl.newDelete_) = (bowl.newDelete_ == 0 ? (sbyte)1 : bowl.new_, 1);
        }
    }

    private void InitSelectBowl()
    {
        var current = storeInfo_.GetRamenBowl();
        bowls_ = [.. apdat_.bowlList_.Where(bowl => bowl == current || bowl.find_ != 1 && bowl.type_ == Bowl.TYPE_RAMEN)];
        focus_ = Array.IndexOf(bowls_, current);
    }

    private bool ProSelectBowl()
    {
        formMan_.DrawAllForms();
        int count = bowls_.Length;
        focus_ = (focus_ + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : IsPushKeyRepeat(Canvas.KEY_LEFT) ? count - 1 : 0)) % count;
        if (IsPushSelect)
        {
            storeInfo_.bowlIndex_[Bowl.TYPE_RAMEN] = bowls_[focus_].id_;
            return Pop();
        }
        return !IsPushBack || Pop();
    }

    private void DrawSelectBowl(Graphics g)
    {
        var bowl = bowls_[focus_];
        bowl.newDelete_ = 0;
        DrawWindow(g, 222, 190, 0, WINDOW_OFFSET_Y, "どんぶり変更", focus_, bowls_.Length);
        DrawBold(g, bowl.name_, 20, 21, 182, 16, AppData.COLOR_FONT_BLACK);
        DrawNew(g, 8, 26, bowl.new_ == 0);
        apdat_.DrawBox(g, 9, 38, 204, 118);
        bowl.Draw(g, 111, 118);
        DrawMiddle(g, bowl.explain_, 14, 132, 194, 20, AppData.COLOR_FONT_BLACK);
        DrawDecision(g, bowl == storeInfo_.GetRamenBowl() ? "現在使用中のどんぶり" : null, "この丼にする");
    }
}
