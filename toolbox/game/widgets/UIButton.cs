#nullable enable
using Lib = DudeVuziveda.util.Lib;

namespace DudeVuziveda.ui;

/// <summary>
/// A button that a <see cref="WidgetForm"/> makes once and draws in every frame, in one place or in many. It shrinks while it is held.
/// Its owner says by callbacks what it looks like and does.
/// </summary>
public partial class UIButton
{
    /// <summary>So many frames a button takes to appear.</summary>
    public const int APPEAR_MAX = 10;

    private const int EFFECT_MAX = 2, LONG_TOUCH = 20, MARKER_FRAMES = 20;

    /// <summary>Counts updates, for what blinks.</summary>
    public static int loopCounter_;

    /// <summary>Sizes while the button appears, for two frames each.</summary>
    private static readonly float[] SCALE_TMP = [1.05f, 1, 1.05f, 1, 1.05f];

    /// <summary>How deep each of the button's commands is pressed.</summary>
    private readonly Dictionary<(int Kind, int Value), int> pressed_ = [];
    private int appearCount_ = APPEAR_MAX, longTouchWait_;
    private bool appearEffect_, isRender_;

    public delegate void ActiveMethod(ref bool active, ref bool light, object? obj);

    /// <param name="w">The size of the button's face, which is drawn from 0, 0 on.</param>
    public delegate void RenderMethod(Graphics g, int w, int h, object? obj);

    public delegate void RenderScrollMethod(Graphics g, int w, int h, int index, bool isSelect, object? obj);

    public delegate void PreRenderMethod(Graphics g, RectF box, bool isTouch, float scale, object? obj);

    public WidgetForm? parent_;

    /// <summary>The kind of all touch areas of this button.</summary>
    public int touchId_;

    /// <summary>What was chosen last.</summary>
    protected int index_;

    /// <summary>Its own size, and how much of that is left while it is held.</summary>
    public float scale_ = 1, _scale = 0.97f;

    /// <summary>Whether its face ends at its box.</summary>
    public bool boxClip_ = true;

    /// <summary>The owner frames what is marked himself.</summary>
    public bool markerCancel_;

    public ActiveMethod? Active { get; set; }

    /// <summary>The button's box from where it is drawn, if that isn't drawn with a size.</summary>
    public Func<object?, RectF>? TouchArea { get; set; }

    /// <summary>Draws below a face that is pressed or appears.</summary>
    public PreRenderMethod? PreRender { get; set; }

    public RenderMethod? Render { get; set; }

    /// <summary>Draws a row of a list.</summary>
    public RenderScrollMethod? RenderScroll { get; set; }

    /// <summary>A touch is on the button where it was drawn last.</summary>
    public bool IsTouch { get; private set; }

    /// <summary>What was drawn last is marked by a first tap.</summary>
    public bool Marker { get; private set; }

    public bool TouchEffectEnable { get; set; } = true;

    /// <summary>For the callbacks while the button is drawn.</summary>
    public object? Option { get; private set; }

    /// <summary>Where it was drawn last.</summary>
    public RectF LastDraw { get; private set; }

    /// <summary>The finger has rested on it for a while.</summary>
    public bool IsLongTouch => longTouchWait_ > LONG_TOUCH;

    public void Init(WidgetForm form) => (parent_, touchId_) = (form, GameView.ID_BUTTON_EVENT + form.GetButtonId());

    public void Setting(bool clip, bool touchEffectEnable, float scale, bool apper)
    {
        (boxClip_, TouchEffectEnable, _scale) = (clip, touchEffectEnable, scale);
        if (apper)
        {
            EnableApperEffect();
        }
    }

    /// <summary>Whenever the button comes into view, it trembles a little.</summary>
    public void EnableApperEffect() => (appearEffect_, appearCount_) = (true, 0);

    public void Reset()
    {
        longTouchWait_ = 0;
        pressed_.Clear();
    }

    public bool IsActive(object? obj)
    {
        bool active = true, light = false;
        Active?.Invoke(ref active, ref light, obj);
        return active;
    }

    /// <summary>Draws the button with the size that <see cref="TouchArea"/> gives.</summary>
    /// <param name="command">A <see cref="TouchCommand"/> or a command of <see cref="MyFormBase"/>; null for a button that can't be touched.</param>
    /// <param name="obj">What the callbacks get, to tell one place from another.</param>
    public RectF Draw(Graphics g, float x, float y, object? command = null, object? obj = null, int anchor = 0, object? opt = null) =>
        DrawButton(g, command, x, y, obj, true, anchor, opt, -1, -1, -1, false);

    public RectF Draw(Graphics g, float x, float y, float w, float h, object? command = null, object? obj = null, int anchor = 0, object? opt = null) =>
        DrawButton(g, command, x, y, obj, true, anchor, opt, w, h, -1, false);

