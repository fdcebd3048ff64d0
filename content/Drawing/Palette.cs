namespace Noren.Content.Drawing;

/// <summary>All colours of the game. Lights lean to yellow, darks to violet; one ramp dominates each object.</summary>
public static class Palette
{
    /// <summary>Hair, iron, text.</summary>
    public static readonly Ramp Sumi = new("1E1836 33294F 4C3F69 756790 A99BB8");

    /// <summary>Noren, uniforms, tiled roofs, glass.</summary>
    public static readonly Ramp Indigo = new("1C1C45 2B3974 41609F 6E95C9 B2D3EC");

    /// <summary>Bowls and lanterns: the one loud accent.</summary>
    public static readonly Ramp Shu = new("5B1738 A92C40 DE4C3E F7855C FFC492");

    /// <summary>Soup, yolk, money, whatever is chosen.</summary>
    public static readonly Ramp Amber = new("6E2F30 C26C2C EE9F37 FCCD60 FFF2B0");

    /// <summary>Beams, frames, counters, brown hair.</summary>
    public static readonly Ramp Cedar = new("4C2438 87493F B5724B DBA268 F7D59B");

    /// <summary>Floors, tables, noodles, buttons.</summary>
    public static readonly Ramp Hinoki = new("714142 B98258 DDB07A F2D29C FFEFC9");

    /// <summary>Plaster, paper, cloth, fat.</summary>
    public static readonly Ramp Cream = new("6B546B B7A0A4 DCC9B8 F5E8D0 FFFBEF");

    /// <summary>Pavement, roads, plinths.</summary>
    public static readonly Ramp Stone = new("4D4966 8C88A2 B5B0BC D5CFCE EEE9DF");

    /// <summary>Kitchen, grey hair, shade on snow.</summary>
    public static readonly Ramp Steel = new("2D304F 5F6E8E 90A3B7 C2D1D8 F4F9F5");

    /// <summary>The second roof colour, boiling water.</summary>
    public static readonly Ramp Teal = new("13344B 1F6471 38928B 74C2A5 BFEACB");

    /// <summary>Trees, spring onion, seaweed.</summary>
    public static readonly Ramp Leaf = new("1D3D49 2F6B59 519857 90C25C D2E584");

    /// <summary>Lawns only, and of low contrast for that.</summary>
    public static readonly Ramp Grass = new("4F8A6E 7FB37E A3CC89 BEDE98 DBEFB2");

    /// <summary>Blossom, cheeks, the swirl of the mark.</summary>
    public static readonly Ramp Sakura = new("6D2B5C BD5D89 EA8DA7 FCBBC3 FFE6E2");

    /// <summary>Faces, hands, pork.</summary>
    public static readonly Ramp Skin = new("7C3A45 DB8D6F F7C098 FFDFBC FFF2DC");

    public static readonly Ramp SummerGrass = new("2F7A62 5FA56B 86BF72 A8D27E CDE89A");
    public static readonly Ramp AutumnGrass = new("7A6A4A B59C62 D0B978 E2D092 F1E4B6");
    public static readonly Ramp WinterGrass = new("7E8FB0 B4C4DA D6E1EB EAF1F4 FBFDFD");

    /// <summary>The shadow on the ground: blue, for grey ones look like mud.</summary>
    public const uint GroundShadow = 84u << 24 | 0x243268;
}
