namespace form;

/// <summary>The usual one: the player watches his guests, points at people and things, and opens everything from here.</summary>
internal class WatchMode(GameForm town) : TownMode(town, GameForm.STATE_MAIN)
{
    private readonly BoardStrip drive_ = new();

    public override int LeftKey => AppData.SOFT_MENU;

    public override int RightKey => AppData.SOFT_SPEED;

    public override bool LetsTimePass => true;

    public override bool TurnsMap => true;

    public override void Update()
    {
        if (drive_.Process() is { } result)
        {
            FormManager.GetInstance().Push(result);
            return;
        }
        Town.WatchKeys();
    }

    public override void Draw(Graphics g)
    {
        // A speech or a question would leave a scrap of it in sight.
        if (BoardStrip.IsShown && FormManager.GetInstance().GetTopForm() is GameForm or SubForm { type_: SubForm.TYPE_MAIN_MENU })
        {
            drive_.Draw(g, GameView.GetInstance().WholeHeight - Shelf.Height, Town.Active());
        }
    }

    public override bool Touch(TouchEvent e)
    {
        if (e.type != TouchEvent.TYPE_UP || !BoardStrip.Owns(e.component))
        {
            return true;
        }
        if (drive_.Press(e.component.value) is { } screen)
        {
            FormManager.GetInstance().Push(screen);
        }
        return false;
    }
}
