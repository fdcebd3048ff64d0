namespace game;

public partial class Fes
{
    /// <summary>A guest of the festival.</summary>
    public partial class Guest(Fes fes)
    {
        public Fes parent_ = fes;

        /// <summary>The kind of guest.</summary>
        public int id_;

        /// <summary>0: the festival's special guest.</summary>
        public sbyte spGuest_;

        public float x_, y_, vx_, vy_;

        /// <summary>What it is about to do; the first is being done.</summary>
        public Vector<int[]> script_ = new();

        public int seb_, overwriteSeb_ = -1, frame_;
        public int goalX_, goalY_;
        public sbyte dir_;

        /// <summary>Its stall, its place in the line there and its seat, or -1.</summary>
        public int teamIndex_ = -1, teamQueueIndex_ = -1, chairIndex_ = -1;

        public int aura_, auraTime_;
        public int balloonIndex_ = -1, balloonTime_;
        public int feelingIcon_ = -1, feelingTime_;

        internal bool IsKnown() => Hub.customerList_.Has(id_) && !script_.IsEmpty();

        internal void Transfer(SaveStream save)
        {
            save.Value(ref id_);
            save.Value(ref spGuest_);
            save.Value(ref x_);
            save.Value(ref y_);
            save.Value(ref vx_);
            save.Value(ref vy_);
            save.IntArrays(ref script_);
            save.Value(ref seb_);
            save.Value(ref overwriteSeb_);
            save.Value(ref frame_);
            save.Value(ref goalX_);
            save.Value(ref goalY_);
            save.Value(ref dir_);
            save.Value(ref teamIndex_);
            save.Value(ref teamQueueIndex_);
            save.Value(ref chairIndex_);
            save.Value(ref aura_);
            save.Value(ref auraTime_);
            save.Value(ref balloonIndex_);
            save.Value(ref balloonTime_);
            save.Value(ref feelingIcon_);
            save.Value(ref feelingTime_);
        }
    }
}
