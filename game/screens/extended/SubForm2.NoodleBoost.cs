namespace form;

/// <summary>Before noodles are made, medals can make success likelier.</summary>
public partial class SubForm2
{
    /// <summary>Percent for each medal.</summary>
    public const int NOODLE_ADD_RATIO = NoodleBoostScreen.RATIO;

    /// <summary>The medals are its <see cref="MyFormBase.result_"/>; -1: the player went back.</summary>
    public static SubForm2 CreateNoodleAdd(NoodlesRecipe.WorkNoodles noodles) => new(new NoodleBoostScreen(noodles));
}
