using OggVorbisEncoder;

namespace Noren.Content.Sound;

/// <summary>Writes Ogg Vorbis files, always for two ears: with one the encoder breaks at most qualities.</summary>
public static class Ogg
{
    private const int Serial = 1;
    private const int Step = 4096;

    /// <summary>The encoder drops this many samples at the start, so something else goes before the sound.</summary>
    private const int Dropped = 1024;

    /// <param name="quality">0 to 1.</param>
    /// <param name="loop">The sound's end goes before its start, so that nothing is heard where it begins again.</param>
    public static byte[] Encode(float quality, bool loop, Wave left, Wave right)
    {
        float[][] samples = [.. new[] { left, right }.Select(ear => (float[])[.. loop ? ear.Samples[^Dropped..] : new float[Dropped], .. ear.Samples])];
        var info = VorbisInfo.InitVariableBitRate(samples.Length, Wave.Rate, quality);
        var stream = new OggStream(Serial);
        var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(stream, file, true);

        var state = ProcessingState.Create(info);
        for (int at = 0; at < samples[0].Length; at += Step)
        {
            state.WriteData(samples, Math.Min(Step, samples[0].Length - at), at);
            WritePackets(state, stream, file);
        }
        state.WriteEndOfStream();
        WritePackets(state, stream, file);
        WritePages(stream, file, true);
        return file.ToArray();
    }

    private static void WritePackets(ProcessingState state, OggStream stream, Stream file)
    {
        while (state.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            WritePages(stream, file, false);
        }
    }

    private static void WritePages(OggStream stream, Stream file, bool force)
    {
        while (stream.PageOut(out var page, force))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
