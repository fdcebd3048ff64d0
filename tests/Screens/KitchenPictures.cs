using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Noodles, soups and bowls made step by step, photographed.</summary>
public class KitchenPictures
{
    private const int FRAMES = 4000;

    /// <summary>Two will do for a test; whoever wants pictures gets ten.</summary>
    private static readonly int bowls_ = PlayedGame.PicturesFolder == null ? 2 : 10;

    private static readonly string language_ = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";

    private PlayedGame play_;
    private string bowl_;
    private int picture_;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private SubForm Top => play_.Top as SubForm;

    /// <summary>Every second bowl is made with the mouse, the others with keys.</summary>
    [WindowFact]
    public void Bowls()
    {
        using var play = Begin(window: true);
        Hub.save_.ints[AppData.SAVEI_EFFECT_SKIP] = 0;
        Player.state_[Player.STATE_TOPPING].Set(6);
        for (int i = 0; i < bowls_; i++)
        {
            picture_ = 0;
            Player.UseStamina(-Player.GetStaminaMax());
            bowl_ = $"{language_}-bowl{i}";
            MakeNoodles(i);
            MakeSoup(i);
            Cook(i);
        }
        Assert.Equal(bowls_, Player.ramenRecipe_.Select(bowl => bowl.name_).Distinct().Count());
    }

    private void MakeNoodles(int i)
    {
        Enter(SubForm.TYPE_COOK_NOODLES_2);
        int made = Player.noodlesRecipes_.Size();
        Choose(178, 100, Key.Enter);
        Move(Key.Right, i % 5);
        Take();
        play_.Tap(Key.Enter);
        Wait(8);
        Choose(178, 145, Key.Down, Key.Enter);
        Move(Key.Down, 1);
        Move(Key.Right, i % 4);
        Take();
        play_.Tap(Key.Enter);
        Wait(8);
        Choose(178, 190, Key.Down, Key.Enter);
        GoOn(() => Player.noodlesRecipes_.Size() > made);
    }

    private void MakeSoup(int i)
    {
        Enter(SubForm.TYPE_COOK_SOUP_2);
        int made = Player.soupRecipe_.Size();
        Wait(4);
        for (int j = 0; j < SubForm.GetCookSoupMax(); j++)
        {
            var kitchen = Top;
            Move(Key.Down, (i + j) % 3);
            Move(Key.Right, (i + 2 * j) % 3);
            play_.Tap(Key.Enter);
            Wait(8);
            Take();
            GoOn(() => kitchen.rightSoftLabelCode_ == AppData.SOFT_COMP || Player.soupRecipe_.Size() > made);
        }
        GoOn(() => Player.soupRecipe_.Size() > made);
    }

    private void Cook(int i)
    {
        Enter(SubForm.TYPE_COOK_RAMEN_2);
        int made = Player.ramenRecipe_.Size();
        Wait(4);
        Move(Key.Down, i % 4);
        Take();
        play_.Tap(Key.Enter);
        Wait(6);
        Move(Key.Left, 1);
        Move(Key.Down, 1);
        Move(Key.Left, 1);
        Take();
        Choose(120, 250, Key.Down, Key.Enter);
        GoOn(() => Player.ramenRecipe_.Size() > made);
        GoOn(() => Top is { type_: SubForm.TYPE_EDIT_TOPPING_2 });
        for (int j = 0; j < 3 + i % 4; j++)
        {
            Lay((5 * i + 3 * j) % 14, 62 + 24 * (j % 5), 118 + 14 * (j * 2 % 5), i % 2 == 0);
        }
        Take();
        play_.Tap(Key.LeftShift);
        Wait(8);
        Take();
        play_.Tap(Key.LeftShift);
        Wait(6);
        play_.Tap(Key.RightShift);
        Wait(8);
        Take();
        GoOn(() => play_.Top is GameForm, Key.RightShift);
    }

    /// <summary>Drags a topping from the shelf to a place of the bowl, or leads it there with keys.</summary>
    private void Lay(int topping, int x, int y, bool mouse)
    {
        var editor = Top;
        if (mouse && topping < 10)
        {
            int fromX = topping / 2 * 47 + 26, fromY = 226 + topping % 2 * 47;
            editor.select_ = 0;
            editor.ResetSlipCameraValue();
            Wait(3);
            play_.Press(fromX, fromY);
            for (int k = 1; k <= 6; k++)
            {
                play_.MoveTo(fromX + (x - fromX) * k / 6, fromY + (y - fromY) * k / 6);
            }
            play_.LetGo();
        }
        else
        {
            editor.select_ = topping;
            Wait(2);
            play_.Tap(Key.Enter);
            Wait(4);
            for (int k = 0; k < Math.Abs(x - 120) / 4; k++)
            {
                play_.Tap(x < 120 ? Key.Left : Key.Right);
            }
        }
        Wait(3);
        if (editor.processStep_ == 2)
        {
            play_.Tap(Key.Enter);
        }
        GoOn(() => editor.processStep_ == 1);
    }

    /// <summary>Opens a kitchen and listens to whoever greets there.</summary>
    private void Enter(int kitchen)
    {
        play_.Open(new CreateForm(kitchen));
        do
        {
            Wait(8);
            if (Top.type_ == SubForm.TYPE_TALK)
            {
                play_.Tap(Key.Enter);
            }
        }
        while (Top.type_ != kitchen);
        Wait(4);
    }

    private void Wait(int frames) => play_.Step(frames);

    private void Move(Key key, int times)
    {
        for (; times > 0; times--)
        {
            play_.Tap(key);
            Wait(2);
        }
    }

    /// <summary>Clicks on something, or goes there with keys in every second bowl.</summary>
    private void Choose(int x, int y, params Key[] keys)
    {
        Wait(4);
        if (picture_ % 2 == 0)
        {
            play_.Tap(x, y);
            Wait(2);
            play_.Tap(x, y);
        }
        else
        {
            Array.ForEach(keys, key => Move(key, 1));
        }
        Wait(8);
        Take();
    }

    private void Take() => play_.Photograph($"{bowl_}-{picture_++:00}");

    /// <summary>Plays on, confirms whatever asks for it, and takes a picture now and then.</summary>
    private void GoOn(Func<bool> until, Key key = Key.Enter)
    {
        for (int frame = 1; !until(); frame++)
        {
            Assert.True(frame < FRAMES, $"{play_.Top} goes on and on.");
            play_.Pass(1);
            if (frame % 12 == 0 && Top is not CreateForm { type_: SubForm.TYPE_COOK_SOUP_2 or SubForm.TYPE_COOK_NOODLES_2 })
            {
                play_.Tap(Top?.type_ switch { SubForm.TYPE_RA_MEN_DETAIL_2 => key, SubForm.TYPE_RANK_UP_BONUS => Key.Escape, _ => Key.Enter });
            }
            if (frame % 120 == 60)
            {
                Wait(1);
                Take();
            }
        }
        Wait(4);
    }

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
        See(new CreateForm(SubForm.TYPE_COOK_SOUP_2), "soup", "E.......", "1", "D", "UE", "E");
        See(new CreateForm(SubForm.TYPE_COOK_NOODLES_2), "noodles", "1", "E", "E");
        See(new CreateForm(SubForm.TYPE_COOK_RAMEN_2), "ramen", "E", "E", "S", "S", "S", "L", "BDE", "S", "S", "S");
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
