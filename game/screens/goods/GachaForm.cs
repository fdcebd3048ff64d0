namespace form;

/// <summary>The prize machine.</summary>
public class GachaForm : SubForm
{
    /// <summary>Somebody explains the machine.</summary>
    public bool tutorial_;

    public GachaForm() : base(TYPE_GACHA)
    {
    }

    public static GachaForm CreateGachaTutorial() => new() { tutorial_ = true };
}
