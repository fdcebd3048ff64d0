namespace form;

/// <summary>The menu at the lower edge: five buttons, and above them what the focused one offers.</summary>
public partial class SubForm
{
    private const int MENU_OPENS = 0, MENU_SLIDES = 1, MENU_READY = 2;

    private const int BUTTONS = 5, BUTTON_STEP = 48, BUILD_BUTTON = 0, CREATE_BUTTON = 1;

    /// <summary>Updates that the menu opens and that another part slides in.</summary>
    private const int OPEN_FRAMES = 4, SLIDE_FRAMES = 3;

    private static readonly string[] buttonNames_ = ["たてる", "つくる", "経営", "アイテム", "システム"];

    private static readonly Font buttonFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD };

    /// <summary>The button that the menu opens on again.</summary>
    private static int menuFocus_ = 2;

    internal static readonly Screen mainMenuScreen_ = new Screen<SubForm>(TYPE_MAIN_MENU)
    {
        LeftKey = AppData.SOFT_SAVE, Init = form => form.InitMainMenu(), Update = form => form.ProMainMenu(),
        Draw = (form, g) => form.DrawMainMenu(g), Finish = form => form.FinishMainMenu(), Touch = (form, e) => form.TouchMainMenu(e),
    };

    /// <summary>What stands above the buttons, and what slides in in its place. They get the touches of the menu.</summary>
    private SubForm menuCurrent_, menuSub_;

    /// <summary>Where the new part slides to: 1 to the right, -1 to the left.</summary>
    private int slideTo_ = -1;

    /// <summary>Whether a button can be chosen.</summary>
    private static bool IsButtonOpen(int button) =>
        (button > CREATE_BUTTON || Has(Player.FLAG_OPEN_CREATE))
        && (button == BUILD_BUTTON ? Screen.Of(TYPE_BUILD_2) != null : SubMenuRows(button - 1) > 0);

    /// <summary>The next button that can be chosen.</summary>
    private static int NextButton(int button, int step)
    {
        for (int i = 1; i < BUTTONS; i++)
        {
            int next = (button + step * i % BUTTONS + BUTTONS) % BUTTONS;
            if (IsButtonOpen(next))
            {
                return next;
            }
        }
        return button;
    }

    private void InitMainMenu()
    {
        focus_ = IsButtonOpen(menuFocus_) ? menuFocus_ : NextButton(menuFocus_, 1);
        OpenPart();
    }

    private void FinishMainMenu()
    {
        menuFocus_ = focus_;
        menuCurrent_?.Finish();
        menuSub_?.Finish();
    }

    private bool ProMainMenu()
    {
        formMan_.DrawAllForms();
        value2_ = Math.Min(value2_ + 1, 2);
        if (processStep_ != MENU_READY)
        {
            return Slide();
        }
        if (dialog_ is { } question)
        {
            dialog_ = null;
            if (question.result_ == 0)
            {
                return Push(CreateGoTitle());
            }
        }
        if (IsPushBack)
        {
            return Pop();
        }
        if (apdat_.IsPushSoftLabel(AppData.SOFT_SAVE))
        {
            Pop();
            return Push(new SubForm(TYPE_SAVE));
        }
        int step = (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        if (step != 0 && !menuCurrent_.KeepsKey(step))
        {
            SetMenuFocus(NextButton(focus_, step));
            return true;
        }
        return focus_ == BUILD_BUTTON ? ProBuildButton() : ProMenuPart();
    }

    /// <summary>Shows what another button offers.</summary>
    private void SetMenuFocus(int focus)
    {
        if (focus != focus_ && processStep_ == MENU_READY)
        {
            apdat_.PlaySe(RESSND_SE_01);
            slideTo_ = focus > focus_ ? -1 : 1;
            (focus_, value2_, frame_, processStep_) = (focus, 0, 0, MENU_SLIDES);
            OpenPart();
        }
    }

    /// <summary>Opens the part of the focused button beside the view.</summary>
    private void OpenPart()
    {
        menuSub_ = focus_ == BUILD_BUTTON ? Screen.Of(TYPE_BUILD_2).Open() : CreateMainSubMenu(focus_ - 1);
        menuSub_.parent_ = this;
        menuSub_.Init();
        menuSub_.untilActiveHide_ = false;
        menuSub_.windowAddX_ = view_.GetGameWidth();
    }

    private bool Slide()
    {
        frame_++;
        int width = view_.GetGameWidth(), length = processStep_ == MENU_OPENS ? OPEN_FRAMES : SLIDE_FRAMES;
        if (processStep_ == MENU_OPENS)
        {
            value1_ = Graph.Easing(0, 21, OPEN_FRAMES, frame_, 100);
        }
        menuSub_.windowAddX_ = Graph.Easing(-slideTo_ * width, 0, length, frame_, 100);
        if (menuCurrent_ != null)
        {
            menuCurrent_.windowAddX_ = Graph.Easing(0, slideTo_ * width, length, frame_, 100);
        }
        if (frame_ > length)
        {
            menuCurrent_?.Finish();
            (menuCurrent_, menuSub_, processStep_) = (menuSub_, null, MENU_READY);
        }
        return true;
    }

    /// <summary>The build screen is only seen here; any key but left and right goes there.</summary>
    private bool ProBuildButton() =>
        IsPushSelect || IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN) ? LeaveTo(Screen.Of(TYPE_BUILD_2).Open()) : true;

    private bool ProMenuPart()
    {
        menuCurrent_.Update(false);
        var chosen = menuCurrent_.chosen_;
        menuCurrent_.chosen_ = null;
        if (chosen == null)
        {
            return true;
        }
        if (focus_ == CREATE_BUTTON && chosen is SubForm { type_: not TYPE_WISH })
        {
            return LeaveTo(chosen);
        }
        dialog_ = chosen as SubForm is { type_: TYPE_DIALOG } question ? question : null;
        return Push(chosen);
    }

    /// <summary>The only question that the menu asks.</summary>
    private static SubForm AskForTitle() => MakeDialog("セーブをして<br>タイトルに戻ります", BUTTONSTR_HAI_IIE, 1);

    private bool LeaveTo(MyFormBase form)
    {
        Pop();
        return Push(form);
    }

    /// <summary>What is touched above the buttons belongs to the part that stands there.</summary>
    private bool IsForMenuPart(int type) => menuCurrent_ != null && (type & ~0xFFFF) != GameView.VALUE_FOCUS;

    private bool TouchMainMenu(TouchEvent e)
    {
        if (e.component is not { id: GameView.ID_DLGSEL } touched || (touched.value & ~0xFFFF) != GameView.VALUE_FOCUS)
        {
            return menuCurrent_?.OnTouchEvent(e) ?? false;
        }
        int button = touched.value & 0xFFFF;
        if (e.type == TouchEvent.TYPE_UP && button == BUILD_BUTTON)
        {
            LeaveTo(Screen.Of(TYPE_BUILD_2).Open());
        }
        else if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER or TouchEvent.TYPE_DOWN)
        {
            SetMenuFocus(button);
        }
        return false;
    }

    private void DrawMainMenu(Graphics g)
    {
        if (!Active())
        {
            return;
        }
        menuCurrent_?.Draw(g, false);
        menuSub_?.Draw(g, false);
        g.SetOrigin(0, 0);
        int left = view_.GetGameWidth() / 2 - BUTTONS / 2 * BUTTON_STEP, y = view_.GetGameHeight() - value1_ + 19;
        for (int i = 0; i < BUTTONS; i++)
        {
            bool focus = i == focus_, open = IsButtonOpen(i);
            DrawMainMenuButton(g, i, open, focus, left + i * BUTTON_STEP, y - (focus ? Graph.Easing(0, 6, 2, value2_, 100) : 0));
        }
    }

    /// <summary>Draws one of the buttons, its lower edge in the middle at the point.</summary>
    private void DrawMainMenuButton(Graphics g, int button, bool open, bool focus, int x, int y)
    {
        y -= open ? 6 : 0;
        var strip = apdat_.resWindow_.seb[RESWINDOW_SEB_WIDE_MENU].Get(!open ? 0 : focus ? 2 : 1, 0);
        Lib.DrawPart(g, apdat_.resWindow_.GetImage(strip.TexId), x, y, strip, strip.U + button * strip.W, strip.V, strip.W, strip.H);
        g.PushFont(buttonFont_);
        TextLayout.Draw(
            g, buttonNames_[button], x - 22, y - 16, 43, 11, open ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_GRAY, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
        if (!open)
        {
            return;
        }
        AddTouch(g, x + strip.X, y + strip.Y, strip.W, strip.H, Drug(Tv(GameView.VALUE_FOCUS, button), 1));
        int wishes = button == CREATE_BUTTON ? apdat_.wishList_.Count(wish => wish.IsListUp()) : 0;
        if (wishes > 0)
        {
            int letters = wishes < 3 ? RESCOM_SEB_POST_0 : wishes < 6 ? RESCOM_SEB_POST_1 : RESCOM_SEB_POST_2;
            apdat_.resCom_.DrawSeb(g, x, y - 35, letters, focus ? apdat_.resCom_.seb[letters].GetCurFrame() : 0);
        }
        else if (IsButtonNew(button))
        {
            apdat_.resWindow_.DrawSeb(g, Math.Max(x - 14, 15), y - 37, focus ? RESWINDOW_SEB_MENU_NEW : RESWINDOW_SEB_MENU_NEW_01);
        }
    }

    private static bool IsButtonNew(int button) => button switch
    {
        BUILD_BUTTON => Array.Exists(apdat_.storeDataList_, IsNewBuild) || Array.Exists(apdat_.chipModelList_, IsNewBuild),
        CREATE_BUTTON => Array.Exists(CREATE_MENU, row => IsCreateListed(row) && IsCookMenuNew(row[0])),
        _ => Array.Exists(SUB_MENU[button - 1], row => row.Exists && row.IsNew()),
    };

    private static bool IsNewBuild(BaseDataExt build) =>
        build.find_ == 0 && build.new_ == 0 && build is not ChipModel { type_: not ChipModel.TYPE_BUILD };
}
