/*
 * Runs a small state machine: Update counts frames and changes the state, and Draw only reads both
 * to choose the picture. The timed states end in STATE_READY, which hands over to the next form,
 * or in STATE_RESTART if a damaged save must be deleted first. From there the dialogs' answers
 * lead on. STATE_FADEIN and STATE_AUTOSAVE are entered only when a caller sets them.
 */
#nullable enable
using R.Library;
using zanvo.vexa.surface;

namespace zanvo.vexa.form;

/// <summary>The first form of a program: the mascot while everything gets ready, then the game's own first form.</summary>
public sealed class SplashForm() : LibraryFormBase(FORMID_SPLASH)
{
    public const int FORMID_SPLASH = 204;

    /// <summary>What it does at the moment. It begins with the first unless it is told otherwise.</summary>
    public const int STATE_SPLASHWAIT = 0, STATE_FADEIN = 1, STATE_RESTART = 6, STATE_AUTOSAVE = 8, STATE_READY = 9, STATE_EXITGAME = 10;

    public const int FADE_MAX = 8;

    private const int WAIT = 60, NOTICE = 120, BLANK = 3;

    private static readonly int colorBold_ = Graphics.GetColorOfRGB(30, 30, 30);

    /// <summary>Opens when all is ready.</summary>
    public required FormBase nextForm_;

    private int state_, frame_;

    /// <summary>Set when the save is damaged. The game begins only after the player has agreed to this.</summary>
    public Action? DeleteBrokenSave { get; init; }

    /// <summary>
    /// The counter must restart with the state, because the waits measure from it and the dialogs
    /// open at frame 1. Setting the current state again therefore starts it over.
    /// </summary>
    public void SetState(int state) => (state_, frame_) = (state, 0);

    public void ChangeState(int state) => SetState(state);

    public override bool Init()
    {
        SetSoftLabel("", "", null, null);
        return base.Init();
    }

    public override bool Update()
    {
        // Counted before the switch, so the first update in a state sees 1.
        frame_++;
        switch (state_)
        {
            // The limits differ by comparison: the wait ends at update 61, the fade at update 8
            // and the notice at update 121.
            case STATE_SPLASHWAIT when frame_ > WAIT:
            case STATE_FADEIN when frame_ >= FADE_MAX:
            case STATE_AUTOSAVE when frame_ > NOTICE:
                SetState(DeleteBrokenSave == null ? STATE_READY : STATE_RESTART);
                break;
            // Only the first update asks, so that later ones don't stack up more dialogs.
            case STATE_RESTART when frame_ == 1:
                Ask(Dialog.DIALOG_YESNO, "破損したセーブデータを削除して<br>ゲームを開始しますか？", Restart);
                break;
            case STATE_EXITGAME when frame_ == 1:
                // Closing this message leads back to the question, so a player who refuses goes
                // round until he says yes.
                Ask(Dialog.DIALOG_INFO, "ゲームを終了してください。", _ => SetState(STATE_RESTART));
                break;
            case STATE_READY:
                // A state set during an update or by a dialog is acted on in a later update, as
                // the switch has already chosen its case.
                formManager_.ChangeCurrentForm(nextForm_);
                break;
        }
        return base.Update();
    }

    public override void Draw(Graphics g)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        int width = surface.GetGameWidth(), height = surface.GetGameHeight();
        g.FillRect(0, 0, width, height, Graphics.BLACK);
        // The first three frames of the wait stay black; other states show the mascot at once.
        if (state_ != STATE_SPLASHWAIT || frame_ > BLANK)
        {
            Zanvolib.resource?.seb[Zanvolib.VADIVADE].Draw(g, width - 24, height - 8);
            g.SetColor(Graphics.WHITE);
            g.DrawStringBold("システム準備中", width - 48, height - 14, colorBold_, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
        }
        if (state_ == STATE_AUTOSAVE)
        {
            g.PushFont(10);
            TextLayout.Draw(
                g, Language.TranslateText("このゲームはオートセーブに対応しています。<br><br>このアイコンが表示されている間は<br>電源を切らないでください。", false),
                width / 2, height / 2 - 12, Graphics.WHITE, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM, false);
            g.PopFont();
        }
        else if (state_ == STATE_FADEIN)
        {
            // The black's weight falls from 255 towards 0 while the picture's rises. It is drawn
            // last so that it covers the mascot and text too.
            int alpha = Graph.Easing(255, 0, FADE_MAX, frame_, 0);
            g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
            g.FillRect(0, 0, width, height, Graphics.BLACK);
            g.PopRenderMode();
        }
    }

    private void Restart(int answer)
    {
        if (answer == Dialog.BUTTON_YES)
        {
            // The save is deleted before the state changes, so the next form can't open while the
            // damaged one is still waiting for deletion.
            DeleteBrokenSave?.Invoke();
            SetState(STATE_READY);
        }
        else
        {
            SetState(STATE_EXITGAME);
        }
    }

    private void Ask(int type, string message, Action<int> answered) =>
        Push(new DialogForm(type, Language.TranslateText("メッセージ", false), Language.TranslateText(message, false)) { Finished = answered });
}
