namespace data;

/// <summary>
/// A row of a master-data table together with what the current game knows about it.
/// Byte flags of all records mean yes at 0 and no at 1.
/// </summary>
public abstract class BaseData
{
    public static AppData apdat_ = null!;

    public int id_ = -1;

    /// <summary>A state value whose meaning each table gives.</summary>
    public int flag_;

    protected BaseData() => apdat_ = AppData.GetInstance();

    public virtual bool CheckTerm() => false;

    /// <summary>Resets what the game knows about the row.</summary>
    public virtual void NewGame()
    {
    }

    public virtual void Save(OutputStream os) => Transfer(new(os));

    /// <summary>Reads exactly what <see cref="Save"/> wrote, or an earlier version of it.</summary>
    public virtual void Load(InputStream ism) => Transfer(new(ism) { MayEnd = true });

    /// <summary>Reads the row's columns in their order.</summary>
    public virtual void DataLoad(StringArrayStream sa)
    {
    }

    /// <summary>Writes what goes along into a new playthrough: all of it, unless a table says otherwise.</summary>
    public virtual void SaveTakeData(OutputStream os) => Save(os);

    public virtual void LoadTakeData(InputStream ism) => Load(ism);

    /// <summary>Names what the game knows about the row, in the order in which saves have it. New fields go to the end.</summary>
    protected virtual void Transfer(SaveStream save)
    {
    }

    public int GetTiming() => 0;

    public bool CheckNotFind() => false;
}
