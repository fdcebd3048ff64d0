#nullable enable
namespace zanvo.vexa.ui;

/// <summary>A program of the same maker, as his list of titles has it. A date of -1 means that it isn't out there.</summary>
public sealed record GameAppli(int Pid, string Language, string Name)
{
    /// <summary>On the store for phones with the open system.</summary>
    public string AndPkg { get; init; } = "";

    public int AndPrice { get; init; }

    public int AndDate { get; init; } = -1;

    /// <summary>On the other store.</summary>
    public string IOSPkg { get; init; } = "";

    public string IOSId { get; init; } = "";

    public int IOSPrice { get; init; }

    public int IOSDate { get; init; } = -1;

    public bool IsReleaseAndroid() => AndDate != -1;

    public bool IsReleaseIOS() => IOSDate != -1;
}
