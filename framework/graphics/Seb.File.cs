/*
 * Fills the frame count, layers and keys of an animation from a stream in one of two layouts. Read
 * goes through the layers and has ReadKey or ReadOldKey overwrite one shared sprite buffer per
 * key, then appends that to a flat list of SP_END ints a key. With all layers read it sets the
 * fields, measures the frames and hands the rest of the stream to ReadChunk, part by part.
 */
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>The animation file, which <see cref="SebWriter"/> writes.</summary>
public partial class Seb
{
    private void Read(DataInputStream stream)
    {
        // A negative first byte is the version negated; otherwise it is the high byte of the layer
        // count. So 0, 5 means version 0 with 5 layers, and -1 means version 1 with the count in
        // the next two bytes.
        int first = stream.ReadByte(), version = first < 0 ? -first : 0;
        int layers = version > 0 ? stream.ReadShort() : first << 8 | stream.ReadUnsignedByte();
        if (version > 1 || layers < 0)
        {
            throw new InvalidDataException($"An animation of version {version} with {layers} layers can't be read.");
        }
        int frames = stream.ReadShort();
        var heads = new List<int> { 0 };
        var keys = new List<int>();
        // A key takes what its record doesn't carry from the one before.
        Span<int> sprite = stackalloc int[SP_END];
        for (int i = 0; i < layers; i++)
        {
            int count = stream.ReadShort();
            if (version == 0)
            {
                // Skips a number that isn't used, so that the next read starts at the first key.
                stream.ReadShort();
            }
            for (; count > 0; count--)
            {
                if (version == 0)
                {
                    ReadOldKey(stream, sprite);
                }
                else
                {
                    ReadKey(stream, sprite);
                }
                // At alpha 255 blend 1 would weigh what lies below with 255 - 255 = 0, so the key
                // is kept as unblended.
                if (sprite[SP_BLEND] == 1 && sprite[SP_COLOR] >>> 24 == 255)
                {
                    sprite[SP_BLEND] = 0;
                }
                keys.AddRange(sprite);
            }
            // Layer i owns the keys from heads[i] up to heads[i + 1]: layers of 2 and 3 keys give
            // 0, 2, 5.
            heads.Add(keys.Count / SP_END);
        }
        (maxFrame_, layerHeads_, keys_) = (frames, [.. heads], [.. keys]);
        MakeResults();
        // Has to come before the parts, since a RECT part starts from a copy of these boxes.
        MeasureFrames();
        while (stream.Remaining > 0)
        {
            ReadChunk(stream);
        }
    }

    private static void ReadKey(DataInputStream stream, Span<int> sprite)
    {
        sprite[SP_FRAME_NO] = stream.ReadShort();
        int texture = sprite[SP_TEX_ID] = stream.ReadShort();
        sprite[SP_TRANS_X] = stream.ReadShort();
        sprite[SP_TRANS_Y] = stream.ReadShort();
        sprite[SP_BLEND] = stream.ReadUnsignedByte();
        if (HasColor(texture, sprite[SP_BLEND]))
        {
            sprite[SP_COLOR] = stream.ReadInt();
        }
        if (HasSource(texture))
        {
            sprite[SP_U] = stream.ReadShort();
            sprite[SP_V] = stream.ReadShort();
        }
        sprite[SP_W] = stream.ReadShort();
        sprite[SP_H] = stream.ReadShort();
        // Only pictures carry this byte; the 0 for others keeps them from taking over the
        // mirroring of the key before.
        int flags = texture >= 0 ? stream.ReadByte() : 0;
        sprite[SP_REVERS_U] = flags & 1;
        sprite[SP_REVERS_V] = flags >> 1 & 1;
    }

    /// <summary>The first version carries all fields; shapes and marks have their colour in place of the mirroring.</summary>
    private static void ReadOldKey(DataInputStream stream, Span<int> sprite)
    {
        // Relies on the SP_ constants from SP_FRAME_NO to SP_REVERS_V being numbered in the order
        // of the file.
        for (int field = SP_FRAME_NO; field <= SP_REVERS_V; field++)
        {
            sprite[field] = stream.ReadShort();
        }
        (sprite[SP_BLEND], sprite[SP_COLOR]) = (0, -1);
        if (sprite[SP_TEX_ID] < 0)
        {
            int u = sprite[SP_REVERS_U], v = sprite[SP_REVERS_V];
            sprite[SP_BLEND] = (u >> 8 & 255) switch { 0x20 => 1, 0x40 => 2, 0x80 => 3, _ => 0 };
            // With u = 0x20FF and v = 0x8000 the blend is 1 and the colour 0x80FF8000. The mask on
            // v drops the sign bits that a negative short brings along.
            sprite[SP_COLOR] = (sprite[SP_BLEND] == 0 ? 255 : 128) << 24 | (u & 255) << 16 | v & 0xFFFF;
            sprite[SP_REVERS_U] = sprite[SP_REVERS_V] = 0;
        }
    }

    /// <summary>
    /// Decides whether ReadKey expects four more bytes, so a change here shifts all fields that
    /// follow.
    /// </summary>
    internal static bool HasColor(int texture, int blend) => texture is >= -6 and <= TEXID_FRECT || texture >= 0 && blend != 0;

    internal static bool HasSource(int texture) => texture is >= 0 or TEXID_HIDELINE;

    private void ReadChunk(DataInputStream stream)
    {
        int length = stream.ReadInt();
        if (length < 4 || length > stream.Remaining)
        {
            throw new EndOfStreamException($"A part of {length} bytes isn't there.");
        }
        // Taken whole before the tag is looked at, so an unknown part is skipped and the next one
        // still starts in the right place.
        var chunk = new byte[length];
        stream.ReadFully(chunk);
        if (Encoding.ASCII.GetString(chunk, 0, 4) != "RECT")
        {
            return;
        }
        var data = new DataInputStream(new ByteArrayInputStream(chunk, 4, length - 4));
        // Frames beyond the count in the part keep their own box; boxes beyond the last frame are
        // read and dropped.
        pixelBoxes_ = [.. boxes_];
        for (int i = 0, count = data.ReadShort(); i < count; i++)
        {
            var box = new Rect(data.ReadShort(), data.ReadShort(), data.ReadShort(), data.ReadShort());
            if (i < pixelBoxes_.Length)
            {
                pixelBoxes_[i] = box;
            }
        }
    }
}
