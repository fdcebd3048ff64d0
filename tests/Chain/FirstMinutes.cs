#nullable enable
using form;
using game;
using main;
using static System.FormattableString;

namespace Noren.Tests;

/// <summary>
/// How lively a new game begins: when somebody who reads and thinks at a person's pace meets something new, and how long he waits for the next.
/// </summary>
internal sealed class FirstMinutes : IDisposable
{
    /// <summary>The first ten minutes, and the waits of more than half a minute that somebody notices.</summary>
    public const int SECONDS = 600, DRY = 30;

    /// <summary>Frames a second at the usual speed. A page takes a moment and what its letters need; Japanese says as much with half of them.</summary>
    private const double FRAME = 0.05, PAGE = 0.8, LETTER = 0.09;

    private static readonly Dictionary<int, string> names_ = typeof(SubForm).GetFields()
        .Where(field => field.IsLiteral && field.Name.StartsWith("TYPE_", StringComparison.Ordinal) && field.FieldType == typeof(int))
        .GroupBy(field => (int)field.GetRawConstantValue()!).ToDictionary(same => same.Key, same => same.First().Name[5..].ToLowerInvariant());

    private readonly PlayedGame play_ = new(glances: true);
    private readonly Owner owner_;
    private readonly Temperament? temperament_;
    private readonly HashSet<SubForm> seen_ = [];
    private readonly HashSet<string> known_ = [];
    private int bowls_;

    /// <param name="temperament">Null only reads and presses Enter. The others also cook: lazy ones every five minutes, keen ones as soon as they are rested.</param>
    public FirstMinutes(int seed, Temperament? temperament)
    {
        temperament_ = temperament;
        owner_ = new Owner(play_) { Sees = Read };
        play_.WaitFor<TitleForm>();
        play_.BeginAnew(seed);
        Hub.NewGame("のれん", 0, [0, 0, -1]);
        Hub.frmGame_ = new GameForm();
        play_.Show(Hub.frmGame_);
    }

    /// <summary>What was new, and after how many seconds.</summary>
    public List<(double Second, string What)> News { get; } = [];

    public double Seconds { get; private set; }

    public IEnumerable<(double From, double Length, string Before)> Waits =>
        News.Append((Seconds, "the end")).Zip(News.Prepend((0, ""))).Select(pair => (pair.Second.Item1, pair.First.Item1 - pair.Second.Item1, pair.First.Item2));

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Three players with three seeds each, on the console.</summary>
    public static int Report()
    {
        foreach (var player in (Temperament?[])[null, Temperament.Lazy, Temperament.Keen])
        {
            for (int seed = 1; seed <= 3; seed++)
            {
                using var game = new FirstMinutes(seed, player);
                game.Play();
                Console.WriteLine(Invariant($"\n{player?.ToString() ?? "Idle"} {seed}: {game.News.Count} news, longest wait {game.Waits.Max(wait => wait.Length):0} s, rank {Player.GetStaminaRank()}, {Player.count_[Player.COUNT_GUEST_NUM]} bowls sold, {Player.GetMoney()} G"));
                foreach (var (from, length, before) in game.Waits)
                {
                    Console.WriteLine(Invariant($"{from + length,6:0} {(length > DRY ? $"{length,4:0}!" : $"{length,4:0} ")} {before}"));
                }
            }
        }
        return 0;
    }

    public void Play(double seconds = SECONDS)
    {
        while (Seconds < seconds)
        {
            play_.Pass(1);
            Pass(FRAME);
            owner_.Answer();
            Look();
            Cook();
        }
    }

    public void Dispose() => play_.Dispose();

    private void Pass(double seconds)
    {
        Seconds += seconds;
        play_.Host.Clock.Turn((long)(seconds * 1000));
    }

    /// <summary>Every screen that opens is new, and takes its time. What it says next isn't.</summary>
    private void Read(SubForm form)
    {
        string says = form.type_ is SubForm.TYPE_TALK or SubForm.TYPE_EVENT or SubForm.TYPE_NEWS or SubForm.TYPE_NOTICE ? string.Join(' ', play_.Texts.Select(text => text.Text)) : "";
        if (seen_.Add(form))
        {
            Note($"{Name(form)} {string.Join(' ', form.textAry_ ?? [])}");
        }
        Pass(PAGE + LETTER * Math.Min(says.Length, 60));
    }

    /// <summary>What is there without a word: people who are known now, goods, ranks.</summary>
    private void Look()
    {
        foreach (string thing in Things().Where(known_.Add).ToList())
        {
            Note(thing);
        }
    }

    private static IEnumerable<string> Things()
    {
        foreach (var guest in Player.GetPrefecture().GetEnableCustomer())
        {
            if (guest.IsRegular())
            {
                yield return $"a regular: {guest.name_}";
            }
        }
        foreach (var said in Hub.popupBuff_)
        {
            yield return $"in passing: {said.text_.GetText()}";
        }
        for (int rank = 2; rank <= Player.GetStaminaRank(); rank++)
        {
            yield return $"rank {rank}";
        }
    }

    private void Cook()
    {
        int due = temperament_ switch { null => int.MaxValue, Temperament.Lazy => 300, _ => 90 };
        if (Seconds < (double)due * (bowls_ + 1) || !Player.CheckEventFlag(Player.FLAG_OPEN_CREATE) || Player.GetStamina() < 3)
        {
            return;
        }
        bowls_++;
        Note("cooks a bowl");
        play_.Open(new BowlScreen(Player.noodlesRecipes_.LastOrDefault(), Player.soupRecipe_.LastOrDefault()));
        owner_.Answer();
    }

    private static string Name(SubForm form) => names_.GetValueOrDefault(form.type_, $"{form}");

    private void Note(string what) => News.Add((Seconds, what));
}
