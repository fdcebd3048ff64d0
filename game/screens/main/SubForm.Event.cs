namespace form;

/// <summary>Something good or bad has happened: a scene with jumping figures and a text.</summary>
public partial class SubForm
{
    /// <summary>What happened; each has its own pictures.</summary>
    public const int EVENT_HAPPY = 0, EVENT_SAD = 1, EVENT_LABO = 2, EVENT_MANUAL = 3, EVENT_TASTING = 4, EVENT_CLERK = 5, EVENT_INVEST = 6,
        EVENT_SAD_2 = 7;

    /// <summary>The pictures of every event.</summary>

    /// <summary>So many updates nobody can close the window by accident.</summary>
    private const int EVENT_REST = 16;

    private const int EVENT_TEXT_HEIGHT = 59;

    /// <summary>How deep the figures stand, two frames each.</summary>
    private static readonly int[] EV_ANIM = [10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0, 0, 0, 0, 0, 1, 2, 3, 4, 4, 3, 2, 1, 0];

    public int eventType_;
    public string eventText_;

    internal static readonly Screen eventScreen_ = new Screen<SubForm>(TYPE_EVENT)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.SetEvent(form.eventType_), Update = form => form.ProEvent(),
        Draw = (form, g) => form.DrawEvent(g),
    };

    public static SubForm MakeEvent(EvMessage ev, string rep) => MakeEvent(ev.type_, ev.text_, rep);

    /// <param name="arg">What fills the places in the text, separated by TABs.</param>
    public static SubForm MakeEvent(int type, string text, string arg) =>
        new(TYPE_EVENT) { eventText_ = AppData.GetInstance().Replace(text, arg), eventType_ = type };

    /// <summary>Loads the pictures of an event.</summary>
    public void SetEvent(int index)
    {
        resEvent_?.Dispose();
        resEvent_ = new ResourceManager($"img_{index:00}.inf", $"seb_{index:00}.inf");
        resEvent_.Load(1, AppData.RES_EVENT, 0);
    }

    public bool ProEvent()
    {
        formMan_.DrawAllForms();
        if (frame_++ == 0)
        {
            apdat_.PlayJingle(eventType_ == EVENT_HAPPY ? RESSND_SE_YOROKOBI : RESSND_SE_KANASHIMI);
        }
        if (frame_ > EVENT_REST && IsPushSelect)
        {
            Pop();
        }
        return true;
    }

    public void DrawEvent(Graphics g)
    {
        apdat_.DrawWindow(g, 222, 186, 0, WINDOW_OFFSET_Y, "イベント", true);
        apdat_.DrawBox(g, 9, 24, 204, 154);
        resEvent_.DrawSeb(g, 21, 33, RESEVENT_SEB_BACK);
        DrawOnlookers(g, loopCounter_, 34, 188);
        DrawOnlookers(g, loopCounter_ + (eventType_ == EVENT_HAPPY ? 10 : 23), 56, 166);
        DrawJumpers(g);
        int shown = Math.Min(3 * frame_, EVENT_TEXT_HEIGHT);
        g.ClipRect(10, 113, 201, shown, true);
        TextLayout.Draw(
            g, eventText_, 14, 113, 193, EVENT_TEXT_HEIGHT, AppData.COLOR_FONT_BLACK, 5, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopClip();
        apdat_.resCom_.DrawSeb(g, 201, 164, RESCOM_SEB_PUSH_BLINK);
        if (shown == EVENT_TEXT_HEIGHT)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
    }

    private void DrawOnlookers(Graphics g, int frame, int left, int right)
    {
        frame %= resEvent_.seb[RESEVENT_SEB_MINI_CHAR].Length;
        resEvent_.DrawSeb(g, left, 107, RESEVENT_SEB_MINI_CHAR, frame);
        resEvent_.DrawSeb(g, right, 107, RESEVENT_SEB_MINI_CHAR, frame);
    }

    /// <summary>The figures rise one after the other, and then dip once.</summary>
    private void DrawJumpers(Graphics g)
    {
        g.ClipRect(21, 34, 180, 79, true);
        for (int i = 0; i < 2; i++)
        {
            int depth = EV_ANIM[Math.Clamp((frame_ - 5 * i) / 2, 0, EV_ANIM.Length - 1)];
            resEvent_.DrawSeb(g, 86 + 50 * i, 114 + depth, RESEVENT_SEB_CHAR, i);
        }
        g.PopClip();
    }
}
