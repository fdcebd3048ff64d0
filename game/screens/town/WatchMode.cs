#nullable enable
namespace form;

/// <summary>The usual one: the player watches his guests, points at people and things, and opens everything from here.</summary>
internal sealed class WatchMode(GameForm town) : TownMode(town, GameForm.STATE_MAIN)
{
    public override int LeftKey => AppData.SOFT_MENU;

    public override int RightKey => AppData.SOFT_SPEED;

    public override bool LetsTimePass => true;

    public override bool TurnsMap => true;

    public override void Update() => Town.WatchKeys();
}
