namespace data;

/// <summary>Name parts.</summary>
public partial class NameData : BaseData
{
    public static string CreateLastName(int gender) => throw null;

    public static string CreateFirstName(int gender) => throw null;
}
