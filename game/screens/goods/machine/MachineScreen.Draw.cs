namespace form;

/// <summary>Where everything is. The picture is made for 640 by 360; an upright view shows the cabinet alone.</summary>
internal sealed partial class MachineScreen
{
    private const int WIDTH = 640, HEIGHT = 360;

    /// <summary>How far the room reaches at both sides of that.</summary>
    private const int BEYOND = 110;

    /// <summary>The left edge of an upright view in the picture, and the picture's last line that it needs.</summary>
    private const int UPRIGHT_X = 200, FOOT = 346;

    /// <summary>While a board is chosen, the machine makes room for the window at the right.</summary>
    private const int ASIDE = 52, GLIDE = 8;

    private const int CABINET_X = 188, RACK_Y = 28, RACK_HEIGHT = 214;

    private const int BOWL_X = 212, BOWL = 31, LEDGE_Y = 271, LETTER = 12;

    private static readonly Icon[] ticketIcons_ = [Icon.RedTicket, Icon.SilverTicket, Icon.GoldTicket];

    private readonly Written<int> tickets_ = new(count => $"×{count}"), medals_ = new(count => $"×{count}");
    private readonly PrizeRack rack_ = new();

    /// <summary>The bowl whose prizes the rack shows: the one under the mouse or the hand, else the one that is nearest to done.</summary>
    private int shown_;

