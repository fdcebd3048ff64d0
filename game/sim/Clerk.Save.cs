namespace game;

/// <summary>The employee in a save. The arm isn't part of it: employees all have the same.</summary>
public partial class Clerk
{
    public Clerk GetCopy()
    {
        using var os = new ByteArrayOutputStream();
        Save(os);
        using var ism = new ByteArrayInputStream(os.ToByteArray());
        var copy = new Clerk();
        copy.Load(ism);
        return copy;
    }

    public void Save(OutputStream os)
    {
        StreamUtil.WriteByte(os, friend_);
        StreamUtil.WriteString(os, name_);
        StreamUtil.WriteInt(os, imgHead_);
        StreamUtil.WriteInt(os, imgBody_);
        Lib.WriteIntArray(os, param_);
        StreamUtil.WriteInt(os, physicalMax_);
        StreamUtil.WriteInt(os, salary_);
        StreamUtil.WriteInt(os, contractMoney_);
        StreamUtil.WriteInt(os, finishSkill_);
        StreamUtil.WriteInt(os, learnSkill_.Size());
        foreach (int[] learned in learnSkill_)
        {
            Lib.WriteIntArray(os, learned);
        }
        Lib.WriteIntArray(os, skill_);
        StreamUtil.WriteInt(os, peculiarSkill_);
        StreamUtil.WriteInt(os, masterIndex_);
        Lib.WriteIntArray(os, addParam_);
        StreamUtil.WriteInt(os, addPhysical_);
        StreamUtil.WriteInt(os, masterSkill_.Size());
        foreach (long[] master in masterSkill_)
        {
            Lib.WriteLongArray(os, master);
        }
        Lib.WriteByteArray(os, event_);
        StreamUtil.WriteInt(os, eventSkill_);
    }

    public void Load(InputStream ism)
    {
        friend_ = StreamUtil.ReadByte(ism);
        name_ = StreamUtil.ReadString(ism);
        imgHead_ = StreamUtil.ReadInt(ism);
        imgBody_ = StreamUtil.ReadInt(ism);
        param_ = Lib.ReadIntArray(ism);
        physicalMax_ = StreamUtil.ReadInt(ism);
        salary_ = StreamUtil.ReadInt(ism);
        contractMoney_ = StreamUtil.ReadInt(ism);
        finishSkill_ = ReadRow(ism, apdat_.finishSkillList_);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            learnSkill_.AddElement(Lib.ReadIntArray(ism));
        }
        skill_ = Lib.ReadIntArray(ism);
        peculiarSkill_ = StreamUtil.ReadInt(ism);
        masterIndex_ = StreamUtil.ReadInt(ism);
        addParam_ = Lib.ReadIntArray(ism);
        addPhysical_ = StreamUtil.ReadInt(ism);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            masterSkill_.AddElement(Lib.ReadLongArray(ism));
        }
        event_ = Lib.ReadByteArray(ism);
        eventSkill_ = ReadRow(ism, apdat_.eventSkillList_);
    }

    /// <summary>What of an employee changes on the way into a new playthrough.</summary>
    public void SaveTakeData(OutputStream os)
    {
        StreamUtil.WriteInt(os, salary_);
        Lib.WriteIntArray(os, addParam_);
        StreamUtil.WriteInt(os, addPhysical_);
    }

    public void LoadTakeData(InputStream ism)
    {
        salary_ = StreamUtil.ReadInt(ism);
        addParam_ = Lib.ReadIntArray(ism);
        addPhysical_ = StreamUtil.ReadInt(ism);
    }

    /// <summary>Reads a row's number; the first row takes the place of one that is gone.</summary>
    private static int ReadRow(InputStream ism, object[] table)
    {
        int row = StreamUtil.ReadInt(ism);
        return Lib.CheckLength(table, row) ? row : 0;
    }
}
