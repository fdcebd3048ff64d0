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

    /// <summary>The shadow on the ground: blue, for grey ones look like mud.</summary>
    public const uint GroundShadow = 84u << 24 | 0x243268;
}