    /// <summary>Draws a row of a list, which registers its touch area itself.</summary>
    public RectF DrawScrollList(Graphics g, int w, int h, int index, bool select, int[] command, object? obj) =>
        DrawButton(g, command, 0, 0, obj, false, 0, null, w, h, index, select);

    /// <summary>Frames what is marked; the frame pulses.</summary>
    public static void DrawMarker(Graphics g, float x, float y, float w, float h)
    {
        int inset = loopCounter_ / MARKER_FRAMES % 2 == 0 ? 1 : 0;
        g.DrawRect2(x + inset, y + inset, w - 2 * inset, h - 2 * inset, Lib.COLOR_MARKER);
        g.DrawRect2(x + inset + 1, y + inset + 1, w - 2 * inset - 2, h - 2 * inset - 2, Lib.COLOR_MARKER);
    }

    /// <summary>Once a frame, before the button is drawn again.</summary>
    internal void SystemUpdate()
    {
        appearCount_ = !appearEffect_ ? APPEAR_MAX : isRender_ ? Math.Min(appearCount_ + 1, APPEAR_MAX) : 0;
        isRender_ = false;
        touchEventListIndex_ = 0;
    }

    private RectF DrawButton(
        Graphics g, object? command, float x, float y, object? obj, bool touchRegist, int anchor, object? opt, float w, float h, int index, bool select)
    {
        var box = w < 0 && TouchArea != null ? TouchArea(obj) : new RectF(0, 0, w, h);
        if (box.Width < 0 || box.Height < 0)
        {
            throw new ArgumentException("A button needs a size or a touch area.");
        }
        bool active = true, light = false;
        Active?.Invoke(ref active, ref light, obj);
        int depth = Feel(command);
        isRender_ = true;
        box *= scale_;
        float[] corner = Graphics.GetAnchorPositionF(x, y, box.Width, box.Height, anchor);
        LastDraw = new(corner[0] + box.X, corner[1] + box.Y, box.Width, box.Height);
        bool appears = appearCount_ < APPEAR_MAX;
        float scale = appears ? SCALE_TMP[appearCount_ / 2] : 1 - (1 - _scale) * depth / EFFECT_MAX;
        if (appears || depth > 0)
        {
            PreRender?.Invoke(g, LastDraw, IsTouch, scale, obj);
        }
        Option = opt;
        DrawFace(g, scale, active, light && command != null, obj, index, select);
        Option = null;
        if (active && touchRegist)
        {
            Regist(g, command, obj);
        }
        return LastDraw;
    }

    /// <summary>Sees whether the button is touched, and answers how deep it is pressed.</summary>
    private int Feel(object? command)
    {
        (IsTouch, Marker) = (false, false);
        if (command == null)
        {
            longTouchWait_ = 0;
            return 0;
        }
        var (kind, value) = command switch
        {
            TouchCommand own => (touchId_, own.value_),
            int[] of => (of[0], of[1]),
            _ => throw new ArgumentException($"{command} is no touch command."),
        };
        var view = GameView.GetInstance();
        bool top = AppData.GetInstance().IsTopForm(parent_);
        IsTouch = top && view.CheckTouch(kind, value);
        Marker = top && GameView.CheckMarker(kind, value);
        longTouchWait_ = top && view.CheckFirstTouch(kind, value) ? longTouchWait_ + 1 : 0;
        return !TouchEffectEnable ? 0 : pressed_[(kind, value)] = Math.Clamp(pressed_.GetValueOrDefault((kind, value)) + (IsTouch ? 1 : -1), 0, EFFECT_MAX);
    }

    /// <summary>Draws the face around its middle, as large as it is now.</summary>
    private void DrawFace(Graphics g, float scale, bool active, bool light, object? obj, int index, bool select)
    {
        var (box, usual) = (LastDraw, g.GetScale());
        float all = scale * scale_, w = box.Width / scale_, h = box.Height / scale_;
        g.BeginState();
        g.PushOrigin(
            (g.GetOriginFX() + box.X + box.Width * (1 - scale) / 2) / all, (g.GetOriginFY() + box.Y + box.Height * (1 - scale) / 2) / all, false);
        g.Scale(usual * all);
        if (boxClip_)
        {
            g.ClipRect(0, 0, w, h, true);
        }
        if (!active)
        {
            g.PushRenderMode(Graphics.OP_REPL, 96, 0);
        }
        if (light)
        {
            g.PushBlendMode(Graphics.BLEND_LIGHT, 255, 255, 255, 128);
        }
        if (RenderScroll != null)
        {
            RenderScroll(g, (int)w, (int)h, index, select, obj);
        }
        else
        {
            Render?.Invoke(g, (int)w, (int)h, obj);
        }
        if (Marker && !markerCancel_)
        {
            DrawMarker(g, 0, 0, w, h);
        }
        g.Scale(usual);
        g.EndState();
    }
}
