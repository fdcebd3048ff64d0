namespace zanvo.vexa.ui;

/// <summary>Hints for the controller's buttons that lie over the surfaces, and fade a little whenever the player uses the button.</summary>
public static class FadeButtons
{
    private const int LIFE = 4;

    private static readonly List<Hint> hints_ = [];

    /// <summary>The forms for which the hints are.</summary>
    private static FormManagerBase forms_;

    extension(Joystick)
    {
        /// <summary>Shows a hint in this frame, if hints are shown.</summary>
        /// <param name="registerID">Tells hints for the same button apart.</param>
        /// <param name="scaleRatio">Percent. It stays as it was when the hint was first shown.</param>
        public static void ShowFadeButton(Graphics g, Joystick.Buttons button, int x, int y, int registerID, float scaleRatio)
        {
            if (button == Joystick.Buttons.None || !Joystick.IsShown())
            {
                return;
            }
            Follow(FormManagerBase.GetInstance());
            var hint = Find(button, registerID);
            if (hint == null)
            {
                hints_.Add(hint = new(button, registerID, scaleRatio));
                forms_.GetTopForm()?.SetAutoCancelJoystick((int)button);
            }
            var (left, top) = g.RenderCorner;
            hint.X = left + (int)((g.GetOriginX() + x) * g.GetScale() / 100);
            hint.Y = top + (int)((g.GetOriginY() + y) * g.GetScale() / 100);
            hint.Zoom = g.GetScale() / 100;
            hint.Shown = true;
        }
    }

    extension(Canvas canvas)
    {
        /// <summary>Lets all hints be as clear as at first.</summary>
        public void RaiseJoystickButtonDraw() => hints_.ForEach(hint => hint.Life = LIFE);
    }

    private static void Follow(FormManagerBase forms)
    {
        if (forms_ != forms)
        {
            hints_.Clear();
            forms_ = forms;
            forms.SurfacesDrawn += Draw;
        }
    }

    private static Hint Find(Joystick.Buttons button, int id)
    {
        foreach (var hint in hints_)
        {
            if (hint.Button == button && hint.Id == id)
            {
                return hint;
            }
        }
        return null;
    }

    private static void Draw(Graphics g)
    {
        g.ResetRender();
        g.ClearRenderRect();
        foreach (var hint in hints_)
        {
            if (!hint.Shown)
            {
                continue;
            }
            hint.Shown = false;
            hint.Life -= hint.Life > 0 && Canvas.GetInstance().GetJoystickUp((int)hint.Button) ? 1 : 0;
            if (hint.Life > 0)
            {
                g.PushRenderMode();
                g.SetRenderMode(Graphics.OP_ADD, Graph.Easing(0, 255, LIFE, hint.Life, 0));
                g.BeginLocalCoordination(hint.X, hint.Y);
                Joystick.ShowButton(g, hint.Button, 0, 0, hint.Scale * hint.Zoom);
                g.EndLocalCoordination();
                g.PopRenderMode();
            }
        }
    }

    private sealed class Hint(Joystick.Buttons button, int id, float scale)
    {
        public Joystick.Buttons Button => button;

        public int Id => id;

        public float Scale => scale;

        public int X { get; set; }

        public int Y { get; set; }

        /// <summary>Pixels for a unit of whoever shows it.</summary>
        public float Zoom { get; set; }

        public int Life { get; set; } = LIFE;

        public bool Shown { get; set; }
    }
}
