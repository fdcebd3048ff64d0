namespace form;

/// <summary>The page of a clerk.</summary>
internal abstract partial class ClerkPageScreen
{
    /// <summary>What stands below the portrait of an employee; that gets the rest of the page.</summary>
    private const int BELOW = 186;

    private const int PLACE = 32, LESSONS = 34, ITEM = 26, SPACE = 3, THOUGHT = 28, DOOR = 15, STRENGTH = 18;

    /// <summary>The four jobs, and the rest from them.</summary>
    private static readonly string[] places_ = ["ラーメン", "サイド", "注文", "配膳", "休み"];

    private static readonly (string Name, string Use)[] abilities_ =
    [
        ("調理", "一度にゆでる麺がふえ、早くゆであがります"),
        ("接客", "一度に運ぶ丼がふえ、オーラも出やすくなります"),
        ("速さ", "歩くのが速くなります"),
    ];

    private readonly string[] gains_ = new string[Training.ABILITIES];
    private (string Name, string Explanation) finish_, event_;
    private string thought_ = "", master_ = "", level_ = "", lesson_ = "";
    private ItemData? offered_;

    /// <summary>Writes out what stands on the page.</summary>
    private void ReadPage()
    {
        if (Shown is not { Clerk: var clerk })
        {
            return;
        }
        jobs_.Current = PlaceOf(Shown);
        var (finish, skill) = (clerk.GetFinishSkill(), clerk.GetEventSkill());
        finish_ = (finish.name_, $"{LT(finish.name_)}<br>{finish.Describe(clerk)}");
        event_ = (skill.name_, $"{LT(skill.name_)}<br>{skill.GetExplain()}<br>{skill.GetMoveExplain()}");
        thought_ = Shown.Trouble ?? Thoughts.Of(Shown);
        ReadMaster(clerk);
        ReadGains(trainer_[items_.Shown]);
    }

    private void ReadMaster(Clerk clerk)
    {
        (master_, level_, lesson_) = ("師匠はまだいません", "", "弟子になるとのびます");
        if (clerk.GetMaster() is { } master)
        {
            (master_, level_) = (LT("師匠 <0>", LT(master.name_)), clerk.IsLvMax() ? "Lv Max" : $"Lv {clerk.GetLv()}");
            // Who begins anew grows again, but knows all skills already.
            int next = clerk.GetMasterNum() > 0 ? -1 : Array.FindIndex(MasterModel.SKILL_TIMING, level => level > clerk.GetLv());
            lesson_ = next < 0 ? "" : $"Lv {MasterModel.SKILL_TIMING[next]}: {(master.KnowsSkill(next) ? LT(Hub.clerkSkillList_[master.skills_[next]].name_) : "？？？")}";
        }
    }

    /// <summary>What the chosen item adds.</summary>
    private void ReadGains(ItemData? item)
    {
        offered_ = item;
        for (int i = 0; i < gains_.Length; i++)
        {
            gains_[i] = item != null && Shown is { Clerk: var clerk } && ClerkItems.Raises(item, clerk, i) ? ClerkItems.GainOf(item, i) : "";
        }
    }

    /// <summary>All about the clerk, 214 wide and 252 high or more.</summary>
    protected void DrawPage(Area page)
    {
        if (Shown is not { } member)
        {
            return;
        }
        if (offered_ != trainer_[items_.Shown])
        {
            ReadGains(trainer_[items_.Shown]);
        }
        bool employed = member.Price == null && !OnlyLooks;
        DrawPortrait(page.Top(page.Height - BELOW, out page), member, employed);
        DrawValues(page.Top(2 * Area.FIGURE + SPACE, out page).Inset(0, SPACE, 0, 0), member, employed);
        page = page.Inset(0, SPACE, 0, 0);
        if (!employed)
        {
            DrawStranger(page, member);
            return;
        }
        DrawPlaces(page.Top(PLACE, out page));
        DrawMaster(page.Inset(0, SPACE, 0, 0).Top(LESSONS), member.Clerk);
        page = page.Inset(0, LESSONS + 2 * SPACE, 0, 0);
        var skills = page.Top(Area.SLIP, out page);
        DrawSkill(skills.Column(FINISH, 2).Item(skills_, FINISH), finish_.Name);
        DrawSkill(skills.Column(EVENT, 2).Item(skills_, EVENT), event_.Name);
        DrawItems(page.Inset(0, SPACE, 0, 0).Top(ITEM));
        var buttons = page.Inset(0, ITEM + 2 * SPACE, 0, 0).Top(Area.BUTTON);
        buttons.Buttons(buttons_, "師匠", "使用する");
    }

