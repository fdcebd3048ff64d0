namespace game;

public partial class Fes
{
    /// <summary>A stall: somebody's clerks sell his bowl to the guests on its two seats.</summary>
    public partial class Store
    {
        public const int LINE_MAX = 10;

        /// <summary>What it takes of the ground on which guests walk.</summary>
        public const int WIDTH = 41;

        private const int CLERKS = 2, SEATS = 2;

        public Fes parent_;

        /// <summary>Its place from the left.</summary>
        public int id_ = -1;

        /// <summary>Whose it is, among the player's partners for the festival; -1 for nobody's.</summary>
        public int modelID_ = -1;

        public Vector<Assistant> clerk_ = new();

        /// <summary>Null where nobody sits.</summary>
        public Guest?[] chair_ = new Guest?[SEATS];

        public int saleCount_;

        /// <summary>How many in a hundred passers-by stop.</summary>
        public int guestComeRatio_;

        private int[] chairTmp_ = [];

        public Store(Fes parent) => parent_ = parent;

        public Store(Fes parent, int id, int index) : this(parent)
        {
            id_ = id;
            if (!Lib.CheckLength(Hub.player_.fesFriend_, index))
            {
                return;
            }
            modelID_ = index;
            var team = GetClerk();
            for (int i = 0; i < Math.Min(CLERKS, team.Size()); i++)
            {
                if (team.Get(i).event_[Clerk.EVENT_FES] != 1)
                {
                    clerk_.Add(new(team.Get(i), i == 0));
                }
            }
        }

        public FesFriend? GetModel() => Lib.CheckLength(Hub.player_.fesFriend_, modelID_) ? Hub.player_.fesFriend_.Get(modelID_) : null;

        public RamenRecipe? GetRecipe() => GetModel()?.recipe_;

        /// <summary>Where its ground begins.</summary>
        public int GetX() => id_ * WIDTH;

        /// <summary>The clerks whom its owner sends to festivals.</summary>
        public Vector<Clerk> GetClerk() => IsPlayer() ? Hub.player_.GetEventWaitingRoomType(Clerk.EVENT_FES) : GetModel()?.friendInfo_?.eventClerk_ ?? new();

        internal void LoadFinal()
        {
            if (GetModel() != null)
            {
                foreach (var assistant in clerk_)
                {
                    assistant.clerk_ = FindClerk(assistant.loadFinal_);
                }
            }
            chair_ = Array.ConvertAll(
                chairTmp_, seat => Lib.CheckLength(parent_.guest_, seat) && parent_.guest_.Get(seat).IsKnown() ? parent_.guest_.Get(seat) : null);
        }

        internal void Transfer(SaveStream save)
        {
            save.Value(ref id_);
            save.Value(ref modelID_);
            save.Value(ref saleCount_);
            save.List(ref clerk_, clerk => Moved(clerk ?? new(), one => one.Transfer(save, this)));
            chairTmp_ = save.Loading ? new int[SEATS] : Array.ConvertAll(chair_, guest => guest == null ? -1 : parent_.guest_.IndexOf(guest));
            save.Counted(chairTmp_);
        }

        private bool IsPlayer() => GetModel() is { type_: FesFriend.TYPE_PLAYER };

        /// <summary>Among whom its clerks have their numbers in a saved game. The player's stand in his waiting room, where others may come and go meanwhile.</summary>
        private Vector<Clerk> GetStaff() => IsPlayer() ? Hub.player_.waitingRoom_ : GetClerk();

        private Clerk? FindClerk(int index)
        {
            var list = GetStaff();
            if (Lib.CheckLength(list, index))
            {
                return list.Get(index);
            }
            var substitute = IsPlayer() ? list.FirstOrDefault(clerk => clerk.event_[Clerk.EVENT_FES] == 1) : null;
            if (substitute != null)
            {
                substitute.event_[Clerk.EVENT_FES] = 0;
            }
            return substitute;
        }

        /// <summary>A clerk at a stall.</summary>
        public class Assistant
        {
            private const int LEFT_POSE = 6, RIGHT_POSE = 7;

            /// <summary>Null: nobody is drawn.</summary>
            public Clerk? clerk_;

            /// <summary>0 for the left one.</summary>
            public sbyte left_;

            public int seb_, frame_;

            internal int loadFinal_ = -1;

            public Assistant()
            {
            }

            public Assistant(Clerk clerk, bool left) => (clerk_, left_, seb_) = (clerk, left ? Lib.YES : Lib.NO, left ? LEFT_POSE : RIGHT_POSE);

            internal void Transfer(SaveStream save, Store store)
            {
                if (!save.Loading)
                {
                    loadFinal_ = store.GetStaff().IndexOf(clerk_!);
                }
                save.Value(ref left_);
                save.Value(ref seb_);
                save.Value(ref frame_);
                save.Value(ref loadFinal_);
            }
        }
    }
}
