using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Panels and lists of the kitchens, photographed.</summary>
public class KitchenPictures
{
    private static readonly string language_ = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";

    private PlayedGame play_;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    [WindowFact]
    public void PanelsAndLists()
    {
        using var play = Begin();
        var shop = Player.GetMainShopInfo();
        foreach (var place in Player.GetRegion().prefecture_)
        {
            Hub.prefectureList_[place].find_ = 0;
        }
        foreach (var guest in Hub.customerList_)
        {
            guest.find_ = 0;
        }
        for (int i = 0; i < 3; i++)
        {
            var noodles = new NoodlesRecipe { wheatIndex_ = i, brineIndex_ = -1, flavor_ = 20 + 9 * i, texture_ = 44 - 7 * i, thickType_ = 1 + i, shapeType_ = i };
            Player.noodlesRecipes_.Add(noodles);
            Player.AddNoodlesRecipeLog(noodles);
            var soup = new SoupRecipe(4) { materials_ = [i, i + 3, i + 5, -1] };
            soup.AddParam(i, 120);
            soup.AddParam(4 + i, 300);
            soup.color_[i + 1] = 70;
            soup.GetName();
            Player.soupRecipe_.Add(soup);
            Player.AddSoupRecipeLog(soup);
            var bowl = new RamenRecipe(noodles, soup);
            bowl.DecideName();
            shop.AddMenu(bowl);
        }
        See(SubForm.CreateMenuEdit(shop, false), "menu", "", "E", "DD", "E", "B", "D");
        See(SubForm.CreateRankBonus(true), "points", "", "1");
        ItemData.rankBonus_.SetNum(3);
        See(SubForm.CreateRankBonus(true), "rank", "", "1");
        See(SubForm.CreateRamenAnalysisEvent(shop.menu_, 0, 1), "analysis", "", "...", ".....", "EEEE", "....");
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        See(SubForm2.CreateClerkEventTypeList(Clerk.EVENT_FES, null), "team", "EEE", "E", "DDE", "E");
    }

    /// <summary>Opens a screen, presses keys and takes a picture after each group of them.</summary>
    private void See(SubForm form, string name, params string[] groups)
    {
        play_.Open(form);
        play_.Step(6);
        for (int i = 0; i < groups.Length; i++)
        {
            foreach (char key in groups[i])
            {
                if (key != '.')
                {
                    play_.Tap(key switch
                    {
                        'E' => Key.Enter, 'D' => Key.Down, 'U' => Key.Up, 'R' => Key.Right, 'B' => Key.Escape, '1' => Key.D1, 'S' => Key.LeftShift, _ => Key.Left,
                    });
                }
                play_.Step(key == '.' ? 10 : 4);
            }
            play_.Photograph($"{language_}-{name}{i}");
        }
        play_.EnterShop();
    }

    private PlayedGame Begin(bool window = false)
    {
        var play = play_ = new PlayedGame(language_, pictures: !window, window: window);
        play.WaitFor<TitleForm>();
        play.Step(20);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        foreach (var material in ((BaseDataExt[])Hub.noodlesMaterialList_).Concat(Hub.soupMaterialList_).Concat(Hub.toppingList_))
        {
            (material.find_, material.stockFlag_) = (0, 0);
            material.SetNum(material.id_ % 13 == 12 ? 0 : 20);
        }
        foreach (int dish in (int[])[Player.FLAG_RAMEN_TYPE_OIL, Player.FLAG_RAMEN_TYPE_TUKE, Player.FLAG_RAMEN_TYPE_HIYASHI, Player.FLAG_OPEN_S_N_CREATE])
        {
            Player.EventFlagOn(dish);
        }
        foreach (var story in Hub.eventList_.Where(story => story != null))
        {
            story.exeNum_ = 1; // No lesson comes in between.
        }
        play.EnterShop();
        return play;
    }
}
