namespace data;

/// <summary>A board of the prize machine.</summary>
public partial class GachaPanel : BaseData
{
    public static readonly string[] PANEL_LIST = ["ふつう枠", "銀枠", "金枠"];

    /// <summary>0: there from the start.</summary>
    public sbyte firstFind_;

    /// <summary>Its animation in the machine's set.</summary>
    public int seb_;

    /// <summary>What it advertises: {kind, value}, kinds as in <see cref="GachaPrize"/>.</summary>
    public int[][] osusume_;

    /// <summary>The prizes behind each hole.</summary>
    public int[] inputLv_;

    public sbyte find_ = 1, new_;

    /// <summary>Each by frame: tickets paid in, hits per hole, the count towards a fever.</summary>
    public ExInt[] credit_;
    public ExInt[][] hitCount_;
    public ExInt[] feverCount_;

    /// <summary>The machine has a save of its own.</summary>
    public void PlaySave(OutputStream os) => throw null;

    public void PlayLoad(InputStream ism) => throw null;
}
