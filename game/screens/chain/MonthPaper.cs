namespace form;

/// <summary>The newspaper at the end of a month, set from what has happened: the bowl that sold most, and two stories.</summary>
internal sealed class MonthPaper : IDisposable
{
    public const int STORIES = 2;

    /// <summary>The height of a story's picture from near.</summary>
    private const int LARGE = 78;

    private const int PICTURE_WIDTH = 186, HEADLINE = 40, KICKER = 13, STORY = 128, STORY_PICTURE = 42, STORY_TITLE = 25, SCENE_HEIGHT = 92;

    /// <summary>The first paper with a riddle is July's, in the first year.</summary>
    private const int RIDDLES_BEGIN = 12 + 7, MIXED = 7;

    /// <summary>The player stands before the bowl of the month, and beside a trophy, where his feet aren't seen.</summary>
    private const int OWNER_X = 20, OWNER_FOOT = 4, ASIDE = 20, DEEP = 12;

    /// <summary>What is told of a trophy. Many a month brings one; the first April has the fifth.</summary>
    private static readonly string[] honours_ =
    [
        "帳面を開くと拍手が起きる。閉じると、注文が入る。", "つぎの印の場所は、もう空けてあるそうだ。", "帳面が重くなり、机の足が一本、直された。",
        "お祝いの手紙が、湯気でくるりと丸くなった。", "帳面に赤い印がひとつふえた。", "印を見に来た近所の人が、一杯食べて帰った。",
        "「たまたまです」と店の人。帳面は、だいてねるそうだ。", "新しい印のとなりに、猫の足あと。どちらも、まだかわかない。", "印かんが、少しすりへった。",
        "お祝いの大盛りは、作った人が食べた。", "店では小さな印、町外れでは、もう丼ほどの話。", "朱肉が切れた。梅干しの目が、少しおびえている。",
    ];

    private readonly ResourceManager kitchen_ = new(), dolls_ = new();
    private readonly BowlPortrait? portrait_;
    private readonly Story[] stories_;
    private Story? open_;
    private readonly string headline_, kicker_, caption_ = "", date_;

    /// <summary>Its number: the months of the calendar up to now.</summary>
    private readonly int issue_;

    /// <param name="Draw">Its picture, 42 high.</param>
    private sealed record Story(string Title, string Text, Action<Area, int> Draw);

    /// <param name="month">The one that has ended, from 1 on.</param>
    public MonthPaper(int month)
    {
        kitchen_.Load(1, AppData.RES_KITCHEN, 0);
        dolls_.Load(1, AppData.RES_ENTRY, 0);
        // December's is read in January.
        int year = Hub.Year - (month > Hub.Month ? 1 : 0);
        issue_ = 12 * year + month;
        date_ = MyFormBase.LT("<0>年<br><1>", $"{year}\t{MyFormBase.MonthName(month)}");
        // The bowls' figures are filed away already, and the best one may have left the menu since.
        if (Hub.player_.GetAllRecipe().MaxBy(SoldOf) is { } bowl && SoldOf(bowl) > 0)
        {
            (string headline, kicker_) = PraiseFor(bowl);
            headline_ = MyFormBase.LT(headline, Kind(bowl));
            string sold = MyFormBase.Comma(SoldOf(bowl));
            caption_ = Caption(bowl.name_, sold);
            caption_ = Letters.Small.StringWidth(caption_) > PICTURE_WIDTH ? Caption(BowlRow.Shorten(bowl.name_), sold) : caption_;
            portrait_ = new() { Month = month };
            portrait_.Show(bowl, null);
        }
        else
        {
            (headline_, kicker_) = PrintPraise(Praise.NOTHING);
        }
        stories_ = [.. Events(year, month).Concat(Seasons(month)).Take(STORIES)];

        int SoldOf(RamenRecipe bowl) => bowl.oldMonthlyBuyCount_[month - 1];
    }

    private static AppData Hub => AppData.GetInstance();

    private static string Caption(string bowl, string sold) => MyFormBase.LT("今月の一杯：<0>（<1>杯）", $"{bowl}\t{sold}");

    public void Dispose()
    {
        kitchen_.Dispose();
        dolls_.Dispose();
        portrait_?.Dispose();
    }

    /// <summary>One story has the whole page.</summary>
    public bool IsOpen => open_ != null;

    /// <param name="story">Null for the front page.</param>
    public void Open(int? story) => open_ = story is { } index ? stories_.ElementAtOrDefault(index) : null;

