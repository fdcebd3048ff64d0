namespace form;

/// <summary>A window or screen over the main screen. Its type says which; one file a screen.</summary>
public partial class SubForm : MyFormBase
{
    public int type_;

    public SubForm() : this(0)
    {
    }

    public SubForm(int type) : base(4) => type_ = type;
}
