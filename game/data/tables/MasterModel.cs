namespace data;

/// <summary>A master under whom clerks train: what each level adds, and the skills that come at fixed levels.</summary>
public partial class MasterModel : BaseData
{
    /// <summary>The levels at which the skills are taught.</summary>
    public static readonly int[] SKILL_TIMING = [5, 15, 25];

    public string name_;
    public int imgHead_, imgBody_, imgArm_;
    public sbyte firstFind_;
    public int cost_;
    public int[] skills_;
    public int[] growth_;
    public string explain_;

    public sbyte new_, find_ = 1;

    /// <summary>0 for each skill that the player knows of.</summary>
    public sbyte[] findSkills_;

    public ClerkSkill GetLearnSkill(int index, int lv, bool master) => throw null;

    public void Draw(Graphics g, float x, float y, int seb, int frame) => throw null;
}
