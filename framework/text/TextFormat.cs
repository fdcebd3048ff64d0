using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>
/// Where and how large a translated text stands in place of the Japanese one: "font,x,y,anchor". An empty field keeps what
/// there is; places may be moved by "+", "-", "*" and "/": "10,,+1" is one unit lower in size 10.
/// </summary>
public class TextFormat
{
    private static readonly TextFormat textFormat_ = new();

    private int font_ = -1, anchor_ = -1;
    private Rule x_, y_;

    public TextFormat()
    {
    }

    public TextFormat(string format) => Init(format);

    /// <summary>What happens to a coordinate. Without an operation it stays.</summary>
    private readonly record struct Rule(char Operation, float Value)
    {
        public float Apply(float basis) => Operation switch
        {
            '=' => Value,
            '+' => basis + Value,
            '-' => basis - Value,
            '*' => basis * Value,
            '/' => basis / Value,
            _ => basis,
        };
    }

    public void Init(string format)
    {
        (font_, x_, y_, anchor_) = (-1, default, default, -1);
        string[] fields = StringUtil.Split(format, ",");
        font_ = Number(fields, 0);
        x_ = RuleOf(fields, 1);
        y_ = RuleOf(fields, 2);
        anchor_ = Number(fields, 3);
    }

    /// <summary>One shared format, valid until the next call.</summary>
    public static TextFormat Create(string format)
    {
        textFormat_.Init(format);
        return textFormat_;
    }

    internal bool HasFont => font_ != -1;

    /// <summary>The font size, or -1 to keep it.</summary>
    public int GetFont() => font_;

    public float GetX(float x) => x_.Apply(x);

    public float GetY(float y) => y_.Apply(y);

    /// <summary>The format's anchor takes the place of the other one's across, down, or both.</summary>
    public int GetAnchor(int anchor)
    {
        const int Across = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;
        const int Down = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;
        if (anchor_ == -1)
        {
            return anchor;
        }
        int replaced = ((anchor_ & Across) != 0 ? Across : 0) | ((anchor_ & Down) != 0 ? Down : 0);
        return anchor & ~replaced | anchor_;
    }

    private static string Field(string[] fields, int index) => index < fields.Length ? fields[index] : "";

    private static int Number(string[] fields, int index) => Field(fields, index) is { Length: > 0 } field ? JInteger.ParseInt(field) : -1;

    /// <summary>Tenths count, anything finer is cut off.</summary>
    private static Rule RuleOf(string[] fields, int index)
    {
        string field = Field(fields, index);
        if (field == "")
        {
            return default;
        }
        bool isOperation = "+-*/".Contains(field[0]);
        float value = float.Parse(isOperation ? field[1..] : field, CultureInfo.InvariantCulture);
        return new Rule(isOperation ? field[0] : '=', (int)(value * 10) / 10f);
    }
}
