/*
 * Asks for a review in two steps: the first select records the answer and opens the store page,
 * then the window stays to give thanks until select or back pops it.
 */
#nullable enable
using R.Library;

namespace form;

/// <summary>The window in which the mascot asks for a review, and thanks for it.</summary>
public sealed class ReviewForm() : MyFormBase(FORMID_REVIEW)
{
    public const int FORMID_REVIEW = 210;

    private const int WIDTH = 226, HEIGHT = 100, FADE = 10, DARK = 128, MASCOT = 12, BALLOON = 14;

    private bool reviewed_;

    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        bool select = IsPushSelect;
        // Going back unreviewed counts as an answer too, so ReviewManager.Update won't ask again.
        if (IsPushBack || select && reviewed_)
        {
            ReviewManager.Answer();
            Pop();
        }
        else if (select)
        {
            reviewed_ = true;
            // Saved before the store opens, so it holds even if the player never returns here.
            ReviewManager.Answer();
            Canvas.JumpReview();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        // The darkness grows with update_: 5 gives 5 * 128 / 10 = 64, and from 10 on it stays 128.
        this.FillFullAlpha(g, Math.Min(update_, FADE) * DARK / FADE);
        this.DrawWindow(g, WIDTH, HEIGHT, 0, 0, "おねがい");
        // Pictures 12 and 13 alternate every ten counts of draw_.
        Zanvolib.Review.Draw(g, 22, 60, 0, MASCOT + draw_ / 10 % 2);
        Zanvolib.Review.Draw(g, 36, 30, 0, BALLOON);
        TextLayout.Draw(
            g, reviewed_ ? "レビューありがとう!!" : "よかったらストアでレビューしてね", 42, 34, 170, 14, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        this.DrawSelectBox(g, reviewed_ ? "戻る" : "レビューする", WIDTH / 2, HEIGHT - 28, 120, Graphics.ANCHOR_CENTER, true, true, MyFormBase.Click());
    }
}
