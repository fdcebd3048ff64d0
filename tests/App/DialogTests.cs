using Noren.Host;
using Xunit;
using zanvo.vexa.form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What questions answer.</summary>
public class DialogTests
{
    [Theory]
    [InlineData(Dialog.DIALOG_INFO, null, 0, Dialog.BUTTON_OK)]
    [InlineData(Dialog.DIALOG_YESNO, null, 0, Dialog.BUTTON_YES)]
    [InlineData(Dialog.DIALOG_YESNO, null, 1, Dialog.BUTTON_NO)]
    [InlineData(Dialog.DIALOG_YESNOCANCEL, null, 2, Dialog.BUTTON_CANCEL)]
    [InlineData(Dialog.DIALOG_YESNO, null, -1, Dialog.BUTTON_CANCEL)]
    [InlineData(Dialog.DIALOG_INFO, "a,b,c", 2, Dialog.BUTTON_OK)]
    [InlineData(Dialog.DIALOG_YESNO, "a,b,c", 2, Dialog.BUTTON_NO)]
    [InlineData(99, "a,b,c", 2, 2)]
    public void Each_button_has_its_result(int type, string captions, int pressed, int result)
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Window.Reply = (_, _, _) => pressed;
        Assert.Equal(result, new Dialog(type, "") { cmds_ = captions?.Split(',') }.Show());
    }

    [Theory]
    [InlineData(0, "https://example.com/")]
    [InlineData(1, null)]
    [InlineData(-1, null)]
    public void A_link_opens_when_the_player_agrees(int pressed, string opened)
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        string asked = "";
        game.Window.Reply = (_, message, _) =>
        {
            asked = message;
            return pressed;
        };
        new Dialog(Dialog.DIALOG_YESNO, "").SetText("新しい屋台<br>見ますか？\thttps://example.com/").Show();
        Assert.Equal("新しい屋台\n見ますか？", asked);
        Assert.Equal(opened, game.OpenedLink?.Split('?')[0]);
    }

    [Fact]
    public void Questions_speak_the_players_language()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        using var abroad = new HeadlessSystem { Language = "en", Country = "GB" };
        Machine.System = abroad;
        string asked = "";
        game.Window.Reply = (title, message, buttons) =>
        {
            asked = $"{title}:{message}:{string.Join('/', buttons)}";
            return 1;
        };
        new Dialog(Dialog.DIALOG_YESNOCANCEL, "確認").SetText("ゲームを終了します").Show();
        Assert.Equal("Please confirm:Quit the game?:Yes/No/Cancel", asked);
    }

    [Fact]
    public void Every_question_on_the_stack_keeps_its_own_answer()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        var first = new DialogForm(Dialog.DIALOG_YESNO, "first", "");
        var second = new DialogForm(Dialog.DIALOG_YESNOCANCEL, "second", "a<br>b", "x,y,z,more", true);
        game.Stack.Push(first);
        game.Stack.Push(second);
        game.Step(2);
        game.Window.Tap(Key.Up);
        game.Step();
        game.Window.Tap(Key.Enter);
        game.Step(2);
        // More captions than results: the last result stands for them.
        Assert.Equal((DialogForm.NOT_CHOSEN, Dialog.BUTTON_CANCEL), (first.result_, second.result_));
        game.Input.MouseMove(75, 206);
        game.Input.MouseDown(MouseButton.Left);
        game.Step();
        game.Input.MouseUp(MouseButton.Left);
        game.Step(3);
        Assert.Equal(Dialog.BUTTON_YES, first.result_);
        Assert.Equal(1, game.Stack.GetFormsNum());
    }

    [Fact]
    public void A_question_in_a_window_of_the_games_own_answers_later()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        zanvo.common.cfg.Config.GUI_DIALOG = true;
        try
        {
            int result = 0;
            new Dialog(Dialog.DIALOG_INFO, "title").SetText("text\thttps://example.com/").Show(answer => result = answer);
            Assert.Equal("text", Dialog.Current.Message);
            game.Step(2);
            game.Window.Tap(Key.Enter);
            game.Step(3);
            Assert.Equal((Dialog.BUTTON_OK, null), (result, Dialog.Current));
            Assert.StartsWith("https://example.com/", game.OpenedLink);
        }
        finally
        {
            zanvo.common.cfg.Config.GUI_DIALOG = false;
        }
    }
}
