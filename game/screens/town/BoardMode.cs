namespace form;

/// <summary>A board game covers the town, in which time may go on.</summary>
internal sealed class BoardMode(GameForm town) : TownMode(town, GameForm.STATE_SUGOROKU)
{
    public override int LeftKey => AppData.SOFT_SAVE;

    public override bool LetsTimePass => Hub.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_TIME] == 0;

    public override bool MovesMap => false;

    public override void Update()
    {
    }
}
