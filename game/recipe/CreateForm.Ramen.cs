/*
 * Runs the screen that makes a bowl from a noodles and a soup recipe, in steps held in
 * processStep_ that ProCookRamen2 works through. InitCookRamen2 builds the offers and picks the
 * first step; StartRamen takes the payment, ProDiscovery creates the bowl and uses up the
 * ingredients, and EndRamen names it and hands it over. The finishing step is left out when no
 * clerk can do it or none is picked. Discovery and finish both count in frame_, so it is set to 0
 * on entering them. A list screen answers through dialog_, which is cleared once read.
 */
namespace form;

/// <summary>Ramen cooking: noodles and a soup become a bowl, and a clerk gives it the finishing touch.</summary>
public partial class CreateForm
{
    /// <summary>
    /// The values of processStep_, in the order they are passed through. RAMEN_TYPE is skipped when
    /// a single dish is open to the player, and the one step back is from RAMEN_MATERIAL to
    /// RAMEN_TYPE, while nothing has been paid.
    /// </summary>
    private const int RAMEN_TYPE = 0, RAMEN_MATERIAL = 1, RAMEN_DISCOVER = 2, RAMEN_COOKING = 3, RAMEN_FINISH = 4;

    /// <summary>The places of the cursor while noodles and soup are chosen.</summary>
    private const int PICK_SOUP = 0, PICK_NOODLES = 1, PICK_START = 2, PICK_END = 3;

    private const int SOME_BOWLS = 2;

    private const int DISCOVERY_POINTS = 5, DISCOVERY_REST = 10;

    /// <summary>The parts of the finishing touch: the clerk comes, speaks, and works; then a tap ends it.</summary>
    private const int CLERK_COMES = 0, CLERK_SPEAKS = 1, CLERK_WORKS = 2, CLERK_DONE = 3;

    /// <summary>
    /// The position is the dish type itself: it goes into mainType_ and picks the name and icon, so
    /// the flags must stay in the order of those type numbers.
    /// </summary>
    private static readonly int[] dishFlags_ =
        [Player.FLAG_RAMEN_TYPE_RAMEN, Player.FLAG_RAMEN_TYPE_OIL, Player.FLAG_RAMEN_TYPE_TUKE, Player.FLAG_RAMEN_TYPE_HIYASHI];

    /// <summary>The event that greets the player who has made some bowls.</summary>
    private static readonly Dictionary<int, int> ramenGreetings_ = new() { [SOME_BOWLS] = FixEvent.EV_CREATE_RAMEN_2 };

    /// <summary>The boxes of soup and noodles show their figures, not their pictures. It stays so for the next bowl.</summary>
    private static bool showDetails_;

    internal static readonly Screen ramenScreen_ = new Screen<CreateForm>(TYPE_COOK_RAMEN_2)
    {
        Init = form => form.InitCookRamen2(), Update = form => form.ProCookRamen2(), Draw = (form, g) => form.DrawCookRamen2(g),
        Finish = form => form.FinishCookRamen2(),
    };

    /// <summary>
    /// Ready-made goods come first, the player's own recipes after them. These are lists of the
    /// form's own, so taking a recipe from the player's list doesn't shift the indexes below.
    /// </summary>
    private Vector<NoodlesRecipe> offeredNoodles_;
    private Vector<SoupRecipe> offeredSoups_;
    private int[] dishTypes_;
    private int noodlesIndex_, soupIndex_;

    /// <summary>The row of the dish; touches reach it.</summary>
    private ref int DishIndex => ref value8_;

    /// <summary>Whoever asked for the bowl finds it there; null puts it among the player's recipes.</summary>
    private SubForm ramenReceiver_;

    private RamenMaking ramenMaking_;
    private Clerk finishClerk_;
    private int finishPart_;

    /// <summary>What the clerk changed that is no figure of the soup: its kind and strength.</summary>
    private (int Type, int Value)? finishEffect_;

