#nullable enable
using System.Reflection;
using data;
using form;
using main;
using Noren.Host;
using surface;

namespace Noren.Tests;

/// <summary>
/// Taps once on each list, shelf and card of the game as its pages come by: nothing may be paid or used up by that. Wooden buttons may,
/// since they say what they do. And it reads on with Enter from whatever came by itself: that costs nothing either, wherever it leads.
/// </summary>
internal sealed class Hand
{
    private const BindingFlags OWN = BindingFlags.Instance | BindingFlags.NonPublic;

    private static readonly FieldInfo choices_ = typeof(Screen).GetField("choices_", OWN)!;
    private static readonly PropertyInfo selected_ = typeof(Screen).GetProperty("Selected", OWN)!;
    private static readonly FieldInfo[] goods_ = [.. typeof(AppData).GetFields().Where(field => field.FieldType.IsArray && field.FieldType.GetElementType()!.IsAssignableTo(typeof(BaseDataExt)))];

    /// <summary>By then the town is there again, or a page that Enter doesn't leave.</summary>
    private const int PAGES = 40;

    private readonly HashSet<(Type, int)> touched_ = [];

    /// <summary>Taps on one that no earlier page has shown. The answer says what was wrong, if anything.</summary>
    public string? Touch(PlayedGame play)
    {
        if (play.Top is not SubForm { Screen: { } screen } || AppData.GetInstance().player_ == null || Find(screen) is not var (number, value))
        {
            return null;
        }
        touched_.Add((screen.GetType(), number));
        var before = Count();
        play.TapOn(value);
        play.Step(10);
        var after = Count();
        return before == after ? null : $"One tap on list {number} of {screen.GetType().Name} changes {before} to {after}.";
    }

    /// <summary>
    /// Presses Enter until a page is there again that the player has opened himself, or the town. The answer says what that has cost, if anything.
    /// What the first page takes for itself was settled before.
    /// </summary>
    public static string? ReadOn(PlayedGame play)
    {
        if (play.Top is not SubForm { Screen: { OnlyTells: true } or { IsUnasked: true } } || AppData.GetInstance().player_ == null)
        {
            return null;
        }
        string way = "";
        var forms = FormManager.GetInstance();
        var settled = play.Top is SubForm { Screen.IsUnasked: false } ? play.Top : null;
        var opened = Enumerable.Range(0, forms.GetFormsNum() - 1).Select(forms.GetForm).ToHashSet();
        for (int i = 0; i < PAGES && play.Top is SubForm { Screen: { } screen } && !opened.Contains(play.Top); i++)
        {
            way += way.EndsWith(screen.GetType().Name, StringComparison.Ordinal) ? "" : $" {screen.GetType().Name}";
            var before = Count();
            bool isSettled = play.Top == settled;
            play.Tap(Key.Enter);
            play.Step(20);
            var after = Count();
            if (!isSettled && (after.Money < before.Money || after.Flasks < before.Flasks || after.Medals < before.Medals || after.Strength < before.Strength
                || after.RankPoints < before.RankPoints || after.Goods < before.Goods))
            {
                return $"Reading on with Enter changes {before} to {after}:{way}";
            }
        }
        return null;
    }

    /// <summary>The list's number on its screen, and the touch value of what is chosen there: whoever opens the screen is on it already.</summary>
    private (int, int)? Find(Screen screen)
    {
        var lists = ChoicesOf(screen);
        for (int i = 0; i < lists.Count; i++)
        {
            int value = (lists[i] == selected_.GetValue(screen) ? GameView.VALUE_SELECT : 100 + i << 16) + lists[i].Current;
            if (IsList(lists[i]) && !touched_.Contains((screen.GetType(), i)) && IsThere(value))
            {
                return (i, value);
            }
        }
        return null;
    }

    /// <summary>In the order in which the screen made them.</summary>
    public static List<Choice> ChoicesOf(Screen screen) => (List<Choice>)choices_.GetValue(screen)!;

    /// <summary>Things lie in it, which isn't so for buttons, tabs and numbers.</summary>
    public static bool IsList(Choice choice) => choice is { IsButton: false } and not Tabs and not Amount;

    private static bool IsThere(int value)
    {
        var view = GameView.GetInstance();
        return Enumerable.Range(0, view.GetComponentLength()).Any(i => view.GetComponent(i) is { id: GameView.ID_DRUG_CLICK } area && area.value == value);
    }

    private static (long Money, int Flasks, int Medals, int Strength, int RankPoints, long Goods) Count()
    {
        var player = AppData.GetInstance().player_;
        return (player.GetMoney(), player.GetResearchPoint(), player.GetMedalNum(), player.GetStamina(), player.rankUpBonusPoint_.Get(),
            goods_.Sum(field => ((BaseDataExt[]?)field.GetValue(AppData.GetInstance()))?.Sum(good => (long)good.GetNum()) ?? 0));
    }
}
