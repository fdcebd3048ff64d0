#nullable enable
namespace form;

/// <summary>A board game covers the town, in which time may go on.</summary>
internal sealed class BoardMode(GameForm town) : TownMode(town, GameForm.STATE_SUGOROKU)
{
    public override int LeftKey => AppData.SOFT_SAVE;

    public override bool MovesMap => false;

    public override void Update()
    {
    }
}
