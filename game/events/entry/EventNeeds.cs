namespace game;

/// <summary>What an event asks of those who cook there.</summary>
/// <param name="Bowl">What they will cook; without one nothing is asked.</param>
/// <param name="Type">One of the events of <see cref="Clerk"/>.</param>
public sealed record EventNeeds(RamenRecipe? Bowl, int Type)
{
    /// <summary>Somebody's skill does something for the bowl there.</summary>
    public bool Welcomes(Clerk clerk) => clerk.GetEventSkill().IsActive(Bowl, Type);

    /// <summary>The bowl is too hard for somebody.</summary>
    public bool Overtaxes(Clerk clerk) => Bowl != null && clerk.CheckDifficult(Bowl);
}
