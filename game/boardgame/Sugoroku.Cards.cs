namespace game;

/// <summary>What the cards do, and which of them other trucks play.</summary>
public partial class Sugoroku
{
    private const int PLAY_COMES_FRAMES = 6, PLAY_STANDS_FRAMES = 18, PLAY_GOES_FRAMES = 6;

    private Then UseCard(CardPlay play)
    {
        var card = apdat_.cardList_[play.Card];
        ref int frame = ref play.Frame;
        switch (play.Step)
        {
            case 0:
                var car = getCurrentCar();
                car.cardUseCount_ = Math.Max(car.cardUseCount_ - (card.type_ == Card.TYPE_CARD_ADD ? 0 : 1), 0);
                InsertCommandDefCamera();
                break;
            case CardPlay.COMES when Passed(ref frame, PLAY_COMES_FRAMES):
            case CardPlay.STANDS when Passed(ref frame, PLAY_STANDS_FRAMES):
            case CardPlay.GOES when Passed(ref frame, PLAY_GOES_FRAMES):
                break;
            case CardPlay.WORKS:
                Apply(card);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        play.Step++;
        return Then.Wait;
    }

    private void Apply(Card card)
    {
        switch (card.type_)
        {
            case Card.TYPE_DICE_2 or Card.TYPE_DICE_3:
                AddCommandDefCamera();
                AddCommandThrowDice(card.type_ == Card.TYPE_DICE_2 ? 2 : 3);
                return;
            case Card.TYPE_STOP:
                AddCommandStopEvent();
                AddCommandTownPassing();
                AddCommandTurnEnd();
                return;
            case Card.TYPE_X_FORWARD:
                AddCommandMoveOn(card.effect_);
                return;
            case Card.TYPE_ADD_TURN: AddCommandCharge(CHARGE_TURN, card.effect_); break;
            case Card.TYPE_POINT_MUL: AddCommandGrantBonus(0, Car.BONUS_MOVE); break;
            case Card.TYPE_OFFER_MUL: AddCommandGrantBonus(1, Car.BONUS_MOVE); break;
            case Card.TYPE_STOCK_FULL: AddCommandCharge(CHARGE_STOCK, 0); break;
            case Card.TYPE_REFUELING: AddCommandCharge(CHARGE_TANK, 0); break;
            case Card.TYPE_GROW: AddCommandGrow(); break;
            case Card.TYPE_CARD_ADD: getCurrentCar().cardUseCount_ += card.effect_; break;
        }
        AddCommandThink(0);
    }

    /// <summary>In some town on the squares ahead the truck can still gain a branch shop, or a larger one.</summary>
    public bool CanGrowTowns(Car car) =>
        car.GetNextChips(map_, TownGrowth.SQUARES).Exists(square => square.IsTown && !square.InvestBuildActive() && square.HasRoomFor(car));

    /// <summary>Goes over the squares ahead, one after the other, and opens or enlarges branch shops.</summary>
    private Then GrowTowns(TownGrowth growth)
    {
        if (growth.Step == 1)
        {
            if (--growth.Frame < 0)
            {
                growth.Step = 0;
                growth.Place++;
            }
            return Then.Wait;
        }
        var car = getCurrentCar();
        var ahead = car.GetNextChips(map_, TownGrowth.SQUARES);
        if (growth.Place >= ahead.Count)
        {
            return Then.Finish;
        }
        var town = ahead[growth.Place];
        bool isOther = town.IsBranchOfOther(car);
        if (town.IsTown && !town.InvestBuildActive() && town.OpenBranch(car))
        {
            (growth.Step, growth.Frame, growth.WasTaken) = (1, SHORT, isOther ? 1 : 0);
        }
        else
        {
            growth.Place++;
        }
        return Then.Wait;
    }
}
