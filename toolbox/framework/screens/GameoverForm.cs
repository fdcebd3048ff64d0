/*
 * Darkens the whole screen and draws a framed message in its middle, asking the player to restart.
 * It handles no input and keeps no state; Draw works out the layout anew each time.
 */
#nullable enable
namespace zanvo.vexa.form;

/// <summary>The last thing that a program shows which can't go on: the player has to start it again. Nothing closes it.</summary>
public sealed class GameoverForm() : LibraryFormBase(FORMID_GAMEOVER)
{
    public const int FORMID_GAMEOVER = 202;

    private const int WIDTH = 200, HEIGHT = 110, TITLE_HEIGHT = 21;

    public override bool Init()
    {
        SetSoftLabel("", "", null, null);
        return base.Init();
    }

    public override void Draw(Graphics g)
    {
        var app = IApplication.GetCurrentApp();
        // The scale ratio is in percent, so this turns pixels into drawing units: 1280 pixels at
        // 200 make 640 units, and the box then begins at x = (640 - 200) / 2 = 220.
        int width = (int)(app.GetWidth() * 100 / app.GetScaleRatio()), height = (int)(app.GetHeight() * 100 / app.GetScaleRatio());
        int x = (width - WIDTH) / 2, y = (height - HEIGHT) / 2;
        g.PushOrigin(0, 0, false);
        // The two weights add up to 255, so the black dims the picture beneath without hiding it.
        g.PushRenderMode(Graphics.OP_ADD, 192, 63);
        g.FillRect(0, 0, width, height, Graphics.BLACK);
        g.PopRenderMode();
        DialogForm.DrawFrame(g, x, y, WIDTH, HEIGHT);
        g.DrawString("メッセージ", x + WIDTH / 2, y + 5, Graphics.ANCHOR_CENTER, DialogForm.TITLE_INK);
        TextLayout.Draw(
            g, Language.TranslateText("ゲームを再起動して下さい。", false), x, y + TITLE_HEIGHT, WIDTH, HEIGHT - TITLE_HEIGHT, DialogForm.INK, 6,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopOrigin();
    }
}