    public void Draw(Area place, Choice front, Choice stories, int frame)
    {
        var page = PaperPage.Draw(place, date_);
        if (open_ != null)
        {
            DrawLarge(page, open_, frame);
            GameView.GetInstance().AddTouch(place.G, GameView.ID_KEYCLICK, place.X, place.Y, place.Width, place.Height, GameView.KEYID_SELECT);
            return;
        }
        DrawFront(page.Item(front, 0), stories, frame);
    }

    private void DrawLarge(Area page, Story story, int frame)
    {
        PaperPage.Headline(page.Top(HEADLINE, out page), story.Title);
        DrawPicture(page.Top(LARGE, out page), story, frame);
        PaperPage.Rule(page.Inset(0, 6, 0, 0).Top(1));
        PaperPage.Notices(page.Bottom(PaperPage.NOTICES, out page), STORIES * issue_ + Array.IndexOf(stories_, story));
        page.Inset(0, 14, 0, 0).Lines(story.Text, space: 7);
    }

    private void DrawFront(Area page, Choice choice, int frame)
    {
        PaperPage.Headline(page.Top(HEADLINE, out page), headline_);
        page.Top(KICKER, out page).Text(kicker_, color: Palette.Sumi[1]);
        var stories = page.Bottom(STORY, out page);
        var caption = page.Bottom(KICKER + 2, out page);
        if (portrait_ != null)
        {
            portrait_.Draw(page, frame);
            DrawOwner(page, OWNER_X, -OWNER_FOOT, frame);
            caption.Text(caption_, color: Palette.Sumi[1], letters: Letters.Small);
        }
        else
        {
            DrawCat(page, frame);
        }
        page.Outline(Palette.Sumi[0]);
        PaperPage.Rule(stories.Top(2, out stories));
        for (int i = 0; i < stories_.Length; i++)
        {
            var story = stories.Column(i, STORIES, 9).Inset(0, 5, 0, 0).Item(choice, i);
            DrawStory(story, stories_[i], frame);
            story.Touch().Hand();
        }
        stories.At(stories.Width / 2, 5, 1, stories.Height - 6).Fill(Palette.Cream[1]);
    }

    private static void DrawStory(Area place, Story story, int frame)
    {
        place.Top(STORY_TITLE, out place).Lines(story.Title, letters: Letters.Bold, space: 2);
        DrawPicture(place.Top(STORY_PICTURE, out place), story, frame);
        place.Inset(0, 3, 0, 0).Lines(story.Text, color: Palette.Sumi[1], letters: Letters.Small, space: 2);
    }

    private static void DrawPicture(Area picture, Story story, int frame)
    {
        picture.Clip();
        story.Draw(picture, frame);
        picture.G.PopClip();
        picture.Outline(picture.IsChosen ? Palette.Amber[2] : Palette.Sumi[0]);
    }

    /// <summary>Rivals and shops that close, and trophies that were won.</summary>
    private IEnumerable<Story> Events(int year, int month)
    {
        foreach (ShopMap map in Hub.player_.GetShopMaps())
        {
            foreach (StoreInfo shop in map.stores_)
            {
                if (shop.enemyInfo_ is { } rival && shop.escapeMoney_ < 1)
                {
                    var owner = rival.GetModel();
                    int picture = RESNEWS_RIVAL + owner.id_;
                    yield return new(MyFormBase.LT("<0>が降参", owner.name_), "のれんをたたむ手は、ていねいだった。", (place, frame) => DrawPerson(place, picture, frame));
                }
                else if (shop.enemyInfo_ == null && Hub.player_.MapIndexOf(map) == Player.MAP_MODE_MUSEUM && shop.escapeMoney_ < 1)
                {
                    yield return new(MyFormBase.LT("<0>、正念場", shop.name_), "「鍋は、まだあたたかい」と店の人。", DrawCat);
                }
            }
        }
        // One of them is enough: the page would show the same picture twice.
        if (Hub.trophyList_.LastOrDefault(trophy => trophy.clear_ == 0 && trophy.year_ == year && trophy.month_ == month) is { } won)
        {
            yield return new(won.GetName(), honours_[issue_ % honours_.Length], DrawTrophy);
        }
    }

