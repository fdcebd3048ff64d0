namespace game;

public partial class ShopChip
{
    /// <summary>A seat at a counter or table.</summary>
    public class Chair
    {
        public const int EMPTY_RATIO = 0;
        public const int EMPTY_SOUP = 1;
        public const int EMPTY_X = 2;
        public const int EMPTY_Y = 3;
        public const int EMPTY_DEPTH = 4;
        public const int EMPTY_LOCK = 5;
        public const int EMPTY_END = 6;

        /// <summary>How far the seat gives in each step when a guest sits down, as a multiple of a step to the side.</summary>
        private static readonly int[] table = [0, 1, 1, 1, 1, 0];

        public ShopChip parentChip_ = null!;

        /// <summary>The place of the seat among the layers of the furniture.</summary>
        public int id_;

        public int type_;

        /// <summary>Where the guest sits, in map pixels.</summary>
        public int x_, y_;

        /// <summary>Where the guest looks.</summary>
        public int dir_;

        public int frame_;

        /// <summary>How far the seat gives at the moment.</summary>
        public int addX_, addY_;

        /// <summary>The guest on it; -1 for none.</summary>
        public int humanID_ = -1;

        /// <summary>The bowl left in front of it, by the constants EMPTY_*; null where there is no place for one.</summary>
        public int[]? emptyBowl_;

        public Chair()
        {
        }

        public Chair(int id, int type, ShopChip parent, int x, int y, int dir)
        {
            (id_, type_, parentChip_) = (id, type, parent);
            (x_, y_, dir_) = (x, y, dir);
        }

        public bool IsEmpty() => humanID_ == -1;

        /// <summary>A step of giving under a guest.</summary>
        /// <returns>0 in its first half, 1 in its second, 2 at its end.</returns>
        public int Process()
        {
            (int x, int y) = dir_ switch { 0 => (-2, 1), 2 => (2, -1), 3 => (2, 1), _ => (-2, -1) };
            int step = frame_;
            addX_ = x * table[step];
            addY_ = y * table[step];
            frame_ = (frame_ + 1) % table.Length;
            return frame_ == 0 ? 2 : step >= table.Length / 2 ? 1 : 0;
        }

        public void Transfer(SaveStream save)
        {
            save.Value(ref id_);
            save.Value(ref type_);
            save.Value(ref x_);
            save.Value(ref y_);
            save.Value(ref dir_);
            save.Value(ref frame_);
            save.Value(ref addX_);
            save.Value(ref addY_);
            save.Value(ref humanID_);
            save.OptionalInts(ref emptyBowl_);
        }
    }
}
