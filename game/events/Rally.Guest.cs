namespace game;

public partial class Rally
{
    /// <summary>A judge: walks in, chooses a stall, queues, eats, says what he thinks, and leaves.</summary>
    public partial class Guest
    {
        public const int AURA_MAX = 3;

        /// <summary>What shows over a judge's head: the line is full, delight, a special judge, one thing or everything is to his liking.</summary>
        public const int FEELING_SAD = 0, FEELING_DELIGHT = 1, FEELING_SPECIAL = 2, FEELING_LIKE = 3, FEELING_LIKE_ALL = 7;

        /// <summary>How long a judge takes to tell his points.</summary>
        public const int VERDICT_TIME = 11;

        private const float BASE_SPEED = 2.23f;
        private const int AURA_TIME = 100, FEELING_TIME = 20, LOOK_EVERY = 5;

        /// <summary>The reaction to a good bowl begins so long before the end, and the highest joy within it.</summary>
        private const int DELIGHT_TIME = 45;

        private readonly Rally parent_;
        private readonly int goalX_, goalY_;
        private float posX_, posY_, left_ = 1;
        private int auraTime_, feelingTime_, lookTime_, time_, points_;
        private Opinion opinion_;

        /// <param name="kind">His row in the rally's panel.</param>
        internal Guest(Rally parent, int kind)
        {
            (parent_, Kind) = (parent, kind);
            id_ = parent.data_.guest_[kind][0];
            IsSpecial = parent.data_.guest_[kind][1] == 0;
            FromRight = Lib.Random(2) != 0;
            (posX_, goalX_) = FromRight ? (Floor.RIGHT, Floor.LEFT) : (Floor.LEFT, Floor.RIGHT);
            posY_ = goalY_ = Lib.GetRand(Floor.BACK, Floor.FRONT);
            if (IsSpecial)
            {
                Feel(FEELING_SPECIAL);
            }
        }

        /// <summary>What a judge is about.</summary>
        public enum Doing
        {
            Looks, Comes, Waits, Sits, Eats, Tells, Leaves,
        }

        public int Kind { get; }

        /// <summary>Who he is, among the game's guests.</summary>
        public int id_ { get; }

        /// <summary>Counts for more.</summary>
        public bool IsSpecial { get; }

        public bool FromRight { get; }

        /// <summary>How far to the front he crosses the floor, from 0 to 1.</summary>
        public float Lane => (float)(goalY_ - Floor.BACK) / (Floor.FRONT - Floor.BACK);

        public Doing Does { get; private set; } = Doing.Looks;

        /// <summary>The stall that he has chosen.</summary>
        public Team? team_ { get; private set; }

        /// <summary>Where he sits or is about to.</summary>
        public int chairIndex_ { get; private set; }

        /// <summary>How brightly he glows.</summary>
        public int aura_ { get; private set; }

        /// <summary>One of the constants FEELING_*, or -1.</summary>
        public int feelingIcon_ { get; private set; } = -1;

        /// <summary>He shows that he likes what he eats.</summary>
        public bool IsDelighted { get; private set; }

        /// <summary>
        /// How much he has gone, since the last call, of the way that was left to where he is about to be, from 0 to 1. Whoever shows
        /// him lets him go as much there.
        /// </summary>
        public float TakeStride()
        {
            float gone = 1 - left_;
            left_ = 1;
            return gone;
        }

        /// <summary>Does what there is to do; false when he has left.</summary>
        internal bool Process()
        {
            Calm();
            switch (Does)
            {
                case Doing.Looks:
                    return Look();
                case Doing.Comes:
                    Come(team_!);
                    return true;
                case Doing.Waits:
                    Wait(team_!);
                    return true;
                case Doing.Sits:
                    Sit(team_!);
                    return true;
                case Doing.Eats:
                    Eat(team_!);
                    return true;
                case Doing.Tells:
                    Tell(team_!);
                    return true;
                default:
                    return !Move(goalX_, goalY_);
            }
        }

        internal void Charge(int levels) => (aura_, auraTime_) = (Math.Min(aura_ + levels, AURA_MAX), AURA_TIME);

        private void Feel(int feeling) => (feelingIcon_, feelingTime_) = (feeling, FEELING_TIME);

        private void Calm()
        {
            if (aura_ > 0 && --auraTime_ < 0)
            {
                (aura_, auraTime_) = (aura_ - 1, AURA_TIME);
            }
            if (--feelingTime_ < 0)
            {
                feelingIcon_ = -1;
            }
        }

