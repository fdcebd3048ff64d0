namespace game;

public partial class ShopChip
{
    /// <summary>A cell on which guests queue. The shop works out its sides.</summary>
    public class WaitFloor
    {
        public const int DIR_UP = 1;
        public const int DIR_RIGHT = 2;
        public const int DIR_DOWN = 4;
        public const int DIR_LEFT = 8;

        /// <summary>The bits of the sides, by direction.</summary>
        public static readonly int[] DIR_LIST = [DIR_UP, DIR_RIGHT, DIR_DOWN, DIR_LEFT];

        /// <summary>In its animation: the ground, then four posts and four rails.</summary>
        private const int FIRST_POST = 1, FIRST_RAIL = 5;

        public StoreInfo info_ = null!;

        /// <summary>The sides with a rail, the corners with a post, and the sides that are closed.</summary>
        public int railFlag_, poleFlag_, walkFlag_;

        /// <summary>The direction to the next cell of the queue.</summary>
        public int nextDir_;

        /// <summary>For loading. The shop joins its cells afterwards.</summary>
        public WaitFloor()
        {
        }

        public WaitFloor(StoreInfo info) => info_ = info;

        /// <summary>The number of layers in its animation.</summary>
        public const int LAYERS = 9;

        /// <summary>The animation of queue cells in the set of shop parts.</summary>
        public static int GetSeb() => AppData.GetInstance().storePartsList_[StoreParts.WAIT_FLOOR_INDEX].GetSeb();

        /// <summary>Whether a layer of the animation shows on this cell.</summary>
        public bool IsShown(int layer) => layer switch
        {
            < FIRST_POST => true,
            < FIRST_RAIL => (poleFlag_ & DIR_LIST[layer - FIRST_POST]) != 0,
            < LAYERS => (railFlag_ & DIR_LIST[layer - FIRST_RAIL]) != 0,
            _ => false,
        };
    }
}
