namespace form;

/// <summary>A house of rooms one over the other, and beside it what the clerk would learn in the one that is chosen.</summary>
internal sealed partial class MastersScreen
{
    private const int BEAM = 15, ROOM = 105, TAG = 148, TAG_HEIGHT = 27, SKILL = 30, PORTRAIT = 58, USED = 34, ADVICE = 30;

    /// <summary>Where master and pupil stand in their room, and how far above its foot.</summary>
    private const int MASTER_X = 82, PUPIL_X = 190, FEET = 6, PERSON = 30;

    private const int STARS = 3, LESSONS = 25;

    /// <summary>How many names an upright view has room for, and for the arrows beside them.</summary>
    private const int NAMES = 3, ARROW = 14;

    private Room? written_;
    private readonly string pay_ = LT("月給 +<0>G", Clerk.PAY_FOR_LEVEL);
    private string level_ = "", next_ = "";

    private static string[] Timing { get; } = [.. MasterModel.SKILL_TIMING.Select(level => level.ToString())];

    private void Write()
    {
        var room = written_ = Shown;
        level_ = room.Level == 0 ? LT("弟子ではありません") : room.Level >= LESSONS ? "Lv Max" : $"Lv {room.Level}";
        int next = room.HasLearnedAll ? -1 : Array.FindIndex(MasterModel.SKILL_TIMING, level => level > room.Level);
        next_ = next < 0 ? LT("すべて学びました") : LT("次のスキルまであと<0>レベル", MasterModel.SKILL_TIMING[next] - Math.Max(room.Level, 1));
    }

