namespace game;

public partial class ShopChip
{
    /// <summary>A cell on which guests queue.</summary>
    public partial class WaitFloor
    {
        public const int DIR_UP = 1;
        public const int DIR_RIGHT = 2;
        public const int DIR_DOWN = 4;
        public const int DIR_LEFT = 8;

        /// <summary>The bits of the sides, by direction.</summary>
        public static readonly int[] DIR_LIST = [DIR_UP, DIR_RIGHT, DIR_DOWN, DIR_LEFT];

        public StoreInfo info_;

        /// <summary>The sides with a rail, the corners with a post, and the sides that are closed.</summary>
        public int railFlag_, poleFlag_, walkFlag_;

        /// <summary>The direction to the next cell of the queue.</summary>
        public int nextDir_;

        public WaitFloor()
        {
        }

        public WaitFloor(StoreInfo info) => info_ = info;

        public void Draw(Graphics g, int x, int y) => throw null;
    }
}
