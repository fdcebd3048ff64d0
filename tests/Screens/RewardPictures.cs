using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What the player gets, photographed.</summary>
public class RewardPictures
{
    private static readonly int[][] rewards =
    [
        Get.Money(12000), Get.Point(5), Get.Medal(3, 1), Get.Item(0, 2), Get.Store(1, 1), Get.Pattern(1), Get.StoreEquip(0, 3), Get.Bowl(1),
        Get.Mapchip(20, 1), Get.Soup(0, 2), Get.Noodles(0, 1), Get.Topping(0, 3), Get.Arrival_of_goods(1), Get.Add_master(0),
        Get.SugorokuCard(0, 1), Get.AvatarGet(1), Get.FesEvent(0, 1, 1, 1), Get.SideMenu(0, 2),
    ];

    [WindowFact]
    public void Rewards()
    {
        string language = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
        foreach (int[] reward in rewards)
        {
            Photograph(play, SubForm.CreateGetEvent(reward, false), $"{language}-reward-{reward[0]:00}");
        }
        foreach (var rank in AppData.GetInstance().rankList_.Where(rank => !rank.IsExtension() && rank.type_ is < Rank.TYPE_RECRUIT or Rank.TYPE_STRATEGY_CHARGE))
        {
            Photograph(play, SubForm.CreateGetRankBonus(rank.data_[0], 1), $"{language}-bonus-{rank.type_:00}");
        }
    }

    private static void Photograph(PlayedGame play, SubForm form, string name)
    {
        play.Open(form);
        play.Step(55);
        play.Photograph(name);
        for (int i = 0; i < 20 && play.Top is SubForm; i++)
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        Assert.IsType<TitleForm>(play.Top);
    }
}