    protected override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        rooms_.Columns = IsWide ? 1 : listed_.Length;
        if (IsWide)
        {
            var house = view.Inset(0, 0, surface.Desk.WIDTH, 0);
            house.Fill(Palette.Cedar[1]);
            foreach (var room in house.Rows(rooms_, house.Height / Math.Min(listed_.Length, 3)))
            {
                DrawRoom(room, listed_[room.Index]);
            }
            view.Desk(out _).Left(1).Fill(Palette.Cedar[0]);
            DrawPage(Window(g, clerk?.name_ ?? "師匠"));
        }
        else
        {
            DrawUpright(view);
        }
    }

    private void DrawRoom(Area place, Room room)
    {
        var g = place.G;
        // In a narrow house the master stays in view, and his pupil is seen on the page beside it.
        int foot = place.Y + place.Height, width = Math.Min(TAG, place.Width - MASTER_X - PERSON - 5);
        if (room.IsOpen)
        {
            place.Clip();
            DrawWalls(place, room.Master.id_);
            DrawPeople(g, place.X, foot - FEET, room, place.Width - width > PUPIL_X + PERSON);
            g.PopClip();
        }
        else
        {
            DrawShutDoor(place.Inset(0, BEAM, 0, 0));
        }
        DrawBeam(place.Top(BEAM), room, place.IsChosen);
        var tags = place.At(place.Width - width - 5, BEAM + 3, width, place.Height - BEAM - 4);
        for (int i = 0; room.IsOpen && i < MasterModel.SKILL_TIMING.Length; i++)
        {
            DrawSkill(tags.At(0, i * SKILL, width, TAG_HEIGHT), room, i);
        }
        place.Touch();
    }

    /// <summary>The picture fills a room of the usual view. In a larger one its right part, where nothing stands, goes on, and so does the wall above it.</summary>
    private void DrawWalls(Area place, int picture)
    {
        const int WIDTH = 400, PLAIN = 104, CORNICE = 4, STRIP = 3;
        var g = place.G;
        int top = place.Y + place.Height - ROOM;
        for (int x = 0, width = WIDTH; x < place.Width; x += width, width = PLAIN)
        {
            int left = place.X + x + width - WIDTH;
            place.At(x, 0, width, place.Height).Clip();
            pictures_.Draw(g, left, top, RESSTAFF_ROOM, picture);
            for (int y = top + CORNICE - STRIP; y > place.Y + BEAM - STRIP; y -= STRIP)
            {
                g.ClipRect(place.X + x, y, width, STRIP, true);
                pictures_.Draw(g, left, y - CORNICE, RESSTAFF_ROOM, picture);
                g.PopClip();
            }
            g.PopClip();
        }
    }

    private void DrawPeople(Graphics g, int x, int foot, Room room, bool hasRoom)
    {
        int breath = Form.loopCounter_ / 14 % 2;
        if (!Speaker.HasComeForward(Talk.TYPE_MASTER, room.Master.id_))
        {
            pictures_.Draw(g, x + MASTER_X, foot, RESSTAFF_SHADE, 1);
            pictures_.Draw(g, x + MASTER_X, foot, RESSTAFF_MASTER, 2 * room.Master.id_ + breath);
        }
        if (hasRoom && room.Pupil is { } pupil)
        {
            pictures_.Draw(g, x + PUPIL_X, foot, RESSTAFF_SHADE, 1);
            pictures_.DrawLargeDoll(g, x + PUPIL_X, foot, pupil, pupil == clerk ? Clerk.HEAD_SMILE : Clerk.HEAD_NORMAL, false, Form.loopCounter_);
        }
    }

    /// <summary>Nobody has met him yet: there is light behind the paper.</summary>
    private static void DrawShutDoor(Area door)
    {
        door.Fill(Palette.Amber[4]);
        for (int x = 0; x < door.Width; x += 25)
        {
            door.At(x, 0, x % 100 == 0 ? 4 : 1, door.Height).Fill(Palette.Cedar[2]);
        }
        for (int y = 18; y < door.Height; y += 24)
        {
            door.At(0, y, door.Width, 1).Fill(Palette.Cedar[2]);
        }
        door.Bottom(12).Fill(Palette.Cedar[1]);
    }

    private static void DrawBeam(Area beam, Room room, bool isChosen)
    {
        var line = StaffPictures.DrawBeam(beam, isChosen ? Palette.Amber : Palette.Cedar);
        string name = LT(room.IsOpen ? room.Master.name_ : "？？？");
        line.Text(name, color: isChosen ? Palette.Sumi[0] : Palette.Cream[4], letters: Letters.Bold);
        line.Inset(Letters.Bold.StringWidth(name) + 6, 0, 0, 0).Text(room.IsOpen ? room.Master.explain_ : "", Graphics.ANCHOR_RIGHT, isChosen ? Palette.Sumi[0] : Palette.Cedar[4]);
    }

    /// <summary>Whoever begins anew keeps all skills.</summary>
    private static bool HasLearned(Room room, int slot) => room.HasLearnedAll || room.Level >= MasterModel.SKILL_TIMING[slot];

    /// <summary>Amber: learnt; paper: known from others; stone: nobody knows yet.</summary>
    private static void DrawSkill(Area tag, Room room, int slot)
    {
        bool learnt = HasLearned(room, slot), known = room.IsOpen && (learnt || room.Master.KnowsSkill(slot));
        int[] edge = known ? Palette.Amber : Palette.Stone;
        tag.Plate(edge[1], learnt ? Palette.Amber[4] : known ? Palette.Cream[4] : Palette.Stone[3]);
        var level = tag.Left(26, out var name);
        level.Plate(edge[1], edge[known ? 3 : 2]);
        level.Top(13).Centred("Lv", known ? null : Palette.Sumi[2], Letters.Small);
        level.Inset(0, 11, 0, 1).Centred(Timing[slot], known ? null : Palette.Sumi[2], Letters.Figures);
        name.Inset(6, 0, 3, 0).Text(known ? Hub.clerkSkillList_[room.Master.skills_[slot]].name_ : "？？？？", color: known ? null : Palette.Sumi[3], letters: Letters.Bold);
    }

    private void DrawPage(Area page)
    {
        var room = Shown;
        if (clerk != null)
        {
            DrawPortrait(page.Top(PORTRAIT, out page), room);
        }
        DrawLessons(page.Inset(0, 4, 0, 0), room);
    }

    private void DrawPortrait(Area panel, Room room)
    {
        panel.Fill(Palette.Hinoki[1]);
        panel = panel.Inset(1);
        panel.Fill(Palette.Cream[3]);
        panel.Bottom(14).Fill(Palette.Hinoki[3]);
        panel.Clip();
        pictures_.DrawLargeDoll(panel.G, panel.X + 36, panel.Y + 78, clerk!, Clerk.HEAD_SMILE, room.Pupil == clerk, Form.loopCounter_);
        panel.G.PopClip();
        var words = panel.Inset(74, 4, 6, 2);
        words.Top(14, out words).Text(room.IsOpen ? room.Master.name_ : "？？？", color: Palette.Sumi[1]);
        words.Top(18, out words).Text(level_, letters: Letters.Figures);
        if (room.Offer == Offer.IsPupil)
        {
            words.Inset(0, 3, 0, 0).Gauge(clerk!.GetNextExpRatio());
        }
    }

    private void DrawLessons(Area page, Room room)
    {
        if (!room.IsOpen)
        {
            page.CentredLines("どこかで会えるかも<br>しれません");
            return;
        }
        if (IsWide || room.Offer == Offer.IsPupil)
        {
            DrawWay(page.Top(28, out page), room);
            // Upright there is no portrait with the level beside it.
            page.Top(16, out page).Text(next_, color: Palette.Sumi[1]).Text(IsWide ? "" : level_, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
        page.Inset(0, 3, 0, 0).Top(14).Text("レベルアップでのびる力", letters: Letters.Bold).Text(pay_, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        page = page.Inset(0, 18, 0, 0);
        for (int i = 0; i < Clerk.PARAM_LENGTH; i++)
        {
            DrawGrowth(page.Top(Area.FIGURE, out page), i, room.Master.growth_[i]);
        }
        if (room.Offer is Offer.Begin or Offer.BeginAnew)
        {
            DrawButton(page.Bottom(Area.BUTTON + 2, out page).Item(buttons_, 0), room);
        }
        if (clerk != null && IsWide)
        {
            DrawUsed(page.Inset(0, 6, 0, 0).Top(USED));
            page = page.Inset(0, USED + 4, 0, 0);
        }
        if (page.Height >= ADVICE)
        {
            page.Inset(2, 4, 2, 0).Lines(GetAdvice(room), color: Palette.Sumi[1]);
        }
    }

    private string GetAdvice(Room room) => room.Offer == Offer.IsPupil ? "はたらくほど<br>教えが身につきます。"
        : room.Offer == Offer.Begin && clerk!.GetMaster() != null ? "師匠をかえても、<br>学んだことは忘れません。" : "";

    /// <summary>The skills that work at present.</summary>
    private void DrawUsed(Area place)
    {
        place.Top(14, out place).Text("使うスキル", letters: Letters.Bold);
        for (int i = 0; i < clerk!.skill_.Length; i++)
        {
            place.Column(i, clerk.skill_.Length).Top(Area.SLIP).Slip(clerk.GetSkill(i)?.name_ ?? "あいています").Icon(clerk.GetSkill(i) == null ? Icon.Plus : Icon.Star);
        }
    }

    /// <summary>The way to mastery, with a stone for each skill.</summary>
    private void DrawWay(Area way, Room room)
    {
        var line = way.Inset(10, 11, 12, 0);
        line.Gauge(Math.Max(room.Level - 1, 0) * 100 / (LESSONS - 1), Palette.Leaf);
        for (int i = 0; i < MasterModel.SKILL_TIMING.Length; i++)
        {
            int at = line.X + (MasterModel.SKILL_TIMING[i] - 1) * line.Width / (LESSONS - 1);
            bool reached = HasLearned(room, i);
            pictures_.Draw(way.G, at, line.Y + 3, RESSTAFF_STONE, reached ? 1 : 0);
            new Area(null, way.G, at - 10, line.Y - 6, 20, 18).Centred(Timing[i], reached ? null : Palette.Sumi[2], Letters.Figures);
        }
    }

    private void DrawGrowth(Area row, int ability, int growth)
    {
        Hub.resWindow_.DrawSeb(row.G, row.X + 3, row.Y + 5, RESWINDOW_SEB_CLERK_STATUS_ICON, ability);
        row.Inset(18, 0, 0, 1).Text(ClerkModel.PARAM_LIST[ability], color: Palette.Sumi[1]);
        if (growth > STARS)
        {
            // More than there are stars.
            pictures_.Draw(row.G, row.X + row.Width - 38, row.Y + 9, RESSTAFF_STAR, 1);
            row.Inset(0, 0, 4, 1).Text(Area.Count(growth), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        for (int star = 0; star < STARS && growth <= STARS; star++)
        {
            pictures_.Draw(row.G, row.X + row.Width - 38 + 15 * star, row.Y + 9, RESSTAFF_STAR, star < growth ? 1 : 0);
        }
        row.Bottom(1).Fill(Palette.Cream[2]);
    }

    private static void DrawButton(Area button, Room room)
    {
        var face = button.Tag();
        button.Touch();
        var words = face.Middle(Math.Min(face.Width, 180), face.Height);
        words.Right(30, out words).Text(Area.Figure(room.Cost), Graphics.ANCHOR_RIGHT, Hub.player_.GetResearchPoint() < room.Cost ? Palette.Shu[1] : null, Letters.Figures);
        words.Right(20, out words).Icon(Icon.Flask);
        words.Text(room.Offer == Offer.Begin ? "弟子入りする" : "Lv1から再入門", letters: Letters.Figures);
    }

    /// <summary>One room at a time: those above and below it are reached by their names.</summary>
    private void DrawUpright(Area view)
    {
        var g = view.G;
        DrawNames(view.Top(Area.BUTTON + 2, out var rest));
        var scene = rest.Top(ROOM - 8, out rest);
        scene.Clip();
        if (Shown.IsOpen)
        {
            pictures_.Draw(g, scene.X, scene.Y - 8, RESSTAFF_ROOM, Shown.Master.id_);
            DrawPeople(g, scene.X, scene.Y + scene.Height - FEET, Shown, true);
        }
        else
        {
            DrawShutDoor(scene);
        }
        g.PopClip();
        rest.Fill(Palette.Cedar[2]);
        var page = rest.Inset(3).Paper().Inset(6, 3, 6, 4);
        if (Shown.IsOpen)
        {
            var skills = page.Top(40, out page);
            for (int i = 0; i < MasterModel.SKILL_TIMING.Length; i++)
            {
                DrawSmallSkill(skills.Column(i, MasterModel.SKILL_TIMING.Length, 3), Shown, i);
            }
        }
        DrawLessons(page, Shown);
    }

    /// <summary>Three of them fit beside each other: the chosen one and its neighbours. Arrows tell that there are more.</summary>
    private void DrawNames(Area names)
    {
        names.Fill(Palette.Cedar[2]);
        int shown = Math.Min(listed_.Length, NAMES), first = Math.Clamp(rooms_.Current - 1, 0, listed_.Length - shown);
        int side = listed_.Length > shown ? ARROW : 3;
        for (int i = 0; i < shown; i++)
        {
            var room = listed_[first + i];
            names.Inset(side, 1, side, 1).Column(i, shown, 3).Item(rooms_, first + i).Button(room.IsOpen ? room.Master.name_ : "？？？");
        }
        for (int end = 0; end < 2; end++)
        {
            if (end == 0 ? first > 0 : first + shown < listed_.Length)
            {
                var arrow = (end == 0 ? names.Left(ARROW) : names.Right(ARROW)).Item(rooms_, end == 0 ? first - 1 : first + shown);
                arrow.Arrow(end).Touch();
            }
        }
    }

    private static void DrawSmallSkill(Area tag, Room room, int slot)
    {
        bool learnt = HasLearned(room, slot), known = learnt || room.Master.KnowsSkill(slot);
        tag.Plate(known ? Palette.Amber[1] : Palette.Stone[1], learnt ? Palette.Amber[4] : known ? Palette.Cream[4] : Palette.Stone[3]);
        tag.Top(16).Centred(Timing[slot], Palette.Sumi[2], Letters.Figures);
        tag.Inset(2, 15, 2, 2).CentredLines(known ? Hub.clerkSkillList_[room.Master.skills_[slot]].name_ : "？？？？", letters: Letters.Small);
    }
}
