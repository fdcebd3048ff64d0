namespace form;

/// <summary>Something good or bad has happened.</summary>
/// <param name="kind">One of the <c>SubForm.EVENT_</c>, each with pictures of its own.</param>
internal sealed class EventScreen(string text, int kind = SubForm.EVENT_HAPPY) : TellingScreen(SubForm.TYPE_EVENT)
{
    /// <summary>How far the two stand from the middle.</summary>
    private const int APART = 34;

    public static EventScreen Of(EvMessage message, string arg = "") => new(Hub.Replace(message.text_, arg), message.type_);

    internal string Text => text;

    internal override bool MayLeave => true;

    protected override string Title => "イベント";

    protected override int Sound => kind switch
    {
        SubForm.EVENT_HAPPY => RESSND_SE_KIRAN_2, SubForm.EVENT_SAD or SubForm.EVENT_SAD_2 => RESSND_SE_PARAM_DOWN, _ => RESSND_SE_PINGPONG,
    };

    protected override void Begin() => Form.text_ = text;

    protected override void DrawPicture(Area place)
    {
        var (scene, face) = kind switch
        {
            SubForm.EVENT_SAD => (NewsStage.SORROW, NewsStage.SAD),
            SubForm.EVENT_SAD_2 => (NewsStage.SORROW, NewsStage.SURPRISED),
            SubForm.EVENT_LABO => (NewsStage.LABORATORY, NewsStage.GLAD),
            SubForm.EVENT_MANUAL => (NewsStage.FAIR, NewsStage.GLAD),
            SubForm.EVENT_TASTING => (NewsStage.KITCHEN, NewsStage.GLAD),
            _ => (NewsStage.JOY, NewsStage.GLAD),
        };
        NewsStage.DrawScene(place, scene, Frame);
        NewsStage.DrawCrew(place, face, APART, Frame);
        NewsStage.DrawFellows(place, Frame, false, face == NewsStage.SAD);
    }
}
