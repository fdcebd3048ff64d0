using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Noren.Host;

/// <summary>Keeps a folder for one copy of the program. Another one that finds it locked can call the first.</summary>
internal sealed class FolderLock(string folder) : IDisposable
{
    private const string FileName = "lock";
    private const int Patience = 1000;

    /// <summary>What systems answer when somebody else has locked a file.</summary>
    private static readonly int[] Locked = [11, 35, unchecked((int)0x80070020)];

    /// <summary>What they answer when there is no room for another file.</summary>
    private static readonly int[] Full = [28, 122, unchecked((int)0x80070070)];

    private readonly CancellationTokenSource end = new();
    private FileStream? padlock;

    /// <summary>The same for all copies that use the folder. Some systems allow only short names.</summary>
    private string PipeName => "noren-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(folder)).AsSpan(0, 8));

    /// <param name="called">Runs on some thread whenever another copy calls.</param>
    public FolderState Take(Action called)
    {
        try
        {
            Directory.CreateDirectory(folder);
            padlock = new(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException e) when (Locked.Contains(e.HResult))
        {
            return FolderState.InUse;
        }
        catch (Exception e) when (e is UnauthorizedAccessException || e is IOException && !Full.Contains(e.HResult))
        {
            return FolderState.Denied;
        }
        catch (IOException)
        {
            // With a full disk the game can be played, if not locked.
        }
        // The game needn't wait until it can be called.
        _ = Task.Run(() => Listen(called));
        return FolderState.Taken;
    }

    /// <summary>Calls the copy that has the folder.</summary>
    public void Call()
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", PipeName, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(Patience);
        }
        catch (Exception e) when (e is IOException or TimeoutException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The other copy doesn't answer: {e.Message}");
        }
    }

    public void Dispose()
    {
        end.Cancel();
        padlock?.Dispose();
    }

    private async Task Listen(Action called)
    {
        try
        {
            while (true)
            {
                await using var pipe = new NamedPipeServerStream(
                    PipeName, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await pipe.WaitForConnectionAsync(end.Token);
                called();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or OperationCanceledException)
        {
            // Without a pipe nobody can call, and the game is played all the same.
        }
    }
}
