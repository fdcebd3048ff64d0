#nullable enable
using zanvo.vexa.surface;

namespace form;

/// <summary>
/// Touch commands: a kind, a value and two marks that say how a place can be touched. The builders share one array, so whoever keeps a command
/// copies it.
/// </summary>
public static class FormTouches
{
    private static readonly int[] command_ = new int[5], area_ = new int[4];

    extension(MyFormBase)
    {
        /// <summary>Touching chooses, letting go presses.</summary>
        public static int[] Drug(int value) => Command(GameView.ID_DLGSEL, value, 0, 1);

        public static int[] Drug(int value, int mark, int margin = 0) => Command(GameView.ID_DLGSEL, value, mark, margin);

        /// <summary>The same; it sets another value too.</summary>
        public static int[] DrugExt(int value, int extValue)
        {
            Command(GameView.ID_DLGSEL, value, 1);
            command_[4] = extValue;
            return command_;
        }

        /// <summary>The first tap marks, the second one presses.</summary>
        public static int[] Drug_sel(int value, int mark, int frect = 1) => Command(GameView.ID_DRUG_SEL, value, mark, frect);

        /// <summary>A tap presses a key; 0 is the select key.</summary>
        public static int[] Click(int keyID = 0, int margin = 0, int mark = 0) => Command(GameView.ID_KEYCLICK, keyID, mark, margin);

        /// <summary>A row of a list.</summary>
        public static int[] Slist(int value, int marker = 1) => Command(GameView.ID_SLIST, value, marker);

        /// <summary>Touching chooses, and that is all.</summary>
        public static int[] Enter(int value, int mark = 1, int margin = 0) => Command(GameView.ID_ENTER, value, mark, margin);

        /// <summary>A tap chooses and presses; a drag goes to the camera below.</summary>
        public static int[] Camera(int value, int marker = 1) => Command(GameView.ID_DRUG_CLICK, value, marker);

        /// <summary>Letting go chooses.</summary>
        public static int[] Touch_up(int value, int marker) => Command(GameView.ID_UP, value, marker);

        public static int[] sugoroku(int value) => Command(GameView.ID_SUGOROKU, value, 0, 1);
    }

    extension(MyFormBase form)
    {
        /// <summary>Makes a place touchable and answers it, valid until the next call.</summary>
        /// <param name="command">Null registers nothing.</param>
        public int[] AddTouch(Graphics g, int x, int y, int w, int h, int[]? command)
        {
            (area_[0], area_[1], area_[2], area_[3]) = (x, y, w, h);
            if (command is [var kind, var value, ..] && !(kind == GameView.ID_DRUG_CLICK && IsDragging(form)))
            {
                GameView.GetInstance().AddTouch(g, kind, x, y, w, h, value, OptionOf(command));
            }
            return area_;
        }

        public int[] AddTouch(Graphics g, int[] area, int[]? command) => form.AddTouch(g, area[0], area[1], area[2], area[3], command);

        /// <summary>Presses the select key, and shows that under the mouse.</summary>
        public void AddFillTouch(Graphics g, int x, int y, int w, int h) => form.AddTouch(g, x, y, w, h, MyFormBase.Click());
    }

    private static bool IsDragging(MyFormBase form) => form.touchCommandCnacel_ || form.parent_?.touchCommandCnacel_ == true;

    private static int[] Command(int kind, int value, int mark, int margin = 0)
    {
        (command_[0], command_[1], command_[2], command_[3], command_[4]) = (kind, value, mark, margin, 0);
        return command_;
    }

    private static TouchOption OptionOf(int[] command)
    {
        bool plain = command[2] != 0, margin = command[3] != 0;
        return command[0] switch
        {
            GameView.ID_DLGSEL => Wide(Extended(TouchOption.Create(), command[4]), command[3] != 1),
            GameView.ID_KEYCLICK => Wide(TouchOption.Create(plain ? 0 : TouchOption.FLAG_TOUCH_F_RECT), !margin),
            GameView.ID_ENTER => TouchOption.Create(plain ? 0 : TouchOption.FLAG_TOUCH_F_RECT).Margin(5, 5, 5, 5),
            GameView.ID_DRUG_CLICK => TouchOption.Create(TouchOption.FLAG_THROUGH | (plain ? 0 : TouchOption.FLAG_MARKER)),
            GameView.ID_DRUG_SEL => Wide(
                TouchOption.Create((plain ? 0 : TouchOption.FLAG_MARKER) | (margin ? 0 : TouchOption.FLAG_TOUCH_F_RECT)), wide: true),
            _ => TouchOption.Create(plain ? 0 : TouchOption.FLAG_MARKER),
        };
    }

    private static TouchOption Extended(TouchOption option, int value) => value == 0 ? option : option.ExtendValues(value);

    /// <summary>Gives the area some room around what is drawn, or none.</summary>
    private static TouchOption Wide(TouchOption option, bool wide) => wide ? option.Margin(20, 20, 10, 10) : option.Margin(0, 0, 0, 0);
}
