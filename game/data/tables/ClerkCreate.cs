namespace data;

/// <summary>A template from which applicants are made up.</summary>
public partial class ClerkCreate : BaseData
{
    public const int CREATE_RANDOM = 0;
    public const int CREATE_COOK = 1;
    public const int CREATE_SERVICE = 2;
    public const int CREATE_SPEED = 3;

    public string name_;
    public sbyte firstOpen_;
    public int[] face_, body_, arm_;

    /// <summary>The range of the points that an applicant's abilities share.</summary>
    public int[] param_;

    public int physical_, salary_, contractMoney_;
    public int[] finishSkill_, eventSkill_;

    public sbyte new_, find_ = 1;

    /// <summary>0: the "new" mark was seen and goes when the screen closes.</summary>
    public sbyte newDelete_ = 1;

    public Clerk Create() => Create(CREATE_RANDOM);

    public Clerk Create(int trend) => throw null;
}
