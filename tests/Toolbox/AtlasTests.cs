using ext.util;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public sealed class AtlasTests : IDisposable
{
    private readonly HeadlessHost host_ = HeadlessHost.Install();
    private readonly Action<Action> run_ = UiThread.Run;
    private readonly Dictionary<int, ResourceManager> sets_ = [];
    private readonly Lock gate_ = new();

    public AtlasTests() => UiThread.Run = work =>
    {
        lock (gate_)
        {
            work();
        }
    };

    public void Dispose()
    {
        ImageAtlas.Clear();
        UiThread.Run = run_;
        host_.Dispose();
    }

    /// <summary>Loads sets of pictures, each in a colour of its own.</summary>
    private byte[] Load(byte[] hints, int[][] list, params (string Name, int Size)[][] pictures)
    {
        ThreadLoadAtlas.Init(list, sets_.GetValueOrDefault, (id, set) =>
        {
            lock (sets_)
            {
                sets_[id] = set;
            }
        });
        ThreadLoadAtlas.RegistLoadImage((id, set) =>
        {
            var files = new JarDeflater();
            files.Add("img.inf", System.Text.Encoding.UTF8.GetBytes(string.Join('\n', pictures[id].Select(picture => picture.Name))));
            foreach (var (name, size) in pictures[id])
            {
                var picture = new Picture(size, size);
                Array.Fill(picture.Pixels, Color(name));
                files.Add(name.Split(',')[0], picture.EncodePng());
            }
            set.Load(files.ToByteArray());
        });
        int count = 0, max = 32;
        byte[] saved = ThreadLoadAtlas.Load(hints, ref count, ref max);
        Assert.Equal((list.Length, 32, null), (count, max, ThreadLoadAtlas.LOAD_ATLAS_COLOR));
        foreach (var image in sets_.Values.SelectMany(set => set.img))
        {
            Assert.Equal((Color(image.name_), Color(image.name_)), ((uint)image.GetARGBPixel(0, 0), (uint)image.GetARGBPixel(image.Width - 1, image.Height - 1)));
        }
        return saved;
    }

    private static uint Color(string name) => 0xFF000000 | (uint)name[0] << 8 | name[1];

    [Fact]
    public void PicturesOfASetShareAtlasesAndFindThemAgain()
    {
        int[][] list = [[0, 300], [1, -1], [2, 256]];
        (string, int)[][] pictures =
        [
            [("a1.png", 300), ("a2.png", 300), ("a3.png", 100), ("xx.png", 20), ("a4.png", 512)],
            [("b1.png", 10)],
            [("c1.png", 256), ("c2.png", 255), ("xx.png", 20)],
        ];
        byte[] hints = Load(null, list, pictures);
        int[] Atlases() => [.. sets_.OrderBy(set => set.Key).SelectMany(set => set.Value.img).Select(image =>
            ImageAtlas.All.Where(atlas => atlas.Value.GetHint().Contains($"\n{image.name_},")).Select(atlas => atlas.Key).DefaultIfEmpty(-1).Single())];
        int[] places = Atlases();
        Assert.Equal([0, 1, 1, -1, -1, -1, -1, 2, -1], places);
        Assert.NotSame(sets_[0].img[0].image_, sets_[0].img[1].image_);

        Assert.True(ImageAtlasUtil.Load(hints, [[0, 512], [1, -1], [2, 256]]));
        Assert.Equal(places, sets_.OrderBy(set => set.Key).SelectMany(set => set.Value.img).Select(image => ImageAtlasUtil.GetAtlasIndex(image.name_)));
        Assert.False(ImageAtlasUtil.Load(hints, [[0, 512], [1, -1], [2, 512]]));
        Assert.False(ImageAtlasUtil.Load(hints[..^1], [[0, 512], [1, -1], [2, 256]]));
        Assert.Equal(-1, ImageAtlasUtil.GetAtlasIndex("a1.png"));

        // What is new stays out of atlases that are made again, until one has another size.
        pictures[2] = [.. pictures[2], ("c3.png", 5)];
        Load(hints, list, pictures);
        Assert.Equal([.. places, -1], Atlases());
        pictures[2][1] = ("c2.png", 250);
        Load(hints, list, pictures);
        Assert.Equal([.. places, 2], Atlases());
    }

    [Fact]
    public void PicturesThatAreDecodedLateLieWhereTheyLayAtTheLastStart()
    {
        int[][] list = [[0, 256]];
        (string, int)[] pictures = [("a1.png,bin", 200), ("a2.png,bin", 50), ("a3.png,bin", 40)];
        byte[] hints = Load(null, list, pictures);
        string[] places = Places();
        sets_.Clear();
        using var nextStart = HeadlessHost.Install();
        Load(hints, list, pictures);
        Assert.Equal(places, Places());

        static string[] Places() => [.. ImageAtlas.All[0].GetHint().Split('\n').Order()];
    }

    [Theory]
    [InlineData(5, 255, 6, -1)]
    [InlineData(9, -1, 9, 256)]
    public void ListsThatCannotBeAreRefused(params int[] list) =>
        Assert.Throws<ArgumentException>(() => ThreadLoadAtlas.Init([list[..2], list[2..]], _ => null, (_, _) => { }));

    [Fact]
    public void HintsTellWhatLayWhere()
    {
        var hint = new ImageAtlasUtil.Hint(4, "2\n0,3\n1,3\n1\nbowl,0,0,24,16");
        var bowl = Assert.Single(hint.imgInfoList_);
        Assert.Equal((2, "bowl", 0, 0, 24, 16), (hint.imgSize, bowl.name_, bowl.x_, bowl.y_, bowl.w_, bowl.h_));
        Assert.Equal([0, 1, 256, 512], new[] { 0, 1, 256, 300 }.Select(ThreadLoadAtlas.AdjustImgSize));
    }
}
