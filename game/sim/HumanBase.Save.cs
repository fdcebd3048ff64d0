namespace game;

/// <summary>The record that those of clerks and guests begin with.</summary>
public abstract partial class HumanBase
{
    public override void SaveBase(OutputStream os)
    {
        base.SaveBase(os);
        StreamUtil.WriteInt(os, id_);
        StreamUtil.WriteInt(os, flag_);
        StreamUtil.WriteInt(os, hideCount_);
        StreamUtil.WriteInt(os, state_);
        StreamUtil.WriteInt(os, moveState_);
        StreamUtil.WriteInt(os, processStep_);
        StreamUtil.WriteByte(os, new_);
        StreamUtil.WriteInt(os, feelingIcon_);
        StreamUtil.WriteInt(os, feelingTime_);
        StreamUtil.WriteInt(os, moveType_);
        StreamUtil.WriteInt(os, moveGoalX_);
        StreamUtil.WriteInt(os, moveGoalY_);
    }

    public override void LoadBase(InputStream ism)
    {
        base.LoadBase(ism);
        id_ = StreamUtil.ReadInt(ism);
        flag_ = StreamUtil.ReadInt(ism);
        hideCount_ = StreamUtil.ReadInt(ism);
        state_ = StreamUtil.ReadInt(ism);
        moveState_ = StreamUtil.ReadInt(ism);
        processStep_ = StreamUtil.ReadInt(ism);
        new_ = StreamUtil.ReadByte(ism);
        feelingIcon_ = StreamUtil.ReadInt(ism);
        feelingTime_ = StreamUtil.ReadInt(ism);
        moveType_ = StreamUtil.ReadInt(ism);
        moveGoalX_ = StreamUtil.ReadInt(ism);
        moveGoalY_ = StreamUtil.ReadInt(ism);
    }
}
