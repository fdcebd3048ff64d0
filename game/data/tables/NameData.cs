namespace data;

/// <summary>A name or a part of one; people are named from them.</summary>
public class NameData : BaseData
{
    public const int GENDER_MAN = 0;
    public const int GENDER_WOMAN = 1;
    public const int GENDER_FULL = 2;

    public const int TYPE_LAST_FULL = 0;
    public const int TYPE_LAST_FRONT = 1;
    public const int TYPE_LAST_BACK = 2;
    public const int TYPE_FIRST_FULL = 3;
    public const int TYPE_FIRST_FRONT = 4;
    public const int TYPE_FIRST_BACK = 5;

    private const int FIRST_LENGTH = 4, LAST_LENGTH = 3;

    public string name_ = "";
    public int gender_, type_;

    public static string CreateFirstName(int gender) => CreateName(gender, true);

    public static string CreateLastName(int gender) => CreateName(gender, false);

    /// <summary>Takes a whole name, or joins two halves that aren't too long together. Western names aren't joined.</summary>
    public static string CreateName(int gender, bool first)
    {
        int full = first ? TYPE_FIRST_FULL : TYPE_LAST_FULL, back = full + 2;
        bool joins = AppData.IsJapaneseNameCreateStyle();
        var names = Array.FindAll(apdat_.nameList_, name =>
            (name.gender_ == gender || name.gender_ == GENDER_FULL) && name.type_ >= full && name.type_ <= (joins ? back - 1 : full));
        var front = names[Advance(first ? AppData.SAVEI_FIRSTNAME_SEED : AppData.SAVEI_LASTNAME_SEED) % names.Length];
        return joins && front.type_ != full ? front.name_ + GetBack(front.name_, gender, back, first ? FIRST_LENGTH : LAST_LENGTH) : MyFormBase.LT(front.name_);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        gender_ = sa.GetInt();
        type_ = sa.GetInt();
    }

    /// <summary>Every name has its turn; the counter begins somewhere.</summary>
    private static int Advance(int counter)
    {
        int[] state = apdat_.save_.ints;
        int value = state[counter] == -1 ? Lib.Random(1000) : state[counter];
        state[counter] = value + 1 == int.MaxValue ? 0 : value + 1;
        return value;
    }

    private static string GetBack(string front, int gender, int type, int length)
    {
        var backs = Array.FindAll(apdat_.nameList_, name => (name.gender_ == gender || name.gender_ == GENDER_FULL) && name.type_ == type);
        int start = Lib.Random(backs.Length);
        for (int i = 0; i < backs.Length; i++)
        {
            string back = backs[(start + i) % backs.Length].name_;
            if (front.Length + back.Length <= length)
            {
                return back;
            }
        }
        return "";
    }
}
