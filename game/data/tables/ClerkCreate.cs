namespace data;

/// <summary>A template from which applicants are made up.</summary>
public class ClerkCreate : MarkedData
{
    public const int CREATE_RANDOM = 0;
    public const int CREATE_COOK = 1;
    public const int CREATE_SERVICE = 2;
    public const int CREATE_SPEED = 3;

    public string name_ = "";
    public sbyte firstOpen_;
    public int[] face_ = [], body_ = [], arm_ = [];

    /// <summary>The range of the points that an applicant's abilities share.</summary>
    public int[] param_ = [];

    public int physical_, salary_, contractMoney_;
    public int[] finishSkill_ = [], eventSkill_ = [];

    public sbyte find_ = 1;

    /// <summary>What the cheapest of them cost, as <see cref="Clerk.GetEmploymentCost()"/> tells it.</summary>
    public int[] GetEmploymentCost() => Clerk.GetEmploymentCost(param_[0], physical_);

    /// <summary>What they earn a month at least. Beginners come for just that, the others for a little more.</summary>
    public int LeastSalary => GetSalary(param_[0]);

    public Clerk Create() => Create(CREATE_RANDOM);

    /// <summary>Makes up an applicant.</summary>
    /// <param name="trend">What the applicant is better at, one of CREATE_*.</param>
    public Clerk Create(int trend)
    {
        var clerk = new Clerk();
        ClerkParts face = apdat_.clerkPartsList_[AnyOf(face_)];
        clerk.name_ = CreateName(face.gender_);
        clerk.imgHead_ = face.headImgID_;
        clerk.imgBody_ = AnyOf(body_);
        clerk.imgArm_ = AnyOf(arm_);
        clerk.param_ = new int[3];
        clerk.salary_ = GetSalary(DealPoints(clerk.param_, trend));
        clerk.physicalMax_ = physical_;
        clerk.finishSkill_ = AnyOf(finishSkill_);
        clerk.eventSkill_ = AnyOf(eventSkill_);
        return clerk;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstOpen_ = sa.GetByte();
        face_ = sa.GetIntArray();
        body_ = sa.GetIntArray();
        arm_ = sa.GetIntArray();
        param_ = sa.GetIntArray();
        physical_ = sa.GetInt();
        salary_ = sa.GetInt();
        contractMoney_ = sa.GetInt();
        finishSkill_ = sa.GetIntArray();
        eventSkill_ = sa.GetIntArray();
    }

    public override void NewGame() => (find_, new_) = (firstOpen_, 0);

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
    }

    /// <param name="worth">See <see cref="DealPoints"/>; at least the points themselves.</param>
    private int GetSalary(int worth) => salary_ + worth / 50 * 10;

    private static int AnyOf(int[] choice) => choice[Lib.Random(choice.Length)];

    private static string CreateName(int gender)
    {
        if (AppData.IsJapaneseStyle())
        {
            return NameData.CreateLastName(gender) + NameData.CreateFirstName(gender);
        }
        return NameData.CreateFirstName(gender) + " " + NameData.CreateLastName(gender);
    }

    /// <summary>Shares the drawn points out in pieces: halves of the hundreds first, then a few at a time.</summary>
    /// <returns>What the salary goes by: the sum of what each ability was after each of its pieces.</returns>
    private int DealPoints(int[] abilities, int trend)
    {
        int worth = 0, points = Lib.GetRand(param_);
        for (int step = 0; points > 0; step++)
        {
            int ability = Lib.Random(3), few = Lib.Random(10) + 1;
            if (step % 2 == 0 && trend is CREATE_COOK or CREATE_SERVICE or CREATE_SPEED)
            {
                ability = trend - CREATE_COOK;
            }
            int piece = points >= 100 ? points / 100 * 50 : few;
            abilities[ability] += piece;
            worth += abilities[ability];
            points -= piece;
        }
        return worth;
    }
}
