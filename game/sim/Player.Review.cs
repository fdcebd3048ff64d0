namespace game;

/// <summary>
/// A visit of critics: they eat in one shop in town, and their meals have to gather enough points.
/// Nothing invites them yet; <see cref="InitReviewState"/> with a review would.
/// </summary>
public partial class Player
{
    private const int REVIEW_STATE_START = 0;
    private const int REVIEW_STATE_JUDGE = 1;
    private const int REVIEW_STATE_CLEAR = 2;
    private const int REVIEW_STATE_FAILED = 3;

    /// <summary>Steps between two critics who set out.</summary>
    private const int CRITIC_DELAY = 5;

    private int reviewEntryIndex_ = -1;
    private int reviewState_;
    private int reviewPoint_;

    /// <summary>Begins a review, or ends it with -1.</summary>
    public void InitReviewState(int id) => (reviewEntryIndex_, reviewState_, reviewPoint_) = (id, REVIEW_STATE_START, 0);

    /// <summary>A critic has rated a bowl.</summary>
    public void AddReviewPoint(int add) => reviewPoint_ += add;

    /// <summary>The review under way, or null.</summary>
    public Review? GetEntryReview() => Lib.CheckLength(Hub.reviewList_, reviewEntryIndex_) ? Hub.reviewList_[reviewEntryIndex_] : null;

    /// <summary>The critics are expected, and the shops get ready.</summary>
    public bool IsReviewStart() => GetEntryReview() != null && reviewState_ == REVIEW_STATE_START;

    /// <summary>One step of the review.</summary>
    public void ProReview(GameForm form)
    {
        if (GetEntryReview() is not { } review)
        {
            return;
        }
        switch (reviewState_)
        {
            case REVIEW_STATE_START when !Hub.IsNightTime():
                InviteCritics(review);
                break;
            case REVIEW_STATE_JUDGE when !Hub.humans_[AppData.HUMAN_CUSTOMER].Any(human => ((HumanCustomer)human).reviewer_ == 0):
                reviewState_ = reviewPoint_ >= review.GetClearPoint() ? REVIEW_STATE_CLEAR : REVIEW_STATE_FAILED;
                break;
            case REVIEW_STATE_CLEAR:
                review.clear_ = 0;
                Hub.StartEvent(FixEvent.EV_REVIEW_CLEAR);
                form.Push(new ReviewPrizeScreen(review));
                InitReviewState(-1);
                break;
            case REVIEW_STATE_FAILED:
                Hub.StartEvent(FixEvent.EV_REVIEW_FAILED);
                InitReviewState(-1);
                break;
        }
    }

    /// <summary>Sends the critics out as soon as the shops have nothing left to do and all pots are full.</summary>
    private void InviteCritics(Review review)
    {
        var ready = museumShopMap_.stores_.Where(store => store.IsEntryReviewShop()).ToArray();
        if (ready.Length == 0)
        {
            reviewState_ = REVIEW_STATE_FAILED;
        }
        else if (!ready.Any(IsBusy) && museumShopMap_.GetEnableStores().FirstOrDefault(store => !store.IsEnemyStore()) is { } shop)
        {
            reviewState_ = REVIEW_STATE_JUDGE;
            SendCritics(review, shop);
        }
    }

    private static bool IsBusy(StoreInfo store) =>
        !store.order_.IsEmpty() || !store.IsSoupFullMax() || store.clerk_.Any(clerk => !clerk.order_.IsEmpty());

    private void SendCritics(Review review, StoreInfo shop)
    {
        var start = RandomAppearCell(museumShopMap_);
        for (int i = 0; i < review.peopleNum_; i++)
        {
            var critic = AppearCustomer(museumShopMap_, start, review.GetGuest());
            critic.reviewer_ = 0;
            critic.GoStore(shop, i * CRITIC_DELAY);
        }
    }

    private void TransferReview(SaveStream save)
    {
        save.Value(ref reviewEntryIndex_);
        save.Value(ref reviewState_);
        save.Value(ref reviewPoint_);
        save.Spare(0);
        save.Spare(0);
    }
}
