namespace form;

/// <summary>Bowls that fly, and what they bring.</summary>
internal sealed partial class BoardPicture
{
    /// <summary>The width of a painted digit, and the number of the plus among them.</summary>
    private const int DIGIT = 10, PLUS = 10;

    private const int ROOF = 40, HOP = 40, GUESTS = 4, BONUS_RISE = 20;

    private static readonly int[] point_ = new int[2];

    /// <summary>Bowls leap out of the truck's roof to the people of a town, who cheer.</summary>
    private void DrawSale(Sugoroku.PointEffect sale)
    {
        if (sale.IsEmpty)
        {
            return;
        }
        var town = game_.map_.mapchips_[sale.ay_][sale.ax_];
        var truck = game_.cars_.Get(sale.carIndex_);
        int x = MiddleX(town), y = MiddleY(town);
        for (int i = 0; i < GUESTS; i++)
        {
            bool cheers = sale.totalPoint_ > 0 && (frame_ / 4 + i) % 2 == 0;
            var (across, down) = PlaceOfGuest(town, i);
            Parts.DrawSeb(g_, across, down - (cheers ? 2 : 0), RESSUGOROKU_PARTS_GUEST, 2 * i + (cheers ? 1 : 0));
        }
        for (int i = sale.effect_.Size() - 1; i >= 0; i--)
        {
            int[] bowl = sale.effect_.Get(i);
            if (bowl[Sugoroku.PointEffect.EFF_WAIT] <= 0)
            {
                // Its place in the list changes as others land, its points stay.
                var (toX, toY) = PlaceOfGuest(town, bowl[Sugoroku.PointEffect.EFF_POINT] % GUESTS);
                int from = truck.drawY_ - ROOF;
                Graph.Bezier(truck.drawX_, from, (truck.drawX_ + toX) / 2, Math.Min(from, toY) - HOP, toX, toY - 2,
                    bowl[Sugoroku.PointEffect.EFF_FRAME] * 4096 / Sugoroku.PointEffect.FLIGHT, point_);
                Parts.DrawSeb(g_, point_[0], point_[1], RESSUGOROKU_PARTS_BOWL);
            }
        }
        if (sale.totalPoint_ > 0)
        {
            DrawPoints(sale.totalPoint_, x, y - 46 - Math.Min(sale.frame_, BONUS_RISE) / 2);
        }
        foreach (int[] bonus in sale.cityBonus_)
        {
            DrawPoints(bonus[0], x, y - 64 - Math.Min(bonus[1], BONUS_RISE));
        }
    }

    /// <summary>At the town's edge, on a side where no road leaves it, or in the bend between two.</summary>
    private (int X, int Y) PlaceOfGuest(SugorokuChip town, int guest)
    {
        int x = MiddleX(town), y = MiddleY(town), along = 6 * guest - 9;
        return game_.map_.GetRoad(town.GetAX(), town.GetAY() + 1) == null ? (x - 12 + along, y + 2 + along / 2)
            : game_.map_.GetRoad(town.GetAX() + 1, town.GetAY()) == null ? (x + 12 - along, y + 2 + along / 2)
            : (x + along, y + 10);
    }

    /// <summary>A plus and a number in painted digits.</summary>
    private void DrawPoints(int points, int x, int y)
    {
        int figures = Lib.GetNumFigures(points), right = x + (figures + 1) * DIGIT / 2;
        for (int rest = points, i = 1; i <= figures; i++, rest /= 10)
        {
            Parts.DrawSeb(g_, right - i * DIGIT, y, RESSUGOROKU_PARTS_DIGITS, rest % 10);
        }
        Parts.DrawSeb(g_, right - (figures + 1) * DIGIT, y, RESSUGOROKU_PARTS_DIGITS, PLUS);
    }

    private void DrawStorm()
    {
        foreach (var bowl in game_.wetherEffect_)
        {
            Lib.SetAlpha(g_, bowl.alpha_);
            Parts.DrawSeb(g_, bowl.x_, bowl.y_ + bowl.h_ + SugorokuMap.STEP_Y, RESSUGOROKU_PARTS_BOWL);
        }
        Lib.ClearAlpha(g_);
    }
}
