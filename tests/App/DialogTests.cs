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
        var asked = new List<string>();
        game.Window.Reply = (title, _, _) =>
        {
            asked.Add(title);
            return title == "first" ? 0 : 1;
        };
        var first = new DialogForm(Dialog.DIALOG_YESNO, "first", "");
        var second = new DialogForm(Dialog.DIALOG_YESNO, "second", "");
        game.Stack.Push(first);
        game.Stack.Push(second);
        Assert.Equal((DialogForm.NOT_CHOSEN, DialogForm.NOT_CHOSEN), (first.result_, second.result_));
        game.Step();
        Assert.Equal(["second", "first"], asked);
        Assert.Equal((Dialog.BUTTON_YES, Dialog.BUTTON_NO), (first.result_, second.result_));
        Assert.Equal(1, game.Stack.GetFormsNum());
    }
}
