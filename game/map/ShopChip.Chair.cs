namespace game;

public partial class ShopChip
{
    /// <summary>A seat at a counter or table.</summary>
    public partial class Chair
    {
        public const int EMPTY_RATIO = 0;
        public const int EMPTY_SOUP = 1;
        public const int EMPTY_X = 2;
        public const int EMPTY_Y = 3;
        public const int EMPTY_DEPTH = 4;
        public const int EMPTY_LOCK = 5;
        public const int EMPTY_END = 6;

        public ShopChip parentChip_;
        public int id_;
        public int type_;

        /// <summary>Where the guest sits, in map pixels.</summary>
        public int x_, y_;

        public int dir_;
        public int frame_;

        /// <summary>How far the seat gives at the moment.</summary>
        public int addX_, addY_;

        /// <summary>The guest on it; -1 for none.</summary>
        public int humanID_ = -1;

        /// <summary>The bowl left in front of it, by the constants EMPTY_*.</summary>
        public int[] emptyBowl_;

        public Chair()
        {
        }

        public Chair(int id, int type, ShopChip parent, int x, int y, int dir)
        {
            (id_, type_, parentChip_) = (id, type, parent);
            (x_, y_, dir_) = (x, y, dir);
        }

        public bool IsEmpty() => humanID_ == -1;

        public int Process() => throw null;

        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism, ShopChip parent) => throw null;
    }
}
