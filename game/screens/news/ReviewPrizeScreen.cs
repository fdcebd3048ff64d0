namespace form;

/// <summary>Hands over the prize of an exam that was passed, and goes on with what follows. It shows nothing itself.</summary>
internal sealed class ReviewPrizeScreen(Review review) : Screen(SubForm.TYPE_GET_REVIEW_PRIZE)
{
    private bool isGiven_;

    protected override void Update()
    {
        if (!isGiven_)
        {
            isGiven_ = true;
            Hub.PlayFanfare(RESSND_SE_YOROKOBI);
            int value = review.prize_[1];
            int[]? prize = review.prize_[0] switch
            {
                Review.PRIZE_MONEY => Get.Money(value),
                Review.PRIZE_POINT => Get.Point(value),
                Review.PRIZE_ADD_ITEM => Get.Arrival_of_goods(value),
                Review.PRIZE_ADD_MASTER => Get.Add_master(value),
                Review.PRIZE_MAPCHIP => Get.Mapchip(value, 1),
                _ => null,
            };
            if (prize != null)
            {
                Show(new RewardScreen(new GivenReward(prize)));
            }
            return;
        }
        Close();
        Hub.eventList_.At(review.getPrizeEvent_)?.ExeEvent();
    }
}
