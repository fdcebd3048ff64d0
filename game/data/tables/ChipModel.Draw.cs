namespace data;

/// <summary>Drawing a chip in each of its directions.</summary>
public partial class ChipModel
{
    /// <summary>How far a mirrored animation is moved, so that it stands on its cell again.</summary>
    public const int FLIP_OFFSET = 60;

    /// <summary>The shadow or base under a chip: the same whatever way the chip is turned.</summary>
    private const int BASE_PICTURE = 200;

    /// <summary>The result of <see cref="GetBoundingRect(int)"/>, filled anew by the next call.</summary>
    public static readonly int[] bboxTmp_ = new int[4];

    /// <summary>The animation for a direction, -1 for none. The plain floor looks the same from all sides.</summary>
    public int GetSebID(int dir) => (id_ == 0 ? 1 : dir) switch
    {
        0 => upSeb_,
        1 => seb_,
        2 => turnSeb_,
        3 => leftSeb_,
        _ => -1,
    };

    public int[] GetBoundingRect() => GetBoundingRect(1);

    public int[] GetBoundingRect(int dir)
    {
        int seb = GetSebID(dir);
        if (seb == -1)
        {
            Array.Clear(bboxTmp_);
            return bboxTmp_;
        }
        Seb animation = GetResource().seb[seb];
        animation.GetBoundingRect().CopyTo(bboxTmp_, 0);
        bboxTmp_[0] += animation.IsFlipHorizontal() ? FLIP_OFFSET : 0;
        return bboxTmp_;
    }

    public override void DrawIcon(Graphics g, float x, float y)
    {
    }

    public void Draw(Graphics g, int x, int y) => DrawFrame(g, x, y, seb_);

    public void Draw(Graphics g, int x, int y, int dir)
    {
        int seb = GetSebID(dir);
        if (seb != -1)
        {
            DrawFrame(g, x, y, seb);
        }
    }

    /// <summary>How high its picture is.</summary>
    public int PictureHeight => GetResource().seb[seb_].GetBRect().Height;

    public int PictureWidth => GetResource().seb[seb_].GetBRect().Width;

    /// <summary>A building that is too large for the box is drawn at half its size.</summary>
    public override void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        // So much of its picture may be cut off first.
        const int Spare = 16;
        bool isLarge = w > 0 && h > 0 && (PictureWidth > w + Spare || PictureHeight > h + Spare);
        DrawCentered(g, GetResource(), x, y, w, h, seb_, isLarge ? .5f : 1);
    }

    /// <summary>Draws what is flat of it into the ground's picture.</summary>
    public void DrawOffScreen(Graphics g, int x, int y, sbyte dir, int frame)
    {
        int seb = GetSebID(dir);
        if (seb != -1)
        {
            ShopChip.DrawOffScreen(g, x, y, GetResource(), seb, frame);
        }
    }

    /// <summary>Draws an animation's current frame in the middle of a box.</summary>
    internal static void DrawCentered(Graphics g, ResourceManager resource, int x, int y, int w, int h, int seb, float scale)
    {
        if (scale < 1)
        {
            Lib.BeginScale(g, x + w / 2, y + h / 2, scale);
            (x, y, w, h) = (0, 0, 0, 0);
        }
        int[] box = resource.seb[seb].GetBoundingRect();
        resource.DrawSeb(g, x + (w - box[2]) / 2 - box[0], y + (h - box[3]) / 2 - box[1], seb);
        if (scale < 1)
        {
            Lib.EndScale(g);
        }
    }

    private void DrawFrame(Graphics g, int x, int y, int seb)
    {
        ResourceManager resource = GetResource();
        Seb animation = resource.seb[seb];
        x += animation.IsFlipHorizontal() ? FLIP_OFFSET : 0;
        if (folder_ == 1)
        {
            resource.DrawSeb(g, x, y, seb);
            return;
        }
        foreach (Sprite layer in animation.GetSprites(0))
        {
            if (layer.IsEmpty || layer.TexId < 0)
            {
                continue;
            }
            Image picture = resource.GetImage(layer.TexId);
            if (layer.TexId == BASE_PICTURE)
            {
                g.DrawImage(picture, x + layer.X, y + layer.Y, layer.U, layer.V, layer.W, layer.H);
            }
            else
            {
                Lib.DrawPart(g, picture, x, y, layer);
            }
        }
    }
}
