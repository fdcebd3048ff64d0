namespace form;

/// <summary>Noodle making: a flour, a brine and a thickness, the machine, and the roulette for a bonus.</summary>
public partial class CreateForm
{
    /// <summary>The first lesson. Its <see cref="SubForm.couseNoodles_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookNoodles() => throw null;

    /// <summary>A step of making a whole bowl.</summary>
    /// <param name="obj">The event that it is made for, or null.</param>
    public static CreateForm CouseCookNoodles(object obj) => throw null;
}
