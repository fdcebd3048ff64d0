/*
 * Runs the soup screen from the first material to the finished recipe. Each update passes through
 * the uncovering, a greeting and then, by state, the result, the shop, the guest panel or the
 * choice of a material; after that soupMaking_ moves on. Choosing is possible while the pot is
 * idle and processStep_ is 0. Answers of opened forms come back through dialog_ and are used up in
 * ProSoupChoice. When the pot is done, ProSoupResult leaves the soup in couseSoup_, or null if it
 * was turned down.
 */
namespace form;

/// <summary>Soup making: one material after the other goes into the pot.</summary>
public partial class CreateForm
{
    /// <summary>
    /// Nine in view are three rows of three.
    /// </summary>
    private const int MATERIAL_COLUMNS = 3, MATERIAL_ROW = 48, MATERIALS_IN_VIEW = 9;

    /// <summary>Events that greet the player who has made so many soups.</summary>
    private static readonly Dictionary<int, int> soupGreetings_ = new()
    {
        [1] = FixEvent.EV_CREATE_SOUP_2, [2] = FixEvent.EV_CREATE_SOUP_3,
    };

    internal static readonly Screen soupScreen_ = new Screen<CreateForm>(TYPE_COOK_SOUP_2)
    {
        Init = form => form.InitCookSoup2(), Update = form => form.ProCookSoup2(), Draw = (form, g) => form.DrawCookSoup2(g),
        Finish = _ => BaseDataExt.EndNewMarks(apdat_.soupMaterialList_),
    };

    /// <summary>The steps besides choosing and watching: buying a material that has run out, and the panel about the guests.</summary>
    private const int SOUP_SHOP = 1, SOUP_TARGET = 2;

    private SoupMaking soupMaking_;
    /// <summary>
    /// Collected once in Init, so a material that runs out keeps its place and select_ still points
    /// at it.
    /// </summary>
    private SoupMaterial[] materials_;

    /// <summary>The second lesson. Its <see cref="SubForm.couseSoup_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookSoup(NoodlesRecipe noodles) => new(TYPE_COOK_SOUP_2)
    {
        tutorial_ = true, fadeCheck_ = true, couseNoodles_ = noodles,
    };

    /// <summary>A step of making a whole bowl.</summary>
    public static CreateForm CouseCookSoup(NoodlesRecipe noodles, object obj) => new(TYPE_COOK_SOUP_2)
    {
        couseCreate_ = true, couseNoodles_ = noodles, eventObject_ = obj,
    };

    private bool ChoosingSoup => soupMaking_.Phase == SoupMaking.Step.Idle && processStep_ == 0;

    private void InitCookSoup2()
    {
        // Takes what is in stock and also what has a stockFlag_ of 0, because PutInPot opens the
        // shop for those when none are left.
        materials_ = [.. apdat_.soupMaterialList_.Where(material => material.GetNum() > 0 || material.stockFlag_ == 0)];
        soupMaking_ = new(GetCookSoupMax());
        ForceDraw();
        apdat_.PlayBgm(RESSND_BGM_MAKING);
    }

    private bool ProCookSoup2()
    {
        if (Uncover(SCENE_CHANGE_MODE_SOUP))
        {
            return true;
        }
        if (!greeted_)
        {
            // Set before the call, so the greeting is tried once whatever it answers.
            greeted_ = true;
            if (Greet(FixEvent.EV_COOK_SOUP_TUTORIAL, soupGreetings_, apdat_.player_.count_[Player.COUNT_CREATE_SOUP]))
            {
                return true;
            }
        }
        ProEffectSkip();
        // Checked before the pot is updated, so the result begins one update after the pot has
        // reported Done.
        if (soupMaking_.Phase == SoupMaking.Step.Done)
        {
            ProSoupResult();
            return true;
        }
        if (processStep_ == SOUP_SHOP)
        {
            // The two helpers answer in opposite ways: ProQuickShop gives true when it is over,
            // ProCreateTarget as long as it goes on.
            processStep_ = ProQuickShop(materials_[select_]) ? 0 : SOUP_SHOP;
        }
        else if (processStep_ == SOUP_TARGET)
        {
            processStep_ = ProCreateTarget() ? SOUP_TARGET : 0;
        }
        else if (ChoosingSoup)
        {
            ProSoupChoice();
        }
        // One update of the form can move the pot on by several steps. This also runs while the
        // shop or the panel is open.
        for (int i = GetEffectSteps(); i > 0; i--)
        {
            soupMaking_.Update();
        }
        return true;
    }

