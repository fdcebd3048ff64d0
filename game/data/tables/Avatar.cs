/*
 * Draws a person from body, head and arm pictures placed by the waiting pose, or a whole mascot
 * instead. The Draw overloads turn records, or numbers of records, into picture numbers, with -1
 * for a missing part, and end in the last overload, which does the drawing. The other methods fill
 * a record from the table and keep its found state; DataLoad has to run before NewGame, which
 * copies firstFind_.
 */
namespace data;

/// <summary>A part of the player's looks: a head, a body, or the costume of a mascot.</summary>
public class Avatar : MarkedData
{
    /// <summary>
    /// The numbers of head, body and costume are also their places in the info arrays that Find
    /// reads, so such an array needs at least three entries.
    /// </summary>
    public const int TYPE_HEAD = 0;
    public const int TYPE_BODY = 1;
    public const int TYPE_YURU = 2;
    public const int TYPE_MAX = 3;

    private const int LAYER_BODY = 0, LAYER_HEAD = 1, LAYER_ARM = 2;

    public sbyte firstFind_;
    public int type_, imgHead_, imgBody_, imgArm_, yuruID_;

    public sbyte find_ = 1;

    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, -1);

    /// <summary>Draws it alone.</summary>
    /// <param name="frame">Of the waiting pose; -1 for the current one.</param>
    public void Draw(Graphics g, float x, float y, int frame) => Draw(
        g, x, y, type_ == TYPE_HEAD ? this : null, type_ == TYPE_BODY ? this : null, type_ == TYPE_YURU ? this : null, frame);

    /// <summary>
    /// The arms come from the body's record, so a change of body changes both.
    /// </summary>
    public static void Draw(Graphics g, float x, float y, Avatar? head, Avatar? body, Avatar? yuru, int frame) =>
        Draw(g, x, y, head?.imgHead_ ?? -1, body?.imgBody_ ?? -1, body?.imgArm_ ?? -1, yuru?.yuruID_ ?? -1, frame);

    /// <param name="info">Head, body and costume; numbers without a record stand for none.</param>
    public static void Draw(Graphics g, float x, float y, int[] info)
    {
        var (head, body, costume) = Find(info);
        Draw(g, x, y, head, body, costume, -1);
    }

    /// <summary>What somebody wears, by the numbers of head, body and costume.</summary>
    public static (Avatar? Head, Avatar? Body, Avatar? Costume) Find(int[] info) =>
        (apdat_.avatarList_.At(info[TYPE_HEAD]), apdat_.avatarList_.At(info[TYPE_BODY]), apdat_.avatarList_.At(info[TYPE_YURU]));

    /// <summary>A costume hides the rest.</summary>
    public static void Draw(Graphics g, float x, float y, int imgHead, int imgBody, int imgArm, int yuruID, int frame)
    {
        // The mascot ignores frame. A number without a record, such as -1, leads on to the layered
        // figure.
        if (apdat_.yuruCharList_.At(yuruID) is { } mascot)
        {
            mascot.Draw(g, x, y);
            return;
        }
        var pose = apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN];
        foreach (Sprite layer in pose.GetSprites(frame < 0 ? pose.GetCurFrame() : frame))
        {
            // TexId is no picture number here: it chooses the set, and the arguments give the
            // number within it. A missing part only leaves out its own layer.
            var picture = layer.IsEmpty ? null : layer.TexId switch
            {
                LAYER_BODY => Picture(apdat_.resBody_, imgBody),
                LAYER_HEAD => Picture(apdat_.resHead_, imgHead),
                LAYER_ARM => Picture(apdat_.resArm_, imgArm),
                _ => null,
            };
            if (picture != null)
            {
                Lib.DrawPart(g, picture, x, y, layer);
            }
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        firstFind_ = sa.GetByte();
        type_ = sa.GetInt();
        imgHead_ = sa.GetInt();
        imgBody_ = sa.GetInt();
        imgArm_ = sa.GetInt();
        yuruID_ = sa.GetInt();
    }

    /// <summary>
    /// A 0 in the table means found from the start, and such a part isn't marked as new.
    /// </summary>
    public override void NewGame() => (find_, new_) = (firstFind_, firstFind_ == 0 ? Lib.NO : Lib.YES);

    public override void SaveTakeData(OutputStream os) => StreamUtil.WriteByte(os, find_);

    /// <summary>
    /// Reads the single byte that SaveTakeData writes. A part found before loses its new mark;
    /// others keep theirs as it is.
    /// </summary>
    public override void LoadTakeData(InputStream ism)
    {
        find_ = StreamUtil.ReadByte(ism);
        new_ = find_ == 0 ? Lib.NO : new_;
    }

    private static Image? Picture(ResourceManager set, int number) => Lib.CheckLength(set.img, number) ? set.GetImage(number) : null;

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
    }
}
