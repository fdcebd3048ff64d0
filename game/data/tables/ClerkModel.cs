/*
 * Holds one row of the table of named staff: looks and abilities as DataLoad read them, and the
 * two marks new_ and find_, which belong to a running game. NewGame sets the marks from columns of
 * the row, so it must run after DataLoad, and Transfer passes just these two to the save. Draw
 * takes the image numbers and the worker's type and rank from here.
 */
namespace data;

/// <summary>Named staff with fixed looks and abilities: first clerks, rivals' clerks and workers.</summary>
public partial class ClerkModel : MarkedData
{
    public const int PARAM_MAX = 4000;
    public const int PARAM_COOK = 0;
    public const int PARAM_SERVICE = 1;
    public const int PARAM_SPEED = 2;
    public const int PARAM_PHYSICAL = 3;

    public const int TYPE_CLERK = 0;
    public const int TYPE_ENEMY = 1;
    public const int TYPE_WORKER = 2;

    public const int WORK_TYPE_COOK = 0;
    public const int WORK_TYPE_SERVICE = 1;
    public const int WORK_TYPE_SPEED = 2;

    /// <summary>
    /// Counted in head widths: DrawHead moves the cut-out by this many, so the numbers must follow
    /// the order of the faces in the image.
    /// </summary>
    public const int HEAD_NORMAL = 0;
    public const int HEAD_SLEEP = 1;
    public const int HEAD_WOW = 2;
    public const int HEAD_SMILE = 3;

    public static readonly string[] PARAM_LIST = ["調理", "接客", "速さ"];
    public static readonly string[] PARAM_LIST_ALL = [.. PARAM_LIST, "体力"];

    public string name_ = "";
    public int imgHead_, imgBody_, imgArm_;
    public int type_;

    /// <summary>For workers, which cap they wear; -1 for others.</summary>
    public int workerType_, workerRank_;

    /// <summary>0: works in the first shop of a new game.</summary>
    public sbyte firstPos_;

    public sbyte firstFind_;
    public int[] param_ = [];
    public int physical_, salary_, contractMoney_;
    public int finishSkill_;

    public sbyte find_ = 1;

    public bool IsWorker() => type_ == TYPE_WORKER && workerType_ != -1 && workerRank_ != -1;

    public FinishSkill GetFinishSkill() => apdat_.finishSkillList_[finishSkill_];

    public override void DataLoad(StringArrayStream sa)
    {
        // Columns are read by position, so the reads must keep the table's order.
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgHead_ = sa.GetInt();
        imgBody_ = sa.GetInt();
        imgArm_ = sa.GetInt();
        type_ = sa.GetInt();
        workerType_ = sa.GetInt();
        workerRank_ = sa.GetInt();
        firstPos_ = sa.GetByte();
        firstFind_ = sa.GetByte();
        param_ = sa.GetIntArray();
        physical_ = sa.GetInt();
        salary_ = sa.GetInt();
        contractMoney_ = sa.GetInt();
        finishSkill_ = sa.GetInt();
    }

    public override void NewGame()
    {
        // Staff of the first shop start with the mark set to 1, others with 0.
        new_ = (sbyte)(firstPos_ == 0 ? 1 : 0);
        find_ = firstFind_;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
    }
}
