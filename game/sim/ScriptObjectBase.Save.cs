namespace game;

/// <summary>The record that all others of the kind begin with.</summary>
public abstract partial class ScriptObjectBase
{
    public virtual void SaveBase(OutputStream os)
    {
        StreamUtil.WriteFloat(os, x_);
        StreamUtil.WriteFloat(os, y_);
        StreamUtil.WriteFloat(os, h_);
        StreamUtil.WriteFloat(os, vx_);
        StreamUtil.WriteFloat(os, vy_);
        StreamUtil.WriteByte(os, dir_);
        StreamUtil.WriteInt(os, frame_);
        StreamUtil.WriteByte(os, hide_);
        StreamUtil.WriteInt(os, overwriteSeb_);
        StreamUtil.WriteInt(os, seb_);
        StreamUtil.WriteInt(os, state_);
        StreamUtil.WriteInt(os, script_.Count);
        foreach (int[] command in script_)
        {
            Lib.WriteIntArray(os, command);
        }
        StreamUtil.WriteInt(os, fukidashiTime_);
        StreamUtil.WriteInt(os, fukidashiTimeMax_);
        StreamUtil.WriteInt(os, fukidashiNo_);
    }

    public virtual void LoadBase(InputStream ism)
    {
        x_ = StreamUtil.ReadFloat(ism);
        y_ = StreamUtil.ReadFloat(ism);
        h_ = StreamUtil.ReadFloat(ism);
        vx_ = StreamUtil.ReadFloat(ism);
        vy_ = StreamUtil.ReadFloat(ism);
        dir_ = StreamUtil.ReadByte(ism);
        frame_ = StreamUtil.ReadInt(ism);
        hide_ = StreamUtil.ReadByte(ism);
        overwriteSeb_ = StreamUtil.ReadInt(ism);
        seb_ = StreamUtil.ReadInt(ism);
        state_ = StreamUtil.ReadInt(ism);
        script_ = new CacheArray<int[]>();
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            script_.AddElement(Lib.ReadIntArray(ism));
        }
        fukidashiTime_ = StreamUtil.ReadInt(ism);
        fukidashiTimeMax_ = StreamUtil.ReadInt(ism);
        fukidashiNo_ = StreamUtil.ReadInt(ism);
        ResetPosition();
    }

    /// <summary>Writes rows of numbers with their count first.</summary>
    protected static void SaveRows(OutputStream os, Vector<int[]> rows)
    {
        StreamUtil.WriteInt(os, rows.Size());
        foreach (int[] row in rows)
        {
            Lib.WriteIntArray(os, row);
        }
    }

    protected static Vector<int[]> LoadRows(InputStream ism)
    {
        var rows = new Vector<int[]>();
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            rows.AddElement(Lib.ReadIntArray(ism));
        }
        return rows;
    }
}
