namespace form;

/// <summary>A strip of news that a screen has room for. Without news it stays empty.</summary>
public sealed class NewsBannerManage
{
    private readonly NewsBanner? banner_ = NewsForm.GetInstance().isNewsActive() ? new() : null;

    /// <summary>The screen wants it in this update, and did in the last one.</summary>
    private bool runs_, isShown_;

    /// <summary>Keeps it for one more update.</summary>
    public void Run() => runs_ = true;

    public void Cancel() => (runs_, isShown_) = (false, false);

    public void Update()
    {
        (isShown_, runs_) = (runs_, false);
        if (isShown_)
        {
            banner_?.Update();
        }
    }

    public void Draw(Graphics g)
    {
        if (isShown_)
        {
            banner_?.Draw(g);
        }
    }
}
