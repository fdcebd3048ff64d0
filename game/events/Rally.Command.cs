namespace game;

public partial class Rally
{
    /// <summary>The player's commands.</summary>
    public Command[] commandList_ { get; }

    /// <summary>What the player can do while the rally runs.</summary>
    public class Command
    {
        public const int TYPE_POPULAR_UP = 0, TYPE_CHARISMA_UP = 1, TYPE_SOUL_CHAGE = 2;

        internal static readonly (int Type, string Name, int Cost, int Length)[] All =
            [(TYPE_POPULAR_UP, "人気UP", 1, 600), (TYPE_CHARISMA_UP, "カリスマUP", 2, 3000), (TYPE_SOUL_CHAGE, "魂の一杯", 5, 0)];

        private readonly Rally parent_;

        internal Command(Rally parent, (int Type, string Name, int Cost, int Length) row) => (parent_, (type_, name_, cost_, _)) = (parent, row);

        public int type_ { get; }

        public string name_ { get; }

        /// <summary>In command points.</summary>
        public int cost_ { get; }

        public bool IsExe() =>
            parent_.GetRestTime() > 0
            && parent_.GetPlayerTeam() is var team
            && team.GetCommandPoint() >= cost_
            && (type_ != TYPE_SOUL_CHAGE || team.GetGuestNum() > 0);

        public void Use()
        {
            var team = parent_.GetPlayerTeam();
            team.UseCommandPoint(cost_);
            team.Give(type_);
            if (type_ == TYPE_CHARISMA_UP)
            {
                parent_.ChargeOne(team);
            }
        }
    }
}
