using System.Collections.Concurrent;

namespace zanvo.vexa.io;

/// <summary>Files in memory.</summary>
internal sealed class HeapStorage : Storage
{
    private readonly ConcurrentDictionary<string, byte[]> files_ = new();

    public override byte[] Read(string name) => files_.GetValueOrDefault(name);

    public override void Write(string name, byte[] data) => files_[name] = data;

    public override bool Exists(string name) => files_.ContainsKey(name);

    public override void Delete(string name) => files_.TryRemove(name, out _);

    public override string[] GetFiles() => [.. files_.Keys];
}
