namespace Noren.Content.Art;

/// <summary>What is pressed and moved: wooden tags, soup in a trough.</summary>
public static class Controls
{
    /// <summary>A wooden tag to press. Pressed it goes down by its foot and loses it.</summary>
    public static Picture Button(int width, int height, Ramp ramp, bool isPressed = false, int foot = 2) =>
        Tag(width, height, ramp, isPressed ? foot : 0, foot).ToPicture();

    /// <summary>A flap of a window: cloth, or paper that hangs 2 lower if it is open.</summary>
    public static Picture Tab(int width, int height, bool isOpen)
    {
        var c = new Canvas(width, height + 2);
        if (isOpen)
        {
            c.Box(0, 0, width, height + 2, Cedar[0]);
            c.Box(1, 0, width - 2, height + 2, Cream[4]);
        }
        else
        {
            c.Box(0, 0, width, height, Indigo[0]);
            c.Box(1, 0, width - 2, height - 1, Indigo[2]);
            c.Box(1, height - 3, width - 2, 1, Indigo[4]);
        }
        return c.ToPicture();
    }

    /// <summary>A small tag, with a red tick or without.</summary>
    public static Picture CheckBox(bool isChecked)
    {
        var c = Tag(13, 13, Cream, 0, 1);
        int[] tick = isChecked ? [5, 6, 7, 6, 5, 4, 3, 2] : [];
        for (int i = 0; i < tick.Length; i++)
        {
            c.Box(3 + i, tick[i], 1, 2, Shu[2]);
        }
        return c.ToPicture();
    }

    /// <summary>The arrow to the next page.</summary>
    public static Picture PageArrow()
    {
        var c = new Canvas(11, 13);
        var arrow = c.Polygon((1, .5), (10.5, 6.5), (1, 12.5));
        c.Fill(arrow, Amber[2]);
        c.Fill(arrow & c.Where((_, y) => y < 6), Amber[3]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>The hand that points at a row.</summary>
    public static Picture Pointer() => Pictures.OfGrid(Props.Small["pointer"]);

    /// <summary>A tag with an icon.</summary>
    public static Picture IconButton(int width, int height, Action<Canvas> icon)
    {
        int size = Math.Min(24, height - 10);
        return Button(width, height, Hinoki).Put(Icons.Draw(icon, size), (width - size) / 2, (height - size) / 2 - 1);
    }

    /// <summary>The handle of a scroll bar.</summary>
    public static Picture ScrollThumb(Ramp ramp)
    {
        var c = new Canvas(7, 12);
        c.Plate(0, 0, 7, 12, 1, ramp[0]);
        c.Box(1, 1, 5, 10, ramp[2]);
        c.Box(1, 1, 2, 10, ramp[3]);
        return c.ToPicture();
    }

    /// <summary>A meter whose bar code cuts: soup in a trough.</summary>
    public static Animation Meter(int width, int height, Ramp ramp)
    {
        var trough = new Canvas(width, height);
        trough.Plate(0, 0, width, height, 1, Sumi[0]);
        trough.Box(1, 1, width - 2, height - 2, Sumi[1]);
        var soup = new Canvas(width - 2, height - 2);
        soup.Box(0, 0, width - 2, height - 2, ramp[2]);
        soup.Box(0, 0, width - 2, 1, ramp[3]);
        return Standard.Meter(trough.ToPicture(), soup.ToPicture());
    }

    /// <summary>A wooden tag: a face and, below it, the foot it stands on.</summary>
    public static Canvas Tag(int width, int height, Ramp ramp, int top, int foot)
    {
        var c = new Canvas(width, height);
        c.Plate(0, top, width, height - top, 2, ramp[0]);
        c.Plate(1, top + 1, width - 2, height - top - 2, 1, ramp[1]);
        c.Plate(1, top + 1, width - 2, height - foot - 2, 1, ramp[3]);
        c.Box(2, top + 1, width - 4, 1, ramp[4]);
        return c;
    }
}
