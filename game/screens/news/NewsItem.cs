namespace form;

/// <summary>Something to tell the player: its words and its picture, and what happens when he has read it.</summary>
internal abstract class NewsItem
{
    protected const int SHOP = 104;

    public virtual string Title => "イベント";

    public abstract string Text { get; }

    /// <summary>What it is called on one of the <see cref="GainCards"/>; null if it takes a window.</summary>
    public virtual string? Name => null;

    /// <summary>What kind of thing it is.</summary>
    public virtual string Kind => Title;

    /// <summary>It as numbers, by which <see cref="NewsMark"/> finds it again; none for what takes a window.</summary>
    public virtual int[] Mark => [];

    protected static AppData Hub => AppData.GetInstance();

    /// <summary>All that it tells of has happened already, and nothing follows.</summary>
    public virtual bool IsOnlyWords => false;

    /// <summary>The player was faster than the news: nobody needs to tell him any more.</summary>
    public virtual bool IsOld => false;

    /// <summary>How wide the paper is on which it is shown, and before which scene.</summary>
    protected virtual int Width => 84;

    protected virtual int Scene => NewsStage.JOY;

    /// <summary>Called once, as the news is told.</summary>
    public virtual void Begin()
    {
    }

    public virtual void Take()
    {
    }

    public virtual void Draw(Area place, int frame)
    {
        DrawThing(NewsStage.DrawShow(place, Width, Scene, frame), frame);
        NewsStage.DrawFellows(place, frame);
    }

    /// <summary>Draws it some 40 high.</summary>
    public virtual void DrawSmall(Area place)
    {
    }

    /// <summary>Where it goes in the cloth at the upper edge; null if the player has it elsewhere.</summary>
    public virtual (int X, int Y)? FliesTo(UpperCloth cloth) => null;

    /// <summary>Draws it on its paper.</summary>
    protected virtual void DrawThing(Area paper, int frame)
    {
    }

    protected static string LT(string text, string arg) => MyFormBase.LT(text, arg);

    protected static string LT(string text, int arg) => MyFormBase.LT(text, arg);

    protected static string LT(string text) => MyFormBase.LT(text);
}

/// <summary>Tells it on a sheet.</summary>
internal abstract class NewsItemScreen(int type, NewsItem item) : TellingScreen(type)
{
    internal NewsItem Item => item;

    protected override string Title => item.Title;

    protected override void Begin()
    {
        item.Begin();
        Form.text_ = item.Text;
    }

    protected override void GoOn()
    {
        Close();
        item.Take();
    }

    protected override void DrawPicture(Area place) => item.Draw(place, Frame);
}
