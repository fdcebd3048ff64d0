namespace form;

/// <summary>The soups that were made before. One of them can be poured into the pot as a whole, if everything for it is there.</summary>
/// <param name="room">How many materials the pot still takes.</param>
internal sealed class OldSoupsScreen(int room) : Screen(SubForm.TYPE_COOK_SOUP_LIST_SET)
{
    private const int FORGET = 1, DETAILS = 78;

    private static readonly string[] orders_ = ["所持順", "種類順", "ランク", "コンボ", "素材数"];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new() { ChoosesFirst = true }, buttons_ = new(2) { IsQuiet = true };

    private List<OldSoup> soups_ = [];

    /// <summary>A soup with what is told about it.</summary>
    /// <param name="Missing">Materials of which there aren't enough.</param>
    private sealed record OldSoup(SoupRecipe Soup, int Pairs, SoupMaterial[] Materials, bool[] Missing)
    {
        public static OldSoup Of(SoupRecipe soup)
        {
            SoupMaterial[] materials = [.. SoupPair.GetMaterials(soup)];
            var missing = materials.Select((material, i) => material.find_ != 0 || material.GetNum() < materials.Take(i + 1).Count(other => other == material));
            return new(soup, SoupPair.Find(soup).Count, materials, [.. missing]);
        }
    }

    private OldSoup? Chosen => soups_.ElementAtOrDefault(rows_.Current);

    protected override void Begin()
    {
        Focus = rows_;
        Sort();
    }

    protected override void Update()
    {
        if (soups_.Count == 0)
        {
            Close();
            Say("投入可能な<br>レシピがありません");
            return;
        }
        if (tabs_.Turn(orders_.Length))
        {
            rows_.Reset();
            Sort();
        }
        rows_.Move(soups_.Count);
        buttons_.Move(2);
        if (buttons_.IsPressed && buttons_.Current == FORGET)
        {
            Ask(LT("<0>を<br>削除しますか", Chosen!.Soup.GetName()), "削除", "残す", Forget);
        }
        else if ((rows_.IsPressed || buttons_.IsPressed) && TroubleWith(Chosen!) is { } trouble)
        {
            Say(trouble);
        }
        else if (rows_.IsPressed || buttons_.IsPressed)
        {
            Form.soupRecipe_ = Chosen!.Soup;
            Close();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "レシピ一覧");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, orders_);
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, "投入", "削除");
        var details = page.Bottom(DETAILS, out page);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(rows_, Area.ROW))
        {
            var (soup, pairs, _, _) = soups_[row.Index];
            var line = row.Ground();
            line.Right(14, out line).Middle(12, 12).Grade(soup.GetParamRankAve());
            line.Right(20, out line).Inset(0, 0, 4, 0).Number(pairs);
            line.Text(soup.GetName(), color: TroubleWith(soups_[row.Index]) == null ? null : Palette.Stone[1], letters: row.IsChosen ? Letters.Bold : null);
        }
        if (soups_.ElementAtOrDefault(rows_.Shown) is { } shown)
        {
            DrawMaterials(details.Inset(0, 0, 0, 4), shown);
        }
    }

    private void DrawMaterials(Area place, OldSoup soup)
    {
        var sheet = place.Paper();
        for (int i = 0; i < soup.Materials.Length; i++)
        {
            var slot = sheet.At(2 + i % 8 * 26, 2 + i / 8 * 26, 24, 24);
            slot.Plate(soup.Missing[i] ? Palette.Shu[2] : Palette.Cedar[0], soup.Missing[i] ? Palette.Stone[3] : Palette.Cream[3]);
            soup.Materials[i].DrawIcon(slot.G, slot.X + 1, slot.Y + 1);
        }
        string? trouble = TroubleWith(soup);
        sheet.Bottom(18).Centred(trouble ?? "ぜんぶそろっています", trouble == null ? Palette.Leaf[1] : Palette.Shu[1]);
    }

    /// <summary>Why it can't be poured, or null.</summary>
    private string? TroubleWith(OldSoup soup) =>
        soup.Materials.Length > room ? "投入可能数を超えてしまいます" : Array.IndexOf(soup.Missing, true) >= 0 ? "材料が足りません" : null;

    private void Sort()
    {
        Func<OldSoup, int>? key = tabs_.Current switch
        {
            1 => one => one.Soup.GetFeatureIndex(), 2 => one => one.Soup.GetTotalParam(), 3 => one => one.Pairs, 4 => one => one.Materials.Length, _ => null,
        };
        soups_ = RecipeOrder.Down(Hub.player_.logSoupRecipe_.Select(OldSoup.Of), key);
    }

    private void Forget()
    {
        Hub.player_.logSoupRecipe_.RemoveElement(Chosen!.Soup);
        Sort();
    }
}
