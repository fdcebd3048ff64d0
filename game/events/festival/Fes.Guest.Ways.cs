namespace game;

public partial class Fes
{
    /// <summary>
    /// What a guest does: strolls past the stalls, stands in line, sits down, eats and goes. The first element of its script tells which, the
    /// others how far it is.
    /// </summary>
    public partial class Guest
    {
        public const int SCR_SEARCH_MOVE = 0, SCR_QUEUE_WAIT = 1, SCR_RETURN_HOME = 2, SCR_TO_CHAIR = 3, SCR_EAT = 4;

        /// <summary>Steps in which the points are shown.</summary>
        public const int TELL_TIME = 11;

        /// <summary>The places of a script: of one who strolls, waits, and eats.</summary>
        private const int STROLLED = 3, IN_LINE = 1, EATEN = 3, TIMER = 4, POINTS = 5;

        /// <summary>Where guests come in and leave, and how deep in the ground they stroll.</summary>
        private const int LEFT_EDGE = -50, RIGHT_EDGE = 214, LANE = 4;

        private const float BASE_SPEED = 2.23f;

        /// <summary>A passer-by looks at the stalls every so many steps, at so many of them.</summary>
        private const int LOOK_TIME = 20, LOOKS = 4;

        private const int EAT_TIME = 100, FEELING_TIME = 20;

        /// <summary>The seats before a stall.</summary>
        private static readonly int[] seats_ = [10, 31];

        private const int SEAT_DEPTH = 2;

        private static readonly int[] mouths_ = [RESBODY_SEB_EAT_2_UP, RESBODY_SEB_EAT_UP];

        private int[] Script => script_.Get(0);

        public int Does => Script[0];

        public Customer GetModel() => Hub.customerList_[id_];

        public Store? GetStore() => Lib.CheckLength(parent_.stores_, teamIndex_) ? parent_.stores_.Get(teamIndex_) : null;

        /// <summary>It has eaten up and tells what the bowl was worth to it.</summary>
        public bool TellsPoints => Does == SCR_EAT && Script[EATEN] == 2;

        public int Points => Script[POINTS];

        /// <summary>How long it has told its points.</summary>
        public int ToldTime => Script[TIMER];

        /// <summary>Comes in at one side, to leave at the other.</summary>
        public void Init()
        {
            int[] row = parent_.GetModel().guest_[Lib.Random(parent_.GetModel().guest_.Length)];
            (id_, spGuest_) = (row[0], (sbyte)row[1]);
            (x_, goalX_) = Lib.Random(2) == 0 ? (LEFT_EDGE, RIGHT_EDGE) : (RIGHT_EDGE, LEFT_EDGE);
            y_ = LANE;
            Begin([SCR_SEARCH_MOVE, goalX_, LANE, 0]);
        }

        /// <summary>Goes on by one step. False when it has left.</summary>
        public bool Process()
        {
            overwriteSeb_ = -1;
            feelingTime_ = Math.Max(feelingTime_ - 1, 0);
            feelingIcon_ = feelingTime_ == 0 ? -1 : feelingIcon_;
            bool stays = Does switch
            {
                SCR_SEARCH_MOVE => Stroll(),
                SCR_QUEUE_WAIT => Queue(),
                SCR_TO_CHAIR => SitDown(),
                SCR_EAT => Eat(),
                _ => !Move(goalX_, goalY_),
            };
            if (overwriteSeb_ < 0)
            {
                Turn();
            }
            (x_, y_, vx_, vy_) = (x_ + vx_, y_ + vy_, 0, 0);
            return stays;
        }

        /// <summary>Goes towards a place, twice as fast in a frenzy. True once it is there.</summary>
        public bool Move(float x, float y)
        {
            float dx = x - x_, dy = y - y_, way = dx * dx + dy * dy;
            if (way < 0.25f)
            {
                return true;
            }
            way = MathF.Sqrt(way);
            float step = Math.Min(parent_.IsFrenzy() ? 2 * BASE_SPEED : BASE_SPEED, way);
            (vx_, vy_) = (dx / way * step, dy / way * step);
            return false;
        }

        /// <summary>Gives up its place and goes.</summary>
        public void ReturnHome()
        {
            if (GetStore() is { } store && Lib.CheckLength(store.chair_, chairIndex_) && store.chair_[chairIndex_] == this)
            {
                store.chair_[chairIndex_] = null;
            }
            (teamIndex_, teamQueueIndex_, chairIndex_) = (-1, -1, -1);
            Begin([SCR_RETURN_HOME, 0]);
        }

        private void Begin(int[] script)
        {
            script_.Clear();
            script_.Add(script);
        }

        private bool Stroll()
        {
            Script[STROLLED] = (Script[STROLLED] + 1) % LOOK_TIME;
            for (int look = Script[STROLLED] == 0 ? LOOKS : 0; look > 0; look--)
            {
                var store = parent_.stores_.Get(Lib.Random(parent_.stores_.Size()));
                if (store.GetModel() != null && !store.IsLineMax() && Lib.Chance(store.guestComeRatio_))
                {
                    (teamIndex_, teamQueueIndex_) = (store.id_, -2);
                    Begin([SCR_QUEUE_WAIT, 0]);
                    return true;
                }
            }
            return !Move(Script[1], Script[2]);
        }

