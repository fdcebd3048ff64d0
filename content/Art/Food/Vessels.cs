namespace Noren.Content.Art;

/// <summary>Pots, bowls and machines of the cooking screens, seen from the front and a little from above.</summary>
public static class Vessels
{
    /// <summary>Cloudy and yellowish.</summary>
    public static readonly Ramp Miso = new(0x7A4A2B, 0xB07A3C, 0xCF9C55, 0xE3BC7C, 0xF5DFB0);

    /// <summary>Broths: clear, red, brown, white, and miso.</summary>
    public static readonly Ramp[] Broths = [Amber, Shu, Cedar, Cream, Miso];

    /// <summary>A bottle of brine; the wave on its label tells what the noodles will be like.</summary>
    public static void Brine(Canvas c, int x, int wave)
    {
        Ramp[] labels = [Indigo, Teal, Amber, Shu];
        c.Body(c.Polygon((x + 7, 7), (x + 13, 7), (x + 17, 13), (x + 17, 31), (x + 3, 31), (x + 3, 13)), Steel[3]);
        c.Box(x + 7, 1, 6, 6, labels[wave][2]);
        c.Box(x + 4, 16, 12, 11, Cream[4]);
        double swing = wave * 1.3;
        c.Fill(c.Stroke(.8, (x + 5, 21.5), (x + 7.5, 21.5 - swing), (x + 10, 21.5), (x + 12.5, 21.5 + swing), (x + 15, 21.5)), labels[wave][2]);
    }

    /// <summary>Bowl and heap of each flour, in the order of the table.</summary>
    public static readonly (Ramp Bowl, Ink Heap)[] Flours =
    [
        (Shu, Cream[4]), (Indigo, Cream[4]), (Teal, Hinoki[2]), (Sumi, Stone[1]), (Amber, Cream[4]), (Steel, Indigo[4]),
        (Sakura, Cream[4]), (Leaf, Cream[3]), (Indigo, Sakura[4]), (Cedar, Leaf[3]), (Sumi, Cream[4]), (Teal, Steel[4]),
    ];

    /// <summary>A bowl heaped with flour.</summary>
    public static void FlourBowl(Canvas c, int left, Ramp bowl, Ink heap)
    {
        c.Body(c.Polygon((left + 12, 5), (left + 21, 18), (left + 3, 18)) | c.Ellipse(left + 12, 17, 9.5, 3), heap);
        c.Fill(c.Ellipse(left + 12, 17, 11.5, 12) & c.Where((_, y) => y is > 17.5 and < 28), bowl[2]);
        c.Fill(c.Ellipse(left + 12, 17, 11.5, 12) & c.Where((x, y) => y is > 17.5 and < 28 && x > left + 16), bowl[1]);
        c.Box(left + 1, 17, 22, 1, bowl[3]);
        c.Box(left + 7, 27, 10, 2, bowl[1]);
    }
}