    private static bool IsFullWidth(Area view) => view.Width >= WIDTH;

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        var scene = Scene(view);
        if (scene.X - BEYOND > view.X || scene.X + WIDTH + BEYOND < view.X + view.Width)
        {
            // Beyond the ends of the room its wall goes on.
            picture_.DrawRoom(view.At(BEYOND, scene.Y - view.Y, WIDTH, HEIGHT), view);
            picture_.DrawRoom(view.At(view.Width - WIDTH - BEYOND, scene.Y - view.Y, WIDTH, HEIGHT), view);
        }
        picture_.DrawRoom(scene, view);
        DrawRack(scene, scene.X - view.X + CABINET_X);
        picture_.Draw(scene, Mode is STARS or PRIZE);
        DrawLetters(scene);
        if (IsWide)
        {
            picture_.DrawJar(scene);
            picture_.DrawCat(scene);
            DrawSmallBoards(scene);
        }
        if (Mode == BOARDS)
        {
            DrawDrop(scene);
            DrawChoice(g);
        }
        else
        {
            DrawDesk(scene);
        }
        DrawBack(view, scene);
        picture_.DrawPrize(scene, view);
        if (Mode == PRIZE)
        {
            view.Key(GameView.KEYID_SELECT);
        }
    }

    private Area Scene(Area view)
    {
        int y = view.Height < HEIGHT ? view.Height - FOOT : (view.Height - HEIGHT) / 2;
        if (!IsWide)
        {
            return view.At(-UPRIGHT_X - (240 - view.Width) / 2, y, WIDTH, HEIGHT);
        }
        int x = IsFullWidth(view) ? (view.Width - WIDTH) / 2 : view.Width - WIDTH;
        return view.At(x - Graph.Easing(ASIDE, 0, GLIDE, Math.Min(alone_, GLIDE), 80), y, WIDTH, HEIGHT);
    }

    /// <param name="room">How much of the wall is seen left of the cabinet; where there is little, things stand there without their names.</param>
    private void DrawRack(Area scene, int room)
    {
        int width = room >= CABINET_X ? PrizeRack.WIDTH : PrizeRack.NARROW;
        if (room > width)
        {
            int x = room >= CABINET_X ? 8 : CABINET_X - (room + width) / 2;
            rack_.Draw(scene.At(x, RACK_Y, width, RACK_HEIGHT), picture_.Pictures, machine_, shown_);
        }
    }

    /// <summary>The letter of each bowl's list of prizes. A tap opens the lists.</summary>
    private void DrawLetters(Area scene)
    {
        shown_ = FindNearest();
        for (int hole = 0; hole < MachinePicture.BOWLS; hole++)
        {
            bool isPointedAt = bowls_.HasFocus && GameView.ShowsKeys && bowls_.Current == hole;
            shown_ = isPointedAt || scene.At(BOWL_X + hole * BOWL, LEDGE_Y - 34, BOWL, 49).IsHovered ? hole : shown_;
        }
        for (int hole = 0; hole < MachinePicture.BOWLS; hole++)
        {
            var place = scene.At(BOWL_X + hole * BOWL, LEDGE_Y, BOWL, 14);
            if (hole == shown_)
            {
                place.Fill(Palette.Amber[3]);
                place.Top(1).Fill(Palette.Amber[4]);
            }
            place.At((BOWL - LETTER) / 2, 1, LETTER, LETTER).Grade(machine_.Board.inputLv_[hole]);
            if (Mode == PLAY && !isLesson)
            {
                place.Item(bowls_, hole).Touch().Hand();
            }
        }
    }

    private int FindNearest()
    {
        if (machine_.IsPaying)
        {
            return machine_.HitIndex;
        }
        int nearest = MachinePicture.BOWLS / 2;
        for (int hole = 0; hole < MachinePicture.BOWLS; hole++)
        {
            nearest = machine_.GetHitCount(hole) > machine_.GetHitCount(nearest) ? hole : nearest;
        }
        return nearest;
    }

    /// <summary>The button, granny, and what marbles cost.</summary>
    private void DrawDesk(Area scene)
    {
        DrawDrop(scene);
        // In a window as wide as half a display the jar's label is beyond the edge.
        if (!IsWide || scene.X + MachinePicture.JAR_X < 0)
        {
            picture_.DrawJarCount(scene.At(203, 291, 60, 12));
        }
        if (IsWide)
        {
            // When she explains something, she is in that window.
            if (Form.Active())
            {
                picture_.DrawGranny(scene);
            }
            if (!isLesson)
            {
                DrawPrice(scene.At(468, 322, 92, 24).Item(buy_, 0));
                DrawPurse(scene.At(564, 325, 33, 18), Icon.Medal, medals_.Of(Hub.GetMedal()));
                DrawPurse(scene.At(599, 325, 33, 18), TicketIcon, tickets_.Of(machine_.GetTickets(machine_.Panel)));
            }
        }
        else
        {
            // A prize lies over the bowls, and she speaks below it.
            picture_.DrawWords(scene.At(212, Mode == PRIZE ? 265 : 250, 217, 16));
            if (!isLesson)
            {
                DrawOwned(scene.At(242, 289, 36, 14), Icon.Medal, medals_.Of(Hub.GetMedal()));
                DrawOwned(scene.At(280, 289, 36, 14), TicketIcon, tickets_.Of(machine_.GetTickets(machine_.Panel)));
                DrawUprightPrice(scene);
            }
        }
    }

    private void DrawDrop(Area scene)
    {
        var button = scene.At(271, 314, 99, 30).Item(drop_, 0);
        // While marbles fall or stars turn the button keeps its colour, else it would flicker at every marble.
        bool canDrop = Mode is STARS or PRIZE || Mode == PLAY && (machine_.Credit > 0 || machine_.Balls.Count > 0);
        // Granny calls it red when she explains it.
        var face = isLesson ? button.Wood(Palette.Shu, button.IsHovered, false, 3) : button.Tag(canDrop, 3, !GameView.ShowsKeys);
        picture_.DrawMarble(face.Left(22));
        face.Inset(16, 0, 0, 0).Centred("おとす", isLesson ? Palette.Cream[4] : canDrop ? null : Palette.Stone[1], Letters.Figures);
        if (Mode == PLAY)
        {
            button.Touch();
        }
    }

    private Icon TicketIcon => ticketIcons_[machine_.Panel];

    private bool HasTicket => machine_.GetTickets(machine_.Panel) > 0;

    private void DrawPrice(Area button)
    {
        var face = button.Tag(machine_.CanBuy, isNext: !GameView.ShowsKeys && machine_.Credit == 0);
        face.Text("ビー玉4つ", color: machine_.CanBuy ? null : Palette.Stone[1], letters: Letters.Bold);
        var price = face.Right(24);
        price.Left(14).Icon(HasTicket ? TicketIcon : Icon.Medal);
        price.Text(Area.Figure(HasTicket ? 1 : Gacha.GetUseMedal(machine_.Panel)), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        button.Touch();
    }

    private static void DrawPurse(Area box, Icon icon, string count)
    {
        box.Plate(Palette.Cedar[0], Palette.Cream[4]);
        box.At(1, 2, 14, 14).Icon(icon);
        box.Inset(0, 0, 2, 0).Text(count, Graphics.ANCHOR_RIGHT, letters: Letters.Small);
    }

    /// <summary>Upright there is only the dark above the chimes for it.</summary>
    private static void DrawOwned(Area place, Icon icon, string count)
    {
        place.Left(14, out place).Icon(icon);
        place.Text(count, color: Palette.Cream[4], letters: Letters.Small);
    }

    /// <summary>Upright, a tap on the trough buys marbles; the chimes' window tells what there is.</summary>
    private void DrawUprightPrice(Area scene)
    {
        scene.At(374, 314, 66, 30).Item(buy_, 0).Touch().Hand();
        if (machine_.HasRoom)
        {
            var tag = scene.At(376, 329, 60, 14);
            tag.Plate(Palette.Cedar[0], machine_.CanBuy ? Palette.Hinoki[3] : Palette.Stone[3]);
            tag.At(1, 0, 14, 14).Icon(HasTicket ? TicketIcon : Icon.Medal);
            tag.At(16, 0, 10, 14).Text(Area.Figure(HasTicket ? 1 : Gacha.GetUseMedal(machine_.Panel)), letters: Letters.Bold);
            tag.Inset(0, 0, 3, 0).Text("＋4", Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
    }

    private void DrawSmallBoards(Area scene)
    {
        if (Mode == BOARDS || isLesson)
        {
            return;
        }
        if (Mode == PLAY)
        {
            scene.At(8, 252, 60, 70).Key(GameView.KEYID_SOFT2);
        }
        int other = (machine_.Stage + 1) % Boards.Length;
        picture_.DrawSmallBoard(scene.At(22, 252, 46, 66), WRAPPED);
        picture_.DrawSmallBoard(scene.At(8, 259, 46, 62), Boards[other].find_ == 0 ? other : machine_.Stage);
    }

    /// <summary>Upright the keys below the view have it.</summary>
    private void DrawBack(Area view, Area scene)
    {
        if (IsWide && !isLesson && Mode == PLAY)
        {
            var back = IsFullWidth(view) ? scene.At(8, 328, 54, 24) : view.At(4, 4, 54, 24);
            back.Tag(CanLeave).Centred("戻る", CanLeave ? null : Palette.Stone[1], Letters.Bold);
            back.Key(GameView.KEYID_SOFT2);
        }
    }
}
