namespace data;

/// <summary>A board of the prize machine.</summary>
public class GachaPanel : BaseData
{
    public static readonly string[] PANEL_LIST = ["ふつう枠", "銀枠", "金枠"];

    /// <summary>0: there from the start.</summary>
    public sbyte firstFind_;

    /// <summary>Its animation in the machine's set.</summary>
    public int seb_;

    /// <summary>What it advertises: {kind, value}, kinds as in <see cref="GachaPrize"/>.</summary>
    public int[][] osusume_ = [];

    /// <summary>The prizes behind each hole.</summary>
    public int[] inputLv_ = [];

    public sbyte find_ = 1, new_;

    /// <summary>Each by frame: tickets paid in, hits per hole, the count towards a fever.</summary>
    public ExInt[] credit_ = [];
    public ExInt[][] hitCount_ = [];
    public ExInt[] feverCount_ = [];

    /// <summary>The machine has a save of its own.</summary>
    public void PlaySave(OutputStream os)
    {
        Lib.WriteExIntArray(os, credit_);
        StreamUtil.WriteInt(os, hitCount_.Length);
        foreach (var hits in hitCount_)
        {
            Lib.WriteExIntArray(os, hits);
        }
        Lib.WriteExIntArray(os, feverCount_);
    }

    public void PlayLoad(InputStream ism)
    {
        ResetPlay();
        Take(Lib.ReadExIntArray(ism), credit_);
        for (int i = 0, frames = StreamUtil.ReadInt(ism); i < frames; i++)
        {
            Take(Lib.ReadExIntArray(ism), i < hitCount_.Length ? hitCount_[i] : []);
        }
        Take(Lib.ReadExIntArray(ism), feverCount_);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        firstFind_ = sa.GetByte();
        seb_ = sa.GetInt();
        osusume_ = sa.GetDoubleArray();
        inputLv_ = sa.GetIntArray();
    }

    public override void NewGame()
    {
        find_ = firstFind_;
        new_ = (sbyte)(firstFind_ == 0 ? 1 : 0);
        ResetPlay();
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
    }

    /// <summary>The machine has nothing of this board any more.</summary>
    public void ResetPlay()
    {
        credit_ = Zeros(PANEL_LIST.Length);
        hitCount_ = Array.ConvertAll(PANEL_LIST, _ => Zeros(inputLv_.Length));
        feverCount_ = Zeros(PANEL_LIST.Length);
    }

    private static ExInt[] Zeros(int count) => [.. Enumerable.Range(0, count).Select(_ => new ExInt())];

    /// <summary>Boards may have changed since the save: what has no place any more goes, what is new stays as it is.</summary>
    private static void Take(ExInt[]? saved, ExInt[] current) =>
        Array.Copy(saved ?? [], current, Math.Min(saved?.Length ?? 0, current.Length));
}
