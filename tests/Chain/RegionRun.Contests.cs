using data;
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Rallies, rivals and roads: where he has a bowl that may win.</summary>
internal sealed partial class RegionRun
{
    private const int RALLY_STEPS = 1000;

    /// <summary>Of the grades that a bowl is promised before a contest: with less he stays at home and cooks.</summary>
    private const int PROMISING = 2;

    /// <summary>After half a year without winning a rally he tries it with any chance.</summary>
    private const int DARING = 1, HALF_YEAR = 6;

    /// <summary>So small a part of his purse is worth a try.</summary>
    private const int TRIFLE = 8;

    private static readonly int[] drivesWith_ = [Card.TYPE_POINT_MUL, Card.TYPE_OFFER_MUL, Card.TYPE_DICE_3, Card.TYPE_DICE_2];

    /// <summary>When a rally came up, or was lost last.</summary>
    private readonly Dictionary<RallyData, int> waitsSince_ = [];

    /// <summary>Enters the first rally that isn't won yet and for which he has a bowl.</summary>
    private void HoldRally()
    {
        foreach (var rally in Hub.rallyList_.Where(rally => rally.IsListUp() && !rally.IsWin() && rally.gradeRank_ <= Player.gradeRankIndex_).ToList())
        {
            waitsSince_.TryAdd(rally, months_);
            if (Player.GetStamina() >= rally.GetStamina() && Hold(rally, months_ - waitsSince_[rally] < HALF_YEAR ? PROMISING : DARING))
            {
                waitsSince_[rally] = months_;
                return;
            }
        }
    }

    /// <summary>Challenges the first rival in the town whom he can beat.</summary>
    private void FightRival()
    {
        foreach (var shop in Player.museumShopMap_.stores_.Where(store => store.IsEnemyStore() && !store.IsClosed).ToList())
        {
            var rival = shop.Rival.GetModel();
            int beaten = rival.killNum_, stake = rival.GetBattleCost();
            if ((Does(Renounced.Rivals) || rival.super_ == 0) && Player.GetMoney() / 2 > stake && RallyData.CreateBattle(shop) is { } battle
                && Hold(battle, Player.GetMoney() / TRIFLE > stake ? DARING : PROMISING))
            {
                diary_.TellBattle(rival, rival.killNum_ > beaten);
                return;
            }
        }
    }

    /// <summary>Competes with the bowl that has the best chances, if they are good enough.</summary>
    private bool Hold(RallyData rally, int grade = PROMISING)
    {
        if (!FindTeam())
        {
            return false;
        }
        var entry = new RallyEntry(rally);
        var best = entry.RankBowls()[0];
        if (best.Forecast.Grade < grade)
        {
            if (months_ % MONTHS == 0)
            {
                Regret(rally.name_, best.Entry.Recipe, best.Forecast);
            }
            return false;
        }
        entry.Bowl = best.Entry.Recipe;
        diary_.Tell($"for {rally.name_}, bowl {made_.IndexOf(entry.Bowl) + 1} of {made_.Count}: {entry.Bowl.GetTaste(false)} + {entry.Bowl.GetCharm(false)}, {best.Forecast.Score} %, {entry.Bowl.GetDifficult()} hard for a cook of {Player.waitingRoom_.Max(Skill)}");
        RallyScreen.Hold(rally);
        for (int i = 0; i < RALLY_STEPS && play_.Top != Hub.frmGame_ && play_.Top is not SubForm { type_: SubForm.TYPE_RANK_UP_BONUS }; i++)
        {
            // Who has lost isn't asked to try again at once.
            play_.Tap(play_.Top is SubForm { type_: SubForm.TYPE_RALLY } ? Key.Enter : i % 4 == 3 ? Key.Escape : Key.Enter);
            play_.Step(20);
            Compete(20 / PACE);
        }
        owner_.Leave();
        return true;
    }

    /// <summary>Tells what the best bowl lacks. One that is too hard for the cook is worth a quarter.</summary>
    private void Regret(string contest, RamenRecipe bowl, Forecast forecast) => diary_.Tell($"no bowl for {contest}: the best one has {bowl.GetTaste(false)} + {bowl.GetCharm(false)}, outlook {forecast.Grade} of 3, {forecast.Score} %"
        + (Player.waitingRoom_.Max(Skill) is var skill && skill < bowl.GetDifficult() ? $", too hard for the cook: {bowl.GetDifficult()} of {skill}" : ""));

    /// <summary>Drives the next road to its end.</summary>
    private void DriveRoad()
    {
        var board = Region.sugoroku_.FirstOrDefault(board => board.find_ == 0 && board.clear_ != 0);
        if (board == null || Player.sugoroku_ != null || Player.GetStamina() < board.stamina_ || !FindTeam())
        {
            return;
        }
        var bowls = new BoardEntry(board).RankBowls();
        if (bowls[0].Forecast.Grade < PROMISING)
        {
            if (months_ % MONTHS == 0)
            {
                Regret(board.name_, bowls[0].Entry.Recipe, bowls[0].Forecast);
            }
            return;
        }
        Player.GetEventRecipe()[Clerk.EVENT_SUGOROKU] = bowls[0].Entry.Recipe;
        FitOutTruck();
        Sugoroku.Start(board);
        for (int i = 0; i < 20_000 && Player.sugoroku_ != null; i++)
        {
            Compete(Player.sugoroku_.IsChoosing ? TURN_OF_ROAD : 0);
            Move(Player.sugoroku_);
            Player.sugoroku_.SkipTurn();
            play_.Step();
            owner_.Answer();
        }
        if (board.clear_ != 0)
        {
            diary_.Tell($"road lost: {board.name_}");
        }
    }

    /// <summary>Plays what sells more, and throws.</summary>
    private static void Move(Sugoroku drive)
    {
        var truck = drive.PlayersCar;
        var card = drive.IsChoosing ? Array.Find(Hub.cardList_, card => card.find_ == 0 && drivesWith_.Contains(card.type_) && truck.GetObjection(card) == null) : null;
        if (card == null)
        {
            drive.Throw();
            return;
        }
        drive.Play(card);
    }

    /// <summary>The dearest part of each kind that the player can pay.</summary>
    private static void FitOutTruck()
    {
        for (int kind = 0; kind < CarParts.TYPE_LIST.Length; kind++)
        {
            var best = Hub.carPartsList_.Where(part => part.type_ == kind && (part.find_ == 0 || part.isCustom() && part.cost_ < Player.GetMoney() / 4)).MaxBy(part => part.cost_);
            if (best.find_ != 0)
            {
                best.find_ = 0;
                Player.AddMoney(Player.MONEY_TYPE_OTHER, -best.cost_);
            }
            Player.carData_.setModel(best);
        }
    }
}
