using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The surfaces of what stands in a kitchen, its front to the lower left.</summary>
public static class Kitchen
{
    /// <summary>A slot with flames, and red knobs.</summary>
    public static Ink StoveFront(Face face, double a, double b, double h)
    {
        if (face == Face.Left && a is > 4 and < 24)
        {
            if (h is > 2 and < 7)
            {
                return h < 5 && Unit(a, 4) < 3 ? Amber[h < 4 ? 3 : 2] : Sumi[1];
            }
            if (h is > 9 and < 11 && Unit(a, 7) < 2)
            {
                return Shu[2];
            }
        }
        return Steel[Lit(face)];
    }

    /// <summary>Water sunk into the top, a panel on the front.</summary>
    public static Ink BoilerSides(Face face, double a, double b, double h)
    {
        if (face == Face.Top && a is > 2 and < 26 && b is > 2 and < 10)
        {
            return Teal[a > 3 && b > 3 ? 4 : 3];
        }
        bool panel = face == Face.Left && Unit(h) is 3 or 10 && a is > 2 and < 26;
        return Steel[panel ? 1 : Lit(face)];
    }

    /// <summary>Two doors on the front.</summary>
    public static Ink WorktopDoors(Face face, double a, double b, double h)
    {
        bool gap = face == Face.Left && h < 9 && (Unit(a) is 0 or 14 or 27 || h >= 8);
        return Steel[gap ? 1 : Lit(face)];
    }

    /// <summary>A groove, two handles and a red note.</summary>
    public static Ink FridgeDoors(Face face, double a, double b, double h)
    {
        if (face == Face.Left && a is > 4 and < 10 && h is > 22 and < 27)
        {
            return Shu[2];
        }
        bool handle = Unit(a) == 20 && h is > 8 and < 13 or > 19 and < 24;
        return Steel[face == Face.Left && (Unit(h) == 16 || handle) ? 1 : Bright(face)];
    }
}