    private NoodlesRecipe ChosenNoodles => offeredNoodles_.IsEmpty() ? null : offeredNoodles_.Get(noodlesIndex_);

    private SoupRecipe ChosenSoup => offeredSoups_.IsEmpty() ? null : offeredSoups_.Get(soupIndex_);

    /// <summary>
    /// Turns the row into a type number. With types 0 and 2 open, dishTypes_ is [0, 2] and row 1
    /// gives 2.
    /// </summary>
    private int DishType => dishTypes_[DishIndex];

    /// <summary>A bowl for whoever opens this; it is in <see cref="SubForm.couseRamen_"/> when the screen has closed.</summary>
    public static CreateForm CreateEditMenuCookRamen(object obj)
    {
        var form = new CreateForm(TYPE_COOK_RAMEN_2) { eventObject_ = obj };
        // The form receives its own bowl, so EndRamen stores it in couseRamen_ here and not among
        // the player's recipes.
        form.ramenReceiver_ = form;
        return form;
    }

    /// <summary>The first lesson. Nothing is paid for, and nothing can be chosen.</summary>
    public static CreateForm TutorialCookRamen(NoodlesRecipe noodles, SoupRecipe soup) =>
        new(TYPE_COOK_RAMEN_2) { tutorial_ = true, fadeCheck_ = true, couseNoodles_ = noodles, couseSoup_ = soup };

    /// <summary>The last step of making a whole bowl.</summary>
    public static CreateForm CouseCookRamen(NoodlesRecipe noodles, SoupRecipe soup, SubForm form, object obj) =>
        new(TYPE_COOK_RAMEN_2) { couseNoodles_ = noodles, couseSoup_ = soup, ramenReceiver_ = form, couseCreate_ = true, eventObject_ = obj };

    private void InitCookRamen2()
    {
        var player = apdat_.player_;
        offeredNoodles_ = new();
        foreach (var goods in apdat_.instandNoodlesList_.Where(IsOffered))
        {
            offeredNoodles_.Add(goods.GetRecipe());
        }
        foreach (var own in player.noodlesRecipes_)
        {
            offeredNoodles_.Add(own);
        }
        offeredSoups_ = new();
        foreach (var goods in apdat_.instantSoupList_.Where(IsOffered))
        {
            offeredSoups_.Add(goods.GetRecipe());
        }
        foreach (var own in player.soupRecipe_)
        {
            offeredSoups_.Add(own);
        }
        // A recipe handed in by the caller is preselected; a negative index, for one that isn't in
        // the list, becomes 0.
        noodlesIndex_ = Math.Max(offeredNoodles_.IndexOf(couseNoodles_), 0);
        soupIndex_ = Math.Max(offeredSoups_.IndexOf(couseSoup_), 0);
        dishTypes_ = [.. Enumerable.Range(0, dishFlags_.Length).Where(type => player.CheckEventFlag(dishFlags_[type]))];
        // At least one dish is kept, because DishType indexes this array and DrawDishTypes divides
        // by its length.
        dishTypes_ = dishTypes_.Length == 0 ? [RamenRecipe.MAIN_TYPE_RAMEN] : dishTypes_;
        processStep_ = dishTypes_.Length > 1 ? RAMEN_TYPE : RAMEN_MATERIAL;
        // The tutorial starts on the start button and ProMaterials doesn't step the cursor there,
        // so a select press goes straight to starting the bowl.
        select_ = tutorial_ ? PICK_START : PICK_SOUP;
        apdat_.PlayBgm(RESSND_BGM_MAKING_INTRO, RESSND_BGM_MAKING);
        ForceDraw();
    }

    /// <summary>
    /// Goods with stockFlag_ 0 are offered even when none is held, and PriceOf then charges for
    /// them; others need at least one in hand.
    /// </summary>
    private static bool IsOffered(BaseDataExt goods) => goods.stockFlag_ == 0 || goods.GetNum() > 0;

