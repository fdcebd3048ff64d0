/*
 * Lets the player pick one kind of interior part for a shop, with a preview, and pay for all its
 * places at once. mode_ picks both the row of interiors_ and the slot of the shop's pattern_, so
 * the two must keep the same order. InitChangeInterior gathers the candidates in parts_ and copies
 * the pattern into list1_; ProChangeInterior moves focus_ and writes the focused id into that copy
 * alone. Install charges the player and writes the real pattern, so going back leaves the shop as
 * it was.
 */
namespace form;

/// <summary>Chooses a part of a shop's interior, which is bought for the whole shop at once.</summary>
public partial class SubForm
{
    /// <summary>Kinds of parts; their order is that of <see cref="StorePattern"/>.</summary>
    private static readonly (string Name, int Type, string Count)[] interiors_ =
    [
        ("壁", StoreParts.TYPE_WALL, "<0>枚"), ("床", StoreParts.TYPE_FLOOR, "<0>枚"), ("入口", StoreParts.TYPE_ENTRANCE, "<0>個"),
        ("カウンター", StoreParts.TYPE_COUNTER, "<0>個"),
    ];

    internal static readonly Screen changeInteriorScreen_ = new Screen<SubForm>(TYPE_CHANGE_INTERIOR)
    {
        Init = form => form.InitChangeInterior(), Update = form => form.ProChangeInterior(), Draw = (form, g) => form.DrawChangeInterior(g),
        Finish = _ => EndPartMarks(),
    };

    private StoreParts[] parts_;

    /// <param name="type">One of the first slots of <see cref="StorePattern"/>.</param>
    public static SubForm CreateChangeInterior(StoreInfo s, int type) => new(TYPE_CHANGE_INTERIOR) { storeInfo_ = s, mode_ = type };

    private static bool IsNewInterior(StoreParts part) =>
        part.find_ == 0 && part.new_ == 0 && IsInterior(part.type_);

    private static bool IsInterior(int type)
    {
        foreach (var kind in interiors_)
        {
            if (kind.Type == type)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// A part that DrawChangeInterior has shown has newDelete_ at 0, and for it new_ becomes 1,
    /// which ends its mark. The right-hand side is read before either field is written, so setting
    /// newDelete_ back to 1 for the next visit can't spoil the test.
    /// </summary>
    private static void EndPartMarks()
    {
        foreach (var part in apdat_.storePartsList_)
        {
            (part.new_, part.newDelete_) = (part.newDelete_ == 0 ? (sbyte)1 : part.new_, 1);
        }
    }

    /// <summary>
    /// The cast comes before the product, so that many places at a high price can't overflow an
    /// int. 40 places at a price of 500 cost 20000.
    /// </summary>
    private long InteriorCost => (long)storeInfo_.GetStorePartsNum(interiors_[mode_].Type) * parts_[focus_].price_;

    private bool IsInstalled => parts_[focus_].id_ == storeInfo_.pattern_[mode_];

    private void InitChangeInterior()
    {
        // The installed part is listed even if its find_ isn't 0, because focus_ starts on it;
        // without a match FindIndex would give -1.
        parts_ = [.. apdat_.storePartsList_.Where(part => part.type_ == interiors_[mode_].Type && (part.find_ == 0 || part.id_ == storeInfo_.pattern_[mode_]))];
        focus_ = Array.FindIndex(parts_, part => part.id_ == storeInfo_.pattern_[mode_]);
        list1_ = [.. storeInfo_.pattern_];
    }

    private bool ProChangeInterior()
    {
        formMan_.DrawAllForms();
        int count = parts_.Length;
        // Left adds count - 1 instead of taking 1 away, which keeps the remainder from going
        // negative: with 4 parts, left from 0 gives 3 and right from 3 gives 0.
        focus_ = (focus_ + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : IsPushKeyRepeat(Canvas.KEY_LEFT) ? count - 1 : 0)) % count;
        list1_[mode_] = parts_[focus_].id_;
        if (IsPushBack)
        {
            return Pop();
        }
        // Select on the part that is already installed ends at IsInstalled, so it isn't paid for
        // twice and the page stays open.
        return !IsPushSelect || IsInstalled || Install();
    }

    private bool Install()
    {
        var player = apdat_.player_;
        if (player.GetMoney() < InteriorCost)
        {
            return Push(player.CreateLowMoneyDialog(InteriorCost));
        }
        player.AddMoney(Player.MONEY_TYPE_OTHER, -InteriorCost);
        storeInfo_.pattern_[mode_] = parts_[focus_].id_;
        apdat_.PlaySe(RESSND_SE_SECCHI);
        return Pop();
    }

    private void DrawChangeInterior(Graphics g)
    {
        var (name, type, count) = interiors_[mode_];
        var part = parts_[focus_];
        // Only the seen flag is set here; new_ stays as it is until EndPartMarks, so the mark
        // doesn't vanish while the page is open.
        part.newDelete_ = 0;
        DrawWindow(g, 222, 190, 0, WINDOW_OFFSET_Y, LT("<0>の選択", name), focus_, parts_.Length);
        DrawBold(g, part.name_, 20, 21, 182, 16, AppData.COLOR_FONT_BLACK);
        DrawNew(g, 8, 26, part.new_ == 0);
        apdat_.DrawBox(g, 9, 38, 204, 118);
        DrawPartSample(g, part, 16, 45);
        DrawLabelled(g, 84, 45, 122, 17, 52, "価格", Palette.Indigo);
        DrawNumber(g, 138, 45, 68, 17, part.price_);
        DrawLabelled(g, 84, 62, 122, 17, 52, "店内設置数", Palette.Indigo);
        g.DrawString2(LT(count, storeInfo_.GetStorePartsNum(type)), 203, 64, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        DrawLabelled(g, 84, 79, 122, 17, 52, "設置費用", Palette.Shu);
        DrawCost(g, InteriorCost, apdat_.player_.GetMoney(), 203, 83);
        DrawPaleBlueBox(g, 16, 104, 190, 46);
        DrawMiddle(g, part.GetEffectExplain(), 20, 106, 182, 42, AppData.COLOR_FONT_BLACK, 4);
        DrawDecision(g, IsInstalled ? "設置中です" : null, "設置する");
    }

    /// <summary>The part in a frame of 62 by 52.</summary>
    private void DrawPartSample(Graphics g, StoreParts part, int x, int y)
    {
        DrawWindowSubFrame(g, x, y, 64, 52);
        g.ClipRect(x + 2, y + 2, 60, 48, true);
        var box = apdat_.resStoreParts_.seb[part.GetSeb()].GetBRect(0);
        // Centres the sprite's own box in the frame: with box.X = -10 and a width of 40 it is
        // drawn at x + 22 and covers x + 12 to x + 52. list1_ holds the focused id, so the sample
        // shows the choice before it is bought.
        StoreParts.DrawSample(g, x + 32 - box.X - box.Width / 2, y + 26 - box.Y - box.Height / 2, 0, part.type_, list1_);
        g.PopClip();
    }

    /// <summary>The button at the foot of a page that takes what is shown; or the reason why there is none.</summary>
    private void DrawDecision(Graphics g, string reason, string button)
    {
        if (reason != null)
        {
            DrawMiddle(g, reason, 20, 161, 182, 17, AppData.COLOR_FONT_BLUE);
        }
        else
        {
            DrawSelectBox(g, button, 111, 159, 0, Graphics.ANCHOR_CENTER, true, true, Click());
        }
    }
}
