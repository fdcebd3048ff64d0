namespace Noren.Content.Art;

/// <summary>A person: a round head on a bell-shaped body, no line in black.</summary>
public sealed record Person
{
    private static readonly string[] steps = ["step 0, 2", "step 1", "step 0, 2", "step 3"];

    /// <summary>What a torso looks like from behind, if not the same.</summary>
    private static readonly Dictionary<string, string> behind = new()
    {
        ["sailor"] = "backsailor", ["happi"] = "backhappi", ["overall"] = "backoverall",
        ["collar"] = "plain", ["suit"] = "plain", ["apron"] = "plain",
    };

    public string Head { get; init; } = "short";

    public string Torso { get; init; } = "plain";

    public Ramp Cloth { get; init; } = Shu;

    /// <summary>The second colour of the clothes, and the hat's if it has none of its own.</summary>
    public Ramp Second { get; init; } = Indigo;

    public Ramp Trousers { get; init; } = Indigo;

    public Ramp Hair { get; init; } = Sumi;

    public Ramp? Hat { get; init; }

    public Mood Mood { get; init; }

    /// <summary>Which of the four steps of a walk; 0 stands.</summary>
    public int Step { get; init; }

    /// <summary>Seen from behind.</summary>
    public bool Back { get; init; }

    public bool Sits { get; init; }

    /// <summary>Carries a bowl before the chest.</summary>
    public bool Carries { get; init; }

    /// <summary>The whole person on 20 x 30 pixels, held by the foot.</summary>
    public Stamp Draw()
    {
        var canvas = new Canvas(20, 30);
        int lift = Step % 2;
        DrawBody(canvas, 3, 17 - lift);
        DrawHead(canvas, 1, 3 - lift);
        if (Carries)
        {
            DrawHeldBowl(canvas, 1, 19 - lift);
        }
        return new Stamp(canvas.ToPicture(), 10, 28);
    }

    /// <summary>Torso and legs, 12 x 12.</summary>
    public void DrawBody(Canvas canvas, int x, int y)
    {
        if (!(Sits && Back))
        {
            canvas.Grid(PeopleGrids.Bodies[steps[Step]], x, y + 9, BodyLetters);
        }
        canvas.Grid(PeopleGrids.Bodies[Back ? behind.GetValueOrDefault(Torso, Torso) : Torso], x, y, BodyLetters);
    }

    /// <summary>The head with its face, 17 x 15.</summary>
    public void DrawHead(Canvas canvas, int x, int y)
    {
        canvas.Grid(PeopleGrids.Heads[Back ? Head + " back" : Head], x, y, HeadLetters);
        if (!Back)
        {
            DrawFace(canvas, x, y);
        }
    }

    private Letters HeadLetters => Letters.Common
        .With("OjhH", Hair, Hair == Sumi ? [0, 1, 1, 2] : [0, 1, 2, 3])
        .With("RutT", Hat ?? Second).With("KksS", Skin, 0, 2, 3, 4).With("W", Cream, 1);

    private Letters BodyLetters => Letters.Common
        .With("Bdb", Cloth, Cloth == Cream || Cloth == Hinoki || Cloth == Steel ? [0, 2, 3] : [0, 1, 2])
        .With("yx", Second, 1, 2).With("Pp", Trousers, 0, Trousers == Skin ? 2 : 1).With("F", Sumi, 0).With("f", Cedar, 1);

    private void DrawFace(Canvas canvas, int x, int y)
    {
        Dots(Sakura[2], (2, 10), (8, 10), (9, 10));
        Dots(Sumi[0], Mood switch
        {
            Mood.Asleep => [(2, 9), (3, 9), (7, 9), (8, 9)],
            Mood.Smiling => [(3, 8), (4, 9), (7, 9), (8, 8), (9, 9)],
            _ => [(3, 8), (3, 9), (8, 8), (8, 9)],
        });
        Dots(Shu[1], Mood switch
        {
            Mood.Surprised => [(5, 11), (6, 11), (5, 12), (6, 12)],
            Mood.Smiling => [(5, 11), (6, 11)],
            _ => [],
        });

        void Dots(Ink ink, params ReadOnlySpan<(int X, int Y)> dots)
        {
            foreach (var dot in dots)
            {
                canvas[x + dot.X, y + dot.Y] = ink;
            }
        }
    }

    private static void DrawHeldBowl(Canvas canvas, int x, int y)
    {
        canvas.Grid(Props.Small["held"], x, y, Letters.Common.With("oRr", Shu));
        foreach (int hand in (ReadOnlySpan<int>)[x, x + 7])
        {
            canvas[hand, y + 2] = Skin[3];
            canvas[hand, y + 3] = Skin[0];
        }
    }
}
