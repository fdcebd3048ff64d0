namespace form;

/// <summary>The slip above the shelf: what is under the cursor, or who is followed.</summary>
public partial class GameForm
{
    private const int SLIDE_FRAMES = 5;

    /// <summary>How far the bar about a cell has come up.</summary>
    private int chipInfoFrame_;

    /// <summary>The cell that the bar still shows while it goes down.</summary>
    private ShopChip? chipInfo_;

    private void DrawUnderInfo(Graphics g)
    {
        if (!Active() || !apdat_.IsDrawBackBar())
        {
            return;
        }
        if (focus_ != null)
        {
            InfoSlip.DrawWalker(g, focus_, BarWidth, Bottom);
        }
        else if (!IsBuildState())
        {
            DrawBottomChipInfo(g);
        }
    }

    /// <summary>Slides the slip about the cell up or down.</summary>
    private void DrawBottomChipInfo(Graphics g)
    {
        var chip = GetCursorChip();
        bool shown = HasInfo(chip) && IsPointing;
        chipInfo_ = shown ? chip : chipInfo_;
        // What the slip tells about may be taken away before it is down.
        chipInfoFrame_ = HasInfo(chipInfo_) ? Math.Clamp(chipInfoFrame_ + (shown ? 1 : -1), 0, SLIDE_FRAMES) : 0;
        if (chipInfoFrame_ > 0 && chipInfo_ != null)
        {
            InfoSlip.DrawCell(g, chipInfo_, BarWidth, Bottom, Graph.Easing(100, 0, SLIDE_FRAMES, chipInfoFrame_, 80));
        }
    }

    private static bool HasInfo(ShopChip? chip) => chip is { building_: not null } or { store_: not null };

    /// <summary>A button above the slip tells more about who is followed, and so does the slip itself. Of critics nobody knows more.</summary>
    private void DrawDetailsButton(Graphics g)
    {
        const int WIDTH = 66, HEIGHT = 20, FOOT = 2;
        if (!IsWatched || focus_ is null or HumanCustomer { reviewer_: 0 } || !apdat_.IsDrawBackBar())
        {
            return;
        }
        var place = new Area(null, g, Math.Min(BarWidth, InfoSlip.RIGHT) - WIDTH - 3, Bottom - InfoSlip.HIGH - HEIGHT - 2, WIDTH, HEIGHT);
        place.Wood(Palette.Hinoki, place.IsHovered, GameView.GetInstance().CheckFirstTouch(GameView.ID_EXT_BUTTON, GameView.KEYID_SELECT), FOOT).Centred("くわしく");
        place.Press(GameView.ID_EXT_BUTTON, GameView.KEYID_SELECT, reach: 2);
        if (isPursuit_)
        {
            // Not before: it may have come up over the one who is just being pressed.
            place.At(place.Width - InfoSlip.RIGHT, HEIGHT + 2, InfoSlip.RIGHT, InfoSlip.HIGH).Press(GameView.ID_EXT_BUTTON, GameView.KEYID_SELECT);
        }
    }
}
