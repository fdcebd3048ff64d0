#nullable enable
using zanvo.vexa.surface;

namespace form;

/// <summary>The button that shows whether the game belongs to the player's account, and opens the pages about that.</summary>
public static class LoginForm
{
    private const int BUTTON = 3, VALUE = 1, HOLD = 5_000;

    private static readonly Action<TouchEvent> onTouchEvent_ = OnTouchEvent;

    /// <summary>Since when the button is held; 0 if it isn't.</summary>
    private static long touchBegin_;

    /// <summary>Draws the button; nothing when there is no server for accounts.</summary>
    public static void DrawButton(Graphics g, int x, int y)
    {
        if (!ZanvoAccount.IsEnabled || R.Library.Zanvolib.resource == null)
        {
            return;
        }
        var view = GameView.GetInstance();
        var picture = ZanvoAccount.IsLogined ? R.Library.Zanvolib.Linked : R.Library.Zanvolib.Unlinked;
        bool held = view.CheckTouch(BUTTON, VALUE);
        var box = picture.GetBRect(0);
        if (held)
        {
            g.PushBlendMode(Graphics.BLEND_LIGHT, 255, 255, 255, 128);
        }
        float scale = g.GetScale();
        g.PushOrigin((g.GetOriginFX() + x) * 2, (g.GetOriginFY() + y) * 2, false);
        g.Scale(scale / 2);
        picture.Draw(g, 0, 0, 0, -1);
        g.Scale(scale);
        g.PopOrigin();
        if (held)
        {
            g.PopBlendMode();
        }
        view.AddTouch(
            g, BUTTON, x + box.X / 2, y + box.Y / 2, box.Width / 2, box.Height / 2, VALUE, TouchOption.Create().OnTouchEvent(onTouchEvent_));
    }

    /// <summary>A tap opens the player's page, or lets him sign in. Who holds the button for long gives the game free.</summary>
    private static void OnTouchEvent(TouchEvent e)
    {
        long now = JSystem.CurrentTimeMillis();
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                touchBegin_ = now;
                break;
            case TouchEvent.TYPE_ON when touchBegin_ != 0 && now - touchBegin_ > HOLD:
                touchBegin_ = 0;
                ZanvoAccount.Reset();
                Open(ZanvoAccount.OpenLoginPage);
                break;
            case TouchEvent.TYPE_CLICK when touchBegin_ != 0:
                Open(CheckOpenPage);
                break;
        }
    }

    private static void CheckOpenPage()
    {
        ZanvoAccount.UpdateUserObjectId();
        if (ZanvoAccount.IsLogined)
        {
            ZanvoAccount.OpenMyPage();
        }
        else
        {
            ZanvoAccount.OpenLoginPage();
        }
    }

    private static void Open(Action page) => new JThread(() =>
    {
        try
        {
            page();
        }
        catch (ZanvoException e)
        {
            IApplication.GetCurrentApp().RunOnUiThread(() => FormManager.GetInstance().Push(SubForm.MakeDialog(e.DisplayMessage)), false);
        }
    }).Start();
}