    private bool ProCookRamen2()
    {
        if (Uncover(SCENE_CHANGE_MODE_RAMEN))
        {
            return true;
        }
        if (!greeted_)
        {
            greeted_ = true;
            if (Greet(FixEvent.EV_COOK_RAMEN_TUTORIAL, ramenGreetings_, Math.Min(apdat_.player_.count_[Player.COUNT_CREATE_RAMEN], SOME_BOWLS)))
            {
                return true;
            }
        }
        bool canLeave = processStep_ is RAMEN_TYPE or RAMEN_MATERIAL && !tutorial_;
        SetSoftLabel(
            processStep_ == RAMEN_MATERIAL && !tutorial_ ? AppData.SOFT_SYOUSAI : AppData.SOFT_NONE, canLeave ? AppData.SOFT_MODORU : AppData.SOFT_NONE);
        if (!tutorial_)
        {
            ProEffectSkip();
        }
        switch (processStep_)
        {
            case RAMEN_TYPE:
                ProDishType();
                break;
            case RAMEN_MATERIAL:
                ProMaterials();
                break;
            case RAMEN_DISCOVER:
                ProDiscovery();
                break;
            case RAMEN_COOKING:
                ProRamenCooking();
                break;
            case RAMEN_FINISH:
                ProFinish();
                break;
        }
        return true;
    }

    private void ProDishType()
    {
        DishIndex = Stepped(DishIndex, dishTypes_.Length, Canvas.KEY_UP, Canvas.KEY_DOWN);
        if (IsPushSelect)
        {
            apdat_.PlaySe(RESSND_SE_PANEL_HIGH);
            processStep_ = RAMEN_MATERIAL;
        }
        else if (IsPushBack)
        {
            Pop();
        }
    }

