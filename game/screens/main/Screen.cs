using System.Reflection;

namespace form;

/// <summary>
/// What a type of sub-screen does. A screen's own file holds it as a static field, and that is all it takes to add one:
/// <code>
/// internal static readonly Screen configScreen_ = new Screen&lt;SubForm&gt;(TYPE_CONFIG)
/// {
///     Update = form => form.ProConfig(), Draw = (form, g) => form.DrawConfig(g),
/// };
/// </code>
/// </summary>
public abstract class Screen(int type)
{
    private static readonly Dictionary<int, Screen> all_ = Gather();

    /// <summary>One of the types of <see cref="SubForm"/>.</summary>
    public int Type { get; } = type;

    /// <summary>The captions of the soft keys; usually the right one leads back.</summary>
    public int LeftKey { get; init; } = AppData.SOFT_NONE;
    public int RightKey { get; init; } = AppData.SOFT_MODORU;

    /// <summary>Null for a type that has no screen.</summary>
    public static Screen Of(int type) => all_.GetValueOrDefault(type);

    /// <summary>Makes a form that shows the screen.</summary>
    public abstract SubForm Open();

    internal abstract void Begin(SubForm form);

    internal abstract bool Step(SubForm form);

    internal abstract void Paint(SubForm form, Graphics g);

    internal abstract void End(SubForm form);

    internal abstract bool Touched(SubForm form, TouchEvent e);

    internal abstract void Tapped(SubForm form, int x, int y);

    /// <summary>Finds the screens of all forms.</summary>
    private static Dictionary<int, Screen> Gather() =>
        typeof(SubForm).Assembly.GetTypes()
            .Where(form => form.IsAssignableTo(typeof(SubForm)))
            .SelectMany(form => form.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => field.FieldType == typeof(Screen))
            .Select(field => (Screen)field.GetValue(null))
            .ToDictionary(screen => screen.Type);
}

/// <summary>The same for a form derived from <see cref="SubForm"/>. Whatever a screen has no need of is left out.</summary>
public sealed class Screen<TForm>(int type) : Screen(type) where TForm : SubForm
{
    /// <summary>Called once, before the first update.</summary>
    public Action<TForm> Init { get; init; }

    /// <summary>Called once a frame while the form is on top. False asks for another call at once, as when another form has to come first.</summary>
    public Func<TForm, bool> Update { get; init; }

    public Action<TForm, Graphics> Draw { get; init; }

    /// <summary>Called once, when the form leaves.</summary>
    public Action<TForm> Finish { get; init; }

    /// <summary>Gets every touch first. False ends it there.</summary>
    public Func<TForm, TouchEvent, bool> Touch { get; init; }

    /// <summary>Called for a tap on the dragged list or picture, with its place in the view.</summary>
    public Action<TForm, int, int> Tap { get; init; }

    public override SubForm Open() => (SubForm)Activator.CreateInstance(typeof(TForm), Type);

    internal override void Begin(SubForm form) => Init?.Invoke((TForm)form);

    internal override bool Step(SubForm form) => Update?.Invoke((TForm)form) ?? true;

    internal override void Paint(SubForm form, Graphics g) => Draw?.Invoke((TForm)form, g);

    internal override void End(SubForm form) => Finish?.Invoke((TForm)form);

    internal override bool Touched(SubForm form, TouchEvent e) => Touch?.Invoke((TForm)form, e) ?? true;

    internal override void Tapped(SubForm form, int x, int y) => Tap?.Invoke((TForm)form, x, y);
}
