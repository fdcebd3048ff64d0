namespace game;

/// <summary>The record that those of clerks and guests begin with.</summary>
public abstract partial class HumanBase
{
    /// <summary>The commands are those of a save, of which each kind has its own numbers: whether they make sense shows as they are run.</summary>
    private bool isUntried_;

    protected override void TransferBase(SaveStream save)
    {
        base.TransferBase(save);
        isUntried_ |= save.Loading;
        save.Value(ref id_);
        save.Value(ref flag_);
        save.Value(ref hideCount_);
        save.Value(ref state_);
        save.Value(ref moveState_);
        save.Value(ref processStep_);
        save.Value(ref new_);
        save.Value(ref feelingIcon_);
        save.Value(ref feelingTime_);
        save.Value(ref moveType_);
        save.Value(ref moveGoalX_);
        save.Value(ref moveGoalY_);
    }
}
