using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>The controller's buttons by name, and the hints on screen that tell which one does what.</summary>
public static class Joystick
{
    private const string ONCEBUTTON_PREF_KEY = "@ONCE_BUTTONS2";

    /// <summary>The pictures of the buttons are this much larger than the game's units.</summary>
    private const float SCALE = 0.34f;

    /// <summary>Forms leave a button to the hint that shows it.</summary>
    public static bool AutoDisplayAssign;

    private static List<OnceButton> onceButtons_;

    public enum Buttons
    {
        None = -1,
        A = 0,
        B = 1,
        X = 2,
        Y = 3,
        L = 6,
        R = 7,
        ZL = 8,
        ZR = 9,
    }

    public static bool CheckKeyPulse(Buttons button) => button != Buttons.None && Canvas.GetInstance().CheckKeyPulse(GetKey(button));

    public static bool CheckKeyState(Buttons button) => button != Buttons.None && Canvas.GetInstance().CheckKeyState(GetKey(button));

    public static bool CheckKeyRepeat(Buttons button) => button != Buttons.None && Canvas.GetInstance().CheckKeyRepeat(GetKey(button));

    /// <summary>Hints are shown while the player uses the controller.</summary>
    public static bool IsShown() => Canvas.GetInstance()?.GetCurrentInputDevice() == Canvas.InputDevices.Joystick;

    /// <summary>Draws a button, if hints are shown.</summary>
    /// <param name="scaleRatio">Percent.</param>
    public static void ShowButton(Graphics g, Buttons button, int x, int y, float scaleRatio)
    {
        if (button != Buttons.None && IsShown())
        {
            g.PushMatrix(Matrix.ScaleTemporary(scaleRatio * SCALE / 100, scaleRatio * SCALE / 100, 0, 0));
            Zanvolib.DrawButtons(g, x, y, (int)button);
            g.PopMatrix();
        }
    }

    /// <summary>Draws a hint until the player has gone on from it once, in this run of the program or an earlier one.</summary>
    public static void ShowOnceButton(Graphics g, Buttons button, int x, int y, string key, float scaleRatio)
    {
        if (button == Buttons.None || !IsShown())
        {
            return;
        }
        var form = FormManagerBase.GetInstance()?.GetCurrentForm();
        string fullKey = $"{form?.GetTypeName()}_{key}";
        var hint = GetOnceButtons().Find(once => once.Key == fullKey && once.Button == button);
        if (hint == null)
        {
            onceButtons_.Add(hint = new(button, fullKey, true));
            SaveOnceButtons();
        }
        hint.Form ??= form;
        if (hint.Visible)
        {
            ShowButton(g, button, x, y, scaleRatio);
            hint.LastDrawFrame = IApplication.TotalFrames;
        }
    }

    public static void ShowOnceButtonZLZR(Graphics g, int x, int y, int width, string key, float scaleRatio)
    {
        ShowOnceButton(g, Buttons.ZL, x - 12, y, key, scaleRatio);
        ShowOnceButton(g, Buttons.ZR, x + width + 12, y, key, scaleRatio);
    }

    /// <summary>Ends the hints whose form is gone, or is back on top without drawing them. Called in every repaint.</summary>
    public static void UpdateOnceButtons()
    {
        bool changed = false;
        for (int i = 0; i < (onceButtons_?.Count ?? 0); i++)
        {
            var hint = onceButtons_[i];
            if (hint is { Visible: true, Form: { } form } && (!form.IsAlive() || IsPassed(hint, form)))
            {
                hint.Visible = false;
                changed = true;
            }
        }
        if (changed)
        {
            SaveOnceButtons();
        }
    }

    /// <summary>Shows all hints again.</summary>
    public static void ResetOnceButtons()
    {
        PlayerPrefs.DeleteKey(ONCEBUTTON_PREF_KEY);
        PlayerPrefs.Save();
        onceButtons_?.Clear();
    }

    private static bool IsPassed(OnceButton hint, FormBase form) =>
        form.CheckMainWindow() && form.formManager_ is { } forms && form == forms.GetTopForm() && !forms.IsWait()
            && IApplication.TotalFrames > hint.LastDrawFrame;

    private static List<OnceButton> GetOnceButtons() => onceButtons_ ??=
        [.. PlayerPrefs.GetString(ONCEBUTTON_PREF_KEY, "").Split('\n').Select(OnceButton.Unpack).Where(hint => hint != null)];

    private static void SaveOnceButtons()
    {
        PlayerPrefs.SetString(ONCEBUTTON_PREF_KEY, string.Join('\n', onceButtons_.Select(hint => hint.Pack())));
        PlayerPrefs.Save();
    }

    private static int GetKey(Buttons button) => button switch
    {
        Buttons.A => Canvas.KEY_A,
        Buttons.B => Canvas.KEY_B,
        Buttons.X => Canvas.KEY_X,
        Buttons.Y => Canvas.KEY_Y,
        Buttons.L => Canvas.KEY_L,
        Buttons.R => Canvas.KEY_R,
        Buttons.ZL => Canvas.KEY_ZL,
        _ => Canvas.KEY_ZR,
    };

    /// <summary>A hint that is shown until it was seen.</summary>
    private sealed class OnceButton(Buttons button, string key, bool visible)
    {
        public Buttons Button => button;

        public string Key => key;

        public bool Visible { get; set; } = visible;

        public FormBase Form { get; set; }

        public int LastDrawFrame { get; set; }

        public string Pack() => string.Create(CultureInfo.InvariantCulture, $"{(int)button},{key},{(Visible ? 1 : 0)}");

        /// <summary>Null for a line that can't be read.</summary>
        public static OnceButton Unpack(string line) =>
            line.Trim().Split(',') is [var number, var name, var shown] && int.TryParse(number, out int value)
                ? new((Buttons)value, name, shown == "1") : null;
    }
}
