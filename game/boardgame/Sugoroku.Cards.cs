namespace game;

/// <summary>What the cards do, and which of them other trucks play.</summary>
public partial class Sugoroku
{
    /// <summary>The numbers of a played card: which one, its step, and frames. The card comes, stands and goes in between.</summary>
    public const int PLAY_CARD = 1, PLAY_STEP = 2, PLAY_FRAME = 3, PLAY_COMES = 1, PLAY_STANDS = 2, PLAY_GOES = 3, PLAY_WORKS = 4;

    public const int PLAY_COMES_FRAMES = 6, PLAY_STANDS_FRAMES = 18, PLAY_GOES_FRAMES = 6;

    /// <summary>The numbers of growth: its step, frames, how many squares ahead, and what happened there.</summary>
    public const int GROW_STEP = 1, GROW_FRAME = 2, GROW_PLACE = 3, GROW_OUTCOME = 4;

    public const int GROW_SQUARES = 6;

    private Then UseCard(int[] command)
    {
        var card = apdat_.cardList_[command[PLAY_CARD]];
        ref int frame = ref command[PLAY_FRAME];
        switch (command[PLAY_STEP])
        {
            case 0:
                var car = getCurrentCar();
                car.cardUseCount_ = Math.Max(car.cardUseCount_ - (card.type_ == Card.TYPE_CARD_ADD ? 0 : 1), 0);
                InsertCommandDefCamera();
                break;
            case PLAY_COMES when Passed(ref frame, PLAY_COMES_FRAMES):
            case PLAY_STANDS when Passed(ref frame, PLAY_STANDS_FRAMES):
            case PLAY_GOES when Passed(ref frame, PLAY_GOES_FRAMES):
                break;
            case PLAY_WORKS:
                Apply(card);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        command[PLAY_STEP]++;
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

    /// <summary>Goes over the squares ahead, one after the other, and opens or enlarges branch shops.</summary>
    private Then GrowTowns(int[] command)
    {
        if (command[GROW_STEP] == 1)
        {
            if (--command[GROW_FRAME] < 0)
            {
                command[GROW_STEP] = 0;
                command[GROW_PLACE]++;
            }
            return Then.Wait;
        }
        var car = getCurrentCar();
        var ahead = car.GetNextChips(map_, GROW_SQUARES);
        if (command[GROW_PLACE] >= ahead.Count)
        {
            return Then.Finish;
        }
        var town = ahead[command[GROW_PLACE]];
        bool isOther = town.IsBranchOfOther(car);
        if (town.IsTown && !town.InvestBuildActive() && town.OpenBranch(car))
        {
            (command[GROW_STEP], command[GROW_FRAME], command[GROW_OUTCOME]) = (1, SHORT, isOther ? 1 : 0);
        }
        else
        {
            command[GROW_PLACE]++;
        }
        return Then.Wait;
    }
}
