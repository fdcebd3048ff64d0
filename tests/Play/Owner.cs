using form;
using main;
using Noren.Host;
using zanvo.vexa.form;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Somebody who runs a shop and does what each screen asks for: reads, cooks, chooses, and leaves when it is enough.</summary>
internal sealed class Owner(PlayedGame play)
{
    /// <summary>Whoever answers a screen so often is stuck on it, and after so many answers altogether goes in circles.</summary>
    private const int PATIENCE = 200, ALL_PATIENCE = 1000;

    /// <summary>By screen, how often it gets Enter before the right soft key, which goes on or back.</summary>
    private static readonly Dictionary<int, int> answers_ = new()
    {
        [SubForm.TYPE_RA_MEN_DETAIL_2] = 1, [SubForm.TYPE_RANK_UP_BONUS] = 1, [SubForm.TYPE_LOG_PAGE] = 0,
        [SubForm.TYPE_CUSTOMER_INFO] = 0, [SubForm.TYPE_REGION_2] = 0,
    };

    /// <summary>The same where Escape says that it is enough.</summary>
    private static readonly Dictionary<int, int> doneAfter_ = new() { [SubForm.TYPE_EDIT_TOPPING_2] = 6, [SubForm.TYPE_COOK_SOUP_2] = 12, [SubForm.TYPE_JAPAN_MAP] = 0 };

    /// <summary>So many steps lead back from anywhere.</summary>
    private const int LEAVES = 40;

    private readonly Dictionary<FormBase, int> answered_ = [];

    /// <summary>Called with each screen that the owner comes to, before it is answered.</summary>
    public Action<SubForm> Sees { get; set; }

    /// <summary>Answers until the main screen is on top.</summary>
    public void Answer()
    {
        for (int i = 0; play.Top is SubForm form; i++)
        {
            if (i > ALL_PATIENCE)
            {
                throw new TimeoutException($"The player goes in circles around {form}: {string.Join(" | ", play.Texts)}");
            }
            Sees?.Invoke(form);
            Answer(form);
        }
    }

    /// <summary>Hears out who has something to say.</summary>
    public void Listen()
    {
        while (play.Top is SubForm { type_: SubForm.TYPE_TALK } talk)
        {
            Sees?.Invoke(talk);
            Answer(talk);
        }
    }

    /// <summary>Lets time pass, answers whatever opens, and stops when something has come about.</summary>
    public void Wait(int frames, Func<bool> until = null)
    {
        for (int i = 0; i < frames && until?.Invoke() != true; i += 10)
        {
            play.Pass(10);
            Answer();
        }
    }

    /// <summary>Goes back to the main screen, and answers what doesn't let go.</summary>
    public void Leave()
    {
        FormBase stays = null;
        for (int i = 0, tries = 0; i < LEAVES && play.Top is not GameForm { state_: GameForm.STATE_MAIN }; i++)
        {
            tries = play.Top == stays ? tries + 1 : 0;
            stays = play.Top;
            play.Tap(Key.Escape);
            // Some screens leave slowly; the next press would be one too many.
            play.Pass(12);
            if (tries > 2 && play.Top == stays && stays is SubForm form)
            {
                Answer(form);
            }
        }
    }

    private void Answer(SubForm form)
    {
        int times = answered_[form] = answered_.GetValueOrDefault(form) + 1;
        if (times > PATIENCE)
        {
            throw new TimeoutException($"{form} can't be left: {string.Join(" | ", play.Texts)}");
        }
        if (times > doneAfter_.GetValueOrDefault(form.type_, PATIENCE))
        {
            play.Tap(Key.Escape);
        }
        else if (form is { ShowsBack: false, Screen.IsUnasked: true })
        {
            // A question that nobody answers by reading on.
            play.Tap(Key.Left);
        }
        else if (form.type_ == SubForm.TYPE_DIALOG)
        {
            // Agrees to everything: the first answer is yes.
            play.Tap(form.select_ == 0 ? Key.Enter : Key.Left);
        }
        else if (times > answers_.GetValueOrDefault(form.type_, PATIENCE) && form.rightSoftLabelCode_ > AppData.SOFT_NONE)
        {
            play.TapOn(MyFormBase.LT(Language.TranslateSoftLabel(AppData.softLabels_[form.rightSoftLabelCode_])));
        }
        else
        {
            play.Tap(Key.Enter);
        }
        play.Pass(4);
    }
}
