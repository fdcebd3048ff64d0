namespace Noren.Content.Drawing;

/// <summary>The game's colours as ramps of inks. Lights lean to yellow, darks to violet; one ramp dominates each object.</summary>
public static class Palette
{
    public static readonly Ramp Sumi = new(ext.util.Palette.Sumi);
    public static readonly Ramp Indigo = new(ext.util.Palette.Indigo);
    public static readonly Ramp Shu = new(ext.util.Palette.Shu);
    public static readonly Ramp Amber = new(ext.util.Palette.Amber);
    public static readonly Ramp Cedar = new(ext.util.Palette.Cedar);
    public static readonly Ramp Hinoki = new(ext.util.Palette.Hinoki);
    public static readonly Ramp Cream = new(ext.util.Palette.Cream);
    public static readonly Ramp Stone = new(ext.util.Palette.Stone);
    public static readonly Ramp Steel = new(ext.util.Palette.Steel);
    public static readonly Ramp Teal = new(ext.util.Palette.Teal);
    public static readonly Ramp Leaf = new(ext.util.Palette.Leaf);
    public static readonly Ramp Grass = new(ext.util.Palette.Grass);
    public static readonly Ramp Sakura = new(ext.util.Palette.Sakura);
    public static readonly Ramp Skin = new(ext.util.Palette.Skin);
    public static readonly Ramp SummerGrass = new(0x2F7A62, 0x5FA56B, 0x86BF72, 0xA8D27E, 0xCDE89A);
    public static readonly Ramp AutumnGrass = new(0x7A6A4A, 0xB59C62, 0xD0B978, 0xE2D092, 0xF1E4B6);
    public static readonly Ramp WinterGrass = new(0x7E8FB0, 0xB4C4DA, 0xD6E1EB, 0xEAF1F4, 0xFBFDFD);

    public static readonly Ramp NorthernGrass = new(0x2B6673, 0x5B9D92, 0x82BCA5, 0xA6D4B8, 0xD0ECD6);
    public static readonly Ramp SouthernGrass = new(0x557F2E, 0x8DB54A, 0xAECB5E, 0xC9DE80, 0xE5F1AE);
    public static readonly Ramp MossGrass = new(0x2A5C44, 0x538E52, 0x75AA61, 0x93C078, 0xBBD99A);
    public static readonly Ramp HighGrass = new(0x66704A, 0xA2A963, 0xC0C47A, 0xD6D896, 0xEBECBE);
    public static readonly Ramp Wisteria = new(0x44326E, 0x6E55A0, 0x9079C4, 0xB29FDF, 0xD8CBF3);

    /// <summary>The shadow on the ground: blue, for grey ones look like mud.</summary>
    public const uint GroundShadow = 84u << 24 | 0x243268;
}
