namespace game;

/// <summary>The map's part of a saved game.</summary>
public partial class ShopMap
{
    private LoadedLinks loaded_;

    public void Save(OutputStream os)
    {
        StreamUtil.WriteInt(os, mode_);
        StreamUtil.WriteInt(os, GetWidthNum());
        StreamUtil.WriteInt(os, GetHeightNum());
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                chip.Save(os);
            }
        }
        StreamUtil.WriteInt(os, curX_);
        StreamUtil.WriteInt(os, curY_);
        StreamUtil.WriteInt(os, stores_.Size());
        foreach (StoreInfo store in stores_)
        {
            store.Save(os);
        }
    }

    public void Load(InputStream ism)
    {
        mode_ = StreamUtil.ReadInt(ism);
        int width = StreamUtil.ReadInt(ism), height = StreamUtil.ReadInt(ism);
        if (width is < 1 or > sbyte.MaxValue || height is < 1 or > sbyte.MaxValue)
        {
            throw new InvalidDataException($"A saved map has {width} x {height} cells.");
        }
        loaded_ = new LoadedLinks();
        mapchips_ = new ShopChip[height][];
        for (int y = 0; y < height; y++)
        {
            mapchips_[y] = new ShopChip[width];
            for (int x = 0; x < width; x++)
            {
                mapchips_[y][x] = new ShopChip(this, x, y);
                mapchips_[y][x].Load(ism, loaded_);
            }
        }
        curX_ = StreamUtil.ReadInt(ism);
        curY_ = StreamUtil.ReadInt(ism);
        stores_ = new();
        for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
        {
            var store = new StoreInfo();
            store.Load(ism, this);
            stores_.AddElement(store);
        }
    }

    /// <summary>Ties cells, shops and walkers together once all of them are loaded.</summary>
    public void LoadFinal()
    {
        foreach (ShopBuild building in loaded_.Buildings)
        {
            building.LoadFinal(this);
        }
        foreach (ShopChip.Store.Parts parts in loaded_.Parts)
        {
            parts.SetAreaChip();
        }
        foreach (StoreInfo store in stores_)
        {
            store.LoadFinal();
        }
        foreach ((ShopChip.Equip equip, SavedTicket saved) in loaded_.SideOrders)
        {
            if (saved.Find() is { } ticket)
            {
                equip.sideOrder_.AddElement(ticket);
            }
        }
        loaded_ = null;
    }

    /// <summary>What was loaded and must still find its cells and orders.</summary>
    public class LoadedLinks
    {
        public readonly List<ShopBuild> Buildings = [];
        public readonly List<ShopChip.Store.Parts> Parts = [];
        public readonly List<(ShopChip.Equip Equip, SavedTicket Order)> SideOrders = [];
    }
}
