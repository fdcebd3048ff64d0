using System.Buffers.Binary;
using System.Diagnostics;
using System.Globalization;
using System.Text;
using Noren.Host;
using Xunit;
using Xunit.Abstractions;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>
/// Feeds damaged data to everything that reads files or messages. Each must answer or refuse it with a clear
/// exception, and take memory in proportion. NOREN_FUZZ_SECONDS makes the search longer than the usual moment.
/// </summary>
public class FuzzTests(ITestOutputHelper output)
{
    private static readonly double seconds =
        double.Parse(Environment.GetEnvironmentVariable("NOREN_FUZZ_SECONDS") ?? "0.5", CultureInfo.InvariantCulture);

    private static readonly byte[] text = Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("のれんをくぐる。", 20)));

    private static readonly Dictionary<string, Reader> readers = new()
    {
        ["archive"] = new(Archive(), data =>
        {
            var archive = new JarInflater(data);
            Array.ForEach(archive.GetFiles(), name => archive.GetData(name));
        }),
        ["save"] = new(Save().ToByteArray(), data => new Property(Save()).Load(data)),
        ["save without defaults"] = new(Save().ToByteArray(), data => new Property().Load(data)),
        ["packed data"] = new(Compressor.Compress(text), data => Compressor.Expand(data)),
        ["records from elsewhere"] = new([0, 0, 0, 0, 1, 0, 0, 0, 3, 1, 2, 3, 0, 0, 0, 2, 0, 0, 0, 0], RecordStore.WriteAllRecords),
        ["array of texts"] = new([0, 0, 0, 2, 0, 0, 0, 1, 65, 0, 0, 0, 0], data => ArrayOf<string[]>(data)),
        ["array of arrays"] = new([0, 0, 0, 2, 0, 0, 0, 1, 0, 0, 0, 5, 255, 255, 255, 255], data => ArrayOf<int[][]>(data)),
        ["text"] = new([0, 0, 0, 6, .. text[..6]], data => StreamUtil.ReadString(new ByteArrayInputStream(data))),
        ["short text"] = new([0, 6, .. text[..6]], data => new DataInputStream(new ByteArrayInputStream(data)).ReadUTF()),
        ["animation"] = new(Animation(), data => new Seb(data), Megabytes: 8),
        ["picture"] = new(new Picture(40, 30).EncodePng(), data => Picture.Decode(data), Megabytes: 65),
    };

    public static TheoryData<string> Readers => [.. readers.Keys];

    [Theory]
    [MemberData(nameof(Readers))]
    public void DamagedDataIsReadOrRefused(string reader)
    {
        using var host = HeadlessHost.Install();
        var (sample, read, megabytes) = readers[reader];
        read([.. sample]);
        var random = new Random(1);
        var refused = new SortedDictionary<string, int>();
        int count = 0;
        long most = 0;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < seconds; count++)
        {
            byte[] data = Damaged(sample, random);
            string hex = Convert.ToHexString(data);
            long before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                read(data);
            }
            catch (Exception e) when (e is IOException or InvalidDataException or ArgumentException)
            {
                refused[e.GetType().Name] = refused.GetValueOrDefault(e.GetType().Name) + 1;
            }
            catch (Exception e)
            {
                Assert.Fail($"{e}\n{hex}");
            }
            long taken = GC.GetAllocatedBytesForCurrentThread() - before;
            Assert.True(taken < megabytes << 20, $"{taken} bytes taken for\n{hex}");
            most = Math.Max(most, taken);
        }
        output.WriteLine($"{reader}: {count} inputs, at most {most} bytes taken, refused: {string.Join(", ", refused)}");
    }

    /// <summary>A few changes of the kind that hurt: single bits, extreme numbers, missing and repeated pieces.</summary>
    private static byte[] Damaged(byte[] sample, Random random)
    {
        List<byte> data = [.. sample];
        for (int change = random.Next(4); change >= 0 && data.Count > 4; change--)
        {
            int place = random.Next(data.Count - 3);
            switch (random.Next(6))
            {
                case 0:
                    data[place] ^= (byte)(1 << random.Next(8));
                    break;
                case 1:
                    data[place] = (byte)random.Next(256);
                    break;
                case 2:
                    var number = new byte[4];
                    int[] extremes = [int.MaxValue, int.MinValue, -1, 0, data.Count, random.Next(), random.Next(100)];
                    BinaryPrimitives.WriteInt32BigEndian(number, extremes[random.Next(extremes.Length)]);
                    data.RemoveRange(place, 4);
                    data.InsertRange(place, number);
                    break;
                case 3:
                    data.RemoveRange(place, random.Next(data.Count - place));
                    break;
                case 4:
                    data.InsertRange(place, data.GetRange(place, random.Next(data.Count - place)));
                    break;
                case 5:
                    data.InsertRange(place, Enumerable.Repeat((byte)0, random.Next(1000)));
                    break;
            }
        }
        return [.. data];
    }

    private static byte[] Archive()
    {
        var writer = new JarDeflater();
        writer.Add("img.inf", text[..24]);
        writer.Add("a.png", [1, 2, 3]);
        return writer.ToByteArray();
    }

    private static Property Save() => new([new(null, [1, 2], null, null, null), new()], [1, 2, 3], [4], ["のれん", ""], [[1, 2], []]);

    private static byte[] Animation()
    {
        var writer = new SebWriter(3) { PixelRects = { new(1, 2, 3, 4) } };
        writer.AddStill(new SebKey(0, 1, -8, -3, 16, 6));
        writer.AddLayer(new SebKey(0, -2, 0, 0, 20, 30), new SebKey(2, 2, -10, -30, 20, 30, U: 20));
        return writer.ToArray();
    }

    private static void ArrayOf<T>(byte[] data) where T : class => StreamUtil.ReadArray<T>(new ByteArrayInputStream(data), 4);

    /// <param name="Megabytes">How much memory an input of a few hundred bytes may take.</param>
    private sealed record Reader(byte[] Sample, Action<byte[]> Read, int Megabytes = 1);
}