    /// <summary>In the shop, with a thought.</summary>
    private void DrawPortrait(Area panel, Member member, bool employed)
    {
        var g = panel.G;
        panel.Fill(Palette.Hinoki[1]);
        panel = panel.Inset(1);
        panel.Fill(Palette.Cream[3]);
        var wall = panel.Bottom(panel.Height / 2);
        wall.Fill(Palette.Cedar[2]);
        for (int x = 12; x < panel.Width; x += 12)
        {
            wall.At(x, 0, 1, wall.Height).Fill(Palette.Cedar[1]);
        }
        wall.Top(2).Fill(Palette.Cedar[3]);
        panel.Bottom(14).Fill(Palette.Hinoki[3]);
        // In a low window the thought, the door and the strength stand closer.
        int space = Math.Min(5, (panel.Height - THOUGHT - DOOR - STRENGTH) / 4);
        if (!Speaker.HasComeForward(member.Clerk))
        {
            panel.Clip();
            Pictures.DrawLargeDoll(g, panel.X + 37, panel.Y + 84, member.Clerk, member.Face, member.Shines, Time);
            g.PopClip();
            DrawThought(panel.At(76, space, panel.Width - 80, THOUGHT));
        }
        if (employed)
        {
            // A door alone would look like the way to the waiting room.
            int width = Letters.Small.StringWidth(LT("解雇")) + 10;
            var door = panel.At(panel.Width - 4 - width, space + THOUGHT + Math.Min(3, space), width, DOOR).Item(dismissal_, 0);
            door.Tag().Centred("解雇", letters: Letters.Small);
            door.Touch();
        }
        var strength = panel.At(76, panel.Height - STRENGTH - space, panel.Width - 80, STRENGTH).Tip("多いほど、長くはたらけます");
        strength.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        var line = strength.Inset(5, 0, 5, 0).Text("体力", color: Palette.Sumi[1]).Text(member.Strength, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        line.At(42, 6, line.Width - 88, 6).Gauge(member.Freshness, member.StrengthRamp);
    }

    private void DrawThought(Area balloon)
    {
        balloon.Plate(Palette.Indigo[1], Palette.Cream[4]);
        for (int column = 0; column < 5; column++)
        {
            balloon.At(-column, 10 + column, 1, 9 - 2 * column).Fill(Palette.Indigo[1]);
            balloon.At(1 - column, 11 + column, 1, Math.Max(7 - 2 * column, 0)).Fill(Palette.Cream[4]);
        }
        balloon.Inset(6, 4, 3, 0).Lines(thought_, Graphics.ANCHOR_LEFT, letters: Letters.Small, space: 2);
    }

    private void DrawValues(Area place, Member member, bool employed)
    {
        for (int i = 0; i < abilities_.Length; i++)
        {
            DrawValue(place.Cell(i, 2, 2).Tip(abilities_[i].Use), i, abilities_[i].Name, Area.Figure(member.GetParam(i)), employed ? gains_[i] : "");
        }
        DrawValue(place.Cell(abilities_.Length, 2, 2), -1, "月給", Area.Sum(member.Clerk.salary_), "");
    }

    private void DrawValue(Area place, int mark, string name, string value, string gain)
    {
        var row = place.At(0, 0, place.Width, Area.FIGURE);
        row.Bottom(1).Fill(Palette.Cream[2]);
        if (mark < 0)
        {
            row.Left(15, out row).Icon(Icon.MoneyBag);
        }
        else
        {
            Hub.resWindow_.DrawSeb(row.G, row.X + 3, row.Y + 5, RESWINDOW_SEB_CLERK_STATUS_ICON, mark);
            row = row.Inset(15, 0, 0, 0);
        }
        row = row.Inset(2, 0, 3, 1).Text(name, color: Palette.Sumi[1]);
        if (gain != "")
        {
            row.Right(24, out row).Text(gain, Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Small);
        }
        row.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <summary>Somebody who isn't employed: his skills in full and, at the door, his price.</summary>
    private void DrawStranger(Area page, Member member)
    {
        if (member.Price is { } price)
        {
            DrawPrice(page.Bottom(Area.BUTTON + 2, out page).Item(buttons_, 0), price);
        }
        int half = page.Height / 2;
        DrawSkillInFull(page.Top(half, out page).Inset(0, 0, 0, SPACE), FINISH, finish_.Explanation);
        page = page.Inset(0, 0, 0, SPACE);
        DrawSkillInFull(page, EVENT, event_.Explanation);
        if (member.Helps)
        {
            page.At(page.Width - 19, 2, 16, 16).Icon(Icon.Star);
        }
    }

    private static void DrawPrice(Area button, Price price)
    {
        var face = button.Tag();
        button.Touch();
        if (price == default)
        {
            face.Centred("無料で雇う", letters: Letters.Figures);
            return;
        }
        bool money = price.Money > 0;
        string hire = LT("雇用する"), sum = money ? Area.Sum(price.Money) : Area.Figure(price.Medals);
        // A coin wouldn't be seen on amber.
        int width = Letters.Figures.StringWidth(hire), mark = money ? 6 : 22;
        var words = face.Middle(width + mark + 6 + Letters.Figures.StringWidth(sum), face.Height);
        words.Left(width + 4, out words).Text(hire, letters: Letters.Figures);
        var sign = words.Left(mark, out words);
        if (!money)
        {
            sign.Icon(Icon.Medal);
        }
        words.Text(sum, color: Boss.FindShortage(price) == null ? null : Palette.Shu[1], letters: Letters.Figures);
    }

    private static void DrawSkillInFull(Area box, int kind, string explanation)
    {
        box.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        box.Top(16).Inset(6, 2, 6, 0).Text(kind == FINISH ? "仕上げスキル" : "イベントスキル", color: Palette.Cedar[1], letters: Letters.Small);
        box.Inset(6, 17, 6, 2).Lines(explanation, space: 3);
    }

    private void DrawPlaces(Area row)
    {
        for (int i = 0; i < PLACES; i++)
        {
            var button = row.Column(i, PLACES, 2).Item(jobs_, i);
            // While the keys look at another job, his own stays amber.
            var face = button.Tag(isNext: i == PlaceOf(Shown!));
            face.Top(14).Icon(i == REST ? Icon.Moon : ClerkRow.GetIcon(Job.All[i]));
            button.Inset(1, 16, 1, 3).Centred(places_[i], letters: Letters.Small);
            button.Touch().Hand();
        }
    }

    private void DrawMaster(Area box, Clerk clerk)
    {
        box.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        var words = box.Inset(24, 0, 5, 0);
        if (clerk.GetMaster() is { } master)
        {
            ClerkModel.DrawHead(box.G, box.X + 12, box.Y + 26, Clerk.HEAD_NORMAL, 1, master.imgHead_);
            words.Inset(0, 21, 92, 0).Gauge(clerk.GetNextExpRatio());
        }
        else
        {
            box.Left(24).Icon(Icon.Question);
        }
        words.Top(18).Text(master_, letters: Letters.Bold).Text(level_, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        words.Inset(0, 16, 0, 2).Text(lesson_, level_ == "" ? Graphics.ANCHOR_LEFT : Graphics.ANCHOR_RIGHT, Palette.Cedar[1]);
    }

    private void DrawSkill(Area slip, string name)
    {
        var icon = slip.Slip(name);
        if (slip.Index == FINISH)
        {
            Shown!.Clerk.GetFinishSkill().DrawIcon(icon.G, icon.X - 1, icon.Y - 1);
        }
        else
        {
            Shown!.Clerk.GetEventSkill().DrawIcon(icon.G, icon.X - 1, icon.Y - 1);
            if (Shown.Helps)
            {
                slip.Right(14).Icon(Icon.Star);
            }
        }
        slip.Touch();
        slip.Hand();
    }

    private void DrawItems(Area row)
    {
        for (int i = 0; i < trainer_.Count; i++)
        {
            var item = trainer_[i]!;
            var place = row.Column(i, Math.Max(trainer_.Count, 6), 3).Item(items_, i);
            bool has = item.GetNum() > 0;
            int ground = place.IsChosen ? Palette.Amber[4] : has ? Palette.Cream[3] : Palette.Stone[3];
            place.Plate(place.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], ground);
            item.DrawIcon(place.G, place.X + 1, place.Y + 2);
            string number = Area.Figure(item.GetNum());
            int width = Letters.Bold.StringWidth(number);
            // Two digits would lie on the picture.
            place.At(place.Width - width - 4, place.Height - 12, width + 2, 10).Fill(ground);
            place.Inset(0, 12, 3, 0).Text(number, Graphics.ANCHOR_RIGHT, has ? null : Palette.Shu[1], Letters.Bold);
            place.Touch(tip: item.GetName()).Hand();
        }
    }
}
