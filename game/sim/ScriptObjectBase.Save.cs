namespace game;

/// <summary>The record that all others of the kind begin with.</summary>
public abstract partial class ScriptObjectBase
{
    public void SaveBase(OutputStream os) => TransferBase(new(os));

    public void LoadBase(InputStream ism) => TransferBase(new(ism));

    protected virtual void TransferBase(SaveStream save)
    {
        save.Value(ref x_);
        save.Value(ref y_);
        save.Value(ref h_);
        save.Value(ref vx_);
        save.Value(ref vy_);
        save.Small(ref dir_);
        dir_ &= 3;
        save.Value(ref frame_);
        save.Value(ref hide_);
        save.Value(ref overwriteSeb_);
        save.Value(ref seb_);
        save.Value(ref state_);
        TransferScript(save);
        save.Value(ref fukidashiTime_);
        save.Value(ref fukidashiTimeMax_);
        save.Value(ref fukidashiNo_);
        if (save.Loading)
        {
            ResetPosition();
        }
    }

    private void TransferScript(SaveStream save)
    {
        int count = script_.Count;
        save.Value(ref count);
        script_ = save.Loading ? new() : script_;
        for (int i = 0; i < count; i++)
        {
            int[] command = save.Loading ? [] : script_[i];
            save.Ints(ref command);
            if (save.Loading)
            {
                script_.AddElement(command);
            }
        }
    }
}