        private bool Queue()
        {
            if (GetStore() is not { } store)
            {
                ReturnHome();
            }
            else if (Script[IN_LINE] == 0)
            {
                JoinLine(store);
            }
            else if (MoveInLine(store) && teamQueueIndex_ <= 0 && Array.IndexOf(store.chair_, null) is >= 0 and var seat)
            {
                store.chair_[seat] = this;
                store.MoveUp(teamQueueIndex_);
                (teamQueueIndex_, chairIndex_) = (-1, seat);
                Begin([SCR_TO_CHAIR]);
                return SitDown();
            }
            return true;
        }

        /// <summary>Goes to the stall and to the end of its line, if there is still room.</summary>
        private void JoinLine(Store store)
        {
            if (x_ < store.GetX() || x_ > store.GetX() + Store.WIDTH)
            {
                Move(store.GetX() + Store.WIDTH / 2, y_);
            }
            else if (store.IsLineMax())
            {
                (feelingIcon_, feelingTime_) = (0, FEELING_TIME);
                ReturnHome();
            }
            else
            {
                teamQueueIndex_ = store.GetLineNum();
                Script[IN_LINE] = 1;
            }
        }

        /// <summary>Lines bend away from their stalls, each in its own way.</summary>
        private bool MoveInLine(Store store)
        {
            int head = store.GetX() + Store.WIDTH / 2, way = teamQueueIndex_ * 4096 / Store.LINE_MAX;
            return Move(Lib.Bezier(head, head + Store.WIDTH, head + 2 * Store.WIDTH, way), Lib.Bezier(10, 45 - 5 * store.id_, 40 - 10 * store.id_, way));
        }

        private bool SitDown()
        {
            if (GetStore() is not { } store || !Lib.CheckLength(seats_, chairIndex_))
            {
                ReturnHome();
                return true;
            }
            if (!Move(store.GetX() + seats_[chairIndex_], SEAT_DEPTH))
            {
                return true;
            }
            Begin([SCR_EAT, 0, 0, 0, 0, 0, 0, 0]);
            return Eat();
        }

        private bool Eat()
        {
            if (GetStore() is not { } store || store.GetRecipe() == null)
            {
                ReturnHome();
                return true;
            }
            int[] meal = Script;
            switch (meal[EATEN])
            {
                case 0:
                    int points = Lib.GetRatioValue(GetPoint(store), 100, 120);
                    (meal[1], meal[EATEN], meal[TIMER]) = (mouths_[Lib.Random(mouths_.Length)], 1, GetEatTime(store));
                    meal[POINTS] = spGuest_ == 0 ? points + points / 4 : points;
                    return true;
                case 1:
                    Chew(meal);
                    if (--meal[TIMER] < 0)
                    {
                        (meal[EATEN], meal[TIMER]) = (2, 1);
                    }
                    return true;
                default:
                    (overwriteSeb_, frame_) = (meal[1], 0);
                    if (++meal[TIMER] >= TELL_TIME)
                    {
                        Praise(store);
                    }
                    return true;
            }
        }

        private void Chew(int[] meal)
        {
            overwriteSeb_ = meal[1];
            frame_ = meal[2] = (meal[2] + 1) % Hub.resBody_.seb[overwriteSeb_].GetMaxFrame();
            if (frame_ == 0)
            {
                meal[1] = mouths_[Lib.Random(mouths_.Length)];
            }
        }

        /// <summary>The bowl counts for the stall, the festival and the frenzy.</summary>
        private void Praise(Store store)
        {
            parent_.addFrienzyPoint(GetFrenzyPoint(store));
            store.saleCount_++;
            parent_.score_.Add(Points);
            ReturnHome();
        }

        private int GetEatTime(Store store)
        {
            int time = parent_.IsFrenzy() ? EAT_TIME / 2 : EAT_TIME;
            return time - time * store.GetEventEffect()[RamenRecipe.POINT_EAT] / 100;
        }

        private int GetPoint(Store store)
        {
            int points = store.Grade(GetModel());
            return parent_.GetActiveFesData() is { } boost && boost.Suits(store.GetRecipe()) ? points * boost.mul_ / 10 : points;
        }

        private int GetFrenzyPoint(Store store) =>
            Boosted(store.GetRecipe() is { } bowl ? GetModel().GetLikePoint(parent_.GetModel(), bowl) : 0, parent_.GetActiveFesData(), FesEvent.TYPE_FRENZY);

        /// <summary>Looks where it goes.</summary>
        private void Turn()
        {
            if (vx_ * vx_ + vy_ * vy_ < 1)
            {
                frame_ = 0;
                return;
            }
            dir_ = (sbyte)(vy_ < 0 ? vx_ > 0 ? 0 : 3 : vx_ > 0 ? 1 : 2);
            seb_ = dir_;
            frame_ = (frame_ + 1) % Hub.resBody_.seb[seb_].GetMaxFrame();
        }
    }
}