    private void ProSoupChoice()
    {
        bool empty = soupMaking_.Items.Count == 0;
        ProGrocer(FOOD_SHOP_TAB_SOUP);
        SetSoftLabel(
            tutorial_ ? AppData.SOFT_NONE : AppData.SOFT_MARROWBY,
            !empty ? AppData.SOFT_COMP : tutorial_ ? AppData.SOFT_NONE : AppData.SOFT_MODORU);
        // Taken out and cleared at once, so that an answer is acted on a single time.
        var dialog = dialog_;
        dialog_ = null;
        // A full pot is completed without asking. Otherwise it takes the first button of the
        // question; the check of type_ keeps a returning list of soups from being read as that
        // answer.
        if (soupMaking_.IsFull || dialog is { type_: TYPE_DIALOG, result_: 0 })
        {
            CompleteSoup();
            return;
        }
        if (dialog?.soupRecipe_ != null)
        {
            // Room and stock were checked by CanPour before the list handed this recipe over.
            soupMaking_.PourIn(dialog.soupRecipe_);
            return;
        }
        SlipScrollControl(materials_.Length, MATERIALS_IN_VIEW, MATERIAL_ROW, MATERIAL_COLUMNS);
        if (OpensTarget(SOUP_TARGET))
        {
            return;
        }
        if (IsPushSelect)
        {
            PutInPot();
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_COMP))
        {
            Push("スープ作りを完了しますか", BUTTONSTR_HAI_IIE, 1);
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_3) && !apdat_.player_.logSoupRecipe_.IsEmpty())
        {
            // Kept in dialog_ so that the soup chosen there can be read on a later update.
            dialog_ = CreateCookSoupList(soupMaking_.Items.Count, GetCookSoupMax());
            Push(dialog_);
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_5) && !empty)
        {
            Push(CreateSoupComboList(SoupPair.Find(soupMaking_.Items.Select(item => item.Material))));
        }
    }

    private void PutInPot()
    {
        // With none in stock the shop opens if stockFlag_ is 0; otherwise the key does nothing.
        if (materials_[select_].GetNum() > 0)
        {
            apdat_.PlaySe(RESSND_SE_PANEL_HIGH);
            soupMaking_.PutIn(materials_[select_], apdat_.save_.ints[AppData.SAVEI_EFFECT_SKIP] != 0);
            SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        }
        else if (materials_[select_].stockFlag_ == 0)
        {
            processStep_ = SOUP_SHOP;
        }
    }

    private void CompleteSoup()
    {
        // The length follows the ladle's pictures: 6 of them give 24.
        soupMaking_.Complete(4 * apdat_.resWindow_.seb[RESWINDOW_SEB_LADLE].Length);
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
    }

    /// <summary>The soup gets its name, somebody says something about it, and the player keeps it or not.</summary>
    private void ProSoupResult()
    {
        // Works in three passes told apart by what is still null: take the soup out and run the
        // event, open the result, read its answer.
        if (couseSoup_ == null)
        {
            couseSoup_ = soupMaking_.TakeOut();
            apdat_.eventList_[FixEvent.EV_SOUP_COMP].ExeEvent(couseSoup_.GetName());
        }
        else if (resultDialog_ == null)
        {
            resultDialog_ = CreateSoupResult(couseSoup_, couseCreate_);
            Push(resultDialog_);
        }
        else
        {
            if (resultDialog_.result_ == 0)
            {
                apdat_.player_.soupRecipe_.Add(couseSoup_);
            }
            else
            {
                // With null here the next pass would look like the first again, so Pop has to
                // follow at once.
                couseSoup_ = null;
            }
            Pop();
        }
    }
}
