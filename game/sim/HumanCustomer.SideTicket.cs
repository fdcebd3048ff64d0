namespace game;

public partial class HumanCustomer
{
    /// <summary>A side dish or drink that a guest has ordered.</summary>
    public class SideTicket
    {
        public const int STATE_ORDER = 0;
        public const int STATE_CARRY = 1;
        public const int STATE_PASS = 2;

        public HumanCustomer human_ = null!;

        /// <summary>What was ordered, a row of the table.</summary>
        public int orderID_;

        public int state_;

        /// <summary>1 once the dish stands on the clerk's tray.</summary>
        public sbyte show_;

        /// <summary>0 once it is eaten up.</summary>
        public sbyte empty_ = 1;

        public SideTicket()
        {
        }

        public SideTicket(HumanCustomer human, int orderID) => (human_, orderID_) = (human, orderID);

        public bool IsRecive() => state_ == STATE_PASS;

        public bool IsCarry() => state_ == STATE_CARRY;

        public SideMenu GetModel() => AppData.GetInstance().sideMenuList_[orderID_];

        public void DrawMain(Graphics g, int x, int y, int dir) => GetModel().DrawMain(g, x, y, dir, false);

        /// <param name="human">Whose order it is.</param>
        public void Transfer(SaveStream save, HumanCustomer human)
        {
            human_ = human;
            save.Value(ref orderID_);
            save.Value(ref state_);
            save.Value(ref show_);
            save.Value(ref empty_);
        }
    }
}
