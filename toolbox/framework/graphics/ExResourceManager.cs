namespace ext.util;

/// <summary>A set that knows which of its pictures were drawn lately, so that the textures of the others can go.</summary>
public sealed class ExResourceManager : ResourceManager
{
    /// <summary>The pictures by their numbers; null until <see cref="Load"/>.</summary>
    public new LifeImage[] img;

    /// <summary>Loads an archive and begins to count.</summary>
    public void Load(byte[] dat)
    {
        base.Load(dat);
        img = [.. list_[RES_IMAGE].Select((line, i) => string.IsNullOrEmpty(line) ? null : new LifeImage(base.img[i], IsManaged(line)))];
    }

    public new void DrawSeb(Graphics g, float x, float y, int seb) => DrawSeb(g, x, y, seb, this.seb[seb]?.GetCurFrame() ?? 0);

    public new void DrawSeb(Graphics g, float x, float y, int seb, int frame)
    {
        base.DrawSeb(g, x, y, seb, frame);
        UseSeb(seb, frame);
    }

    public new void DrawSeb(Graphics g, float x, float y, int seb, int frame, int layer)
    {
        base.DrawSeb(g, x, y, seb, frame, layer);
        UseSeb(seb, frame, layer);
    }

    public new void DrawSebAnchor(Graphics g, float x, float y, int seb, int anchor) =>
        DrawSebAnchor(g, x, y, seb, this.seb[seb]?.GetCurFrame() ?? 0, anchor);

    public new void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int anchor)
    {
        base.DrawSebAnchor(g, x, y, seb, frame, anchor);
        UseSeb(seb, frame);
    }

    public new void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int layer, int anchor)
    {
        base.DrawSebAnchor(g, x, y, seb, frame, layer, anchor);
        UseSeb(seb, frame, layer);
    }

    /// <summary>Renews the life of all pictures in a frame.</summary>
    public void UseSeb(int seb, int frame)
    {
        for (int layer = 0; layer < (this.seb[seb]?.GetLayersNum() ?? 0); layer++)
        {
            UseSeb(seb, frame, layer);
        }
    }

    public void UseSeb(int seb, int frame, int layer)
    {
        if (this.seb[seb] is { maxFrame_: > 0 } animation
            && animation.GetSprite(frame % animation.maxFrame_, layer) is { } sprite && sprite[Seb.SP_TEX_ID] >= 0)
        {
            img?[sprite[Seb.SP_TEX_ID]]?.Life();
        }
    }

    private static bool IsManaged(string line) => line.Split(',').Skip(1).Any(option => option.Trim().Equals("bin", StringComparison.OrdinalIgnoreCase));

    /// <summary>A picture and for how many counts it keeps its texture.</summary>
    public sealed class LifeImage(Image img, bool manage)
    {
        private const int COUNTS = 30;

        public readonly Image img_ = img;

        /// <summary>The texture is made on first use, so it can be made again.</summary>
        public readonly bool manage_ = manage;

        public int life_;

        public static implicit operator Image(LifeImage image) => image.img_;

        public void Life() => life_ = COUNTS;

        /// <summary>Counts on, and releases the texture at the end.</summary>
        /// <param name="dead">Ends it now.</param>
        public void SubLife(bool dead = false)
        {
            life_ = dead ? 0 : Math.Max(life_ - 1, 0);
            if (life_ == 0)
            {
                img_.Unuse();
            }
        }
    }
}
