using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Whole bowls, from the flour to the last topping, made by keys alone and by mouse alone.</summary>
public sealed class CookingPlayTests : IDisposable
{
    private const int FRAMES = 6000;

    /// <summary>Buttons that lead on where the keys at the foot don't.</summary>
    private static readonly string[] buttons_ = ["製麺開始", "次へ", "残す", "了解"];

    private PlayedGame play;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private SubForm Top => play.Top as SubForm;

    public void Dispose() => play.Dispose();

    /// <summary>The first lesson asks for nothing that isn't to be seen.</summary>
    [Theory]
    [InlineData("ja", false, 240)]
    [InlineData("ja", true, 640)]
    [InlineData("en", true, 240)]
    [InlineData("en", false, 640)]
    public void TheFirstLessonIsPlayed(string language, bool mouse, int width)
    {
        Begin(language, width, lessons: true);
        play.Open(new LessonScreen());
        bool listsSoups = false;
        GoOn(mouse, () =>
        {
            listsSoups |= play.Top is SubForm { Screen: BowlScreen } && play.Texts.Any(line => line.Text == MyFormBase.LT(Hub.instantSoupList_[0].name_));
            return Player.GetMainShopInfo().IsSetMenu() && play.Top is not SubForm;
        });
        Assert.Equal((true, 1), (listsSoups, Player.GetMainShopInfo().menu_.Size()));
    }

    [Fact]
    public void WhoeverThrowsTheNoodlesOfTheLessonAwayHearsHowABowlIsSoldAndLaterHowSoupIsMade()
    {
        Begin("ja", 640, lessons: true);
        play.Open(new LessonScreen(isFirst: false));
        GoOn(false, () => play.Sees("破棄"));
        play.TapOn("破棄");
        play.Settle();
        play.TapOn("破棄");
        GoOn(false, () => Hub.CheckEvent(FixEvent.EV_HOMEMADE_RAMEN));
        Assert.False(Hub.CheckEvent(FixEvent.EV_COOK_SOUP_TUTORIAL));
        play.Open(new SoupScreen());
        play.WaitUntil(() => Hub.CheckEvent(FixEvent.EV_COOK_SOUP_TUTORIAL));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABowlOfOnesOwnIsMadeAndGoesOntoTheMenu(bool mouse)
    {
        Begin("ja", 640, lessons: false);
        Player.state_[Player.STATE_TOPPING].Set(4);
        foreach (var goods in ((BaseDataExt[])Hub.noodlesMaterialList_).Concat(Hub.soupMaterialList_).Concat(Hub.toppingList_))
        {
            (goods.find_, goods.stockFlag_) = (0, 0);
            goods.SetNum(20);
        }
        play.Open(new WholeBowlScreen());
        GoOn(mouse, () => play.Top is SubForm { Screen: AskScreen });
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        var bowl = Player.GetMainShopInfo().menu_.Get(0);
        Assert.True(bowl.noodles_.IsOriginal() && bowl.soup_.IsOriginal());
        var editor = play.Open(new ToppingScreen(bowl, Player.GetMainShopInfo().GetBowl()));
        GoOn(mouse, () => bowl.topping_.Size() == 4 && editor.processStep_ == 0);
    }

    [Theory]
    [InlineData(SubForm.TYPE_COOK_NOODLES_2)]
    [InlineData(SubForm.TYPE_COOK_SOUP_2)]
    [InlineData(SubForm.TYPE_COOK_RAMEN_2)]
    [InlineData(SubForm.TYPE_EDIT_TOPPING_2)]
    public void WhileThePlayerThinksAKitchenTakesNoMemory(int kitchen)
    {
        Begin("ja", 640, lessons: false);
        var bowl = Pantry.Bowl();
        play.Open(kitchen switch
        {
            SubForm.TYPE_COOK_NOODLES_2 => new NoodleScreen(), SubForm.TYPE_COOK_SOUP_2 => new SoupScreen(), SubForm.TYPE_COOK_RAMEN_2 => new BowlScreen(), _ => new ToppingScreen(bowl),
        });
        // Everything that breathes and steams has been seen once by then.
        play.Step(200);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(40);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 40 * 8);
    }

    /// <summary>Neither the mouse nor a controller can hold that key.</summary>
    [Theory]
    [InlineData("cook", false)]
    [InlineData("cook", true)]
    [InlineData("noodles", false)]
    public void OnePressMakesCookingFasterUntilItIsDone(string kitchen, bool controller)
    {
        Begin("en", 640, lessons: false);
        int alone = Cook(() => { });
        int hurried = Cook(() =>
        {
            if (!controller)
            {
                play.TapOn("Faster");
                return;
            }
            play.Host.Input.SetPad(PadButton.South, true);
            play.Step(2);
            play.Host.Input.SetPad(PadButton.South, false);
        });
        Assert.InRange(hurried, 1, alone / 2);

        int Cook(Action press)
        {
            Album.Pages.Single(page => page.Pictures.First() == kitchen).Open(play);
            GoOn(false, () => play.Sees("Faster"));
            play.Step(5);
            press();
            int frames = 0;
            while (play.Sees("Faster") && frames < FRAMES)
            {
                play.Step();
                frames++;
            }
            return frames;
        }
    }

    private void Begin(string language, int width, bool lessons)
    {
        play = new(language, width: width);
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        if (!lessons)
        {
            World.EndLessons();
        }
        play.Show(new PaintedForm((_, _) => { }));
    }

    /// <summary>Does what the amber key says, or presses Enter, until something has come about.</summary>
    private void GoOn(bool mouse, Func<bool> until)
    {
        object before = null;
        for (int frame = 0; !until(); frame++)
        {
            Assert.True(frame < FRAMES, $"{play.Top} goes on and on.");
            play.Step();
            if (frame % 8 != 0)
            {
                continue;
            }
            // A talk may cover a screen as soon as that has come.
            bool isNew = before != play.Top;
            before = play.Top;
            if (isNew)
            {
                continue;
            }
            if (!mouse)
            {
                play.Tap(Top?.type_ is SubForm.TYPE_RA_MEN_DETAIL_2 or SubForm.TYPE_RANK_UP_BONUS ? Key.Escape : Key.Enter);
            }
            else if (Top?.type_ == SubForm.TYPE_RANK_UP_BONUS)
            {
                play.TapOn(MyFormBase.LT("戻る"));
            }
            else if ((MainKey ?? Button) is { } caption)
            {
                play.TapOn(caption);
            }
            else
            {
                play.Tap(play.Host.Window.Width - 120, 110);
            }
        }
    }

    private string Button => Top is null or { type_: SubForm.TYPE_TALK } ? null : buttons_.Select(button => MyFormBase.LT(button)).FirstOrDefault(play.CanTapOn);

    /// <summary>What stands on the right key, if that leads on and not back. Nobody need hurry what ends by itself, maybe before the mouse is there.</summary>
    private string MainKey => Top is { type_: not SubForm.TYPE_TALK, rightSoftLabelCode_: > AppData.SOFT_NONE and not (AppData.SOFT_MODORU or AppData.SOFT_HAYAKU) and var code }
        ? MyFormBase.LT(zanvo.vexa.util.Language.TranslateSoftLabel(AppData.softLabels_[code])) : null;
}
