namespace zanvo.vexa.util;

/// <summary>Tells an editor how to show a field that people may change.</summary>
/// <param name="foldout">The group in which it is shown.</param>
/// <param name="playingReadOnly">Nobody changes it while the game runs.</param>
/// <param name="onAwake">It counts from the moment when its object is made.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ZanvoFrameworkFieldAttribute(string foldout, string summary, double minimum, double maximum, bool playingReadOnly, bool onAwake) : Attribute
{
    /// <summary>A field that takes any value.</summary>
    public ZanvoFrameworkFieldAttribute(string foldout, string summary, bool playingReadOnly, bool onAwake)
        : this(foldout, summary, double.NaN, double.NaN, playingReadOnly, onAwake)
    {
    }

    public string Folder => foldout;

    public string Summary => summary;

    public bool OnCreate => onAwake;

    public bool PlayingReadOnly => playingReadOnly;

    /// <summary>NaN where there is no limit.</summary>
    public double Minimum => minimum;

    public double Maximum => maximum;
}
