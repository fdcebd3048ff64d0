using System.Text;

namespace Noren.Content;

/// <summary>What a step made: packed files, problems and drafts. Safe to use from many threads.</summary>
public sealed class Results
{
    private readonly Lock gate = new();
    private readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);
    private readonly List<Problem> problems = [];
    private readonly List<string> drafts = [];

    public IReadOnlyDictionary<string, byte[]> Files => files;

    public IReadOnlyList<Problem> Problems => problems;

    /// <summary>What is there but not finished.</summary>
    public IReadOnlyList<string> Drafts => drafts;

    /// <summary>This isn't done yet: something else has to be mended first, where it is reported, or the rest is left to the next build.</summary>
    public bool IsPutOff { get; set; }

    /// <param name="name">The name by which the game asks for it, with "/" between folders.</param>
    public void Pack(string name, byte[] data)
    {
        lock (gate)
        {
            files.Add(name, data);
        }
    }

    public void Pack(string name, string text) => Pack(name, Encoding.UTF8.GetBytes(text));

    public void Report(string file, int line, int column, string message, bool isWarning = false)
    {
        lock (gate)
        {
            problems.Add(new Problem(file, line, column, message, isWarning));
        }
    }

    public void AddDraft(string what)
    {
        lock (gate)
        {
            drafts.Add(what);
        }
    }
}
