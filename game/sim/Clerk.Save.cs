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

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    public void Transfer(SaveStream save)
    {
        save.Value(ref friend_);
        save.Value(ref name_);
        save.Value(ref imgHead_);
        save.Value(ref imgBody_);
        save.Ints(ref param_);
        save.Value(ref physicalMax_);
        save.Value(ref salary_);
        save.Value(ref contractMoney_);
        save.Row(ref finishSkill_, apdat_.finishSkillList_);
        save.IntArrays(ref learnSkill_);
        save.Ints(ref skill_);
        save.Value(ref peculiarSkill_);
        save.Value(ref masterIndex_);
        save.Ints(ref addParam_);
        save.Value(ref addPhysical_);
        save.List(ref masterSkill_, master =>
        {
            master ??= [];
            save.Longs(ref master);
            return master;
        });
        save.Bytes(ref event_);
        save.Row(ref eventSkill_, apdat_.eventSkillList_);
    }

    /// <summary>What of an employee changes on the way into a new playthrough.</summary>
    public void SaveTakeData(OutputStream os) => TransferTaken(new(os));

    public void LoadTakeData(InputStream ism) => TransferTaken(new(ism));

    private void TransferTaken(SaveStream save)
    {
        save.Value(ref salary_);
        save.Ints(ref addParam_);
        save.Value(ref addPhysical_);
    }
}
