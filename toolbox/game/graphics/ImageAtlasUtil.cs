namespace ext.util;

/// <summary>Remembers where pictures lay on atlases, so that the next start needn't find places for them.</summary>
public static class ImageAtlasUtil
{
    private static readonly List<Hint> hints_ = [];

    /// <summary>The sets that are being loaded: record and atlas size.</summary>
    private static int[][] loadList_ = [];

    /// <summary>Reads what <see cref="Save"/> wrote.</summary>
    /// <param name="list">The sets that are being loaded.</param>
    /// <returns>Whether they are those of that time.</returns>
    public static bool Load(byte[] dat, int[][] list)
    {
        hints_.Clear();
        loadList_ = [.. list];
        if (dat is not { Length: > 0 })
        {
            return false;
        }
        try
        {
            var stream = new ByteArrayInputStream(dat);
            for (int left = StreamUtil.ReadInt(stream); left > 0; left--)
            {
                hints_.Add(new Hint(StreamUtil.ReadInt(stream), StreamUtil.ReadString(stream)));
            }
            bool same = StreamUtil.ReadInt(stream) == list.Length;
            for (int i = 0; same && i < list.Length; i++)
            {
                same = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)) == (list[i][0], list[i][1]);
            }
            return same;
        }
        catch (Exception e)
        {
            if (Config.DEBUG)
            {
                Log.Info("ImageAtlasのヒントの読込に失敗しました", e);
            }
            hints_.Clear();
            return false;
        }
    }

    /// <summary>Whether the pictures of an atlas of this size are all among these, as large as they were.</summary>
    public static bool Check(int size, Image[] imgs) =>
        hints_.Exists(hint => hint.imgSize == size && hint.imgInfoList_.TrueForAll(info => Array.Exists(imgs, info.Check)));

    /// <summary>Makes the atlases again; false if there were none.</summary>
    public static bool SetHint()
    {
        hints_.ForEach(hint => ImageAtlas.CreateImageAtlas(hint.atlasIndex_, hint.imgSize).SetHint(hint.text_));
        return hints_.Count > 0;
    }

    /// <summary>The pictures with the atlases they lay on.</summary>
    public static List<(Image Image, int Atlas)> GetImgList(Image[] imgs) =>
        [.. imgs.Where(image => image != null).Select(image => (image, GetAtlasIndex(image.name_)))];

    /// <summary>The atlas that a picture lay on, or -1.</summary>
    public static int GetAtlasIndex(string name) =>
        hints_.Find(hint => hint.imgInfoList_.Exists(info => info.name_ == name))?.atlasIndex_ ?? -1;

    /// <summary>The atlases of now, for the next start.</summary>
    public static byte[] Save()
    {
        var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, ImageAtlas.All.Count);
        foreach (var (id, atlas) in ImageAtlas.All)
        {
            StreamUtil.WriteInt(stream, id);
            StreamUtil.WriteString(stream, atlas.GetHint());
        }
        StreamUtil.WriteInt(stream, loadList_.Length);
        foreach (int[] entry in loadList_)
        {
            StreamUtil.WriteInt(stream, entry[0]);
            StreamUtil.WriteInt(stream, entry[1]);
        }
        return stream.ToByteArray();
    }

    /// <summary>An atlas as it was.</summary>
    public sealed class Hint
    {
        public readonly string text_;
        public readonly int atlasIndex_;
        public readonly List<int[]> heightPointList_ = [];
        public readonly List<ImageInfo> imgInfoList_ = [];

        public Hint(int index, string text)
        {
            (atlasIndex_, text_) = (index, text);
            var lines = new StringArrayStream(text, "\n");
            for (int left = lines.GetInt(); left > 0; left--)
            {
                var point = lines.GetStringArrayStream(",");
                heightPointList_.Add([point.GetInt(), point.GetInt()]);
            }
            for (int left = lines.GetInt(); left > 0; left--)
            {
                imgInfoList_.Add(new ImageInfo(lines.GetString()));
            }
        }

        /// <summary>The length of its edges.</summary>
        public int imgSize => heightPointList_.Count;

        /// <summary>A picture and its place.</summary>
        public sealed class ImageInfo
        {
            public readonly string name_;
            public readonly int x_, y_, w_, h_;

            public ImageInfo(string line)
            {
                var fields = new StringArrayStream(line, ",");
                (name_, x_, y_, w_, h_) = (fields.GetString(), fields.GetInt(), fields.GetInt(), fields.GetInt(), fields.GetInt());
            }

            public bool Check(Image img)
            {
                if (img == null || img.name_ != name_)
                {
                    return false;
                }
                bool same = (img.Width, img.Height) == (w_, h_);
                if (!same)
                {
                    Log.Info($"org {name_} : {img.Width},{img.Height}\natl {name_} : {w_},{h_}");
                }
                return same;
            }
        }
    }
}
