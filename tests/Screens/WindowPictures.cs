using data;
using form;
using main;

namespace Noren.Tests;

/// <summary>The windows that most of the game's messages come in, photographed.</summary>
public class WindowPictures
{
    [WindowFact]
    public void MessagesTalksAndEvents()
    {
        using var play = new PlayedGame(pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Show("dialog1", SubForm.MakeDialog("ゲームセーブ完了"));
        Show("dialog2", SubForm.MakeDialog("セーブをして<br>タイトルに戻ります", SubForm.BUTTONSTR_HAI_IIE, 1));
        Show("dialog3", SubForm.MakeDialog("スタミナが足りません", "ｼｮｯﾌﾟへ\t戻る\tやめる"));
        Show("talk", SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "いらっしゃい！<br>今日は<co=c23a2e>味噌</co>ラーメンの話をしよう。", ""));
        Show("talk2", SubForm.MakeTalkForm("いらっしゃいませ！", "", Talk.TYPE_CUSTOMER, 3, ""));
        for (int i = 0; i < 8; i++)
        {
            Show("event" + i, SubForm.MakeEvent(i, "研究が成功しました！<br>新しいスープができます", ""));
        }

        void Show(string name, SubForm form)
        {
            play.Open(form);
            play.Step(60);
            play.Photograph(name);
        }
    }
}
