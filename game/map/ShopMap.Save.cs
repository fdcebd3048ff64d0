namespace game;

/// <summary>The map's part of a saved game.</summary>
public partial class ShopMap
{
    private LoadedLinks loaded_ = new();

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism)
    {
        loaded_ = new LoadedLinks();
        Transfer(new(ism));
    }

    private void Transfer(SaveStream save)
    {
        save.Value(ref mode_);
        TransferCells(save);
        save.Value(ref curX_);
        save.Value(ref curY_);
        save.List(ref stores_, store =>
        {
            store ??= new();
            store.Transfer(save, this);
            return store;
        });
    }

    private void TransferCells(SaveStream save)
    {
        int width = save.Loading ? 0 : GetWidthNum(), height = save.Loading ? 0 : GetHeightNum();
        save.Value(ref width);
        save.Value(ref height);
        if (save.Loading)
        {
            if (width is < 1 or > sbyte.MaxValue || height is < 1 or > sbyte.MaxValue)
            {
                throw new InvalidDataException($"A saved map has {width} x {height} cells.");
            }
            mapchips_ = [.. Enumerable.Range(0, height).Select(y => Enumerable.Range(0, width).Select(x => new ShopChip(this, x, y)).ToArray())];
        }
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                chip.Transfer(save, loaded_);
            }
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
        loaded_ = new();
    }

    /// <summary>What was loaded and must still find its cells and orders.</summary>
    public class LoadedLinks
    {
        public readonly List<ShopBuild> Buildings = [];
        public readonly List<ShopChip.Store.Parts> Parts = [];
        public readonly List<(ShopChip.Equip Equip, SavedTicket Order)> SideOrders = [];
    }
}
