namespace data;

/// <summary>The prizes behind a hole of the prize machine, for one, two and three stars.</summary>
public class GachaPrize : BaseData
{
    public const int SCR_ITEM = 0;
    public const int SCR_MONEY = 1;
    public const int SCR_POINT = 2;
    public const int SCR_MEDAL = 3;
    public const int SCR_SUGOROKU_CARD = 4;
    public const int SCR_AVATAR = 5;
    public const int SCR_FES_EVENT = 6;
    public const int SCR_NOODLES = 7;
    public const int SCR_SOUP = 8;
    public const int SCR_TOPPING = 9;
    public const int SCR_SIDE_MENU = 10;
    public const int SCR_MAPCHIP = 11;
    public const int SCR_STORE_EQUIP = 12;

    private const int STARS = 3;

    /// <summary>Points for somebody who has all looks.</summary>
    private const int LEAST_POINTS = 15, MOST_POINTS = 30;

    /// <summary>What each kind is called; those that depend are empty.</summary>
    private static readonly string[] KINDS =
    [
        "アイテム", "お金", "", "メダル", "すごろくカード", "アバター", "フェスタイムテーブル",
        "麺素材", "スープ素材", "トッピング", "サイドメニュー", "", "厨房機材",
    ];

    /// <summary>Rows {chance in percent, kind, two values of the kind, 0 for known from the start}.</summary>
    public int[][] star1_ = [], star2_ = [], star3_ = [];

    /// <summary>The prize that waits per number of stars, as a reward of <see cref="Get"/>, and its row.</summary>
    public int[]?[] get_ = [];
    public int[] reserve_ = [];

    /// <summary>By stars and row: 0 once won, 0 for the "new" mark, how often it was won, 0 for marks that go.</summary>
    public sbyte[][] find_ = [], new_ = [];
    public int[][] count_ = [];
    public sbyte[][] newDelete_ = [];

    /// <param name="sample">To show the kind of prize, without chance.</param>
    public static int[]? GetPrize(int[] scr, bool sample)
    {
        int a = scr[2], b = scr[3];
        return scr[1] switch
        {
            SCR_ITEM => Get.Item(a, b),
            SCR_MONEY => Get.Money(sample ? a : Lib.GetRand(a, b)),
            SCR_POINT => sample ? Get.Point(a) : GetPoints(Lib.GetRand(a, b)),
            SCR_MEDAL => Get.Medal(sample ? a : Lib.GetRand(a, b), 1),
            SCR_SUGOROKU_CARD => Get.SugorokuCard(a, b),
            SCR_AVATAR => sample ? Get.AvatarGet(0) : GetAvatar(),
            SCR_FES_EVENT => sample ? Get.FesEvent(-1, 0, 0, 0) : GetFesEvent(),
            SCR_NOODLES => Get.Noodles(a, b),
            SCR_SOUP => Get.Soup(a, b),
            SCR_TOPPING => Get.Topping(a, b),
            SCR_SIDE_MENU => Get.SideMenu(a, 1),
            SCR_MAPCHIP => Get.Mapchip(a, 1),
            SCR_STORE_EQUIP => Get.StoreEquip(a, 1),
            _ => null,
        };
    }

    /// <summary>Draws the prizes anew that were paid out, and those that the player has by now.</summary>
    public void Shuffle(bool tutorial)
    {
        for (var star = 0; star < STARS; star++)
        {
            Shuffle(star, tutorial);
        }
    }

    public bool IsNew() => IsNew(0) || IsNew(1) || IsNew(2);

    /// <summary>Whether a prize for so many stars was won and not looked at yet.</summary>
    public bool IsNew(int star)
    {
        for (var i = 0; i < find_[star].Length; i++)
        {
            if (find_[star][i] == 0 && new_[star][i] == 0)
            {
                return true;
            }
        }
        return false;
    }

    public bool IsGet() => count_.Any(star => star.Any(count => count > 0));

    public bool CheckTutorial(int scrID) => scrID == SCR_TOPPING;

    public static string GetPrizeTypeName(int[] scr) => scr switch
    {
        null => "？？？？？？",
        [_, SCR_POINT, ..] => MyFormBase.LT(apdat_.player_.GetPointName(0)),
        [_, SCR_MAPCHIP, var building, ..] =>
            apdat_.chipModelList_[building].buildType_ == ChipModel.BUILD_TYPE_ENVIRONMENT ? "環境" : "施設",
        [_, var kind, ..] => Lib.CheckLength(KINDS, kind) ? KINDS[kind] : "",
        _ => "",
    };

    public static void DrawOsusume(Graphics g, float x, float y, int anchor, int[] scr)
    {
        if (GetPrize([0, scr[0], scr[1], 1], true) is { } prize)
        {
            Get.Draw(g, (int)x, (int)y, anchor, prize, false, true, true);
        }
    }

    public void PlaySave(OutputStream os)
    {
        Lib.WriteIntDoubleArray(os, get_);
        Lib.WriteByteDoubleArray(os, find_);
        Lib.WriteByteDoubleArray(os, new_);
        Lib.WriteIntDoubleArray(os, count_);
        Lib.WriteIntArray(os, reserve_);
    }

