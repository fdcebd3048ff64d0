namespace form;

/// <summary>The window in which a cabinet and a board are chosen; the machine behind it changes at once.</summary>
internal sealed partial class MachineScreen
{
    private const int BOARD_WIDTH = 46, BOARD_HEIGHT = 66;

    /// <summary>The small picture of a board that is still in its paper.</summary>
    private const int WRAPPED = 4;

    private static readonly string[] levels_ = ["Lv1", "Lv2", "Lv3", "Lv4"];

    /// <summary>One ticket is taken, of so many.</summary>
    private readonly Written<int> oneOf_ = new(count => $"1/{count}");

    /// <summary>Boards praise two things at most.</summary>
    private readonly PrizeName[] praised_ = [new(), new()];
    private readonly Dictionary<GachaPanel, int[]?[]> samples_ = [];

    private void DrawChoice(Graphics g)
    {
        var page = Window(g, "ステージ選択");
        var start = page.Bottom(Area.KEY, out page);
        DrawPanels(page.Top(Area.BUTTON, out page));
        DrawCost(page.Inset(0, Area.GAP, 0, 0).Top(Area.FIGURE + 4, out page));
        DrawBoards(page.Inset(0, Area.GAP, 0, 0).Top(BOARD_HEIGHT + 26, out page));
        DrawPraised(page.Inset(0, Area.GAP, 0, Area.GAP));
        start.Item(start_, 0).Button("あそぶ", Boards[boards_.Current].find_ == 0);
    }

    private void DrawPanels(Area row)
    {
        if (IsChanceDay)
        {
            row.Plate(Palette.Amber[1], Palette.Amber[3]).Centred("金枠がお得な日!!", letters: Letters.Bold);
        }
        else
        {
            row.Buttons(panels_, GachaPanel.PANEL_LIST);
            // One of them is always amber.
            row.Column(panels_.Current, GachaPanel.PANEL_LIST.Length).Item(panels_, panels_.Current).Hand();
        }
    }

    private void DrawCost(Area row)
    {
        int panel = panels_.Current;
        bool hasTicket = machine_.GetTickets(panel) > 0;
        var place = row.Slip("ビー玉4つ");
        picture_.DrawMarble(place);
        var price = row.Right(96).Inset(0, 0, 6, 0);
        price.At(price.Width - 44, 3, 16, 16).Icon(hasTicket ? ticketIcons_[panel] : Icon.Medal);
        price.Text(hasTicket ? oneOf_.Of(machine_.GetTickets(panel)) : Area.Figure(Gacha.GetUseMedal(panel)), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    private void DrawBoards(Area row)
    {
        for (int i = 0; i < Boards.Length; i++)
        {
            var card = row.Column(i, Boards.Length).Item(boards_, i);
            bool isOpen = Boards[i].find_ == 0;
            var face = card.Tag();
            picture_.DrawSmallBoard(face.Top(BOARD_HEIGHT).Middle(BOARD_WIDTH, BOARD_HEIGHT), isOpen ? i : WRAPPED);
            face.Bottom(14).Centred(isOpen ? levels_[i] : "？？？？", letters: Letters.Bold);
            card.Dot(isOpen && Boards[i].new_ == 0);
            card.Touch().Hand();
        }
    }

    /// <summary>What the board is known for.</summary>
    private void DrawPraised(Area place)
    {
        var board = Boards[boards_.Shown];
        place = place.Paper();
        if (board.find_ != 0)
        {
            place.Centred("？？？？", Palette.Stone[1]);
            return;
        }
        place.Top(16, out place).Centred("おすすめの景品", Palette.Shu[1], Letters.Small);
        var samples = Samples(board);
        for (int i = 0; i < Math.Min(samples.Length, praised_.Length); i++)
        {
            var half = place.Column(i, samples.Length);
            half.Bottom(16, out half).Centred(praised_[i].Of(samples[i]), letters: Letters.Bold);
            PrizePicture.Draw(half, samples[i]);
        }
    }

    private int[]?[] Samples(GachaPanel board)
    {
        if (!samples_.TryGetValue(board, out var samples))
        {
            samples = Array.ConvertAll(board.osusume_, praised => GachaPrize.GetPrize([0, praised[0], praised[1], 1], true));
            samples_[board] = samples;
        }
        return samples;
    }
}
