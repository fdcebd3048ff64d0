namespace game;

/// <summary>Maps are read from files: a line for each cell and one for each shop that stands there from the start.</summary>
public partial class ShopMap
{
    /// <summary>Makes a map from a file.</summary>
    /// <param name="index">The file's place in the archive's list.</param>
    public static ShopMap Create(int mode, int index)
    {
        var map = new ShopMap { mode_ = mode };
        StringArrayStream lines = OpenFile(index);
        map.mapchips_ = map.ReadChips(lines);
        map.SetBuildAreas();
        int shops = lines.GetInt();
        for (int i = 0; i < shops; i++)
        {
            map.ReadStore(lines.GetStringArrayStream());
        }
        if (mode == MODE_MAIN)
        {
            map.SetMainShop(0);
        }
        map.UpdataMapInfo();
        return map;
    }

    /// <summary>The street of a prefecture, with the head shop on it.</summary>
    public static ShopMap CreateMainShop(int index) => Create(MODE_MAIN, index);

    /// <summary>The town of branches and rivals.</summary>
    public static ShopMap CreateMuseum() => Create(MODE_MUSEUM, 0);

    private static StringArrayStream OpenFile(int index)
    {
        var lines = MapFile.Open(AppData.RES_SHOP_MAP, index);
        // A file begins with a number that means nothing.
        lines.GetString();
        return lines;
    }

    private ShopChip[][] ReadChips(StringArrayStream lines)
    {
        StringArrayStream size = lines.GetStringArrayStream();
        int width = size.GetInt(), height = size.GetInt();
        var chips = new ShopChip[height][];
        for (int y = 0; y < height; y++)
        {
            chips[y] = new ShopChip[width];
            for (int x = 0; x < width; x++)
            {
                chips[y][x] = new ShopChip(this, x, y);
                chips[y][x].UnPack(lines.GetString());
            }
        }
        return chips;
    }

    /// <summary>Lets buildings that came with the cells take their areas.</summary>
    private void SetBuildAreas()
    {
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.building_ is { areaChips_.Length: 0 } building)
                {
                    building.SetAreaChips(this);
                }
            }
        }
    }

    private void ReadStore(StringArrayStream fields)
    {
        int model = fields.GetInt(), x = fields.GetInt(), y = fields.GetInt();
        ShopChip chip = mapchips_[y][x];
        BuildStore(chip, model, fields.GetByte(), 1);
        foreach (int[] cell in fields.GetDoubleArray())
        {
            BuildWaitFloor(chip, mapchips_[cell[1]][cell[0]]);
        }
    }
}
