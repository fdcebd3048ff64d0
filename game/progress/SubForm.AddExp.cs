namespace form;

/// <summary>The player gains experience towards the next rank.</summary>
public partial class SubForm
{
    public static SubForm CreateAddExp(int point) => new(TYPE_ADD_EXP) { value1_ = point };
}
