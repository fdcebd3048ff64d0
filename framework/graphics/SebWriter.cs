using System.Text;

namespace zanvo.vexa.ui;

/// <summary>
/// Writes animation files.
/// <code>
/// var walk = new SebWriter(2);
/// walk.AddStill(new SebKey(0, SHADOW, -8, -3, 16, 6));
/// walk.AddLayer(new SebKey(0, BODY, -10, -30, 20, 30), new SebKey(1, BODY, -10, -30, 20, 30, U: 20));
/// File.WriteAllBytes("walk.seb", walk.ToArray());
/// </code>
/// </summary>
public sealed class SebWriter(int frames)
{
    private readonly List<SebKey[]> layers_ = [];

    /// <summary>Boxes around the visible pixels of the first frames; the frames' own boxes count if there are none.</summary>
    public List<Rect> PixelRects { get; } = [];

    /// <summary>Adds a layer over those before it. It shows from its first to its last key and moves in a straight line between them.</summary>
    public void AddLayer(params ReadOnlySpan<SebKey> keys)
    {
        for (int i = 0; i < keys.Length; i++)
        {
            if (keys[i].Frame < (i > 0 ? keys[i - 1].Frame + 1 : 0) || keys[i].Frame >= frames)
            {
                throw new ArgumentException($"Layer {layers_.Count} has a key at frame {keys[i].Frame}, out of order or beyond the {frames} frames.");
            }
        }
        layers_.Add(keys.ToArray());
    }

    /// <summary>Adds a layer that shows the same in all frames.</summary>
    public void AddStill(SebKey key)
    {
        if (frames > 1)
        {
            AddLayer(key with { Frame = 0 }, key with { Frame = frames - 1 });
        }
        else
        {
            AddLayer(key with { Frame = 0 });
        }
    }

    public byte[] ToArray()
    {
        var memory = new MemoryStream();
        var stream = new DataOutputStream(OutputStream.Wrap(memory));
        // Only the first version keeps the numbers that marks carry, and only the second one blends pictures.
        bool old = layers_.Any(layer => layer.Any(key => !Seb.HasSource(key.Texture) && (key.U != 0 || key.V != 0)));
        if (!old)
        {
            stream.WriteByte(0xFF);
        }
        WriteShort(stream, layers_.Count);
        WriteShort(stream, frames);
        foreach (var layer in layers_)
        {
            WriteShort(stream, layer.Length);
            if (old)
            {
                WriteShort(stream, 0);
            }
            foreach (var key in layer)
            {
                if (old)
                {
                    WriteOldKey(stream, key);
                }
                else
                {
                    WriteKey(stream, key);
                }
            }
        }
        WritePixelRects(stream);
        return memory.ToArray();
    }

    private static void WriteKey(DataOutputStream stream, in SebKey key)
    {
        WriteShorts(stream, key.Frame, key.Texture, key.X, key.Y);
        stream.WriteByte(key.Blend);
        if (Seb.HasColor(key.Texture, key.Blend))
        {
            stream.WriteInt((int)key.Color);
        }
        if (Seb.HasSource(key.Texture))
        {
            WriteShorts(stream, key.U, key.V);
        }
        WriteShorts(stream, key.Width, key.Height);
        if (key.Texture >= 0)
        {
            stream.WriteByte((key.Mirrored ? 1 : 0) | (key.UpsideDown ? 2 : 0));
        }
    }

    private static void WriteOldKey(DataOutputStream stream, in SebKey key)
    {
        int blend = key.Blend switch { 0 => 0, 1 => 0x20, 2 => 0x40, _ => 0x80 };
        if (blend != 0 && (key.Texture >= 0 || key.Color >> 24 != 128))
        {
            throw new ArgumentException("Beside marks that carry numbers, only shapes can be blended, and only with an alpha of 128.");
        }
        WriteShorts(stream, key.Frame, key.Texture, key.U, key.V, key.Width, key.Height, key.X, key.Y);
        if (key.Texture >= 0)
        {
            WriteShorts(stream, key.Mirrored ? 1 : 0, key.UpsideDown ? 1 : 0);
        }
        else
        {
            WriteShorts(stream, (short)(blend << 8 | (int)(key.Color >> 16 & 255)), (short)key.Color);
        }
    }

    private void WritePixelRects(DataOutputStream stream)
    {
        if (PixelRects.Count == 0)
        {
            return;
        }
        stream.WriteInt(6 + PixelRects.Count * 8);
        stream.Write(Encoding.ASCII.GetBytes("RECT"));
        WriteShort(stream, PixelRects.Count);
        foreach (var rect in PixelRects)
        {
            WriteShorts(stream, rect.X, rect.Y, rect.Width, rect.Height);
        }
    }

    private static void WriteShorts(DataOutputStream stream, params ReadOnlySpan<int> values)
    {
        foreach (int value in values)
        {
            WriteShort(stream, value);
        }
    }

    private static void WriteShort(DataOutputStream stream, int value) => stream.WriteShort(checked((short)value));
}
