namespace form;

public partial class SubForm2
{
    /// <summary>The kid who sells for medals. Strength comes first on his stand.</summary>
    public static SubForm2 CreateWairoShop(int mode) => new(new MedalsScreen());
}
