using data;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>The stars on a road's page compare bowls. So what they don't see mustn't decide: how many rivals there are, how they drive, and which cards they hold.</summary>
public sealed class RoadOddsTests : IDisposable
{
    private const int DRIVES = 40;

    private static readonly int[] sellsMore_ = [Card.TYPE_POINT_MUL, Card.TYPE_OFFER_MUL, Card.TYPE_DICE_3, Card.TYPE_DICE_2];

    private readonly World world = new(1);

    private AppData Hub => world.Hub;

    public void Dispose() => world.Dispose();

    /// <param name="power">What the rivals' bowls are worth; the player's has 100 points.</param>
    /// <param name="least">Of 100 drives on each road.</param>
    [Theory]
    [InlineData(125, 1, 10, 70)]
    [InlineData(95, 2, 35, 95)]
    [InlineData(70, 3, 70, 100)]
    public void AsManyStarsWinAsOftenOnEveryRoad(int power, int stars, int least, int most)
    {
        Hub.eventList_[FixEvent.EV_SUGOROKU_FIRST_START].exeNum_ = Hub.eventList_[FixEvent.EV_SUGOROKU_TURN_2].exeNum_ = 1;
        var bowl = world.Cook(0, 0, 0, 1);
        world.Player.waitingRoom_.Clear();
        world.Player.waitingRoom_.Add(new Clerk { param_ = [999, 999, 999], event_ = [1, 1, 0] });
        foreach (var road in Hub.sugorokuMapList_)
        {
            (road.ramenMainType_, road.ramenNThick_, road.ramenNShape_) = (bowl.mainType_, bowl.noodles_.thickType_, bowl.noodles_.shapeType_);
            (road.ramenSoup_, road.ramenJudgmentScore_, road.rivalPower_) = (bowl.soup_.GetFeatureIndex(), bowl.GetWorth(), power);
            Assert.Equal([stars, 100], road.Recommended(bowl, world.Player.waitingRoom_));
            FitOut(road, bowl);
            int won = Enumerable.Range(0, DRIVES).Count(_ => IsWon(road)) * 100 / DRIVES;
            Assert.True(won >= least && won <= most, $"{road.name_}: {won} of 100 drives are won, and the page shows {stars} of 3 stars");
        }
    }

    /// <summary>The best parts, and the tyres that bear most of the ground.</summary>
    private void FitOut(SugorokuMapModel road, RamenRecipe bowl)
    {
        var truck = world.Player.carData_;
        truck.recipe_ = bowl;
        for (int kind = 0; kind < CarParts.TYPE_LIST.Length; kind++)
        {
            truck.setModel(Hub.carPartsList_.Where(part => part.type_ == kind).MaxBy(part =>
                (road.terrin_.Select((hazard, ground) => hazard == 1 ? 0 : CarParts.GetResistance(part.tireDef_, ground, SugorokuParts.TERRIN_SNOW)).Sum(), part.cost_)));
        }
    }

    /// <summary>Drives to the end, with the cards that sell more as soon as they can be paid.</summary>
    private bool IsWon(SugorokuMapModel road)
    {
        foreach (var card in Hub.cardList_)
        {
            card.find_ = 0;
            card.num_.Set(0);
        }
        var game = world.Player.sugoroku_ = Sugoroku.CreateMap(road.id_);
        while (!game.IsOver)
        {
            var truck = game.PlayersCar;
            if (game.IsChoosing && Array.Find(Hub.cardList_, card => sellsMore_.Contains(card.type_) && truck.GetObjection(card) == null) is { } card)
            {
                game.Play(card);
            }
            else
            {
                game.Throw();
            }
            game.SkipTurn();
            game.Process();
        }
        return game.PlayersCar.rank_ == 0;
    }
}
