namespace form;

/// <summary>The machine on its counter: a small stage with lamps round its arch and a curtain of noodles.</summary>
internal sealed partial class NoodleScreen
{
    private const int TABLE_UP = 92, CLERK_X = 346, CLERK_FOOT = 124, LAMPS = 20, KNEAD_X = 226, KNEAD_Y = 92, CURTAIN_TOP = 223, BOX_BOTTOM = 321, COME_OUT = 27,
        SOCKET = 0, DARK = 1, BRIGHT = 2, GREEN = 3, LIGHT = 4;

    private static readonly (int X, int Y)[] lamps_ = PlaceLamps();

    private NoodleMaking.Step Phase => making_?.Phase ?? NoodleMaking.Step.Gauge;

    private int Kind => 5 * noodles_.GetShapeType() + noodles_.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_THICK];

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g), TABLE_UP);
        DrawRoom();
        Stage.Enter(true);
        Stage.DrawCounter();
        DrawMachine(g);
        Stage.Leave();
        if (IsWide)
        {
            var (nameX, nameY) = Stage.ToView(200, 334, true);
            var label = new Area(this, g, nameX - 62, nameY - 9, 124, 18);
            label.Plate(Palette.Cedar[0], Palette.Cream[4]);
            label.Centred(name_.Of(Kind), letters: Letters.Bold);
        }
        // Upright the words would hang before the running light.
        if (IsWide || making_ == null || Phase != NoodleMaking.Step.Spin)
        {
            Stage.DrawSpeech(Stage.Inside(CLERK_X), LT(Comment()));
        }
        DrawCabinet(g);
    }

    private readonly Written<int> name_ = new(kind => NoodlesRecipe.GetName(kind % 5, kind / 5));

    private string Comment() => making_ == null
        ? Part switch { FLOUR => "まず粉をえらびましょう", BRINE => "水でちぢれ方が変わります", _ => "太さはお好みで！" }
        : Phase switch
        {
            < NoodleMaking.Step.ComeOut => "こねて、こねて…",
            < NoodleMaking.Step.Spin => "出てきた！",
            NoodleMaking.Step.Spin => "どこに止まるかな？",
            <= NoodleMaking.Step.Count => making_.Picks.Count > 0 && noodles_.randParams_[making_.Picks[^1]][1] > 0 ? "アタリ！" : "おしい！",
            _ => "できた！",
        };

    private void DrawRoom()
    {
        bool isTense = Phase == NoodleMaking.Step.Spin;
        Stage.Enter(false);
        Stage.DrawRoom();
        Outlook.DrawWindow(Stage.G, KitchenStage.WINDOW_X, KitchenStage.WINDOW_Y, Frame);
        int clerk = Stage.Inside(CLERK_X);
        Stage.DrawClerk(clerk, CLERK_FOOT, isTense ? Customer.HEAD_WOW : making_ == null ? Customer.HEAD_NORMAL : Customer.HEAD_SMILE, Frame);
        Stage.DrawLedge();
        Stage.Draw(RESKITCHEN_CAT, Math.Max(16, Stage.Left), KitchenStage.LEDGE + 5, isTense && Frame / 4 % 2 == 0 ? 1 : 0);
        Stage.DrawHands(clerk, 20);
        Stage.Leave();
    }

    private void DrawMachine(Graphics g)
    {
        bool runs = making_ != null && Phase is >= NoodleMaking.Step.Knead and < NoodleMaking.Step.Pause;
        int shiver = runs ? Frame % 2 : 0;
        Stage.Draw(RESKITCHEN_SACK, 40, 316);
        Stage.Draw(RESKITCHEN_WHEEL, 0, 0, runs ? Frame / 2 % 4 : 0);
        Stage.Draw(RESKITCHEN_MACHINE, shiver);
        if (making_ != null)
        {
            int size = Phase < NoodleMaking.Step.Knead ? 0 : Phase < NoodleMaking.Step.Mix ? 1 : 2;
            Stage.Draw(RESKITCHEN_DOUGH, shiver, 0, 2 * size + (runs ? Frame / 3 % 2 : 0));
        }
        Stage.Draw(RESKITCHEN_BOX, 0, 0, 0);
        DrawNoodles(g);
        Stage.Draw(RESKITCHEN_BOX, 0, 0, 1);
        DrawBottles();
        DrawLamps();
    }

    /// <summary>The curtain falls out of the comb and coils up in the box.</summary>
    private void DrawNoodles(Graphics g)
    {
        int fallen = Phase > NoodleMaking.Step.ComeOut ? COME_OUT : Phase == NoodleMaking.Step.ComeOut ? Math.Min(making_!.Frame, COME_OUT) : 0;
        if (fallen > 0)
        {
            Stage.Draw(RESKITCHEN_CUTTER, 0, 0, 0);
            int length = (BOX_BOTTOM - CURTAIN_TOP) * fallen / COME_OUT;
            g.ClipRect(0, CURTAIN_TOP, 400, length, true);
            Stage.Draw(RESKITCHEN_CURTAIN, 0, 0, 2 * Kind + Frame / 8 % 2);
            g.PopClip();
            // Nothing lies in the box before the curtain is down there.
            g.ClipRect(0, 280, 400, BOX_BOTTOM - 280, true);
            Stage.Draw(RESKITCHEN_HEAP, 0, BOX_BOTTOM - CURTAIN_TOP - length, Kind);
            g.PopClip();
        }
        Stage.Draw(RESKITCHEN_CUTTER, 0, 0, 1);
    }

    /// <summary>Jug and brine hop to the bowl, pour, and go back to their places.</summary>
    private void DrawBottles()
    {
        bool pours = Phase is NoodleMaking.Step.Water or NoodleMaking.Step.Knead, salts = Phase is NoodleMaking.Step.Brine or NoodleMaking.Step.Mix && noodles_.Brine != null;
        int way = making_ == null ? 0 : Math.Min(making_.Frame, 8);
        if (pours && making_ != null)
        {
            Stage.Draw(RESKITCHEN_JUG, KNEAD_X + 60 - 3 * way, KNEAD_Y - 8, Phase == NoodleMaking.Step.Water ? way * 3 / 8 : 3);
        }
        else
        {
            Stage.Draw(RESKITCHEN_JUG, 366, 318, 0);
        }
        if (noodles_.Brine != null)
        {
            Stage.Draw(RESKITCHEN_BRINE, salts ? KNEAD_X + 40 : 372, salts ? KNEAD_Y - 14 : 210, 2 * noodles_.GetShapeType() + (salts ? 1 : 0));
        }
    }

    private void DrawLamps()
    {
        for (int i = 0; i < LAMPS; i++)
        {
            bool isOn = making_ != null && (Phase > NoodleMaking.Step.Gauge || i < 2 * making_.Frame);
            Stage.Draw(RESKITCHEN_LAMP, lamps_[i].X, lamps_[i].Y, isOn ? LampOf(i) : SOCKET);
        }
        if (Phase is >= NoodleMaking.Step.Spin and <= NoodleMaking.Step.Flash)
        {
            var (x, y) = lamps_[making_!.LitCell % LAMPS];
            Stage.Draw(RESKITCHEN_LAMP, x, y, LIGHT);
        }
    }

    /// <summary>A lamp that the light has stopped at is gone to its place in the cabinet.</summary>
    private int LampOf(int cell)
    {
        int pick = making_!.Picks.IndexOf(cell), kind = noodles_.randParams_[cell][0];
        bool isTaken = pick >= 0 && (pick < making_.Picks.Count - 1 || Phase >= NoodleMaking.Step.Fly || Phase == NoodleMaking.Step.Spin);
        return isTaken ? SOCKET : kind switch { NoodlesRecipe.WorkNoodles.CELL_LOSS => DARK, NoodlesRecipe.WorkNoodles.CELL_BONUS => GREEN, _ => BRIGHT };
    }

    /// <summary>Evenly up the left leg, round the arch, and down the right one; the first is lower left.</summary>
    private static (int X, int Y)[] PlaceLamps()
    {
        const double middle = 200, rx = 95, ry = 60, top = 199, foot = 273;
        var line = new List<(double X, double Y)>();
        for (double y = foot; y > top; y -= .5)
        {
            line.Add((middle - rx, y));
        }
        for (double turn = Math.PI; turn > 0; turn -= .004)
        {
            line.Add((middle + rx * Math.Cos(turn), top - ry * Math.Sin(turn)));
        }
        for (double y = top; y <= foot; y += .5)
        {
            line.Add((middle + rx, y));
        }
        double[] along = new double[line.Count];
        for (int i = 1; i < line.Count; i++)
        {
            along[i] = along[i - 1] + Math.Sqrt(Math.Pow(line[i].X - line[i - 1].X, 2) + Math.Pow(line[i].Y - line[i - 1].Y, 2));
        }
        return [.. Enumerable.Range(0, LAMPS).Select(lamp => line[Math.Max(0, Array.FindIndex(along, way => way >= along[^1] * lamp / (LAMPS - 1) - .01))])
            .Select(place => ((int)place.X, (int)place.Y))];
    }
}
