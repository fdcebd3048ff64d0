namespace form;

/// <summary>A soup is made before sunrise: one thing after the other falls into the pot, gives its taste and boils on.</summary>
/// <param name="leadsOn">A bowl is made next.</param>
/// <param name="noodles">Those that the soup is for; null if it is for any.</param>
internal sealed partial class SoupScreen(bool isLesson = false, bool leadsOn = false, NoodlesRecipe? noodles = null, object? occasion = null)
    : KitchenScreen(SubForm.TYPE_COOK_SOUP_2, isLesson, opensBanner: isLesson, occasion)
{
    private const int OLD = 0, PAIRS = 1, INFO = 2, SHOP = 3, SPEED = 4;

    private static readonly string[] buttonNames_ = ["履歴", "コンボ", "情報", "買い物", "はやさ"];

    /// <summary>Events that greet the player who has made so many soups.</summary>
    private static readonly Dictionary<int, int> greetings_ = new() { [1] = FixEvent.EV_CREATE_SOUP_2, [2] = FixEvent.EV_CREATE_SOUP_3 };

    private readonly Choice shelf_ = new(4) { ChoosesFirst = true }, buttons_ = new(buttonNames_.Length) { IsQuiet = true };

    private SoupMaterial[] goods_ = [];
    private bool[] partners_ = [];
    private SoupMaking making_ = null!;
    private SoupRecipe? made_;
    private string? madeName_;
    private bool wasReady_;

    /// <summary>It shall fall in as soon as the pot is ready.</summary>
    private SoupMaterial? awaited_;
    private string said_ = "なにを入れましょう？";
    private string? stressed_;

    internal override int MainKey => GameView.ShowsKeys && buttons_.HasFocus ? -1 : 1;

    internal override bool MayLeave => made_ != null || base.MayLeave;

    protected override Choice Selected => shelf_;

    /// <summary>The player is to choose; nothing is on its way.</summary>
    private bool IsReady => making_.IsResting;

    private SoupMaterial? Shelved => goods_.ElementAtOrDefault(shelf_.Current);

    protected override void Begin()
    {
        base.Begin();
        goods_ = [.. Hub.soupMaterialList_.Where(material => material.GetNum() > 0 || material.stockFlag_ == 0)];
        making_ = new(SubForm.GetCookSoupMax());
        partners_ = new bool[Hub.soupMaterialList_.Length];
        (shelf_.Count, buttons_.Count) = (goods_.Length, buttonNames_.Length);
        Focus = shelf_;
        Hub.PlayOn(RESSND_BGM_MAKING);
    }

    protected override void End()
    {
        MarkedData.EndNewMarks(Hub.soupMaterialList_);
        base.End();
    }

    protected override void Update()
    {
        if (Welcome(SubForm.SCENE_CHANGE_MODE_SOUP, FixEvent.EV_COOK_SOUP_TUTORIAL, greetings_, Player.count_[Player.COUNT_CREATE_SOUP]))
        {
            return;
        }
        if (making_.Phase == SoupMaking.Step.Done)
        {
            Taste();
            return;
        }
        if (IsReady && !wasReady_)
        {
            FindPartners();
        }
        wasReady_ = IsReady;
        // The next thing can be looked for while the last one still boils.
        shelf_.Move(goods_.Length);
        buttons_.Move(buttonNames_.Length);
        if (carried_ is { } place)
        {
            Carry(place);
        }
        if (buttons_.IsPressed)
        {
            Open(buttons_.Current);
            LookBackAt(shelf_);
        }
        else if (IsReady)
        {
            Choose();
        }
        int splashes = making_.Splashes.Count;
        bool isHurried = !IsReady && (Enter || PressedMain);
        if (isHurried && shelf_.HasFocus && making_.Items.Count > 0 && Shelved != making_.Items[^1].Material)
        {
            awaited_ = Shelved;
        }
        for (int i = isHurried ? 4 * Pace : Pace; i > 0; i--)
        {
            making_.Update();
        }
        if (making_.Splashes.Count > splashes)
        {
            Hub.PlaySe(RESSND_SE_WATER);
        }
        Comment();
    }

    private void Choose()
    {
        bool isEmpty = making_.Items.Count == 0;
        SetKeys(!isEmpty ? AppData.SOFT_COMP : IsLesson ? AppData.SOFT_NONE : AppData.SOFT_MODORU, AppData.SOFT_TOUNYUU);
        if (making_.IsFull)
        {
            Finish();
            return;
        }
        var next = awaited_ ?? (shelf_.IsPressed || PressedMain ? Shelved : null);
        awaited_ = null;
        if (next != null)
        {
            PutIn(next);
        }
        else if (Back)
        {
            Close();
        }
        else if (PressedSoft(AppData.SOFT_COMP))
        {
            Ask("スープ作りを完了しますか", "完成", "まだ", Finish);
        }
    }

    private void Open(int button)
    {
        switch (button)
        {
            case OLD when !IsReady:
                break;
            case OLD when Player.logSoupRecipe_.IsEmpty():
                Say("履歴がありません");
                break;
            case OLD:
                Show(new OldSoupsScreen(SubForm.GetCookSoupMax() - making_.Items.Count), PourIn);
                break;
            case PAIRS:
                Show(new SoupPairsScreen(SoupPair.Find(making_.Items.Select(item => item.Material))));
                break;
            case INFO:
                Show(new KitchenInfoScreen(isSoup: true));
                break;
            case SHOP when !IsLesson:
                Show(new GrocerScreen(SubForm.FOOD_SHOP_TAB_SOUP));
                break;
            case SPEED:
                IsFast = !IsFast;
                break;
        }
    }

    private void PourIn(SubForm list)
    {
        if (list.soupRecipe_ is { } soup)
        {
            fallsFrom_ = Held;
            making_.PourIn(soup);
            Watch();
        }
    }

    private void PutIn(SoupMaterial material)
    {
        fallsFrom_ = carried_ ?? Held;
        carried_ = null;
        if (material.GetNum() < 1)
        {
            BuyMore(material);
            return;
        }
        Hub.PlaySe(RESSND_SE_PANEL_HIGH);
        making_.PutIn(material, hand: false);
        Watch();
    }

    private void Finish()
    {
        making_.Complete(STIR_FRAMES);
        (said_, stressed_) = ("おいしくなあれ…", null);
        Watch();
    }

    private void Watch() => SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);

    /// <summary>The clerk tells what is found out, then what is to be done.</summary>
    private void Comment()
    {
        if (making_.Combos.Count > 0)
        {
            (said_, stressed_) = ("コンボ成立！", LT(making_.Combos[^1].Affinity.name_));
        }
        else if (making_.Phase == SoupMaking.Step.Reveal && making_.RevealedPair)
        {
            (said_, stressed_) = ("はじめてのコンボ！", LT("<0>と<1>", $"{LT(making_.Newest.name_)}\t{LT(making_.Items[making_.RevealedSlot].Material.name_)}"));
        }
        else if (IsReady && making_.Items.Count > 0 && !making_.IsFull)
        {
            (said_, stressed_) = ("つぎはなにを？", null);
        }
    }

    /// <summary>The soup gets its name, somebody says something about it, and the player keeps it or not.</summary>
    private void Taste()
    {
        if (made_ == null)
        {
            Form.couseSoup_ = made_ = making_.TakeOut();
            madeName_ = LT(made_.GetName());
            Player.soupRecipe_.Add(made_);
            Hub.eventList_[FixEvent.EV_SOUP_COMP].ExeEvent(made_.GetName());
        }
        else if (Form.Active())
        {
            Show(new SoupPageScreen(made_, leadsOn: leadsOn), answer => Keep(answer.result_ == 0));
        }
    }

    /// <summary>It is the player's as soon as it is made, until he throws it away.</summary>
    private void Keep(bool keeps)
    {
        if (!keeps)
        {
            Form.couseSoup_ = null;
            Player.soupRecipe_.RemoveElement(made_!);
        }
        Close();
    }
}
