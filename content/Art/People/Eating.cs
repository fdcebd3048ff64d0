namespace Noren.Content.Art;

/// <summary>Noodles on their way to a mouth on the right.</summary>
public static class Eating
{
    public static Picture Noodles(bool areLow)
    {
        string[] grid = areLow
            ? ["........h.n", ".......CC.n", ".....CC.h.n", "...CC...h.n", ".ff.....h.n", "Kff.....h.n", ".KK........"]
            : [".......CC.n", ".....CC.h.n", "...CC...h.n", ".ff........", "Kff........", ".KK........", "..........."];
        return Pictures.OfGrid(grid, Letters.Common.With("n", Hinoki, 4).With("K", Skin, 0)).Mirrored();
    }
}
