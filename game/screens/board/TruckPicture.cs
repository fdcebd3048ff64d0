namespace form;

/// <summary>The truck in its garage: whatever can be mounted is seen on it, and can be pressed there.</summary>
internal sealed class TruckPicture : IDisposable
{
    /// <summary>The garage, and the rows of it where the truck and what lies before it stand.</summary>
    private const int WIDTH = 640, HEIGHT = 360, GROUND = 318, THINGS = 290, LAMP_X = 176;

    /// <summary>How far below the truck an upright page ends.</summary>
    private const int FOOT = 6;

    /// <summary>The bowl on its roof, behind which steam rises.</summary>
    private const int BOWL_X = -68, BOWL_Y = -140;

    private const float SMALL = 2f / 3;

    /// <summary>The order in which they lie over each other.</summary>
    private static readonly int[] order_ = [CarParts.TYPE_TANK, CarParts.TYPE_BODY, CarParts.TYPE_ENGINE, CarParts.TYPE_TIRE];

    /// <summary>Where the kinds are pressed, from the ground under the truck's middle.</summary>
    private static readonly (int Type, Rect Place)[] places_ =
    [
        (CarParts.TYPE_BODY, new(-160, -140, 182, 96)), (CarParts.TYPE_ENGINE, new(94, -84, 62, 48)), (CarParts.TYPE_TANK, new(-68, -40, 96, 38)),
        (CarParts.TYPE_TIRE, new(-130, -48, 50, 50)), (CarParts.TYPE_TIRE, new(44, -48, 50, 50)),
    ];

    private readonly ResourceManager pictures_ = new();

    public TruckPicture() => pictures_.Load(1, AppData.RES_GARAGE, 0);

    /// <summary>A part that the player thinks of: it is seen in the place of the one that is mounted.</summary>
    public CarParts? Tried { get; set; }

    public void Dispose() => pictures_.Dispose();

    /// <summary>Beside the window of a wide view.</summary>
    /// <param name="parts">The kinds, to be pressed on the truck.</param>
    public void DrawBeside(Area view, Choice? parts, int frame)
    {
        int top = (view.Height - HEIGHT) / 2;
        view.Top(view.Height / 2, out var floor).Fill(Palette.Teal[1]);
        floor.Fill(Palette.Stone[2]);
        // Under the roof of a high garage it is dark.
        view.Top(Math.Max(top, 0)).Fill(Palette.Teal[0]);
        Draw(view, (view.Width - surface.Desk.WIDTH) / 2, top + GROUND, 1, parts, frame);
    }

    /// <summary>In a place of a page, at two thirds.</summary>
    public void DrawInside(Area place, Choice? parts, int frame)
    {
        Draw(place, place.Width / 2, place.Height - FOOT, SMALL, parts, frame);
        place.Outline(Palette.Cedar[0]);
    }

    private void Draw(Area place, int x, int y, float scale, Choice? parts, int frame)
    {
        using (new SmallView(place, x, y, scale))
        {
            var g = place.G;
            for (int side = -1; side <= 1; side++)
            {
                pictures_.DrawSeb(g, side * WIDTH - WIDTH / 2, -GROUND, RESGARAGE_ROOM);
            }
            pictures_.DrawSeb(g, -LAMP_X, -GROUND, RESGARAGE_LAMP);
            pictures_.DrawSeb(g, LAMP_X, -GROUND, RESGARAGE_LAMP);
            DrawTruck(g, parts?.Shown ?? Tried?.type_ ?? -1, frame);
            pictures_.DrawSeb(g, -WIDTH / 2, THINGS - GROUND, RESGARAGE_THINGS);
        }
        if (parts != null)
        {
            foreach (var (type, part) in places_)
            {
                var spot = place.At(x + (int)(part.X * scale), y + (int)(part.Y * scale), (int)(part.Width * scale), (int)(part.Height * scale));
                (spot with { Choice = parts, Index = type }).Touch();
            }
        }
    }

    /// <summary>Its engine runs, so that everything above the wheels trembles.</summary>
    /// <param name="lit">The kind of part with a light edge.</param>
    private void DrawTruck(Graphics g, int lit, int frame)
    {
        var truck = AppData.GetInstance().player_.carData_;
        pictures_.DrawSeb(g, BOWL_X, BOWL_Y, RESGARAGE_STEAM, frame / 3);
        foreach (int type in order_)
        {
            var part = Tried?.type_ == type ? Tried : truck.getModel(type);
            int up = type == CarParts.TYPE_TIRE ? 0 : frame / 8 % 2;
            pictures_.DrawSeb(g, 0, -up, type == lit ? RESGARAGE_LIT_PART : RESGARAGE_PART, part.id_);
        }
    }
}
