namespace form;

/// <summary>The truck, large, on the cloth that is the sea, with its parts as tags beside it.</summary>
internal static class TruckPicture
{
    private const int SEA_WIDTH = 240, SEA_HEIGHT = 160, SIZE = 3, TAG_WIDTH = 122, TAG_HEIGHT = 24;

    /// <summary>Where the tags hang, from the middle.</summary>
    private static readonly (int X, int Y)[] tags_ = [(-180, -120), (58, -120), (-180, 78), (58, 78)];

    public static void Draw(Area scene, int frame)
    {
        var parts = AppData.GetInstance().resSugorokuParts_;
        var g = scene.G;
        g.PushClip(scene.X, scene.Y, scene.Width, scene.Height);
        for (int y = 0; y < scene.Height; y += SEA_HEIGHT)
        {
            for (int x = frame / 4 % SEA_WIDTH - SEA_WIDTH; x < scene.Width; x += SEA_WIDTH)
            {
                parts.DrawSeb(g, x, y, RESSUGOROKU_PARTS_SEA);
            }
        }
        int middleX = (scene.Width - surface.Desk.WIDTH) / 2, middleY = scene.Height / 2 + 10;
        Lib.DrawScaleSeb(g, parts, middleX, middleY + 20, RESSUGOROKU_PARTS_TRUCK_UP + 1, frame / 8 % 2, SIZE);
        var truck = AppData.GetInstance().player_.carData_;
        for (int type = 0; type < tags_.Length; type++)
        {
            var tag = scene.At(middleX + tags_[type].X, middleY + tags_[type].Y, TAG_WIDTH, TAG_HEIGHT);
            tag.Plate(Palette.Cedar[0], Palette.Cream[4]);
            tag.Left(24, out tag).Picture(AppData.GetInstance().resWindow_, RESWINDOW_SEB_SUGOROKU_CAR_ICON, type);
            tag.Text(truck.getModel(type).name_, letters: Letters.Bold);
        }
        g.PopClip();
    }
}