    /// <summary>Its strongest value but the one that the last paper praised, as long as it has another to be proud of.</summary>
    private (string Headline, string Below) PraiseFor(RamenRecipe bowl)
    {
        int[] values = [.. Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).OrderByDescending(bowl.GetParam)];
        var last = Hub.praiseList_.FirstOrDefault(praise => praise.PrintedIn == issue_ - 1);
        return PrintPraise(values[0] == last?.value_ && bowl.GetParamRank(values[1], false) > 0 ? values[1] : values[0]);
    }

    private (string Headline, string Below) PrintPraise(int value)
    {
        var praise = Printed.InTurn(Hub.praiseList_.Where(praise => praise.value_ == value)).First();
        praise.PrintedIn = issue_;
        return (praise.headLine_, praise.text_);
    }

    /// <summary>There is always something to tell about the time of the year, and beside it a rumour, as long as there are any. The first papers leave riddles alone.</summary>
    private IEnumerable<Story> Seasons(int month)
    {
        var told = Printed.InTurn(Hub.headlineList_.Where(story => story.IsTold(month))).ToLookup(story => story.IsSeasonal);
        Headline[] fresh = [.. told[true].Where(story => story.IsFreshIn(issue_))];
        // Pairs, neighbours and guests stand in that order in the table.
        var rumours = told[false].OrderBy(story => !story.IsFreshIn(issue_)).ThenBy(story => story.id_ % MIXED);
        foreach (var story in fresh.Take(issue_ < RIDDLES_BEGIN ? STORIES : 1).Concat(rumours).Concat(told[true]).Distinct())
        {
            story.PrintedIn = issue_;
            yield return new(story.headLine_, story.text_, story.IsSeasonal ? (place, _) => DrawStoryOf(place, story.id_) : DrawRumour);
        }
    }

    private static string Kind(RamenRecipe bowl) => MyFormBase.LT(SoupRecipe.PARAM_BASE_NAMES[bowl.soup_.GetFeatureIndex()]);

    private static void DrawPerson(Area place, int picture, int frame)
    {
        Hub.resNews_.DrawSeb(place.G, place.X + (place.Width - NewsStage.WIDTH) / 2, place.Y + place.Height - SCENE_HEIGHT, RESNEWS_SCENE, 2);
        Hub.resNews_.DrawSeb(place.G, place.X + place.Width / 2, place.Y + place.Height + 30, picture, frame);
    }

    /// <summary>The player beside what he has won.</summary>
    private void DrawTrophy(Area place, int frame)
    {
        DrawThing(place.Inset(ASIDE, 0, -ASIDE, 0), Icon.Trophy, frame / 8 % 2);
        DrawOwner(place, place.Width / 2 - ASIDE, DEEP, frame);
    }

    /// <param name="deep">How far the photograph's edge is above his feet.</param>
    private void DrawOwner(Area photo, int x, int deep, int frame)
    {
        photo.Clip();
        FriendPictures.DrawDoll(photo.G, photo.X + x, photo.Y + photo.Height + deep, Hub.player_.avatar_, Customer.HEAD_SMILE, frame, dolls_);
        photo.G.PopClip();
    }

    private static void DrawRumour(Area place, int frame) => DrawThing(place, Icon.Question, 2);

    private static void DrawThing(Area place, Icon icon, int scene)
    {
        Hub.resNews_.DrawSeb(place.G, place.X + (place.Width - NewsStage.WIDTH) / 2, place.Y + place.Height - SCENE_HEIGHT, RESNEWS_SCENE, scene);
        place.Large(icon);
    }

    /// <summary>The middle of its picture, or from near all of it.</summary>
    private static void DrawStoryOf(Area place, int headline) =>
        Hub.resNews_.DrawSeb(place.G, place.X + (place.Width - PICTURE_WIDTH) / 2, place.Y - (LARGE - place.Height) * 5 / 6, RESNEWS_STORY, headline);

    private void DrawCat(Area place, int frame)
    {
        place.Fill(Palette.Cedar[1]);
        for (int x = 9; x < place.Width; x += 20)
        {
            place.At(x, 0, 1, place.Height).Fill(Palette.Cedar[0]);
        }
        place.Bottom(12).Fill(Palette.Hinoki[3]);
        place.Bottom(12).Top(1).Fill(Palette.Hinoki[1]);
        kitchen_.DrawSeb(place.G, place.X + place.Width / 2 - 31, place.Y + place.Height - 5, RESKITCHEN_CAT_ASLEEP, frame / 16 % 2);
    }
}
