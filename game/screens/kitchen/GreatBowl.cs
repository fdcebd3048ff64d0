namespace form;

/// <summary>A dish from near, with all that is in it. Its toppings lie where they lie in the small pictures of the bowl, three times as far apart.</summary>
internal sealed class GreatBowl(KitchenStage stage, Bowl[] bowls)
{
    private const int LARGER = 3, ANCHOR_X = 50, ANCHOR_Y = 68, CUP_X = 226, CUP_Y = 118, WHOLE = 255;

    private const float CUP_SIZE = .4f;

    /// <summary>There is room for so many pictures of bowls before the first cup.</summary>
    private const int COLORS = 20;

    private static readonly int[] shade_ = [Palette.Indigo[2], Palette.Indigo[3]];

    /// <summary>The shade of the bowl on its mat.</summary>
    public void DrawMat() => stage.Draw(RESKITCHEN_MAT, 0, 258);

    /// <summary>The bowl and what fills it.</summary>
    /// <param name="soupAlpha">How much of each is there, up to 255.</param>
    public void Draw(int dish, SoupRecipe? soup, NoodlesRecipe? noodles, int soupAlpha = WHOLE, int noodlesAlpha = WHOLE)
    {
        var g = stage.G;
        int x = KitchenStage.BOWL_X, y = KitchenStage.BOWL_Y;
        bool isFilled = dish is Bowl.TYPE_RAMEN or Bowl.TYPE_HIYASHI;
        stage.Draw(RESKITCHEN_BOWL, x, y, ColorOf(bowls[dish].imgID_));
        if (soup != null && isFilled)
        {
            DrawFaded(RESKITCHEN_SOUP, x, y, soup.GetShownColor(), soupAlpha);
        }
        if (noodles != null)
        {
            DrawFaded(isFilled && soup != null ? RESKITCHEN_NOODLES : RESKITCHEN_NOODLES_DRY, x, y, KindOf(noodles), noodlesAlpha);
        }
        if (soup != null && dish == Bowl.TYPE_TUKE)
        {
            Lib.DrawScaleSeb(g, stage.Pictures, x + CUP_X, y + CUP_Y, RESKITCHEN_BOWL, ColorOf(bowls[dish].imgSubID_), CUP_SIZE);
            Lib.DrawScaleSeb(g, stage.Pictures, x + CUP_X, y + CUP_Y, RESKITCHEN_SOUP, soup.GetShownColor(), CUP_SIZE);
        }
    }

    /// <summary>What is served cold doesn't steam.</summary>
    public void DrawSteam(int dish, int x, int y, int frame, int phase)
    {
        if (dish != Bowl.TYPE_HIYASHI)
        {
            stage.DrawSteam(x, y, frame, phase);
        }
    }

    /// <summary>The picture of noodles: five thicknesses of each shape.</summary>
    public static int KindOf(NoodlesRecipe noodles) => 5 * noodles.shapeType_ + noodles.GetThickFrame();

    public void DrawToppings(RamenRecipe bowl, RamenRecipe.Topping? except = null, int hop = 0, int[]? hopping = null)
    {
        for (int i = 0; i < bowl.topping_.Size(); i++)
        {
            var topping = bowl.topping_.Get(i);
            if (topping != except)
            {
                DrawTopping(bowl.mainType_, topping, hopping != null && Array.IndexOf(hopping, i) >= 0 ? -hop : 0);
            }
        }
    }

    public void DrawTopping(int dish, RamenRecipe.Topping topping, int lift = 0)
    {
        var (x, y) = FootOf(dish, topping.x_, topping.y_);
        DrawTopping(topping, x, y + lift);
    }

    /// <summary>Draws a topping on its foot, turned and mirrored as it is.</summary>
    public void DrawTopping(RamenRecipe.Topping topping, int x, int y)
    {
        var g = stage.G;
        var part = PictureOf(topping.id_);
        bool lies = topping.angle_ % 2 != 0;
        int w = part.W, h = part.H, high = lies ? w : h;
        g.SetFlipMode((topping.flipH_ == 0 ? Graphics.FLIP_HORIZONTAL : 0) + (topping.flipV_ == 0 ? Graphics.FLIP_VERTICAL : 0));
        g.PushMatrix(Matrix.RotateTemporary(topping.angle_ * 90, w / 2, h / 2));
        g.DrawScaledImage(stage.Pictures.GetImage(part.TexId), x - w / 2, y - high / 2 - h / 2, w, h, part.U, part.V, w, h);
        g.PopMatrix();
        g.SetFlipMode(Graphics.FLIP_NONE);
    }

    /// <summary>Dashes on the soup show where a topping will lie.</summary>
    public void DrawShade(int dish, RamenRecipe.Topping topping)
    {
        var (x, y) = FootOf(dish, topping.x_, topping.y_);
        var part = PictureOf(topping.id_);
        int rx = part.W / 2 + 2, ry = Math.Min(part.H, part.W * 2 / 3) / 2 + 2;
        for (int turn = 0; turn < 360; turn += 4)
        {
            if (turn / 12 % 2 == 0)
            {
                stage.G.FillRect(x + (int)(Lib.Cos(turn) * rx) - 1, y - ry + (int)(Lib.Sin(turn) * ry), 3, 2, shade_[turn / 4 % 2]);
            }
        }
    }

    /// <summary>Where the foot of a topping stands on the picture.</summary>
    public static (int X, int Y) FootOf(int dish, int x, int y)
    {
        int[] area = Bowl.GetToppingAreaPos(dish);
        return (KitchenStage.BOWL_X + LARGER * (area[0] + ANCHOR_X + x), KitchenStage.BOWL_Y + LARGER * (area[1] + ANCHOR_Y + y));
    }

    /// <summary>The cell whose foot is nearest to a place of the picture.</summary>
    public static (int X, int Y) CellAt(int dish, int x, int y)
    {
        int[] area = Bowl.GetToppingAreaPos(dish);
        return ((x - KitchenStage.BOWL_X + LARGER / 2) / LARGER - area[0] - ANCHOR_X, (y - KitchenStage.BOWL_Y + LARGER / 2) / LARGER - area[1] - ANCHOR_Y);
    }

    /// <summary>The place on the picture that a topping covers.</summary>
    public Rect PlaceOf(int dish, RamenRecipe.Topping topping)
    {
        var (x, y) = FootOf(dish, topping.x_, topping.y_);
        var part = PictureOf(topping.id_);
        var (w, h) = topping.angle_ % 2 == 0 ? (part.W, part.H) : (part.H, part.W);
        return new(x - w / 2, y - h, w, h);
    }

    /// <summary>How far the highest topping stands out above the rim.</summary>
    public int GetRise(RamenRecipe bowl)
    {
        int rise = 0;
        foreach (var topping in bowl.topping_)
        {
            rise = Math.Max(rise, KitchenStage.BOWL_Y - PlaceOf(bowl.mainType_, topping).Y);
        }
        return rise;
    }

    private Sprite PictureOf(int topping) => stage.Pictures.seb[RESKITCHEN_TOPPINGS].Get(AppData.GetInstance().toppingList_[topping].imgID_, 0);

    /// <summary>Bowls have their colours in the order of their pictures, and so have the cups after them.</summary>
    private static int ColorOf(int picture) => picture % COLORS;

    private void DrawFaded(int seb, int x, int y, int frame, int alpha)
    {
        if (alpha >= WHOLE)
        {
            stage.Draw(seb, x, y, frame);
            return;
        }
        Lib.SetAlpha(stage.G, alpha);
        stage.Draw(seb, x, y, frame);
        Lib.ClearAlpha(stage.G);
    }
}
