/*
 * Checks pictures that are put together from pieces by an option file, either in blocks or in
 * areas for animation. Options builds such a file in memory, LoadOptimize reads it into an image,
 * and Boxes draws that and spells the resulting quads as text. The expected boxes show where each
 * piece lands once it is moved, cut, mirrored or stretched.
 */
using System.Buffers.Binary;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;

namespace Noren.Tests;

public class PieceTests
{
    /// <summary>An option file: its head, then for each block or area its pieces behind what else it has.</summary>
    internal static byte[] Options(byte[] head, params (byte[] Area, short[][] Pieces)[] cells) =>
    [
        .. head,
        .. cells.SelectMany(cell => (byte[])[(byte)cell.Pieces.Length, .. cell.Area, .. cell.Pieces.SelectMany(piece => piece).SelectMany(Bytes)]),
    ];

    /// <summary>
    /// Option files hold the numbers of a piece with the high byte first, whatever the machine
    /// does.
    /// </summary>
    private static byte[] Bytes(short value)
    {
        var bytes = new byte[2];
        BinaryPrimitives.WriteInt16BigEndian(bytes, value);
        return bytes;
    }

    private static Image Plain(int width, int height, uint color)
    {
        var picture = new Picture(width, height);
        Array.Fill(picture.Pixels, color);
        return new Image(picture);
    }

    /// <summary>Two blocks of 16 x 16: the first has a piece of another picture and one of its own, the second one that is missing.</summary>
    private static Image Blocks()
    {
        var image = Plain(8, 8, 1);
        // A piece starts with the index of its picture, -1 for the image itself, then its place in
        // the block, and ends with its size. Index 1 is null and 9 is past the end of the list, so
        // the second block draws nothing.
        image.LoadOptimize(
            Options([16, 16, 2, 1], ([], [[0, 4, 0, 10, 0, 8, 16], [-1, 0, 0, 0, 0, 4, 4]]), ([], [[1, 0, 0, 0, 0, 16, 16], [9, 0, 0, 0, 0, 16, 16]])),
            [Plain(300, 16, 2), null]);
        return image;
    }

    private static string Boxes(Action<zanvo.vexa.ui.Graphics> draw) =>
        string.Join(' ', Drawing.Of(draw).Quads.Select(quad => $"{quad.Box}".Replace(" ", "")));

    [Fact]
    public void APictureOfBlocksIsPutTogether()
    {
        Assert.Equal("(14,20,8,16) (10,20,4,4)", Boxes(g => g.DrawImage(Blocks(), 10, 20)));
        // The cut starts at x = 4, where the first piece does, so that piece moves to 10. The
        // other ends at 4 and falls out.
        Assert.Equal("(10,20,8,16)", Boxes(g => g.DrawImage(Blocks(), 10, 20, 4, 0, 8, 16)));
        Assert.Equal("(0,0,4,4)", Boxes(g => g.DrawScaledImage(Blocks(), 0, 0, 4, 4, 10, 0, 2, 2)));
        Assert.Equal("", Boxes(g => g.DrawImage(Blocks(), 10, 20, 16, 0, 16, 16)));
    }

    [Fact]
    public void ItIsMirroredCutAndStretchedAsAWhole()
    {
        // Mirrored across the whole width of 32: the piece from 4 to 12 lands at 32 - 12 = 20, the
        // one from 0 to 4 at 28.
        Assert.Equal("(20,0,8,16) (28,0,4,4)", Boxes(g =>
        {
            g.SetFlipMode(FLIP_HORIZONTAL);
            g.DrawImage(Blocks(), 0, 0, 0, 0, 32, 16);
        }));
        Assert.Equal("(4,0,2,16) (0,0,4,4)", Boxes(g =>
        {
            // The first piece begins at 4, so a width of 6 leaves 2 of it. NaN sets no limit to
            // the height, which stays 16.
            g.SetImageClip(0, 0, 6, float.NaN);
            g.DrawImage(Blocks(), 0, 0);
        }));
        Assert.Equal("(2,0,4,8) (0,0,2,2)", Boxes(g =>
        {
            var image = Blocks();
            // The whole picture is 32 x 16, so everything is halved.
            image.SetStandardResolution(16, 8);
            g.DrawImage(image, 0, 0);
        }));
    }

    [Fact]
    public void OnlyTheAreasOfAnAnimationPictureAreDrawn()
    {
        static Image Areas()
        {
            var image = Plain(8, 8, 1);
            image.LoadOptimize(Options([0xFF, 2], ([0, 0, 8, 8], []), ([255, 1, 30, 20], [[-1, 2, 3, 0, 0, 8, 8]])), null);
            return image;
        }

        // The area asked for has to match one in the file. Being one off in x, asking for an area
        // without pieces or drawing the whole picture gives nothing.
        Assert.Equal("(102,3,8,8)", Boxes(g => g.DrawImage(Areas(), 100, 0, 255, 1, 30, 20)));
        Assert.Equal("", Boxes(g =>
        {
            g.DrawImage(Areas(), 100, 0, 254, 1, 30, 20);
            g.DrawImage(Areas(), 100, 0, 0, 0, 8, 8);
            g.DrawImage(Areas(), 100, 0);
        }));
    }

    [Fact]
    public void AnOptionFileThatEndsTooEarlyChangesNothing()
    {
        using var host = HeadlessHost.Install();
        var image = Plain(8, 8, 1);
        // One piece is announced but just two of its fourteen bytes follow. The next file
        // announces none, which is complete and counts as loaded.
        Assert.Throws<EndOfStreamException>(() => image.LoadOptimize([16, 16, 1, 1, 1, 0, 0], null));
        Assert.False(image.HasOptimize);
        image.LoadOptimize([16, 16, 1, 1, 0], null);
        Assert.True(image.HasOptimize);
        Assert.Equal("chara/face01.opt", Image.GetOptionFile("chara/face01.png,bi"));
    }
}
