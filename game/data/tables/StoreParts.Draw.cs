namespace data;

/// <summary>
/// Interior parts share the animations of their types: a pattern, or one part, says which pictures appear in them.
/// </summary>
public partial class StoreParts
{
    /// <summary>The animation for a type of part, -1 for none.</summary>
    public static int GetSeb(int type) => type switch
    {
        TYPE_CHAIR_NORMAL => SEB_CHAIR,
        TYPE_CHAIR_BACKREST => SEB_CHAIR_TABLE,
        TYPE_CHAIR_SOFA => SEB_TABLE_BIG_ONLY,
        TYPE_WAIT_FLOOR => SEB_WAIT_FLOOR,
        TYPE_KITCHEN_FLOOR or TYPE_FLOOR => SEB_FLOOR,
        TYPE_TICKET => SEB_TICKET_MACHINE,
        TYPE_KITCHEN_WALL or TYPE_WALL => SEB_WALL,
        TYPE_ENTRANCE => SEB_ENTRANCE,
        TYPE_COUNTER => SEB_COUNTER,
        TYPE_TABLE => SEB_TABLE,
        TYPE_TABLE_BIG => SEB_TABLE_BIG,
        _ => -1,
    };

    /// <summary>The frame that shows a part in a mirrored shop.</summary>
    public static int GetReverseFrame(int type, int frame) => (type, frame) switch
    {
        (TYPE_TICKET, >= 0 and < 8) => 6 - frame / 2 * 2 + frame % 2,
        (TYPE_ENTRANCE or TYPE_TABLE or TYPE_COUNTER, >= 0 and < 4) => 3 - frame,
        // Of the corners, two stay and two change places.
        (TYPE_COUNTER, >= 4) when frame % 2 == 1 => 12 - frame,
        (TYPE_TABLE_BIG, _) => (frame + 1) % 2,
        _ => frame,
    };

    public void Draw(Graphics g, int x, int y, bool turn, int[] pattern) => DrawSample(g, x, y, 0, type_, pattern, turn);

    public void DrawPlain(Graphics g, int x, int y) => DrawPlain(g, x, y, 0);

    /// <summary>Where its picture lies around the point at which it is drawn.</summary>
    public Rect Picture => apdat_.resStoreParts_.seb[GetSeb()].GetBRect(0);

    /// <summary>Draws the part alone in the middle of a box.</summary>
    public void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        var picture = Picture;
        DrawPlain(g, x + (w - picture.Width) / 2 - picture.X, y + (h - picture.Height) / 2 - picture.Y);
    }

    /// <summary>Draws the part alone with its own pictures.</summary>
    public void DrawPlain(Graphics g, int x, int y, int frame)
    {
        int seb = GetSeb();
        if (seb == -1)
        {
            return;
        }
        foreach (Sprite layer in apdat_.resStoreParts_.seb[seb].GetSprites(frame))
        {
            if (!layer.IsEmpty && layer.TexId >= 0)
            {
                int picture = IsTable() && layer.TexId == TEX_SEAT ? chairImgID_ : imgID_;
                Lib.DrawPart(g, apdat_.resStoreParts_.GetImage(picture), x, y, layer);
            }
        }
    }

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id) =>
        DrawSample(g, x, y, frame, -1, type, id, false, false);

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id, bool reverse) =>
        DrawSample(g, x, y, frame, -1, type, id, reverse, false);

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id, bool reverse, bool zsort) =>
        DrawSample(g, x, y, frame, -1, type, id, reverse, zsort);

    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int[] id, bool reverse) =>
        DrawSample(g, x, y, frame, layer, type, id, reverse, false);

    /// <summary>Draws a type of part with the pictures that a pattern has for it.</summary>
    /// <param name="layer">The only layer to draw, or -1.</param>
    /// <param name="id">The pattern.</param>
    /// <param name="zsort">Leaves out the seats, which stand on the map by themselves.</param>
    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int[] id, bool reverse, bool zsort)
    {
        frame = reverse ? GetReverseFrame(type, frame) : frame;
        if (FindAnimation(type, zsort) is not { } animation)
        {
            return;
        }
        if (layer != -1)
        {
            if (layer < animation.GetLayersNum())
            {
                DrawSampleLayer(g, x, y, animation.GetSprite(frame, layer), type, id);
            }
            return;
        }
        foreach (int[] sprite in animation.GetSprites(frame))
        {
            DrawSampleLayer(g, x, y, sprite, type, id);
        }
    }

    /// <summary>The same with the pictures of one part.</summary>
    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int modelID, bool zsort)
    {
        StoreParts part = apdat_.storePartsList_[modelID];
        if (FindAnimation(type, zsort) is not { } animation)
        {
            return;
        }
        for (int i = 0; i < animation.GetLayersNum(); i++)
        {
            Sprite sprite = layer == -1 || layer == i ? animation.GetSprite(frame, i) : null;
            if (!sprite.IsEmpty && sprite.TexId >= 0)
            {
                int picture = part.IsTable() ? part.PictureOf(sprite.TexId, IsChair(type)) : sprite.TexId;
                Lib.DrawPart(g, apdat_.resStoreParts_.GetImage(picture), x, y, sprite);
            }
        }
    }

    /// <summary>Draws one layer with the picture that the pattern has for it.</summary>
    public static void DrawSampleLayer(Graphics g, int x, int y, int[] sp, int type, int[] pattern)
    {
        if (sp == null || sp[Seb.SP_TEX_ID] < 0)
        {
            return;
        }
        int picture = pattern == null ? sp[Seb.SP_TEX_ID] : PictureOf(type, sp[Seb.SP_TEX_ID], pattern);
        Lib.DrawPart(g, apdat_.resStoreParts_.GetImage(picture), x, y, sp);
    }

    internal static Seb? FindAnimation(int type, bool withoutSeats)
    {
        int seb = GetSeb(type) switch
        {
            SEB_COUNTER when withoutSeats => SEB_COUNTER_ONLY,
            SEB_TABLE when withoutSeats => SEB_TABLE_ONLY,
            var own => own,
        };
        return seb == -1 ? null : apdat_.resStoreParts_.seb[seb];
    }

    private static int PictureOf(int type, int texId, int[] pattern)
    {
        StoreParts[] parts = apdat_.storePartsList_;
        return type switch
        {
            TYPE_FLOOR => parts[pattern[StorePattern.ID_FLOOR]].imgID_,
            TYPE_WALL => parts[pattern[StorePattern.ID_WALL]].imgID_,
            TYPE_ENTRANCE => parts[pattern[StorePattern.ID_ENTRANCE]].imgID_,
            TYPE_COUNTER => parts[pattern[StorePattern.ID_COUNTER]].PictureOf(texId, chair: false),
            TYPE_TABLE => parts[pattern[StorePattern.ID_TABLE]].PictureOf(texId, chair: false),
            TYPE_TABLE_BIG => parts[pattern[StorePattern.ID_TABLE_BIG]].PictureOf(texId, chair: false),
            TYPE_CHAIR_NORMAL => parts[pattern[StorePattern.ID_COUNTER]].chairImgID_,
            _ => texId,
        };
    }

    /// <summary>What this part shows in place of an animation's picture.</summary>
    private int PictureOf(int texId, bool chair) => texId switch
    {
        _ when chair => chairImgID_,
        TEX_SEAT => chairImgID_,
        TEX_PART => imgID_,
        _ => texId,
    };
}
