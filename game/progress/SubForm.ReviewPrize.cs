/*
 * Turns the kind and value in review_.prize_ into a reward array and works in two steps kept in
 * processStep_: the first update pushes the form that shows the reward, the next closes this one
 * and runs the event at getPrizeEvent_.
 */
namespace form;

/// <summary>Hands over the prize of an exam that was passed. It shows nothing itself.</summary>
public partial class SubForm
{
    internal static readonly Screen reviewPrizeScreen_ = new Screen<SubForm>(TYPE_GET_REVIEW_PRIZE) { Update = form => form.ProGetReviewPrize() };

    private bool ProGetReviewPrize()
    {
        formMan_.DrawAllForms();
        if (processStep_ == 0)
        {
            // Set at once, so that the prize is pushed a single time.
            processStep_ = 1;
            int value = review_.prize_[1];
            int[] prize = review_.prize_[0] switch
            {
                Review.PRIZE_MONEY => Get.Money(value),
                Review.PRIZE_POINT => Get.Point(value),
                Review.PRIZE_ADD_ITEM => Get.Arrival_of_goods(value),
                Review.PRIZE_ADD_MASTER => Get.Add_master(value),
                Review.PRIZE_MAPCHIP => Get.Mapchip(value, 1),
                _ => null,
            };
            // A kind without a case pushes nothing, and the next update goes on to the event.
            if (prize != null)
            {
                Push(CreateGetEvent(prize, true));
            }
            return true;
        }
        Pop();
        apdat_.eventList_.At(review_.getPrizeEvent_)?.ExeEvent();
        return true;
    }
}
