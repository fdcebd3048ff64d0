namespace game;

/// <summary>A board: a landscape with a road that leads round and round.</summary>
public class SugorokuMap : MapBase, ISaved
{
    public new const int CHIP_W = 48, CHIP_H = 23, STEP_X = 24, STEP_Y = 12;

    /// <summary>The region in which the board lies; it is known from the board's file.</summary>
    public int regionID_;

    public SugorokuChip[][] mapchips_ = [];

    public SugorokuMap() : base(CHIP_W, CHIP_H, STEP_X, STEP_Y)
    {
    }

    /// <summary>Reads a board.</summary>
    /// <param name="index">Its file's place in the archive's list.</param>
    public static SugorokuMap Create(int index)
    {
        var lines = MapFile.Open(AppData.RES_SUGOROKU_MAP, index);
        var map = new SugorokuMap { regionID_ = lines.GetInt() };
        var size = lines.GetStringArrayStream();
        int width = size.GetInt(), height = size.GetInt();
        map.SetSize(width, height);
        foreach (var chip in map.Chips)
        {
            chip.UnPack(lines.GetStringArrayStream());
        }
        map.UpdateMapChipView();
        return map;
    }

    /// <summary>All squares, row by row.</summary>
    public IEnumerable<SugorokuChip> Chips => mapchips_.SelectMany(row => row);

    public override ChipBase[][] GetMapChips() => mapchips_;

    /// <summary>The square at a place if it is road, else null.</summary>
    public SugorokuChip? GetRoad(int ax, int ay) => CheckRange(ax, ay) && mapchips_[ay][ax] is var chip && chip.GetEvent() != null ? chip : null;

    /// <summary>The road under a point of the board, or null.</summary>
    public SugorokuChip? GetRoadAt(float x, float y) => GetCellLocation(x, y) is var cell ? GetRoad(cell[0], cell[1]) : null;

    /// <summary>Where the road goes on for a truck, which never turns back. Where it forks, it takes the way further down or to the right.</summary>
    /// <param name="dir">The way by which the truck came; then the way by which it leaves.</param>
    /// <returns>The next square, or null at the road's end.</returns>
    public SugorokuChip? GetNext(SugorokuChip from, ref int dir)
    {
        foreach (int way in Sugoroku.PROGRESS_DIR)
        {
            int[] step = Lib.DIR_LIST[way];
            if (way != (dir + 2) % 4 && GetRoad(from.GetAX() + step[0], from.GetAY() + step[1]) is { } next)
            {
                dir = way;
                return next;
            }
        }
        return null;
    }

    /// <summary>The squares that a truck comes through from the first on, each with the way by which it comes there.</summary>
    public List<(SugorokuChip Chip, int Dir)> TraceLoop()
    {
        var start = Chips.FirstOrDefault(chip => chip.GetEvent() != null) ?? mapchips_[0][0];
        List<(SugorokuChip Chip, int Dir)> loop = [(start, Lib.DIR_DOWN)];
        int dir = Lib.DIR_DOWN;
        for (var chip = GetNext(start, ref dir); chip != null; chip = GetNext(chip, ref dir))
        {
            int known = loop.FindIndex(place => place.Chip == chip);
            if (known >= 0)
            {
                loop[known] = (chip, dir);
                break;
            }
            loop.Add((chip, dir));
        }
        return loop;
    }

    public override void Frame(int frameCount)
    {
    }

    /// <summary>The board is drawn by its own screen.</summary>
    public override void DrawOffScreen(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY)
    {
    }

    public override void RegistZSort(int ofX, int ofY) => throw new NotSupportedException("A board has no list of what stands in front of what.");

    public void Save(OutputStream os)
    {
        StreamUtil.WriteInt(os, GetHeightNum());
        StreamUtil.WriteInt(os, GetWidthNum());
        foreach (var chip in Chips)
        {
            chip.Save(os);
        }
        StreamUtil.WriteInt(os, curX_);
        StreamUtil.WriteInt(os, curY_);
    }

    public void Load(InputStream ism)
    {
        int height = StreamUtil.ReadInt(ism), width = StreamUtil.ReadInt(ism);
        SetSize(width, height);
        foreach (var chip in Chips)
        {
            chip.Load(ism);
        }
        curX_ = StreamUtil.ReadInt(ism);
        curY_ = StreamUtil.ReadInt(ism);
        UpdateMapChipView();
    }

    private void SetSize(int width, int height) =>
        mapchips_ = [.. Enumerable.Range(0, height).Select(y => Enumerable.Range(0, width).Select(x => new SugorokuChip(this, x, y)).ToArray())];
}
