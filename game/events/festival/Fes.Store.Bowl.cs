namespace game;

public partial class Fes
{
    /// <summary>What a stall's bowl is worth, and who waits for it.</summary>
    public partial class Store
    {
        /// <summary>Everybody who may belong to the team; the bowl's rules leave out those who don't.</summary>
        private Vector<Clerk> Staff => IsPlayer() ? Hub.player_.waitingRoom_ : GetClerk();

        /// <summary>How good it tastes as the team cooks it; 0 for an empty stall.</summary>
        public int GetPopular() => GetRecipe()?.GetEventTaste(Staff, Clerk.EVENT_FES) ?? 0;

        public int GetSales() => saleCount_ * (GetRecipe()?.GetSalePrice() ?? 0);

        /// <summary>The bonuses of its bowl and team, by the constants POINT_* of <see cref="RamenRecipe"/>; valid until the next call.</summary>
        public int[] GetEventEffect() => GetRecipe()?.GetEventEffect(Staff, Clerk.EVENT_FES) ?? new int[4];

        /// <summary>What a guest gives for a bowl, without any boost.</summary>
        public int Grade(Customer guest) =>
            GetRecipe() is { } bowl ? parent_.GetModel().Grading(bowl, guest, Staff) + bowl.GetEventGain(guest, Staff, Clerk.EVENT_FES) : 0;

        /// <summary>How many stand in line.</summary>
        public int GetLineNum()
        {
            int count = 0;
            foreach (var guest in parent_.guest_)
            {
                count += guest.teamIndex_ == id_ && guest.teamQueueIndex_ >= 0 ? 1 : 0;
            }
            return count;
        }

        public bool IsLineMax() => GetLineNum() >= LINE_MAX;

        /// <summary>Who is served leaves the line, and the others move up in their order.</summary>
        internal void MoveUp(int left)
        {
            foreach (var guest in parent_.guest_)
            {
                if (guest.teamIndex_ == id_ && guest.teamQueueIndex_ > left)
                {
                    guest.teamQueueIndex_--;
                }
            }
        }
    }
}
