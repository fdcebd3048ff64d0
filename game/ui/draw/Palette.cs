namespace ext.util;

/// <summary>
/// The colours of the game: ramps of five steps, 0 line, 1 shade, 2 side, 3 top, 4 rim. Whatever is drawn by code takes them
/// from here, and the builder of the content compiles this file too, so that it fits the pictures.
/// </summary>
static partial class Palette
{
    /// <summary>Hair, iron, text.</summary>
    public static readonly int[] Sumi = Ramp(0x1E1836, 0x33294F, 0x4C3F69, 0x756790, 0xA99BB8);

    /// <summary>Noren, uniforms, tiled roofs, glass.</summary>
    public static readonly int[] Indigo = Ramp(0x1C1C45, 0x2B3974, 0x41609F, 0x6E95C9, 0xB2D3EC);

    /// <summary>Bowls and lanterns: the one loud accent.</summary>
    public static readonly int[] Shu = Ramp(0x5B1738, 0xA92C40, 0xDE4C3E, 0xF7855C, 0xFFC492);

    /// <summary>Soup, yolk, money, whatever is chosen.</summary>
    public static readonly int[] Amber = Ramp(0x6E2F30, 0xC26C2C, 0xEE9F37, 0xFCCD60, 0xFFF2B0);

    /// <summary>Beams, frames, counters.</summary>
    public static readonly int[] Cedar = Ramp(0x4C2438, 0x87493F, 0xB5724B, 0xDBA268, 0xF7D59B);

    /// <summary>Floors, tables, noodles, buttons.</summary>
    public static readonly int[] Hinoki = Ramp(0x714142, 0xB98258, 0xDDB07A, 0xF2D29C, 0xFFEFC9);

    /// <summary>Plaster, paper, cloth.</summary>
    public static readonly int[] Cream = Ramp(0x6B546B, 0xB7A0A4, 0xDCC9B8, 0xF5E8D0, 0xFFFBEF);

    /// <summary>Pavement; whatever can't be chosen.</summary>
    public static readonly int[] Stone = Ramp(0x4D4966, 0x8C88A2, 0xB5B0BC, 0xD5CFCE, 0xEEE9DF);

    /// <summary>Kitchen, snow shade.</summary>
    public static readonly int[] Steel = Ramp(0x2D304F, 0x5F6E8E, 0x90A3B7, 0xC2D1D8, 0xF4F9F5);

    /// <summary>The second roof colour, boiling water.</summary>
    public static readonly int[] Teal = Ramp(0x13344B, 0x1F6471, 0x38928B, 0x74C2A5, 0xBFEACB);

    /// <summary>Trees, spring onion; enough, allowed.</summary>
    public static readonly int[] Leaf = Ramp(0x1D3D49, 0x2F6B59, 0x519857, 0x90C25C, 0xD2E584);

    /// <summary>Lawns.</summary>
    public static readonly int[] Grass = Ramp(0x4F8A6E, 0x7FB37E, 0xA3CC89, 0xBEDE98, 0xDBEFB2);

    /// <summary>Blossom, cheeks, the swirl of the mark.</summary>
    public static readonly int[] Sakura = Ramp(0x6D2B5C, 0xBD5D89, 0xEA8DA7, 0xFCBBC3, 0xFFE6E2);

    /// <summary>Faces, hands, pork.</summary>
    public static readonly int[] Skin = Ramp(0x7C3A45, 0xDB8D6F, 0xF7C098, 0xFFDFBC, 0xFFF2DC);

    private static int[] Ramp(params int[] steps) => Array.ConvertAll(steps, color => color | unchecked((int)0xFF000000));
}
