namespace game;

/// <summary>A shop as other players see it: its rooms, its menu and its staff.</summary>
public partial class NetStoreData : ISaved
{
    private const int SAVE_VERSION = 100;

    /// <summary>No shop is wider or deeper, and what comes from outside may say anything.</summary>
    private const int SIZE_MAX = 64;

    public int[] pattern_ = [];
    public int dataModelID_;

    /// <summary>Its cells, row by row.</summary>
    public ChipInfo[][] chips_ = [];

    public int[] bowlIndex_ = [];
    public Vector<RamenRecipe> menu_ = new();

    /// <summary>Side dishes and toppings.</summary>
    public Vector<CookMaterial> sideMenu_ = new();

    public Vector<HumanClerk> clerk_ = new();

    public void Save(OutputStream os) => StreamUtil.Write(os, ToByteArray(), true);

    public byte[] ToByteArray()
    {
        var block = new ByteArrayOutputStream();
        Transfer(new(block));
        return block.ToByteArray();
    }

    /// <summary>Out of a save, for which everything was checked when it came in. Dishes that the game has lost since are left out.</summary>
    public void Load(InputStream ism) => Read(StreamUtil.Read(ism, true));

    /// <summary>As another player sent it; an <see cref="IOException"/> tells that it is no good.</summary>
    public void Load(byte[] dat)
    {
        if (dat.Length > Stranger.DATA_MAX)
        {
            throw new IOException("No shop is that large");
        }
        Read(dat);
        Tame();
    }

    private void Read(byte[] dat)
    {
        Transfer(new(new ByteArrayInputStream(dat)));
    }

    private void Transfer(SaveStream save)
    {
        save.Spare(SAVE_VERSION);
        save.Ints(ref pattern_);
        save.Value(ref dataModelID_);
        TransferChips(save);
        save.List(ref menu_);
        save.Ints(ref bowlIndex_);
        Vector<CookMaterial?> dishes = [.. sideMenu_];
        save.List(ref dishes, item => TransferSideMenu(save, item));
        sideMenu_ = [.. dishes.OfType<CookMaterial>()];
        save.List(ref clerk_, clerk =>
        {
            clerk ??= new HumanClerk();
            save.Value(ref clerk.mainCategory_);
            save.Value(ref clerk.subCategory_);
            save.Record(ref clerk.clerk_);
            clerk.clerk_.friend_ = save.Loading ? (sbyte)0 : clerk.clerk_.friend_;
            return clerk;
        });
    }

    private void TransferChips(SaveStream save)
    {
        int height = chips_.Length, width = height == 0 ? 0 : chips_[0].Length;
        save.Value(ref height);
        save.Value(ref width);
        if (save.Loading && (height is < 1 or > SIZE_MAX || width is < 1 or > SIZE_MAX))
        {
            throw new IOException($"A shop can't have {height} x {width} cells");
        }
        var rows = new List<ChipInfo[]>();
        for (int y = 0; y < height; y++)
        {
            var row = new List<ChipInfo>();
            for (int x = 0; x < width; x++)
            {
                var chip = save.Loading ? new ChipInfo() : chips_[y][x];
                chip.Transfer(save);
                row.Add(chip);
            }
            rows.Add([.. row]);
        }
        chips_ = [.. rows];
    }

    private static CookMaterial? TransferSideMenu(SaveStream save, CookMaterial? item)
    {
        sbyte isDish = (sbyte)(item is SideMenu ? 1 : 0);
        int id = item?.id_ ?? -1;
        save.Value(ref isDish);
        save.Value(ref id);
        CookMaterial[] table = isDish != 0 ? AppData.GetInstance().sideMenuList_ : AppData.GetInstance().toppingList_;
        return Lib.CheckLength(table, id) ? table[id] : null;
    }

    /// <summary>A cell of the shop.</summary>
    public partial class ChipInfo
    {
        /// <summary>0: the cell that holds a building.</summary>
        public sbyte isBuildParent_ = 1;

        public int buildModel_ = -1;
        public sbyte buildReverse_;

        /// <summary>What stands inside the shop there; null outside.</summary>
        public ShopChip.Store? store_;

        /// <summary>0: the cell that holds a piece of furniture.</summary>
        public sbyte isPartsParent_ = 1;

        public void Transfer(SaveStream save)
        {
            save.Value(ref isBuildParent_);
            save.Value(ref buildModel_);
            save.Value(ref buildReverse_);
            if (!save.Presence(ref store_))
            {
                return;
            }
            save.Value(ref store_.floorType_);
            save.Value(ref isPartsParent_);
            if (isPartsParent_ == 0)
            {
                var part = store_.parts_ ??= new(null);
                save.Value(ref part.modelID_);
                save.Value(ref part.type_);
                save.Value(ref part.frame_);
            }
            if (save.Presence(ref store_.equip_))
            {
                save.Value(ref store_.equip_.modelID_);
                save.Value(ref store_.equip_.dir_);
            }
        }
    }
}
