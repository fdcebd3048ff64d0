namespace form;

public partial class SubForm2
{
    /// <summary>The catalogue of what can be built, open at one of its tabs.</summary>
    public static SubForm2 CreateBuild(int tab) => new(TYPE_BUILD_2) { tab_ = tab };

    /// <summary>There is something on a tab that the player hasn't seen.</summary>
    public static bool IsBuildTabNew(int tab) => new BuildTab(tab).content_.Exists(BuildScreen.IsNew);
}
