namespace form;

/// <summary>A new rally, exam, board game or festival is there to be entered.</summary>
public partial class SubForm
{
    /// <summary>So many updates the window can't be closed by accident.</summary>
    private const int COMPETITION_REST = 18;

    private const int SCENE_X = 13, SCENE_Y = 31, SCENE_W = 149, SCENE_H = 45;

    internal static readonly Screen newCompetitionScreen_ = new Screen<SubForm>(TYPE_FIND_RALLY)
    {
        Init = form => form.InitFindRally(), Update = form => form.ProFindRally(), Draw = (form, g) => form.DrawFindRally(g),
    };

    private string competitionKind_, competitionName_;

    private void InitFindRally() => (competitionKind_, text_, competitionName_) =
        fesData_ != null ? ("フェス", "フェスが追加されました", fesData_.GetLongName())
        : sugorokuMap_ != null ? ("すごろく", "すごろくが追加されました", sugorokuMap_.name_)
        : review_ != null ? ("審査", "審査が追加されました", review_.name_)
        : ("大会", "大会が追加されました", rallyData_.name_);

    private bool ProFindRally()
    {
        if (SlideIn() && ++frame_ >= COMPETITION_REST && apdat_.IsPushSoftLabel(AppData.SOFT_MODORU, Canvas.KEY_SELECT))
        {
            Pop();
        }
        return true;
    }

    private void DrawFindRally(Graphics g)
    {
        DrawSlidingWindow(g, 176, 128, competitionKind_);
        apdat_.DrawBox(g, 7, 25, 162, 96);
        DrawScene(g);
        if (processStep_ == STANDS)
        {
            g.ClipRect(9, 76, 157, Math.Min(3 * frame_, 42), true);
            DrawMiddle(g, competitionName_, 11, 80, 153, 16, AppData.COLOR_FONT_BLUE);
            DrawMiddle(g, text_, 11, 98, 140, 16, AppData.COLOR_FONT_BLACK);
            g.PopClip();
            apdat_.resCom_.DrawSeb(g, 157, 112, RESCOM_SEB_PUSH_BLINK);
        }
    }

    private void DrawScene(Graphics g)
    {
        var window = apdat_.resWindow_;
        if (fesData_ != null || sugorokuMap_ != null)
        {
            window.DrawSeb(g, SCENE_X, SCENE_Y, fesData_ != null ? RESWINDOW_SEB_FES_FIND : RESWINDOW_SEB_SUGOROKU_FIND);
            return;
        }
        int[] sky = review_ != null ? Palette.Indigo : Palette.Amber;
        Lib.FillGradationRectV(g, SCENE_X, SCENE_Y, SCENE_W, SCENE_H, sky[2], sky[4]);
        if (review_ != null)
        {
            int grown = processStep_ == STANDS ? Math.Min(frame_ / 2, window.seb[RESWINDOW_SEB_FIND_REVIEW].Length - 1) : 0;
            window.DrawSeb(g, SCENE_X, SCENE_Y, RESWINDOW_SEB_FIND_REVIEW, grown);
            return;
        }
        window.DrawSeb(g, SCENE_X, SCENE_Y, RESWINDOW_SEB_RALLY_VENUE);
        int frames = window.seb[RESWINDOW_SEB_CROSS_MAN].Length, frame = loopCounter_ % frames;
        for (int i = 0; i < 2; i++)
        {
            window.DrawSeb(g, 30 + 114 * i, 74, RESWINDOW_SEB_CROSS_MAN, frame);
            window.DrawSeb(g, 54 + 66 * i, 71, RESWINDOW_SEB_CROSS_MAN, (frame + frames / 2) % frames);
        }
    }
}
