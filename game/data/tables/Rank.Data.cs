/*
 * Keeps the player's progress on one step of an upgrade and answers what it costs, what it opens
 * and whether it can be bought. The fixed numbers stay in the parent: its type decides whether
 * line_ points into extension_, store_ or level_. IsLineup first asks IsFeatureOpen whether the
 * game has come far enough, then compares rank and purchases. Rank.NewGame creates the steps and
 * sets parent_ and line_, which nearly all methods here rely on.
 */
namespace data;

public partial class Rank
{
    /// <summary>A step of an upgrade.</summary>
    public class Data
    {
        public Rank parent_ = null!;
        /// <summary>
        /// While new_ is 0 and the step is offered, Rank.IsMenuNew reports it. Transfer doesn't
        /// save newDelete_.
        /// </summary>
        public sbyte new_, newDelete_ = 1;

        /// <summary>Which row of the upgrade it is. The one step that opens grounds goes on to the next row with every purchase, and past the last.</summary>
        public int line_;

        /// <summary>How often it was bought.</summary>
        public int getNum_;

        /// <summary>Whether it is offered now.</summary>
        public bool IsLineup()
        {
            int rank = apdat_.player_.GetStaminaRank();
            // The length check comes first because line_ may stand past the last row of
            // extension_. From TYPE_RECRUIT to TYPE_STAMINA_UP a step waits until the one before
            // it was bought. A level_ row {5, 20, 3} is offered from rank 5 until it was bought 3
            // times.
            return IsFeatureOpen() && parent_.type_ switch
            {
                TYPE_EXTENSION or TYPE_ROAD_UPGRADE => Lib.CheckLength(parent_.extension_, line_) && rank >= parent_.extension_[line_][0],
                TYPE_STORE_ADD => rank >= parent_.store_[line_][0] && getNum_ == 0,
                >= TYPE_RECRUIT and <= TYPE_STAMINA_UP when line_ > 0 && parent_.data_[line_ - 1].getNum_ == 0 => false,
                _ => rank >= parent_.level_[line_][0] && parent_.level_[line_][2] > getNum_,
            };
        }

        public string GetName() => parent_.data_.Length < 2 ? parent_.name_ : $"{MyFormBase.LT(parent_.name_)}{(MyFormBase.Jp() ? "" : " ")}{line_ + 1}";

        public string GetExplain() => parent_.GetExplain();

        public int GetTypeA() => parent_.type_;

        public bool IsMuseum() => parent_.type_ is >= TYPE_EXTENSION and <= TYPE_ROAD_UPGRADE;

        public bool IsCook() => parent_.type_ is >= TYPE_THICK_LIMIT_UP and <= TYPE_SOUP_MATERIAL_UP;

        public StoreData? GetStoreData() => parent_.type_ == TYPE_STORE_ADD ? apdat_.storeDataList_[parent_.store_[line_][1]] : null;

        /// <summary>
        /// Needs line_ inside extension_, which PassOpenGrounds tests before it calls this.
        /// </summary>
        public HideArea? GetHideArea() => parent_.IsExtension() ? apdat_.hideArea_.At(parent_.extension_[line_][1]) : null;

        public int GetAfterEventIndex() => parent_.IsExtension() ? parent_.extension_[line_][3] : -1;

        /// <summary>
        /// The other methods take 0 to mean that the step is paid in points.
        /// </summary>
        public int GetMoneyCost() =>
            parent_.IsExtension() ? parent_.extension_[line_][2] : parent_.type_ == TYPE_STORE_ADD ? parent_.store_[line_][2] : 0;

        /// <summary>In points, or for what costs money in money.</summary>
        public int GetPointCost() => parent_.IsExtension() || parent_.type_ == TYPE_STORE_ADD ? GetMoneyCost() : parent_.level_[line_][1];

        /// <summary>The same can be had several times.</summary>
        public bool IsRepeated => GetMoneyCost() == 0 && parent_.level_[line_][2] > 1;

        /// <summary>
        /// What costs money counts as a single piece; otherwise a limit of 3 with 1 bought leaves
        /// 2.
        /// </summary>
        public int GetRestNum() => GetMoneyCost() > 0 ? 1 : parent_.level_[line_][2] - getNum_;

        internal void Transfer(SaveStream save)
        {
            // Loading and saving share this order, so changing it makes existing saves unreadable.
            save.Value(ref new_);
            save.Value(ref line_);
            save.Value(ref getNum_);
        }

        /// <summary>
        /// A building is offered only until it is at hand, and one that isn't in the list counts as
        /// not at hand.
        /// </summary>
        private bool IsFeatureOpen() => parent_.type_ switch
        {
            TYPE_STRATEGY_UP => apdat_.player_.CheckEventFlag(Player.FLAG_RALLY_OPEN),
            TYPE_INVEST_UP => Array.Exists(apdat_.investBuildList_, invest => invest?.find_ == 0),
            TYPE_MAP_CHIP => apdat_.chipModelList_.At(parent_.mapchip_) is not { IsAtHand: true },
            _ when IsCook() => apdat_.player_.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE),
            _ when IsMuseum() => apdat_.player_.HasTown,
            _ => true,
        };
    }
}