    private void ProMaterials()
    {
        // Comes first, so that a choice made on a closed list is in place before the keys and the
        // start button use the indexes.
        TakeChoice();
        if (!tutorial_)
        {
            // PICK_END is the count of cursor places, not a place. Left and right turn over the
            // recipes of the box the cursor is on, and do nothing on the start button.
            select_ = Stepped(select_, PICK_END, Canvas.KEY_UP, Canvas.KEY_DOWN);
            soupIndex_ = select_ == PICK_SOUP ? Stepped(soupIndex_, offeredSoups_.Size(), Canvas.KEY_LEFT, Canvas.KEY_RIGHT) : soupIndex_;
            noodlesIndex_ = select_ == PICK_NOODLES ? Stepped(noodlesIndex_, offeredNoodles_.Size(), Canvas.KEY_LEFT, Canvas.KEY_RIGHT) : noodlesIndex_;
        }
        if (IsPushSelect)
        {
            switch (select_)
            {
                case PICK_SOUP when offeredSoups_.Size() > 0:
                    Push(dialog_ = CreateSoupList2(offeredSoups_, soupIndex_, ChosenNoodles, DishType));
                    break;
                case PICK_NOODLES when offeredNoodles_.Size() > 0:
                    Push(dialog_ = CreateNoodlesList2(offeredNoodles_, noodlesIndex_, ChosenSoup, DishType));
                    break;
                case PICK_START when ChosenNoodles != null && ChosenSoup != null:
                    StartRamen();
                    break;
            }
        }
        else if (IsPushBack && !tutorial_)
        {
            if (dishTypes_.Length > 1)
            {
                processStep_ = RAMEN_TYPE;
            }
            else
            {
                Pop();
            }
        }
        else if (IsPushSoftLabel(AppData.SOFT_SYOUSAI))
        {
            showDetails_ = !showDetails_;
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_4) && CountWishes() > 0)
        {
            Push(new SubForm2(TYPE_WISH));
        }
    }

    private static int CountWishes()
    {
        int count = 0;
        foreach (var wish in apdat_.wishList_)
        {
            count += wish.IsListUp() ? 1 : 0;
        }
        return count;
    }

    /// <summary>Takes over what was chosen on a list.</summary>
    private void TakeChoice()
    {
        // A negative result leaves the index as it was. Clearing dialog_ matters beyond this step:
        // ProRamenCooking takes a dialog_ that isn't null for the finisher list.
        if (dialog_ is { type_: TYPE_SOUP_LIST_2, result_: >= 0 })
        {
            soupIndex_ = dialog_.result_;
        }
        else if (dialog_ is { type_: TYPE_NOODLES_LIST_2, result_: >= 0 })
        {
            noodlesIndex_ = dialog_.result_;
        }
        dialog_ = null;
    }

    /// <summary>What the ready-made goods cost of which none is held.</summary>
    public int GetCookRamenCost() => PriceOf(ChosenNoodles?.GetModel()) + PriceOf(ChosenSoup?.GetModel());

    /// <summary>
    /// The bonus halves the sum and rounds down: 3 for the noodles and 4 for the soup make 7, which
    /// becomes 3.
    /// </summary>
    public int GetCookRamenStamina()
    {
        int stamina = (ChosenNoodles?.GetStamina() ?? 0) + (ChosenSoup?.GetStamina() ?? 0);
        return apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_STAMINA) ? stamina / 2 : stamina;
    }

    /// <summary>
    /// Own recipes have no model and cost 0, and so do goods that are in hand. With one pack of
    /// noodles held and none of a soup sold at 120, the bowl costs 120.
    /// </summary>
    private static int PriceOf(BaseDataExt goods) => goods == null || goods.GetNum() > 0 ? 0 : goods.ShopPrice();

    /// <summary>
    /// Both checks come before anything is taken, so a refusal leaves money, stamina and step
    /// unchanged. A cost of 0 passes whatever money there is.
    /// </summary>
    private void StartRamen()
    {
        var player = apdat_.player_;
        int cost = GetCookRamenCost(), stamina = GetCookRamenStamina();
        if (!tutorial_ && cost > 0 && player.GetMoney() < cost)
        {
            Push(player.CreateLowMoneyDialog(cost));
            return;
        }
        if (!tutorial_ && player.GetStamina() < stamina)
        {
            Push(player.CreateLowCostStamina(stamina));
            return;
        }
        if (!tutorial_)
        {
            player.AddMoney(Player.MONEY_TYPE_OTHER, -cost);
            player.UseStamina(stamina);
            apdat_.AutoSave();
        }
        (processStep_, frame_) = (RAMEN_DISCOVER, 0);
    }

    /// <summary>The first time that such noodles meet such a soup, how well they suit one another is found out.</summary>
    private void ProDiscovery()
    {
        var player = apdat_.player_;
        int length = apdat_.GetEffectMaxFrame(RESEFFECT_SEB_QUESTION);
        // Asked at frame 0 alone: AddCompati records the pair halfway, and a later check would
        // then cut the effect short. A known pair falls through at once with frame_ still 0, which
        // also keeps DrawSuiting from showing the effect.
        bool known = frame_ == 0 && player.CheckCompati(ChosenNoodles, ChosenSoup) != -1;
        // With an effect of 40 frames, updates 1 to 50 end here, the pair is recorded at 20, and
        // the bowl is made at 51.
        if (!known && ++frame_ <= length + DISCOVERY_REST)
        {
            if (frame_ == length / 2)
            {
                apdat_.PlaySe(RESSND_SE_KIRAN);
                player.AddResearchPoint(DISCOVERY_POINTS);
                player.AddCompati(ChosenNoodles, ChosenSoup);
            }
            return;
        }
        ramenRecipe_ = new RamenRecipe(ChosenNoodles, ChosenSoup) { mainType_ = DishType };
        UseUp(ChosenNoodles, ChosenNoodles.GetModel(), player.noodlesRecipes_);
        UseUp(ChosenSoup, ChosenSoup.GetModel(), player.soupRecipe_);
        ramenMaking_ = new RamenMaking(ramenRecipe_);
        apdat_.PlaySe(RESSND_SE_RAMEN);
        processStep_ = RAMEN_COOKING;
    }

    /// <summary>
    /// Without a model the recipe is the player's own and leaves the list. Goods lose one of their
    /// number; at 0 there is nothing to take, as outside the tutorial StartRamen charged the shop
    /// price instead.
    /// </summary>
    private static void UseUp<T>(T recipe, BaseDataExt goods, Vector<T> own)
    {
        if (goods == null)
        {
            own.RemoveElement(recipe);
        }
        else if (goods.GetNum() > 0)
        {
            goods.Add(-1);
        }
    }

    private void ProRamenCooking()
    {
        // Not null means that the list of finishers has been shown and closed. A result that isn't
        // a clerk becomes null, which BeginFinish reads as no touch wanted.
        if (dialog_ != null)
        {
            BeginFinish(dialog_.object_ as Clerk);
            return;
        }
        // Several steps may run in one update; the phase is tested before each, so a high count
        // doesn't update past Done.
        for (int i = GetEffectSteps(); i > 0 && ramenMaking_.Phase != RamenMaking.Step.Done; i--)
        {
            ramenMaking_.Update();
        }
        if (ramenMaking_.Phase != RamenMaking.Step.Done)
        {
            return;
        }
        if (HasFinisher())
        {
            apdat_.eventList_[FixEvent.EV_FINISH_SKILL_TALK].ExeEvent();
            Push(dialog_ = new SubForm2(TYPE_FINISH_SKILL_LIST));
        }
        else
        {
            EndRamen();
        }
    }

    private static bool HasFinisher() => apdat_.player_.GetAllClerk().Any(clerk => apdat_.finishSkillList_.Has(clerk.finishSkill_));

    private void BeginFinish(Clerk clerk)
    {
        dialog_ = null;
        if (clerk == null)
        {
            EndRamen();
            return;
        }
        (finishClerk_, finishPart_, frame_, processStep_) = (clerk, CLERK_COMES, 0, RAMEN_FINISH);
    }

    private void ProFinish()
    {
        // One case runs per update, so a press moves on by a single part. Without a press the
        // clerk speaks at frame 41, and the count then starts again from 0 for the next part.
        frame_++;
        switch (finishPart_)
        {
            case CLERK_COMES when frame_ > 40 || IsPushSelect:
                (finishPart_, frame_) = (CLERK_SPEAKS, 0);
                LetClerkSpeak();
                break;
            case CLERK_SPEAKS when frame_ > 20 || IsPushSelect:
                (finishPart_, frame_) = (CLERK_WORKS, 0);
                GiveFinishingTouch();
                break;
            case CLERK_WORKS:
                ramenMaking_.Gains.Update();
                // Presses don't shorten this part. The gains must be done and more than 40 frames
                // gone, so a touch that launches none stays on screen as well.
                if (ramenMaking_.Gains.IsDone && frame_ > 40)
                {
                    finishPart_ = CLERK_DONE;
                }
                break;
            case CLERK_DONE when IsPushSelect:
                EndRamen();
                break;
        }
    }

    private void LetClerkSpeak()
    {
        int[] talks = finishClerk_.GetFinishSkill().finishTalk_;
        if (talks.Length > 0 && apdat_.eventList_.At(talks[Lib.Random(talks.Length)]) is { } talk)
        {
            talk.ExeEvent(Talk.TYPE_CLERK, finishClerk_.GetModelData(), finishClerk_.name_);
        }
    }

    /// <summary>
    /// Changes to depth, flavor, volume and charisma are launched as gains; other kinds are written
    /// into the recipe straight away, under the number of the skill type.
    /// </summary>
    private void GiveFinishingTouch()
    {
        var skill = finishClerk_.GetFinishSkill();
        int value = skill.GetValue(ramenRecipe_, finishClerk_);
        apdat_.PlaySe(RESSND_SE_DENKYU);
        switch (skill.type_)
        {
            case FinishSkill.TYPE_DEPTH_UP:
                ramenMaking_.Gains.Launch(RamenRecipe.PARAM_DEPTH, value);
                break;
            case FinishSkill.TYPE_FLAVOR:
                ramenMaking_.Gains.Launch(RamenRecipe.PARAM_FLAVOR, value);
                break;
            case FinishSkill.TYPE_VOLUME_UP:
                ramenMaking_.Gains.Launch(RamenRecipe.PARAM_VOLUME, value);
                break;
            case FinishSkill.TYPE_VOLUME_DOWN:
                ramenMaking_.Gains.Launch(RamenRecipe.PARAM_VOLUME, -value);
                break;
            case FinishSkill.TYPE_CHARISMA:
                ramenMaking_.Gains.Launch(RamenRecipe.PARAM_CHARISMA, value);
                break;
            default:
                finishEffect_ = (skill.type_, value);
                ramenRecipe_.finishEffect_[skill.type_] = value;
                break;
        }
    }

    /// <summary>The bowl gets its name and its place; what it taught and how it tastes is told next.</summary>
    private void EndRamen()
    {
        var player = apdat_.player_;
        int experience = ramenMaking_.Gains.Orbs.Sum(orb => orb.Amount);
        ramenRecipe_.DecideName();
        player.count_[Player.COUNT_CREATE_RAMEN]++;
        if (ramenReceiver_ != null)
        {
            ramenReceiver_.couseRamen_ = ramenRecipe_;
        }
        else
        {
            player.ramenRecipe_.Add(ramenRecipe_);
        }
        player.AddRamenRecipeLog(ramenRecipe_);
        ramenRecipe_.UpdateNewRecord();
        if (experience > 0)
        {
            Push(CreateAddAllExp(experience, ramenRecipe_));
        }
        if (tutorial_)
        {
            Push(CreateSceneChange(SCENE_CHANGE_MODE_TOPPING, 1));
            Push(CreateSceneChange(SCENE_CHANGE_MODE_TOPPING, 0));
        }
        Push(CreateRamenComplete(ramenRecipe_, player.GetMainShopInfo().GetBowl()));
        Push(CreateTastingParty(ramenRecipe_));
        Pop();
    }

    /// <summary>
    /// Works on the lists that InitCookRamen2 built. A newDelete_ of 0 drops the new mark, another
    /// value keeps it, and the field is set to Lib.NO either way. The tuple reads the old values
    /// before writing, so the order of the two fields doesn't matter.
    /// </summary>
    private void FinishCookRamen2()
    {
        // Own recipes give null for a model; OfType drops those.
        EndNewMarks(offeredNoodles_.Select(noodles => noodles.GetModel()).OfType<BaseDataExt>());
        EndNewMarks(offeredSoups_.Select(soup => soup.GetModel()).OfType<BaseDataExt>());
        foreach (var noodles in offeredNoodles_)
        {
            (noodles.new_, noodles.newDelete_) = (noodles.newDelete_ == 0 ? Lib.NO : noodles.new_, Lib.NO);
        }
        foreach (var soup in offeredSoups_)
        {
            (soup.new_, soup.newDelete_) = (soup.newDelete_ == 0 ? Lib.NO : soup.new_, Lib.NO);
        }
    }

    /// <summary>Goods that were seen in the shop's stock aren't new there any more.</summary>
    private static void EndNewMarks(IEnumerable<BaseDataExt> goods)
    {
        // The same rule as for the recipes, on the goods' own pair of fields: where
        // stockNewDelete_ isn't 0, the mark stays as it was.
        foreach (var one in goods)
        {
            (one.stockNew_, one.stockNewDelete_) = (one.stockNewDelete_ == 0 ? Lib.NO : one.stockNew_, Lib.NO);
        }
    }
}
