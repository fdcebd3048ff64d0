namespace game;

public partial class Rally
{
    /// <summary>How a team comes by its command points, and what a rival does with them.</summary>
    public partial class Team
    {
        public const int COMMAND_MAX_POINT = 5, COMMAND_GAUGE_MAX = 900;

        /// <summary>What a command adds to a team's own figure, in percent.</summary>
        private const int BOOST = 20;

        private int commandPoint_, commandCount_;

        /// <summary>How near the next point is, below <see cref="COMMAND_GAUGE_MAX"/>.</summary>
        public int commandGauge_ { get; private set; }

        /// <summary>With those that the player has bought, which he uses first.</summary>
        public int GetCommandPoint() => commandPoint_ + (IsPlayer() ? Hub.player_.strategyCharge_ : 0);

        /// <summary>How strong a rival's commands are; without strength it has none.</summary>
        public int GetCommandAdd() => Rival?.GetCommandAdd(parent_.data_) ?? 0;

        internal void UseCommandPoint(int points)
        {
            int bought = IsPlayer() ? Math.Min(Hub.player_.strategyCharge_, points) : 0;
            Hub.player_.strategyCharge_ -= bought;
            commandPoint_ = Math.Max(commandPoint_ - (points - bought), 0);
        }

        internal void Give(int command)
        {
            int length = Command.All[command].Length;
            switch (command)
            {
                case Command.TYPE_POPULAR_UP:
                    parent_.Boost(Gift.Popularity, this, popular_ * BOOST / 100, length);
                    break;
                case Command.TYPE_CHARISMA_UP:
                    parent_.Boost(Gift.Charisma, this, charisma_ * BOOST / 100, length);
                    break;
                default:
                    parent_.ChargeAll(this);
                    break;
            }
            parent_.Audience?.Commands(this, command);
        }

        /// <summary>Fills the gauge; a rival also decides what to do.</summary>
        internal void Plan()
        {
            if (IsPlayer())
            {
                Fill(10 + Hub.player_.state_[Player.STATE_STRATEGY].Get() + 2 * Hub.save_.ints[AppData.SAVEI_STRATEGY_LV]);
                return;
            }
            int strength = GetCommandAdd();
            if (strength < 1)
            {
                return;
            }
            Fill(strength + 5);
            if (--commandCount_ <= 0)
            {
                commandCount_ = Lib.GetRand(5, 40);
                if (commandPoint_ > 0 && Decide() is { } command)
                {
                    UseCommandPoint(Command.All[command].Cost);
                    Give(command);
                }
            }
        }

        private void Fill(int amount)
        {
            commandGauge_ += amount;
            if (commandGauge_ >= COMMAND_GAUGE_MAX)
            {
                (commandGauge_, commandPoint_) = (0, Math.Min(commandPoint_ + 1, COMMAND_MAX_POINT));
            }
        }

        private int? Decide()
        {
            const int THRONG = 6;
            if (CanPay(Command.TYPE_SOUL_CHAGE) && GetGuestNum() >= THRONG)
            {
                return Command.TYPE_SOUL_CHAGE;
            }
            if (parent_.IsCovered && Lib.Chance(75))
            {
                return null;
            }
            if (CanPay(Command.TYPE_CHARISMA_UP) && Lib.Chance(10))
            {
                return Command.TYPE_CHARISMA_UP;
            }
            return Lib.Chance(200 - 2 * Lib.GetRatio(GetPopular(), GetBestOther())) ? Command.TYPE_POPULAR_UP : null;
        }

        private bool CanPay(int command) => commandPoint_ >= Command.All[command].Cost;

        private int GetBestOther()
        {
            int best = 0;
            foreach (var team in parent_.team_)
            {
                best = team == this ? best : Math.Max(best, team.GetPopular());
            }
            return best;
        }
    }
}
