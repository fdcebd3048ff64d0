namespace game;

public partial class HumanCustomer
{
    /// <summary>A side dish or drink that a guest has ordered.</summary>
    public partial class SideTicket
    {
        public const int STATE_ORDER = 0;
        public const int STATE_CARRY = 1;
        public const int STATE_PASS = 2;

        public HumanCustomer human_;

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

        public void Save(OutputStream os)
        {
            StreamUtil.WriteInt(os, orderID_);
            StreamUtil.WriteInt(os, state_);
            StreamUtil.WriteByte(os, show_);
            StreamUtil.WriteByte(os, empty_);
        }

        public void Load(InputStream ism, HumanCustomer human)
        {
            human_ = human;
            orderID_ = StreamUtil.ReadInt(ism);
            state_ = StreamUtil.ReadInt(ism);
            show_ = StreamUtil.ReadByte(ism);
            empty_ = StreamUtil.ReadByte(ism);
        }
    }
}
