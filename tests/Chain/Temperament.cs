#nullable enable
namespace Noren.Tests;

/// <summary>How much somebody does for his shops.</summary>
internal enum Temperament
{
    /// <summary>Looks in once a season, takes what is offered and cooks with what lies at hand.</summary>
    Lazy,

    /// <summary>Does most of what brings him on, once a month.</summary>
    Sensible,

    /// <summary>Does all of it.</summary>
    Keen,
}
