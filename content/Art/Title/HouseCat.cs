namespace Noren.Content.Art;

/// <summary>The cat of the house: for the people of the bowl it is a hill.</summary>
public static class HouseCat
{
    /// <summary>Asleep, breathing in, with one eye open, awake at night.</summary>
    public enum Pose { Asleep, Breathing, Peeking, Awake }

    private static readonly string[] shut = ["x.....x", "xx...xx", ".xxxxx."], open = [".xxxxx.", "xaaxaax", ".xaxax."];

    public static Picture Draw(Pose pose)
    {
        int up = pose == Pose.Breathing ? 1 : 0;
        var c = new Canvas(110, 60);
        var body = c.Ellipse(60, 32 - up, 38, 22) | c.Ellipse(68, 40, 32, 14);
        c.Fill(body, Cream[4]);
        c.Fill(body & c.Ellipse(62, 12 - up, 17, 12), Amber[2]);
        c.Fill(body & c.Ellipse(58, 10 - up, 14, 9), Amber[3]);
        c.Fill(body & c.Ellipse(92, 30 - up, 16, 16), Sumi[1]);
        c.Fill(body.Crescent(-3, -4), Cream[2]);
        var tail = c.Stroke(5, (92, 44), (76, 50), (56, 51), (44, 50));
        c.Fill(tail.Thickened(), Cream[1]);
        c.Fill(tail, Sumi[1]);
        c.Fill(tail.Crescent(0, 2), Sumi[2]);
        DrawHead(c, pose);
        c.Line();
        return new Picture(110, 62).Put(Ground.RoundShadow(100, 22), 8, 38).Put(c.ToPicture(), 0, 0);
    }

    private static void DrawHead(Canvas c, Pose pose)
    {
        var ears = c.Polygon((8, 24), (10, 6), (24, 17)) | c.Polygon((30, 16), (42, 7), (45, 25));
        var head = c.Ellipse(27, 31, 20, 15);
        c.Fill((head | ears).Thickened(), Cream[1]);
        c.Fill(ears, Amber[2]);
        c.Fill(ears & c.Where((x, _) => x > 28), Sumi[1]);
        c.Fill(c.Polygon((12, 20), (13, 12), (20, 17)) | c.Polygon((34, 17), (40, 12), (42, 21)), Sakura[3]);
        c.Fill(head, Cream[4]);
        c.Fill(head.Crescent(-3, -3), Cream[3]);
        c.Fill(head & c.Ellipse(12, 18, 13, 10), Amber[2]);
        c.Fill(head & c.Ellipse(44, 18, 12, 11), Sumi[1]);
        var eyes = new Letters().With("x", Sumi, [0]).With("a", Amber, [3]);
        c.Grid(pose == Pose.Awake ? open : shut, 13, 30, eyes);
        c.Grid(pose is Pose.Awake or Pose.Peeking ? open : shut, 34, 30, eyes);
        c.Grid(["..nnn..", "...n...", "m..m..m", ".mm.mm."], 24, 33, new Letters().With("n", Sakura, [2]).With("m", Cream, [0]));
        c.Box(10, 36, 5, 2, Sakura[3]);
        c.Box(39, 36, 5, 2, Sakura[3]);
    }
}
