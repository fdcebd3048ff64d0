namespace data;

/// <summary>A master under whom clerks train: what each level adds, and the skills that come at fixed levels.</summary>
public class MasterModel : BaseData
{
    /// <summary>The levels at which the skills are taught.</summary>
    public static readonly int[] SKILL_TIMING = [5, 15, 25];

    public string name_ = "";
    public int imgHead_, imgBody_, imgArm_;
    public sbyte firstFind_;
    public int cost_;
    public int[] skills_ = [];
    public int[] growth_ = [];
    public string explain_ = "";

    public sbyte new_, find_ = 1;

    /// <summary>0 for each skill that the player knows of.</summary>
    public sbyte[] findSkills_ = [];

    /// <summary>The skill in a slot if a clerk of that level knows it; null if not.</summary>
    /// <param name="master">The clerk has learned all there is.</param>
    public ClerkSkill? GetLearnSkill(int index, int lv, bool master) =>
        lv >= SKILL_TIMING[index] || master ? apdat_.clerkSkillList_[skills_[index]] : null;

    /// <summary>Some clerk has learned the skill of a slot, so that the player knows of it.</summary>
    public bool KnowsSkill(int slot) => Lib.CheckLength(findSkills_, slot) && findSkills_[slot] == 0;

    public void FindSkill(int slot)
    {
        if (Lib.CheckLength(findSkills_, slot))
        {
            findSkills_[slot] = 0;
        }
    }

    public void Draw(Graphics g, float x, float y, int seb, int frame) =>
        ClerkModel.Draw(g, x, y, seb, frame, imgHead_, imgBody_, imgArm_, -1, -1, null, 0, null, null);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgHead_ = sa.GetInt();
        imgBody_ = sa.GetInt();
        imgArm_ = sa.GetInt();
        firstFind_ = sa.GetByte();
        cost_ = sa.GetInt();
        skills_ = sa.GetIntArray();
        growth_ = sa.GetIntArray();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        (find_, new_) = (firstFind_, 0);
        findSkills_ = new sbyte[skills_.Length];
        Array.Fill(findSkills_, (sbyte)1);
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
        save.Bytes(ref findSkills_);
    }
}
