namespace Noren.Content.Art;

// The photographs beside the paper's articles, one for each kind of story. Who is in the news stands before the right half, so what the picture
// shows lies left of there.
public static partial class PaperStories
{
    private const int Subject = 62;

    /// <summary>By the names that the table of articles uses.</summary>
    private static readonly (string Name, Func<Picture> Draw)[] photographs =
    [
        ("shop", Newspaper.Photograph), ("queue", () => LongQueue(Leaf[3], Leaf[4])), ("strip", Strip), ("curtain", Curtain), ("counter", Counter), ("market", Market), ("city", City), ("village", Village),
        ("summit", Summit), ("dune", Dune), ("ash", Ash), ("sea", Sea), ("gate", Gate), ("pot", Pot), ("lost", Lost), ("icicle", Icicle), ("moss", Moss), ("daruma", Darumas),
        ("cat", () => Caller(Cat)), ("bear", () => Caller(Bear)), ("deer", () => Caller(Deer)), ("badger", () => Caller(Badger)), ("hen", () => Caller(Hen)), ("pigeon", () => Caller(Pigeon)),
        ("snowy", () => LongQueue(Steel[4], Cream[4])),
    ];

    public static IEnumerable<string> PhotographNames => photographs.Select(photograph => photograph.Name);

    public static IEnumerable<Picture> Photographs => photographs.Select(photograph => photograph.Draw());

