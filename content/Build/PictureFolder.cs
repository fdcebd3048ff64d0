using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>An archive of pictures that code asks for by their names.</summary>
public sealed class PictureFolder(string name, params (string File, Func<Picture> Draw)[] pictures) : IStep
{
    public string Name => name;

    public IReadOnlyList<string> Sources => ["Build", "Drawing", "Art", "Sets"];

    public void Run(Workshop workshop, Results results)
    {
        var archive = new JarDeflater();
        foreach (var (file, draw) in pictures)
        {
            archive.Add(file, draw().EncodePng());
        }
        results.Pack($"{name}.dat", archive.ToByteArray());
    }
}
