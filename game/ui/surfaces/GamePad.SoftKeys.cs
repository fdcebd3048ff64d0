namespace surface;

/// <summary>
/// The soft keys show what the top form can do besides what it draws. A key without a caption isn't there. At the foot of an upright view
/// the form's own keys stand between them, all with pictures.
/// </summary>
public sealed partial class GamePad
{
    private const int KEY_Y = 2, KEY_HEIGHT = 36, DESK_KEY_HEIGHT = 25, FOOT = 3, EDGE = 4, GAP = 2, PICTURE = 18, SIGN = 18;

    /// <summary>Keys beside the arrows.</summary>
    private const int NARROW_KEY = 54, LOW_KEY = 27, NARROW_EDGE = 7;

    /// <summary>The soft keys from left to right.</summary>
    private static readonly int[] ORDER = [0, 2, 3, 1];

    private static MyFormBase? TopForm => FormManagerBase.GetInstance().GetTopForm() as MyFormBase;

    /// <summary>The keys lie on a picture that reaches below them, and need no cloth, not even under somebody who speaks there or a small window.</summary>
    private bool IsOnScene
    {
        get
        {
            var forms = FormManagerBase.GetInstance();
            int top = forms.GetFormsNum() - 1;
            while (forms.GetForm(top) is SubForm { IsSeen: false } or SubForm { Screen: { IsSpeech: true } or { IsSmall: true } })
            {
                top--;
            }
            return mode_ == MODE_OVERLAP && forms.GetForm(top) is SubForm { Screen.IsScene: true };
        }
    }

    private static bool HasCaption(int index) => !string.IsNullOrEmpty(Canvas.GetInstance().GetSoftLabel(index));

    private void DrawKeysAtFoot(Graphics g)
    {
        var between = TopForm is { } form ? form.PadKeys : default;
        if (between.IsEmpty)
        {
            DrawKeysInRow(g, KEY_Y, KEY_HEIGHT, Letters.Figures);
        }
        else
        {
            DrawPictureKeys(g, between);
        }
        if (HasSwitch && !HasDeveloperKeys)
        {
            DrawSwitch(g, (WIDTH - SWITCH_WIDTH) / 2, BAND - 2);
        }
    }

    /// <summary>On cloth below the desk.</summary>
    private void DrawKeysOnDesk(Graphics g)
    {
        int top = Height - Desk.KEYS_HEIGHT;
        if (!IsOnScene)
        {
            g.FillRect(0, top, WIDTH, 1, Palette.Cedar[0]);
            g.FillRect(0, top, 1, Desk.KEYS_HEIGHT, Palette.Cedar[0]);
        }
        DrawKeysInRow(g, top + 3, DESK_KEY_HEIGHT, Letters.Bold);
    }

    /// <summary>Two wide ones, or four.</summary>
    private void DrawKeysInRow(Graphics g, int y, int height, Font letters)
    {
        bool four = HasCaption(2) || HasCaption(3);
        int count = four ? ORDER.Length : 2, width = (WIDTH - 2 * EDGE + GAP) / count;
        for (int i = 0; i < count; i++)
        {
            DrawKey(new(null, g, EDGE + i * width, y, width - GAP, height), four ? ORDER[i] : i, letters);
        }
    }

    private void DrawPictureKeys(Graphics g, ReadOnlySpan<PadKey> between)
    {
        int count = between.Length + 2, width = (WIDTH - 2) / count;
        for (int i = 0; i < count; i++)
        {
            var key = i == 0 ? SoftKey(0, Icon.Book) : i == count - 1 ? SoftKey(1, SpeedSign) : between[i - 1];
            if (key.Caption != "")
            {
                var place = new Area(null, g, 3 + i * width, KEY_Y, width - 1, KEY_HEIGHT);
                place.PictureButton(key, PICTURE, FOOT, IsUnderMouse(place), CheckFirstTouch(key.Key));
                AddTouchComponent(key.Key, place.X, 0, width, BAND, 0, null);
            }
        }
    }

    /// <summary>One arrow, or two where time runs faster.</summary>
    private static Icon SpeedSign => TopForm?.IsSwitchedOn(1) == true ? Icon.Fast : Icon.Normal;

    private static PadKey SoftKey(int index, Icon icon) =>
        new(Caption(index), icon, GameView.KEYID_SOFT1 + index, IsNew: false, TopForm?.IsSwitchedOn(index) == true);

    private static string Caption(int index) => HasCaption(index) ? Language.TranslateSoftLabel(Canvas.GetInstance().GetSoftLabel(index)) : "";

    /// <summary>In two columns, to the left and right of the arrows. A form with keys of its own has two soft keys, and they follow below.</summary>
    private void DrawKeysBesideArrows(Graphics g)
    {
        for (int i = 0; i < ORDER.Length; i++)
        {
            DrawKey(BesideArrows(g, i), i, Letters.Bold);
        }
        var own = TopForm is { } form ? form.PadKeys : default;
        for (int i = 0; i < own.Length; i++)
        {
            DrawOwnKey(BesideArrows(g, 2 + i), own[i]);
        }
        DrawSwitch(g, NARROW_EDGE, FULL - SWITCH_ROW - 2);
    }

    private static Area BesideArrows(Graphics g, int index) =>
        new(null, g, index % 2 == 0 ? NARROW_EDGE : WIDTH - NARROW_EDGE - NARROW_KEY, 6 + index / 2 * (LOW_KEY + 6), NARROW_KEY, LOW_KEY);

    /// <summary>There is no room for its picture.</summary>
    private void DrawOwnKey(Area place, in PadKey key)
    {
        KeyFace(place, key.Key, key.IsLit).Centred(key.Caption, letters: Letters.Bold);
        place.Mark(key.IsNew, key.Trouble != null);
    }

    private void DrawKey(Area place, int index, Font letters)
    {
        if (!HasCaption(index))
        {
            return;
        }
        var face = KeyFace(place, GameView.KEYID_SOFT1 + index, TopForm?.IsSwitchedOn(index) == true);
        if (KeyCaps.OfSoftKey(index) is { } key)
        {
            KeyCaps.Draw(face, key);
            face = face.Inset(0, 0, KeyCaps.Width(key) + 3, 0);
        }
        string caption = Caption(index);
        if (TopForm is GameForm or SubForm { IsBesideTown: true } && Canvas.GetInstance().GetSoftLabel(index) == AppData.softLabels_[AppData.SOFT_SPEED])
        {
            int width = letters.StringWidth(caption) + 2 * SIGN;
            if (width <= face.Width)
            {
                face.Middle(width, face.Height).Left(SIGN).Icon(SpeedSign);
            }
            else
            {
                face.Left(SIGN, out face).Icon(SpeedSign);
            }
        }
        face.Centred(caption, letters: letters);
    }

    /// <summary>A wooden key that can be pressed, also a little beside it; its face is still bare.</summary>
    private Area KeyFace(Area place, int id, bool isLit)
    {
        bool held = CheckFirstTouch(id);
        AddTouchComponent(id, place.X - GAP, place.Y - KEY_Y, place.Width + 2 * GAP, place.Height + 2 * KEY_Y, 0, null);
        return place.Wood(held || isLit ? Palette.Amber : Palette.Hinoki, IsUnderMouse(place), held, FOOT);
    }

    private bool IsUnderMouse(Area place)
    {
        var mouse = GetMouseCursor();
        bool on = !mouse.IsEmpty && mouse.X >= place.X && mouse.X < place.X + place.Width && mouse.Y >= place.Y && mouse.Y < place.Y + place.Height;
        IsOnKey |= on;
        return on;
    }
}
