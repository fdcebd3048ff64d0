using System.Buffers.Binary;
using Noren.Host;
using zanvo.vexa.io;

namespace Noren.Tests;

/// <summary>Saves without end, to be killed at it. Prints the number of every save that it has finished.</summary>
internal static class SavingProgram
{
    public static void Run(string folder, string module)
    {
        Machine.System = new HeadlessSystem { DataFolder = folder };
        RecordStore store = RecordStore.OpenRecordStore(0, module);
        for (int number = NumberOf(store.ReadRecord(1)) + 1; ; number++)
        {
            store.WriteRecord(1, Save(number));
            Console.WriteLine(number);
        }
    }

    /// <summary>The number again and again, in a length that changes with it.</summary>
    private static byte[] Save(int number)
    {
        var save = new byte[4 * (10_000 + number * 7919 % 40_000)];
        for (int i = 0; i < save.Length; i += 4)
        {
            BinaryPrimitives.WriteInt32BigEndian(save.AsSpan(i), number);
        }
        return save;
    }

    /// <summary>Which save this is: 0 for none, -1 for one that isn't whole.</summary>
    public static int NumberOf(byte[] save)
    {
        int number = save.Length == 0 ? 0 : BinaryPrimitives.ReadInt32BigEndian(save);
        return number == 0 || save.AsSpan().SequenceEqual(Save(number)) ? number : -1;
    }
}