    public void PlayLoad(InputStream ism)
    {
        NewGame();
        var held = Lib.ReadIntDoubleArray(ism) ?? [];
        Take(Lib.ReadByteDoubleArray(ism), find_);
        Take(Lib.ReadByteDoubleArray(ism), new_);
        Take(Lib.ReadIntDoubleArray(ism), count_);
        var reserved = Lib.ReadIntArray(ism) ?? [];
        for (var star = 0; star < Math.Min(STARS, Math.Min(held.Length, reserved.Length)); star++)
        {
            if (Lib.CheckLength(GetPrizes(star), reserved[star]) && IsFrom(GetPrizes(star)[reserved[star]], held[star]))
            {
                get_[star] = held[star];
                reserve_[star] = reserved[star];
            }
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        star1_ = sa.GetDoubleArray();
        star2_ = sa.GetDoubleArray();
        star3_ = sa.GetDoubleArray();
    }

    public override void NewGame()
    {
        get_ = new int[STARS][];
        reserve_ = new int[STARS];
        int[][][] lists = [star1_, star2_, star3_];
        find_ = Array.ConvertAll(lists, prizes => Array.ConvertAll(prizes, prize => (sbyte)(prize[^1] == 0 ? 0 : 1)));
        new_ = Array.ConvertAll(lists, prizes => Array.ConvertAll(prizes, prize => (sbyte)(prize[^1] == 0 ? 1 : 0)));
        count_ = Array.ConvertAll(lists, prizes => new int[prizes.Length]);
        newDelete_ = Array.ConvertAll(lists, prizes => Array.ConvertAll(prizes, _ => (sbyte)1));
    }

    /// <summary>Whether a prize can have come from a row of the list.</summary>
    private static bool IsFrom(int[] scr, int[]? held) => scr[1] switch
    {
        SCR_POINT or SCR_AVATAR when held.AsSpan().SequenceEqual(Get.Item(ItemData.pointChangeIndex_, 1)) => true,
        SCR_MONEY or SCR_POINT or SCR_MEDAL => held is [var type, var amount, ..] && type == new Reward(GetPrize(scr, true)).Type && amount >= scr[2] && amount <= scr[3],
        SCR_AVATAR => held is [Get.TYPE_AVATAR, var avatar] && Lib.CheckLength(apdat_.avatarList_, avatar) || held is [Get.TYPE_POINT, >= LEAST_POINTS and <= MOST_POINTS],
        SCR_FES_EVENT => held is [Get.TYPE_FES_EVENT, var kind, >= 20 and <= 40, >= 20 and <= 40, >= 1000 and <= 2000] && Array.Exists(apdat_.fesEvent_, one => one.type_ == kind),
        _ => held.AsSpan().SequenceEqual(GetPrize(scr, true)),
    };

    /// <summary>The rows of one, two or three stars, counted from 0.</summary>
    internal int[][] GetPrizes(int star) => star switch { 0 => star1_, 1 => star2_, _ => star3_ };

    private void Shuffle(int star, bool tutorial)
    {
        if (get_[star] == null || tutorial || get_[star] is [Get.TYPE_MAP_CHIP, var building, ..] && apdat_.chipModelList_[building].IsAtHand
            || get_[star] is [Get.TYPE_AVATAR, var look] && apdat_.avatarList_[look].find_ == 0)
        {
            reserve_[star] = Choose(GetPrizes(star), tutorial);
            get_[star] = GetPrize(GetPrizes(star)[reserve_[star]], false);
        }
        else if (get_[star] is [Get.TYPE_POINT, var points])
        {
            // There was room for them when they were drawn.
            get_[star] = GetPoints(points);
        }
    }

    /// <summary>Goes round the list until a prize has its chance. The tutorial wants a topping.</summary>
    private static int Choose(int[][] prizes, bool tutorial)
    {
        for (var step = 0; step < 1000 * prizes.Length; step++)
        {
            var prize = prizes[step % prizes.Length];
            if (tutorial && prize[1] == SCR_TOPPING || !(prize[1] == SCR_MAPCHIP && apdat_.chipModelList_[prize[2]].IsAtHand) && Lib.Chance(prize[0]))
            {
                return step % prizes.Length;
            }
        }
        return 0;
    }

    /// <summary>Points that the player couldn't keep become an item.</summary>
    private static int[] GetPoints(int amount) =>
        apdat_.player_.GetResearchPoint() + amount >= apdat_.player_.GetResearchPointMax()
            ? Get.Item(ItemData.pointChangeIndex_, 1)
            : Get.Point(amount);

    private static IEnumerable<Avatar> GetAvatars() => apdat_.avatarList_.Where(avatar => avatar.find_ != 0 && avatar.type_ != 2);

    private static int[] GetAvatar()
    {
        Avatar[] avatars = [.. GetAvatars()];
        return avatars.Length > 0 ? Get.AvatarGet(avatars[Lib.Random(avatars.Length)].id_) : Get.Point(Lib.GetRand(LEAST_POINTS, MOST_POINTS));
    }

    private static int[] GetFesEvent()
    {
        var type = apdat_.fesEvent_[Lib.Random(apdat_.fesEvent_.Length)].type_;
        return Get.FesEvent(type, Lib.GetRand(20, 40), Lib.GetRand(20, 40), Lib.GetRand(1000, 2000) / 100 * 100);
    }

    /// <summary>Lists may have changed since the save: what has no place any more goes, what is new stays as it is.</summary>
    private static void Take<T>(T[]?[]? saved, T[][] current)
    {
        for (var star = 0; star < Math.Min(saved?.Length ?? 0, current.Length); star++)
        {
            var marks = saved![star] ?? [];
            Array.Copy(marks, current[star], Math.Min(marks.Length, current[star].Length));
        }
    }
}
