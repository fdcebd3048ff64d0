using static Noren.Content.Tables.Column;
using static Noren.Content.Tables.Value;

namespace Noren.Content.Tables;

// Tables that the game doesn't read itself.
public sealed partial record Schema
{
    /// <summary>The letters of plans.</summary>
    public static readonly Schema[] Helpers =
    [
        new("LayoutCell",
        [
            One("floor", Choice("kitchen=1 guest=4" + None), "none"),
            One("object", Choice("ticket-machine=3 entrance=6 counter table big-table" + None), "none"),
            One("frame", Number(0, 7), "0"), One("faces", Choice("nothing right down"), "nothing"),
        ]),
        new("MapCell",
        [
            One("chip", Record("ChipModel")), One("cover", RecordOrNone("ChipModel"), "none"), One("area", RecordOrNone("HideArea"), "none"),
            One("ground", Choice("none inside front road rival friend"), "none"), One("angle", Choice("up right down left"), "right"),
        ]),
        new("BoardCell", [One("scenery", Record("SugorokuBack")), One("square", RecordOrNone("SugorokuParts"), "none")]),
    ];
}
