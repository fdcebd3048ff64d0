namespace game;

/// <summary>A place at work that somebody has left for an event.</summary>
/// <param name="StandIn">Who has taken it over. He may rest by now, be gone or work elsewhere. Null if it was left free.</param>
public sealed record Absence(StoreInfo Shop, Job Job, Clerk? StandIn);
