namespace Noren.Content;

/// <summary>
/// One kind of source and what is packed from it. Steps run at the same time, and only when a source of theirs changed.
/// A new kind of source is a new step in <see cref="Builder.Steps"/>.
/// </summary>
public interface IStep
{
    string Name { get; }

    /// <summary>Files and folders below content/ that the result depends on, the step's own code among them.</summary>
    IReadOnlyList<string> Sources { get; }

    /// <summary>Changes with all that the result depends on.</summary>
    string Fingerprint(Workshop workshop) => workshop.Fingerprint(Sources);

    /// <summary>Reads the sources, reports what is wrong with them and packs them.</summary>
    void Run(Workshop workshop, Results results);
}