    /// <summary>From the shop's door over the hills.</summary>
    private static Picture LongQueue(Ink hills, Ink meadow) => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Indigo[4]);
        c.Fill(c.Ellipse(30, 44, 70, 24) | c.Ellipse(150, 46, 80, 28), hills);
        c.Fill(c.Ellipse(90, 66, 130, 32), meadow);
        Ramp[] cloths = [Indigo, Shu, Amber, Teal, Sakura, Steel, Cedar];
        const int people = 74;
        for (int i = people; i > 0; i--)
        {
            double far = (double)i / people, size = 5.4 - 4.2 * Math.Sqrt(far), x = 96 + 74 * Math.Sin(far * 9.4 - .3) * (1 - .45 * far), y = 70 - 48 * Math.Pow(far, .8);
            c.Fill(c.Ellipse(x, y, size * .8, size), cloths[i * 5 % cloths.Length][2]);
            c.Fill(c.Disc(x, y - size * 1.3, size * .8), Skin[3]);
            c.Fill(c.Disc(x, y - size * 1.6, size * .8) & c.Where((_, at) => at < y - size * 1.3), i % 4 == 0 ? Steel[2] : i % 3 == 0 ? Cedar[1] : Sumi[1]);
        }
    });

    /// <summary>Found cloth, looked at closely.</summary>
    private static Picture Strip() => Table(Cream).Put(Curves.Piece(Width, Height, c =>
    {
        var cloth = c.Polygon((26, 38), (30, 35), (112, 40), (116, 44), (112, 48), (116, 53), (111, 57), (114, 62), (108, 66), (24, 61), (28, 55), (23, 50), (28, 44));
        c.Body(cloth, Indigo[2]);
        c.Fill(cloth & c.Where((x, y) => (int)(y - x * .06) is 37 or 58), Indigo[4]);
        // Quick writing from top to bottom.
        for (int i = 0; i < 7; i++)
        {
            double x = 36 + i * 8, top = 41 + i * .4, bottom = top + 9 + i * 5 % 6;
            c.Fill(c.Stroke(.8, Curves.Through([.. Enumerable.Range(0, 7).Select(step => (x + (step % 2 == 0 ? -1.6 : 1.4) * ((step + i) % 3 + 1) * .6, top + (bottom - top) * step / 6))])), Cream[4]);
        }
    }), 0, 0).Put(Icon(SignIcons.Magnifier, 32), 82, 38);

    private static Picture Curtain() => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Cedar[2]);
        c.Box(14, 0, 158, Height, Amber[4]);
        c.Box(0, 7, Width, 4, Hinoki[2]);
        c.Box(0, 7, Width, 1, Hinoki[4]);
    }).Put(SewnCurtain.Draw(50, 0, 0).Picture, 8, 10);

    private static Picture Counter() => Inside(c => Noren(c, Subject)).Put(Icon(ThingIcons.Bowl, 40), 42, 36).Put(Icon(ThingIcons.Cup, 20), 90, 50).Put(Icon(SignIcons.Aroma, 18), 53, 24);

    /// <summary>Where people haggle.</summary>
    private static Picture Market() => Scene(Indigo[4], Cream[4], c =>
    {
        c.Box(14, 20, 3, 50, Cedar[2]);
        c.Box(110, 20, 3, 50, Cedar[2]);
        for (int i = 0; i < 9; i++)
        {
            c.Body(c.Polygon((12 + i * 12, 8), (24 + i * 12, 8), (23 + i * 12, 24), (11 + i * 12, 24)), i % 2 == 0 ? Shu[2] : Cream[4]);
        }
        c.Body(c.Rectangle(10, 56, 108, 16), Hinoki[2]);
        foreach (var (x, ramp) in (ReadOnlySpan<(int, Ramp)>)[(18, Amber), (52, Cream), (84, Shu)])
        {
            for (int i = 0; i < 7; i++)
            {
                c.Body(c.Disc(x + 4 + i % 4 * 7 + i / 4 * 3, 53 - i / 4 * 6, 4), ramp[3]);
            }
        }
    }).Put(Icon(ThingIcons.Coin, 16), 54, 27);

    private static Picture City() => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Indigo[4]);
        foreach (var (x, top, width, ramp) in (ReadOnlySpan<(int, int, int, Ramp)>)[(4, 22, 26, Steel), (32, 8, 22, Indigo), (56, 28, 28, Cedar), (86, 14, 24, Steel), (112, 24, 30, Indigo), (144, 10, 24, Steel), (170, 30, 20, Cedar)])
        {
            c.Body(c.Rectangle(x, top, width, Height - top), ramp[3]);
            c.Fill(c.Where((px, py) => px > x + 3 && px < x + width - 3 && py > top + 4 && (int)(px - x) % 5 < 3 && (int)(py - top) % 7 < 4), ramp == Indigo ? Amber[4] : Indigo[2]);
        }
        c.Box(0, 66, Width, 3, Stone[2]);
        c.Box(0, 69, Width, 9, Stone[1]);
        for (int i = 0; i < 3; i++)
        {
            c.Body(c.Rectangle(4 + i * 42, 47, 40, 19), Cream[4]);
            c.Box(5 + i * 42, 60, 38, 3, Leaf[2]);
            for (int pane = 0; pane < 4; pane++)
            {
                c.Box(8 + i * 42 + pane * 9, 51, 6, 6, Indigo[1]);
            }
        }
    });

    private static Picture Village() => Scene(Indigo[4], Cream[4], c =>
    {
        c.Fill(c.Ellipse(20, 70, 60, 26) | c.Ellipse(150, 72, 70, 30), Leaf[3]);
        c.Box(30, 46, 62, 24, Cream[3]);
        c.Box(38, 50, 14, 12, Cedar[1]);
        c.Box(62, 50, 20, 20, Cedar[2]);
        var roof = c.Polygon((14, 50), (44, 10), (78, 10), (108, 50));
        c.Body(roof, Hinoki[2]);
        c.Fill(roof & c.Where((x, y) => (int)(y + x % 3) % 6 == 0), Hinoki[1]);
        c.Body(c.Rectangle(40, 8, 42, 5), Cedar[2]);
        c.Box(0, 70, Width, 8, Leaf[2]);
    });

    private static Picture Summit() => Scene(Indigo[4], Cream[4], c =>
    {
        c.Fill(c.Polygon((70, 78), (130, 34), (186, 70), (186, 78)), Indigo[3]);
        c.Fill(c.Polygon((0, 74), (52, 22), (72, 22), (130, 78), (0, 78)), Stone[2]);
        c.Fill(c.Polygon((72, 22), (130, 78), (78, 78)), Stone[1]);
        c.Fill(c.Polygon((52, 22), (72, 22), (86, 36), (76, 34), (70, 42), (60, 34), (50, 42), (38, 36)), Cream[4]);
        c.Box(50, 4, 2, 19, Cedar[2]);
        c.Box(72, 4, 2, 19, Cedar[2]);
        c.Box(47, 4, 30, 2, Hinoki[2]);
        for (int i = 0; i < 3; i++)
        {
            c.Box(52 + i * 7, 6, 6, 10, Indigo[2]);
            c.Box(52 + i * 7, 14, 6, 1, Indigo[4]);
        }
    });

    private static Picture Dune() => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Indigo[4]);
        c.Box(0, 40, Width, 8, Indigo[3]);
        var near = c.Polygon([(0, 66), .. Curves.Through((0, 62), (34, 40), (62, 22), (84, 38), (130, 56), (186, 50)), (186, 78), (0, 78)]);
        c.Fill(near, Hinoki[4]);
        c.Fill(near & c.Polygon((62, 22), (84, 38), (130, 56), (110, 78), (58, 78), (74, 52)), Hinoki[3]);
        c.Fill(near & c.Where((x, y) => (int)(y + 2 * Math.Sin(x / 7)) % 7 == 0), Hinoki[2]);
        // The swings of the park where it came to play.
        c.Fill(c.Stroke(1.2, (14, 74), (22, 48), (56, 48), (64, 74)) | c.Stroke(.6, (32, 48), (32, 65)) | c.Stroke(.6, (44, 48), (44, 65)), Shu[2]);
        c.Box(30, 65, 17, 2, Cedar[1]);
    });

    private static Picture Ash() => Scene(Steel[4], Cream[3], c =>
    {
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(62, 24, 8), (70, 15, 11), (84, 10, 13), (104, 8, 14), (126, 10, 12)])
        {
            c.Body(c.Disc(x, y, r), Steel[3]);
        }
        c.Fill(c.Polygon((4, 70), (48, 28), (74, 28), (124, 70)), Stone[1]);
        c.Fill(c.Polygon((48, 28), (74, 28), (68, 33), (54, 33)), Shu[2]);
        Roofs(c, 62);
        c.Fill(c.Where((x, y) => (int)(x * 7 + y * 13) % 61 == 0), Steel[1]);
    });

    private static Picture Sea() => Painted(c =>
    {
        Waves(c);
        c.Body(c.Polygon((18, 48), (106, 48), (94, 64), (30, 64)), Cream[4]);
        c.Box(28, 58, 68, 3, Shu[2]);
        c.Body(c.Rectangle(36, 30, 46, 18), Hinoki[3]);
        c.Body(c.Polygon((30, 31), (38, 20), (80, 20), (88, 31)), Indigo[2]);
        for (int i = 0; i < 3; i++)
        {
            c.Box(42 + i * 12, 33, 11, 10, Indigo[2]);
            c.Box(42 + i * 12, 41, 11, 1, Indigo[4]);
        }
        c.Fill(c.Where((x, y) => y is > 63 and < 66 && x is > 20 and < 104 && (int)x % 9 < 6), Cream[4]);
    });

    private static Picture Gate() => Painted(c =>
    {
        Waves(c);
        c.Body(c.Polygon((34, 26), (40, 26), (38, 68), (30, 68)) | c.Polygon((84, 26), (90, 26), (94, 68), (86, 68)), Shu[2]);
        c.Body(c.Rectangle(26, 32, 72, 5), Shu[2]);
        c.Body(c.Polygon((10, 12), (30, 16), (94, 16), (114, 12), (108, 23), (16, 23)), Shu[2]);
        c.Box(14, 12, 96, 2, Sumi[1]);
        c.Box(58, 23, 8, 9, Shu[1]);
        c.Fill(c.Ellipse(34, 68, 9, 2) | c.Ellipse(90, 68, 9, 2), Cream[4]);
    });

    private static Picture Pot() => Scene(Amber[4], Cream[4], c =>
    {
        c.Fill(c.Polygon((0, 46), (186, 40), (186, 56), (0, 64)), Indigo[3]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(44, 22, 7), (54, 13, 9), (74, 19, 8), (84, 9, 7)])
        {
            c.Fill(c.Disc(x, y, r), Cream[4]);
        }
        c.Fill(c.Stroke(2.4, (18, 76), (30, 66)) | c.Stroke(2.4, (106, 76), (94, 66)) | c.Stroke(2.4, (50, 77), (74, 72)), Cedar[1]);
        c.Fill(c.Polygon((44, 74), (50, 62), (56, 70), (62, 60), (68, 70), (76, 62), (80, 74)), Shu[3]);
        var pot = c.Polygon((14, 34), (110, 34), (104, 58), (84, 68), (40, 68), (20, 58));
        c.Body(pot, Sumi[2]);
        c.Fill(pot & c.Where((x, _) => x is > 22 and < 28), Steel[2]);
        c.Body(c.Ellipse(62, 34, 50, 8), Steel[2]);
        c.Fill(c.Ellipse(62, 34, 45, 5.6), Hinoki[3]);
        for (int i = 0; i < 9; i++)
        {
            c.Fill(c.Ellipse(26 + i * 9, 33 + i % 3 * 1.6, 3.4, 1.6), i % 3 == 0 ? Leaf[3] : i % 3 == 1 ? Cream[4] : Shu[3]);
        }
    });

    /// <summary>What people leave behind.</summary>
    private static Picture Lost() => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Cream[3]);
        foreach (int y in (ReadOnlySpan<int>)[34, 72])
        {
            c.Box(0, y, Width, 4, Cedar[2]);
            c.Box(0, y, Width, 1, Cedar[3]);
        }
        Ramp[] cloths = [Indigo, Shu, Teal, Amber, Sakura];
        for (int i = 0; i < 9; i++)
        {
            int x = 12 + i * 12;
            c.Body(c.Polygon((x - 4, 44), (x + 4, 44), (x + 1, 66), (x - 1, 66)), cloths[i % 5][2]);
            c.Fill(c.Stroke(.8, (x, 44), (x, 39), (x + 3, 39), (x + 3, 42)), Cedar[1]);
        }
        c.Body(c.Ellipse(24, 30, 12, 4) | c.Ellipse(24, 26, 7, 6), Hinoki[3]);
        c.Body(c.Rectangle(44, 16, 22, 18), Cedar[2]);
        c.Fill(c.Stroke(1, (50, 16), (50, 12), (60, 12), (60, 16)), Cedar[1]);
        c.Body(c.Ellipse(88, 30, 13, 4), Teal[2]);
        c.Body(c.Ellipse(94, 28, 7, 5), Shu[3]);
    });

    private static Picture Icicle() => Scene(Indigo[3], Cream[4], c =>
    {
        c.Box(14, 16, 96, 54, Cedar[3]);
        for (int i = 0; i < 6; i++)
        {
            c.Box(22 + i % 3 * 30, 22 + i / 3 * 24, 16, 14, Cedar[1]);
            c.Box(23 + i % 3 * 30, 23 + i / 3 * 24, 14, 12, Amber[4]);
        }
        c.Body(c.Polygon((6, 17), (18, 3), (106, 3), (118, 17)), Cream[4]);
        for (int i = 0; i < 13; i++)
        {
            c.Fill(c.Polygon((10 + i * 8, 16), (15 + i * 8, 16), (12 + i * 8, 22 + i * 5 % 9)), Indigo[4]);
        }
        c.Body(c.Polygon((42, 16), (54, 16), (50, 72), (47, 72)), Indigo[4]);
        c.Fill(c.Polygon((44, 18), (47, 18), (48, 62)), Cream[4]);
        c.Box(0, 70, Width, 8, Cream[4]);
    });

    private static Picture Moss() => Painted(c =>
    {
        c.Box(0, 0, Width, Height, Indigo[2]);
        c.Fill(c.Where((x, y) => (int)(x + 14 * Math.Sin(y / 20)) % 37 < 9 && y < 60), Indigo[3]);
        c.Box(0, 66, Width, 12, Hinoki[2]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(14, 62, 8), (110, 60, 10), (134, 66, 6), (Subject, 44, 25)])
        {
            var ball = c.Disc(x, y, r);
            c.Body(ball, Leaf[2]);
            c.Fill(ball & c.Where((px, py) => (int)(px * 5 + py * 11) % 13 < 2), Leaf[3]);
        }
        c.Fill(c.Stroke(1.2, Curves.Through((34, 30), (46, 14), (68, 10), (84, 18))) | c.Polygon((80, 22), (90, 24), (87, 13)), Cream[4]);
    });

    private static Picture Darumas() => Table(Indigo).Put(Curves.Piece(Width, Height, c =>
    {
        foreach (var (x, lean) in (ReadOnlySpan<(int, int)>)[(26, 0), (58, 0), (96, 1)])
        {
            double face = lean * 6;
            c.Body(c.Ellipse(x, 52, 15 + lean * 2, 17 - lean * 3), Shu[2]);
            c.Fill(c.Ellipse(x + face, 47 + lean * 3, 10, 8), Skin[4]);
            foreach (int eye in (ReadOnlySpan<int>)[-4, 4])
            {
                c.Fill(lean == 0 ? c.Disc(x + eye, 47, 1.6) : c.Stroke(.7, (x + face + eye - 2, 50), (x + face + eye + 2, 51)), Sumi[0]);
                c.Fill(c.Stroke(1, (x + face + eye - 2, 42 + lean * 4), (x + face + eye + 2, 41 + lean * 4)), Sumi[1]);
            }
            c.Fill(c.Stroke(.8, (x - 5, 61), (x, 64), (x + 5, 61)), Amber[3]);
        }
    }), 0, 0).Put(Tools.Zzz(2), 110, 22);

    /// <summary>An unusual guest before the door.</summary>
    private static Picture Caller(Action<Canvas> guest) => Scene(Indigo[4], Leaf[3], c =>
    {
        Roofs(c, 50);
        c.Box(0, 68, Width, 10, Stone[3]);
        Front(c, 16);
    }).Put(Curves.Piece(Width, Height, guest), 0, 0);

    private static void Cat(Canvas c)
    {
        c.Fill(c.Stroke(2.2, Curves.Through((108, 70), (118, 62), (114, 50))), Amber[2]);
        c.Body(c.Ellipse(96, 62, 13, 13), Cream[4]);
        c.Body(c.Polygon((84, 40), (85, 27), (94, 34)) | c.Polygon((98, 34), (107, 27), (108, 40)) | c.Ellipse(96, 42, 13, 10), Cream[4]);
        c.Fill(c.Ellipse(103, 37, 5, 4) | c.Ellipse(103, 62, 6, 6), Amber[2]);
        Face(c, 96, 42, 5);
    }

    private static void Bear(Canvas c)
    {
        c.Body(c.Ellipse(94, 60, 20, 20) | c.Ellipse(84, 75, 8, 4) | c.Ellipse(104, 75, 8, 4), Cedar[1]);
        c.Body(c.Disc(80, 18, 6) | c.Disc(108, 18, 6) | c.Ellipse(94, 30, 18, 15), Cedar[1]);
        c.Fill(c.Ellipse(94, 36, 8, 6), Hinoki[3]);
        Face(c, 94, 32, 7);
        c.Body(c.Polygon((78, 54), (110, 52), (112, 68), (80, 70)), Cream[4]);
        c.Fill(c.Stroke(.9, (82, 66), (90, 58), (98, 63), (108, 56)), Shu[2]);
    }

    private static void Deer(Canvas c)
    {
        foreach (int x in (ReadOnlySpan<int>)[92, 99, 117, 124])
        {
            c.Body(c.Rectangle(x, 56, 4, 20), Cedar[2]);
        }
        c.Body(c.Ellipse(109, 50, 20, 11), Cedar[3]);
        c.Body(c.Polygon((92, 42), (100, 54), (84, 64), (78, 57)), Cedar[3]);
        c.Body(c.Ellipse(78, 62, 8, 6) | c.Ellipse(89, 53, 5, 2.4), Cedar[3]);
        c.Fill(c.Stroke(1.1, (76, 57), (70, 46), (72, 40)) | c.Stroke(.9, (71, 48), (65, 46)) | c.Stroke(1.1, (80, 56), (79, 44), (83, 39)), Hinoki[3]);
        c.Box(76, 61, 3, 1, Sumi[0]);
        c.Fill(c.Disc(70, 64, 1.4), Sumi[0]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(102, 46), (110, 44), (118, 47), (106, 51), (115, 52)])
        {
            c.Fill(c.Disc(x, y, 1.3), Cream[4]);
        }
    }

    /// <summary>Of clay, with his straw hat and his bottle.</summary>
    private static void Badger(Canvas c)
    {
        c.Body(c.Ellipse(94, 58, 18, 18) | c.Ellipse(94, 36, 14, 11), Cedar[1]);
        c.Body(c.Ellipse(94, 61, 12, 13), Cream[4]);
        c.Fill(c.Ellipse(88, 38, 5, 4) | c.Ellipse(100, 38, 5, 4), Sumi[1]);
        c.Fill(c.Disc(88, 37, 1.8) | c.Disc(100, 37, 1.8), Cream[4]);
        c.Fill(c.Disc(94, 42, 1.8), Sumi[0]);
        c.Body(c.Polygon((72, 30), (94, 15), (116, 30)), Hinoki[3]);
        c.Body(c.Ellipse(113, 62, 5, 7) | c.Rectangle(111, 51, 4, 6), Cream[3]);
    }

    private static void Hen(Canvas c)
    {
        c.Fill(c.Stroke(1.2, (92, 66), (92, 76), (88, 76)) | c.Stroke(1.2, (102, 66), (102, 76), (98, 76)), Amber[2]);
        c.Body(c.Polygon((108, 50), (126, 34), (124, 56)) | c.Ellipse(100, 56, 19, 13) | c.Polygon((82, 54), (84, 30), (96, 30), (104, 48)), Cream[4]);
        c.Body(c.Disc(84, 24, 3.4) | c.Disc(89, 21, 3.8) | c.Disc(94, 24, 3.4), Shu[2]);
        c.Body(c.Disc(89, 31, 8), Cream[4]);
        c.Body(c.Polygon((82, 30), (74, 33), (82, 35)), Amber[2]);
        c.Fill(c.Ellipse(83, 40, 2.4, 4), Shu[2]);
        c.Fill(c.Disc(87, 30, 1.5), Sumi[0]);
        c.Fill(c.Stroke(.9, Curves.Through((96, 54), (104, 62), (114, 54))), Cream[2]);
    }

    private static void Pigeon(Canvas c)
    {
        c.Fill(c.Stroke(1.1, (94, 66), (93, 76)) | c.Stroke(1.1, (102, 66), (102, 76)), Shu[2]);
        c.Body(c.Polygon((106, 52), (130, 62), (126, 68), (104, 66)) | c.Ellipse(98, 56, 16, 12), Steel[3]);
        c.Body(c.Disc(87, 38, 8) | c.Polygon((80, 40), (94, 38), (98, 52), (82, 54)), Steel[2]);
        c.Fill(c.Polygon((81, 46), (95, 44), (96, 49), (82, 51)), Leaf[2]);
        c.Body(c.Polygon((80, 37), (73, 40), (80, 41)), Amber[2]);
        c.Fill(c.Disc(85, 37, 1.5), Sumi[0]);
        // The season ticket hangs round the neck.
        c.Body(c.Rectangle(80, 56, 15, 10), Cream[4]);
        c.Box(82, 58, 10, 2, Shu[2]);
        c.Box(82, 62, 7, 1, Sumi[1]);
    }

    private static void Face(Canvas c, int x, int y, int eyes)
    {
        c.Fill(c.Disc(x - eyes, y, 1.5) | c.Disc(x + eyes, y, 1.5) | c.Ellipse(x, y + 3, 2, 1.4), Sumi[0]);
        c.Fill(c.Stroke(.6, (x - 3, y + 6), (x, y + 5), (x + 3, y + 6)), Sumi[1]);
    }

    private static void Waves(Canvas c)
    {
        c.Box(0, 0, Width, Height, Indigo[4]);
        c.Fill(c.Disc(140, 18, 8), Amber[4]);
        c.Box(0, 44, Width, 34, Indigo[3]);
        c.Fill(c.Where((x, y) => y > 46 && (int)(y + 1.4 * Math.Sin(x / 5)) % 8 == 0 && (int)(x + y * 9) % 31 < 19), Indigo[4]);
    }
}
