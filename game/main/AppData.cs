using System.Diagnostics.CodeAnalysis;

namespace main;

/// <summary>
/// The hub that every screen, record and walker reaches: forms, picture sets, tables, saves and the player.
/// One file a concern.
/// </summary>
public partial class AppData : SaveRecorder
{
    /// <summary>The numbers of the screens.</summary>
    public const int FORMID_BOOT = 0, FORMID_TITLE = 1, FORMID_GAME = 2, FORMID_RANK = 3, FORMID_SUB = 4, FORMID_DEBUG = 5, FORMID_PRINT = 6, FORMID_SELECTOR = 7;

    /// <summary>The places in <see cref="humans_"/>.</summary>
    public const int HUMAN_CLERK = 0, HUMAN_CUSTOMER = 1;

    private static AppData? apdat_;

    /// <summary>The game that is played. The title has none: until one was begun or continued it is null.</summary>
    [AllowNull]
    public Player player_ = null!;

    /// <summary>Everyone on the maps: the clerks in list 0, the guests in list 1.</summary>
    public Vector<HumanBase>[] humans_ = [new(), new()];

    public GameForm frmGame_ = null!;

    private AppData() : base(OnUiThread)
    {
    }

    public static new AppData GetInstance() => apdat_ ??= new AppData();

    /// <summary>Opens a form over the one that is on top.</summary>
    public static bool Push(Screen screen) => Push(screen.Open());

    public static bool Push(FormBase form) => FormManagerBase.GetInstance().Push(form);

    public bool IsTopForm(FormBase? form) => FormManagerBase.GetInstance().GetTopForm() == form;

    /// <summary>Closes the menus, whatever else is open.</summary>
    public bool RemoveAllMenuForms() => RemoveAll(form => form.IsMenu());

    /// <summary>Closes everything that is open over the game.</summary>
    public bool RemoveAllSubForms() => RemoveAll(form => true);

    private static bool RemoveAll(Predicate<SubForm> which)
    {
        var forms = FormManagerBase.GetInstance();
        for (int i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is SubForm form && which(form))
            {
                form.Pop();
            }
        }
        return true;
    }

    private static void OnUiThread(Action task)
    {
        if (IApplication.GetCurrentApp() is { } app)
        {
            app.RunOnUiThread(task, true);
        }
        else
        {
            task();
        }
    }
}
