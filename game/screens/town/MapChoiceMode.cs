namespace form;

/// <summary>A strip on which the player chooses between the street and the town.</summary>
internal sealed class MapChoiceMode(GameForm town) : TownMode(town, GameForm.STATE_MAP_SELECT)
{
    private int frame_;

    public override int LeftKey => AppData.SOFT_KIRIKAE;

    public override bool MovesMap => false;

    public override bool TurnsMap => true;

    public override void Update()
    {
        if (Town.IsPushKeyRepeat(Canvas.KEY_LEFT) || Town.IsPushKeyRepeat(Canvas.KEY_RIGHT) || Town.IsPushKeyRepeat(Canvas.KEY_1)
            || Town.IsPushKeyRepeat(Canvas.KEY_2))
        {
            Town.TurnMap();
        }
        else if (Town.IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            // Whoever says so in words doesn't look at the cards first.
            Town.TurnMap();
            Town.ChangeState(GameForm.STATE_MAIN);
        }
        else if (Town.IsPushSelect || Town.IsPushBack || Town.canvas_.CheckKeyPulse(Canvas.KEY_UP) || Town.canvas_.CheckKeyPulse(Canvas.KEY_DOWN))
        {
            Town.ChangeState(GameForm.STATE_MAIN);
        }
    }

    public override void Draw(Graphics g) => Town.DrawMapChange(g, frame_++);
}
