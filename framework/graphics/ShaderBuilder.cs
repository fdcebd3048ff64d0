/*
 * Turns the image and look of a material key into a set of bits, and any set of bits into a
 * readable name. The constructor computes the bits once, and they stay fixed; the name is put
 * together anew at each request. The constructor sets no bits for clearing, clipping or GUI, so
 * these show up only in names asked for through the static method, which takes any bits.
 */
using System.Text;

namespace zanvo.vexa.graphics;

/// <summary>
/// Names the ways of drawing by their switches, such as "Zanvo/Texture-Add0". One small family of shaders serves them all;
/// the names are for people who look for what breaks up the drawing.
/// </summary>
public sealed class ShaderBuilder
{
    public const int NAMEBIT_GUI = 1, NAMEBIT_SETCLIP = 2, NAMEBIT_USECLIP = 4, NAMEBIT_MASKMODE = 8, NAMEBIT_TEXTURE = 16, NAMEBIT_BLEND = 32,
        NAMEBIT_ADD = 64, NAMEBIT_SUB = 128, NAMEBIT_OPAQUE = 256, NAMEBIT_TRANSPARENT = 512, NAMEBIT_ALPHATEST = 1024,
        NAMEBIT_OPATRANS1 = 2048, NAMEBIT_OPATRANS2 = 4096, NAMEBIT_INDEX0 = 8192, NAMEBIT_INDEX1 = 16384, NAMEBIT_INDEX2 = 32768,
        NAMEBIT_UNTICOLOR = 65536, NAMEBIT_CLEAR_COLOR = 131072, NAMEBIT_CLEAR_DEPTH = 262144, NAMEBIT_CLEAR_STENCIL = 524288,
        NAMEBIT_CLEAR = NAMEBIT_CLEAR_COLOR | NAMEBIT_CLEAR_DEPTH | NAMEBIT_CLEAR_STENCIL;

    private static readonly (int Bit, string Name)[] CLEAR_PARTS =
    [
        (NAMEBIT_CLEAR_COLOR, "Color"), (NAMEBIT_CLEAR_DEPTH, "Depth"), (NAMEBIT_CLEAR_STENCIL, "Stencil"),
    ];

    /// <summary>
    /// The order here is the order within the name: the index digits must follow "-Add" and "-Sub"
    /// to give "-Add0".
    /// </summary>
    private static readonly (int Bit, string Name)[] PARTS =
    [
        (NAMEBIT_UNTICOLOR, "Unc/"), (NAMEBIT_USECLIP, "Clipped"), (NAMEBIT_TEXTURE, "Texture"), (NAMEBIT_BLEND, "Blend"), (NAMEBIT_ADD, "-Add"),
        (NAMEBIT_SUB, "-Sub"), (NAMEBIT_INDEX0, "0"), (NAMEBIT_INDEX1, "1"), (NAMEBIT_INDEX2, "2"), (NAMEBIT_OPAQUE, "-Opaque"),
        (NAMEBIT_TRANSPARENT, "-Trans"), (NAMEBIT_ALPHATEST, "-Alpha"), (NAMEBIT_OPATRANS1, "OT1"), (NAMEBIT_OPATRANS2, "OT2"),
    ];

    private readonly int nameId_;

    internal ShaderBuilder(in MaterialKey key)
    {
        // The key's third part is ignored, so keys that differ only there share a name.
        var (image, look, _) = key;
        // The operator is tested before the null case, so even a shape without an image counts as
        // transparent when added or subtracted.
        nameId_ = (image == null ? 0 : NAMEBIT_TEXTURE) | (look.BlendMode == Graphics.BLEND_COLOR ? NAMEBIT_BLEND : 0) | OperatorBits(look)
            | image?.GetAlphaType() switch
            {
                _ when look.Operator is Graphics.OP_ADD or Graphics.OP_SUB => NAMEBIT_TRANSPARENT,
                null => 0,
                Image.ALPHATYPE_OPAQUE => NAMEBIT_OPAQUE,
                Image.ALPHATYPE_ALPHATEST => NAMEBIT_ALPHATEST,
                _ => NAMEBIT_TRANSPARENT,
            };
        if (image != null && look is { Operator: Graphics.OP_REPL, SrcRatio: >= 255, BlendMode: Graphics.BLEND_NONE })
        {
            nameId_ |= NAMEBIT_UNTICOLOR;
        }
    }

    public int GetNameId() => nameId_;

    public string GetName() => GetName(nameId_);

    /// <summary>The name of a set of switches.</summary>
    public static string GetName(int nameBits)
    {
        // Clearing wins: all other bits are dropped from the name.
        if ((nameBits & NAMEBIT_CLEAR) != 0)
        {
            return "Zanvo/Clear/" + Names(nameBits, CLEAR_PARTS);
        }
        // The mask bit counts only together with NAMEBIT_SETCLIP.
        string kind = (nameBits & NAMEBIT_SETCLIP) == 0 ? "" : (nameBits & NAMEBIT_MASKMODE) != 0 ? "Mask/" : "Clip/";
        return ((nameBits & NAMEBIT_GUI) != 0 ? "Zanvo/GUI/" : "Zanvo/") + kind + Names(nameBits, PARTS);
    }

    private static string Names(int nameBits, (int Bit, string Name)[] parts)
    {
        var name = new StringBuilder();
        foreach (var (bit, part) in parts)
        {
            // Texture is the one part whose absence is written too, as "Shape".
            name.Append((nameBits & bit) != 0 ? part : bit == NAMEBIT_TEXTURE ? "Shape" : "");
        }
        return name.ToString();
    }

    private static int OperatorBits(in RenderLook look)
    {
        int source = look.SrcRatio, rest = look.DstRatio;
        // The order matters, as 0 and 255 meet the first test: 128 and 127 give index 0, 255 and
        // 255 index 1, 128 and 128 index 2.
        int index = source + rest == 255 ? NAMEBIT_INDEX0 : source >= 1 && rest == 255 ? NAMEBIT_INDEX1 : NAMEBIT_INDEX2;
        return look.Operator switch
        {
            Graphics.OP_ADD => NAMEBIT_ADD | index,
            Graphics.OP_SUB => NAMEBIT_SUB | index,
            _ => 0,
        };
    }
}
