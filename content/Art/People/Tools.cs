namespace Noren.Content.Art;

/// <summary>What clerks and customers have in their hands.</summary>
public static class Tools
{
    public static Picture Ladle() => Grid(
    [
        "........cc",
        ".......cc.",
        "......cc..",
        ".....cc...",
        "oooooc....",
        "oSSSSo....",
        "osSsso....",
        ".oooo.....",
    ]);

    public static Picture Bowl(Ramp ramp) => Pictures.OfGrid(Props.Small["served bowl"], Letters.Common.With("oRrq", ramp)).Cut(0, 0, 12, 9);

    public static Picture Basket() => Grid(
    [
        "........oo",
        "......ooo.",
        "oooooooo..",
        "oSsSsSo...",
        "osSsSso...",
        ".oSsSo....",
        "..ooo.....",
    ]);

    public static Picture Noodles() => Grid(["hHhHhH", "HhHhHh", "hHhHhH", ".HhHh.", ".hHhH.", "..hH.."]);

    /// <summary>Drops that fly when noodles are drained.</summary>
    public static Picture Spray() => Grid(["l...l...l", "..l...l..", ".l..l...l", "...l..l.."]);

    public static Picture LaidToppings() => Grid([".gg..FF..", "gGGgFffF.", ".gg..FFaa", ".....aaAa"]);

    public static Picture Tray() => Grid(
    [
        ".DDDDDDDDDDDDDD.",
        "DccccccccccccccD",
        "DCCCCCCCCCCCCCCD",
        ".DDDDDDDDDDDDDD.",
    ]);

    public static Picture Stick() => Grid(["..cc", "..cc", ".cc.", ".cc.", ".cc.", "cc..", "cc..", "cc..", "cc..", "CC.."]);

    /// <summary>Three letters of sleep, larger and larger.</summary>
    public static Picture Zzz(int count)
    {
        string[][] sizes = [["lll", ".l.", "lll"], ["llll", "..l.", ".l..", "llll"], ["lllll", "...l.", "..l..", ".l...", "lllll"]];
        var picture = new Picture(16, 16);
        for (int i = 0; i < count; i++)
        {
            picture.Put(Grid(sizes[i]), 1 + 4 * i, 11 - 5 * i);
        }
        return picture;
    }

    public static Picture Book() => Grid(["IIIIIIII", "IwwwIwwI", "IvvwIvvI", "IwwwIwwI", "IIIIIIII"]);

    public static Picture Knife() => Grid(["...ccc", "SSSSc.", "sSSS..", ".ss..."]);

    public static Picture Pan() => Grid(
    [
        "kkkkkkkk....",
        "kKAaAaKkcccc",
        "kKKKKKKk....",
        ".kkkkkk.....",
    ]);

    public static Picture Smoke(int step) => GuestRoom.Steam(step).Picture;

    public static Picture Broom() => Grid(["....c", "....c", "...c.", "...c.", "...c.", "..c..", "..c..", ".aaa.", ".aAa.", "aAaAa", "aaaaa"]);

    public static Picture Brush() => Grid(["cccccc", "CCCCCC", "wvwvwv", "vwvwvw"]);

    private static Picture Grid(params string[] rows) => Pictures.OfGrid(rows);
}
