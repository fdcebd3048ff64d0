namespace game;

/// <summary>A shop as other players see it: its rooms, its menu and its staff.</summary>
public partial class NetStoreData
{
    public int[] pattern_;
    public int dataModelID_;

    /// <summary>Its cells, row by row.</summary>
    public ChipInfo[][] chips_;

    public int[] bowlIndex_;
    public Vector<RamenRecipe> menu_ = new();

    /// <summary>Side dishes and toppings.</summary>
    public Vector<CookMaterial> sideMenu_ = new();

    public Vector<HumanClerk> clerk_ = new();

    /// <summary>A copy of a shop as it stands.</summary>
    public static NetStoreData Create(StoreInfo info) => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(byte[] dat) => throw null;

    /// <summary>A cell of the shop.</summary>
    public class ChipInfo
    {
        public sbyte isBuildParent_ = 1;
        public int buildModel_ = -1;
        public sbyte buildReverse_;
        public ShopChip.Store store_;
        public sbyte isPartsParent_ = 1;
    }
}
