#nullable enable
using form;
using Noren.Host;

namespace Noren.Tests;

/// <summary>
/// Every screen of the game, for ./pictures. To add one, write a line: the game it stands in, what is seen, how it opens, and what a
/// player does there.
/// </summary>
internal static partial class Album
{
    public static Page[] Pages => [.. Start, .. Town, .. Boards];

    private static Page[] Town =>
    [
        PreparedGame.New.See("town", () => null),
        PreparedGame.Rich.See("wishes", () => new SubForm2(SubForm.TYPE_WISH)).Then("last", Key.Up),
    ];
}
