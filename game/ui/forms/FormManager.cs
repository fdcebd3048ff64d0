namespace form;

/// <summary>The game's forms, with what has to happen in every frame around them.</summary>
public sealed class FormManager : FormManagerBase
{
    private static FormManager instance_;

    public static new FormManager GetInstance() => instance_ ??= new FormManager();
}