        /// <summary>Looks round now and then on his way across the floor.</summary>
        private bool Look()
        {
            lookTime_ = (lookTime_ + 1) % LOOK_EVERY;
            if (lookTime_ != 0 || FindStall() is not { } team)
            {
                return !Move(goalX_, goalY_);
            }
            (team_, opinion_) = (team, team.GetOpinion(Kind));
            Begin(Doing.Comes);
            if (opinion_.Like > 0 || opinion_.Match > 0)
            {
                Feel(opinion_.Like > 0 && opinion_.Match > 0 ? FEELING_LIKE_ALL : FEELING_LIKE);
            }
            return true;
        }

        private Team? FindStall()
        {
            for (int tries = parent_.team_.Count; tries > 0; tries--)
            {
                var team = parent_.team_[Lib.Random(parent_.team_.Count)];
                if (!team.IsLineMax() && Lib.Chance(team.guestComeRatio_))
                {
                    return team;
                }
            }
            return null;
        }

        /// <summary>Walks until he stands before the stall.</summary>
        private void Come(Team team)
        {
            if (!Floor.IsBefore(team, posX_))
            {
                Move(Floor.GetMiddle(team), posY_);
            }
            else if (team.IsLineMax())
            {
                Feel(FEELING_SAD);
                Leave();
            }
            else
            {
                team.Line.Add(this);
                BeTempted(team);
                Begin(Doing.Waits);
            }
        }

        /// <summary>Moves up in the line; the first takes the first free chair.</summary>
        private void Wait(Team team)
        {
            int place = team.Line.IndexOf(this), chair = Array.IndexOf(team.chair_, null);
            var (x, y) = Floor.GetPlaceInLine(team, place);
            if (Move(x, y) && place == 0 && chair >= 0)
            {
                team.Line.RemoveAt(0);
                team.chair_[chair] = this;
                chairIndex_ = chair;
                Begin(Doing.Sits);
                Sit(team);
            }
        }

        private void Sit(Team team)
        {
            var (x, y) = Floor.GetChair(team, chairIndex_);
            if (Move(x, y))
            {
                BeTempted(team);
                Begin(Doing.Eats);
                time_ = team.GetEatTime();
                opinion_ = new(Vary(opinion_.Points), Vary(opinion_.Like), Vary(opinion_.Match));
                points_ = opinion_.Points;
                if (IsSpecial)
                {
                    points_ += points_ * (250 + (opinion_.Like > 0 ? 125 : 0) + (opinion_.Match > 0 ? 125 : 0)) / 1000;
                }
            }
        }

        private static int Vary(int value) => Lib.GetRatioValue(value, 100, 120);

        private void Eat(Team team)
        {
            if (aura_ > 0 && time_ % 4 == 0)
            {
                int bonus = Lib.GetRand(aura_, 2 * aura_);
                team.point_ += bonus;
                parent_.Audience?.Tips(this, bonus);
            }
            time_--;
            if (!IsDelighted && time_ <= DELIGHT_TIME && (opinion_.Like > 0 || opinion_.Match > 0))
            {
                IsDelighted = true;
                parent_.Delight(this, team, opinion_.Like, opinion_.Match);
                Feel(FEELING_DELIGHT);
            }
            if (time_ < 0)
            {
                (Does, time_) = (Doing.Tells, 0);
                parent_.Audience?.Judges(this, points_);
            }
        }

        private void Tell(Team team)
        {
            if (++time_ == VERDICT_TIME)
            {
                team.point_ += points_;
                team.saleNum_++;
                team.chair_[chairIndex_] = null;
                Leave();
            }
        }

        private void Leave()
        {
            (team_, IsDelighted) = (null, false);
            Begin(Doing.Leaves);
        }

        private void Begin(Doing next) => (Does, left_) = (next, 1);

        /// <summary>A bowl that he likes may make him glow, and so may a stall with charisma.</summary>
        private void BeTempted(Team team)
        {
            int chance = (opinion_.Like > 0 ? 25 : 0) + (opinion_.Match > 0 ? 25 : 0) + Math.Min(team.GetCharisma() / 4, 250);
            if (Lib.Random(1000) < chance)
            {
                Charge(1);
            }
        }

        /// <summary>Goes a step towards a place; true when he already was there.</summary>
        private bool Move(float x, float y)
        {
            float dx = x - posX_, dy = y - posY_, way = MathF.Sqrt(dx * dx + dy * dy);
            if (way < 0.5f)
            {
                left_ = 0;
                return true;
            }
            float step = Math.Min(BASE_SPEED / way, 1);
            (posX_, posY_, left_) = (posX_ + dx * step, posY_ + dy * step, left_ * (1 - step));
            return false;
        }
    }
}
