namespace game;

/// <summary>What moves in and over the pot by itself: bubbles, steam, splashes, and the soup's colour.</summary>
public sealed partial class SoupMaking
{
    /// <summary>How long the numbers above the tastes stay, and how long the soup takes to change its colour.</summary>
    public const int GAIN_FRAMES = 21, COLOR_FRAMES = 20;

    private const int SPLASH_FRAMES = 8, BUBBLE_FRAMES = 8, BUBBLE_RADIUS = 35, STEAM_RADIUS = 25;

    private int untilSteam_, untilBubbles_;

    /// <summary>Something over the pot. Up to 0 it waits.</summary>
    /// <param name="Size">Of a bubble.</param>
    /// <param name="Rise">Of steam.</param>
    public record struct Puff(int X, int Y, int Life, int Frame, int Size = 1, int Rise = 0);

    public List<Puff> Bubbles { get; } = [];

    public List<Puff> Steam { get; } = [];

    /// <summary>Where something fell in, by its slot.</summary>
    public List<Puff> Splashes { get; } = [];

    /// <summary>The colour that the soup takes slowly, the one that it has had, and since when: see <see cref="SoupRecipe.GetShownColor()"/>.</summary>
    public int Color { get; private set; } = SoupRecipe.SHOWN_WATER;

    public int OldColor { get; private set; } = SoupRecipe.SHOWN_WATER;

    public int ColorFrame { get; private set; } = COLOR_FRAMES;

    private bool isWater_ = true;

    private void Land(int slot)
    {
        Items[slot].Age = 0;
        Splashes.Add(new(slot, 0, SPLASH_FRAMES, 0));
        Soup.AddColor(Items[slot].Material);
        isWater_ = false;
    }

    private void MoveAmbience()
    {
        Items.ForEach(item => item.Update());
        if (ColorFrame < COLOR_FRAMES)
        {
            OldColor = ++ColorFrame == COLOR_FRAMES ? Color : OldColor;
        }
        else if (!isWater_ && Soup.GetShownColor() != Color)
        {
            (Color, ColorFrame) = (Soup.GetShownColor(), 0);
        }
        Age(Bubbles);
        Age(Steam);
        Age(Splashes);
        if (--untilSteam_ < 0)
        {
            untilSteam_ = Lib.Random(300 / (Items.Count + 1));
            AddSteam();
        }
        if (--untilBubbles_ < 0)
        {
            untilBubbles_ = Lib.Random(100 / (Items.Count + 1));
            AddBubbles();
        }
    }

    private static void Age(List<Puff> puffs)
    {
        for (int i = puffs.Count - 1; i >= 0; i--)
        {
            var puff = puffs[i];
            puffs[i] = puff with { Frame = puff.Frame + 1 };
            if (puff.Frame >= puff.Life)
            {
                puffs.RemoveAt(i);
            }
        }
    }

    private void AddSteam()
    {
        if (Items.Count >= 2)
        {
            var (x, y) = GetPlace(STEAM_RADIUS);
            Steam.Add(new(x, y, Lib.GetRand(20, 40), 0, Rise: Lib.GetRand(20, 30)));
        }
    }

    /// <summary>The fuller the pot, the more and the larger bubbles.</summary>
    private void AddBubbles()
    {
        for (int count = 2 * Lib.Random(Items.Count + 2) - 4; count > 0; count--)
        {
            var (x, y) = GetPlace(BUBBLE_RADIUS);
            int size = Lib.Random(100) >= 6 * Items.Count ? 1 : Lib.Random(100) < 10 ? 3 : 2;
            Bubbles.Add(new(x, y, BUBBLE_FRAMES * (Lib.Random(3) + 1), -Lib.Random(20), size));
        }
    }

    /// <summary>A place at most so far from the middle.</summary>
    private static (int X, int Y) GetPlace(int radius)
    {
        int x, y;
        do
        {
            (x, y) = (Lib.Random(2 * radius) - radius, Lib.Random(2 * radius) - radius);
        }
        while (x * x + y * y > radius * radius);
        return (x, y);
    }
}
