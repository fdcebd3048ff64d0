namespace form;

/// <summary>Something good or bad has happened: a scene with jumping figures and a text.</summary>
public partial class SubForm
{
    /// <summary>What happened; each has its own pictures.</summary>
    public const int EVENT_HAPPY = 0, EVENT_SAD = 1, EVENT_LABO = 2, EVENT_MANUAL = 3, EVENT_TASTING = 4, EVENT_CLERK = 5, EVENT_INVEST = 6,
        EVENT_SAD_2 = 7;

    /// <summary>The pictures of every event.</summary>
    public const int RESEVENT_SEB_BACK = 0, RESEVENT_SEB_CHAR = 1, RESEVENT_SEB_MINI_CHAR = 2;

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
    public void SetEvent(int index) => throw null;

    public bool ProEvent() => throw null;

    public void DrawEvent(Graphics g) => throw null;
}
