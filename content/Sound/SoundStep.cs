using System.Collections.Concurrent;
using main;

namespace Noren.Content.Sound;

/// <summary>Music from scores and short sounds, numbered as the game asks for them.</summary>
public sealed class SoundStep : IStep
{
    private const string Scores = "sources/music";

    /// <summary>There are twenty minutes of music, and 0.1 more takes a megabyte.</summary>
    private const float MusicQuality = 0.25f;

    /// <summary>Changes with what plays the scores. A piece is played anew only when that or its own score has changed.</summary>
    private static readonly Lazy<string> player = new(() => Reach.Fingerprint([typeof(Score), typeof(Ogg)]));

    public string Name => "sound";

    public IReadOnlyList<string> Sources => ["Sound", Scores];

    private static readonly (int Number, string Score, bool Loop)[] Music =
    [
        (ResourceNumbers.RESSND_BGM_BATTLE_A, "battle", true),
        (ResourceNumbers.RESSND_BGM_TITLE_INTRO, "title_intro", false),
        (ResourceNumbers.RESSND_BGM_MAIN, "main", true),
        (ResourceNumbers.RESSND_BGM_MAIN_INTRO, "main_intro", false),
        (ResourceNumbers.RESSND_BGM_TITLE, "title", true),
        (ResourceNumbers.RESSND_BGM_MAKING_INTRO, "making_intro", false),
        (ResourceNumbers.RESSND_BGM_MAKING, "making", true),
        (ResourceNumbers.RESSND_BGM_GACHA, "gacha", true),
        (ResourceNumbers.RESSND_BGM_FES, "fes", true),
        (ResourceNumbers.RESSND_BGM_SWEEPING, "sweeping", true),
    ];

    /// <summary>What is heard in a new game's first minutes, a quarter of all music.</summary>
    private static readonly string[] opening = ["title_intro", "title", "main_intro", "main", "making_intro", "making"];

    /// <summary>A region whose name stands on a score has music of its own.</summary>
    private static IEnumerable<(int Number, string Score, bool Loop)> MusicOf(Workshop workshop) =>
    [
        .. Music, .. Tables.Regions.Names.Skip(1).Index().Where(region => File.Exists(workshop.PathOf($"{Scores}/{region.Item}.txt")))
            .Select(region => (ResourceNumbers.RESSND_BGM_REGION + region.Index, region.Item, true)),
    ];

    /// <summary>Numbers, how loud the loudest moment is, and the sound.</summary>
    private static readonly (int Number, double Level, Func<Wave> Make)[] Short =
    [
        (ResourceNumbers.RESSND_SE_RIVAL, 0.5, Effects.Boast),
        (ResourceNumbers.RESSND_SE_FIREWORK, 0.4, Effects.Firework),
        (ResourceNumbers.RESSND_SE_01, 0.3, Effects.Blip),
        (ResourceNumbers.RESSND_SE_KIRAN, 0.4, () => Effects.Sparkle("D6", "G6", "B6", "D7")),
        (ResourceNumbers.RESSND_SE_PINGPONG, 0.36, Effects.Chime),
        (ResourceNumbers.RESSND_SE_YOROKOBI, 0.6, Effects.Joy),
        (ResourceNumbers.RESSND_SE_KANASHIMI, 0.5, Effects.Sorrow),
        (ResourceNumbers.RESSND_SE_AURA, 0.28, () => Effects.Swell("D4", "D5", 0.8)),
        (ResourceNumbers.RESSND_SE_COMBO_0, 0.5, () => Effects.Combo(0)),
        (ResourceNumbers.RESSND_SE_COMBO_1, 0.5, () => Effects.Combo(1)),
        (ResourceNumbers.RESSND_SE_COMBO_2, 0.5, () => Effects.Combo(2)),
        (ResourceNumbers.RESSND_SE_COMBO_3, 0.36, () => Effects.Combo(3)),
        (ResourceNumbers.RESSND_SE_WATER, 0.45, Effects.Splash),
        (ResourceNumbers.RESSND_SE_MONEY_SHUKKIN, 0.16, Effects.Coin),
        (ResourceNumbers.RESSND_SE_PARAM_UP, 0.36, Effects.Up),
        (ResourceNumbers.RESSND_SE_PARAM_DOWN, 0.38, Effects.Down),
        (ResourceNumbers.RESSND_SE_PANEL_HIGH, 0.35, Effects.Tap),
        (ResourceNumbers.RESSND_SE_PANEL_LOW, 0.35, Effects.LowTap),
        (ResourceNumbers.RESSND_SE_SASAXTU, 0.3, Effects.Rustle),
        (ResourceNumbers.RESSND_SE_SEIMEN_VIB, 0.45, Effects.Rattle),
        (ResourceNumbers.RESSND_SE_CHARGE, 0.45, Effects.Windup),
        (ResourceNumbers.RESSND_SE_ROULETTE, 0.35, Effects.Honk),
        (ResourceNumbers.RESSND_SE_CRITICAL, 0.6, Effects.Hit),
        (ResourceNumbers.RESSND_SE_MONEY_NYUUKIN, 0.45, Effects.Till),
        (ResourceNumbers.RESSND_SE_DENKYU, 0.5, Effects.Idea),
        (ResourceNumbers.RESSND_SE_GOUKEICHI, 0.5, Effects.Flourish),
        (ResourceNumbers.RESSND_SE_KIRAN_2, 0.45, () => Effects.Sparkle("G5", "B5", "D6", "G6", "B6", "D7")),
        (ResourceNumbers.RESSND_SE_RAMEN, 0.55, Effects.Bowl),
        (ResourceNumbers.RESSND_SE_MISS, 0.45, Effects.Dull),
        (ResourceNumbers.RESSND_SE_SECCHI, 0.5, Effects.Thud),
        (ResourceNumbers.RESSND_SE_DESTRUCT, 0.5, Effects.Crumble),
        (ResourceNumbers.RESSND_SE_ICON_FLY, 0.3, Effects.Whoosh),
        (ResourceNumbers.RESSND_SE_DRUMROLL, 0.6, Effects.DrumRoll),
        (ResourceNumbers.RESSND_SE_DAMAGE, 0.5, Effects.Hit),
        (ResourceNumbers.RESSND_SE_AURA_2, 0.28, () => Effects.Swell("G4", "G5", 0.5)),
        (ResourceNumbers.RESSND_SE_MORNING, 0.45, Effects.Morning),
        (ResourceNumbers.RESSND_SE_NIGHT, 0.35, Effects.Night),
        (ResourceNumbers.RESSND_SE_GACHA_ROULETTE_STOP, 0.5, Effects.Clack),
        (ResourceNumbers.RESSND_SE_GACHA_CAPSULE_FALL, 0.7, Effects.Tumble),
        (ResourceNumbers.RESSND_SE_GACHA_CAPSULE_OPEN, 0.5, Effects.Pop),
        (ResourceNumbers.RESSND_SE_GACHA_MEDAL_IN, 0.4, Effects.CoinSlot),
        (ResourceNumbers.RESSND_SE_GACHA_BALL_FIRE, 0.45, Effects.Spring),
        (ResourceNumbers.RESSND_SE_GACHA_NAIL_HIT_00, 0.3, () => Effects.Tick("A6")),
        (ResourceNumbers.RESSND_SE_GACHA_NAIL_HIT_01, 0.3, () => Effects.Tick("B6")),
        (ResourceNumbers.RESSND_SE_GACHA_FALL_IN, 0.45, Effects.FullBell),
        .. ((string[])["G5", "A5", "B5", "D6", "E6"]).Select((note, bar) => (ResourceNumbers.RESSND_SE_GACHA_CHIME + bar, 0.3, (Func<Wave>)(() => Effects.Bar(note)))),
        (ResourceNumbers.RESSND_SE_GACHA_PLOP, 0.4, Effects.Plop),
    ];

    public static bool Has(int number) =>
        Music.Any(piece => piece.Number == number) || number == ResourceNumbers.RESSND_BGM_REGION || Short.Any(sound => sound.Number == number);

    public void Run(Workshop workshop, Results results)
    {
        var music = MusicOf(workshop).ToArray();
        results.IsPutOff = workshop.IsForOpening;
        // One long piece begun last would keep everybody waiting, and so would threads that are still painting. The encoder's tables are for one quality at a
        // time, so the short sounds come after all music.
        var waiting = new ConcurrentQueue<(int Number, string Score, bool Loop)>(music.Where(piece => !workshop.IsForOpening || opening.Contains(piece.Score))
            .OrderByDescending(piece => new FileInfo(workshop.PathOf($"{Scores}/{piece.Score}.txt")).Length));
        Task.WaitAll([.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => Task.Factory.StartNew(PlayNext, TaskCreationOptions.LongRunning))]);
        Parallel.ForEach(Short, sound => results.Pack($"sound/se_{sound.Number}.ogg", Encode(sound.Make(), sound.Level)));
        (int Number, string File)[] lines =
        [
            .. music.Select(piece => (piece.Number, $"{piece.Score}.ogg")),
            .. Short.Select(sound => (sound.Number, $"se_{sound.Number}.ogg")),
        ];
        results.Pack("sound/snd.txt", string.Join('\n', lines.OrderBy(line => line.Number).Select(line => $"{line.Number}\t{line.File}")));

        void PlayNext()
        {
            while (waiting.TryDequeue(out var piece))
            {
                results.Pack($"sound/{piece.Score}.ogg", Play(workshop, results, piece.Score, piece.Loop));
            }
        }
    }

    /// <summary>The sound of a number as a file to listen to; null when there is none.</summary>
    public static byte[]? Make(Workshop workshop, int number)
    {
        if (MusicOf(workshop).FirstOrDefault(piece => piece.Number == number) is { Score: not null } music)
        {
            return Play(workshop, new Results(), music.Score, music.Loop);
        }
        return Short.FirstOrDefault(sound => sound.Number == number) is { Make: not null } effect ? Encode(effect.Make(), effect.Level) : null;
    }

    /// <summary>Every piece of music with what can be measured and seen of it.</summary>
    public static IEnumerable<(string Name, MusicSheet Sheet)> Measure(Workshop workshop)
    {
        foreach (var (_, name, loop) in MusicOf(workshop))
        {
            var score = Score.Parse(File.ReadAllLines(workshop.PathOf($"{Scores}/{name}.txt")));
            var (left, right) = score.Play(loop);
            yield return (name, new(score, loop, left, right));
        }
    }

    private static byte[] Encode(Wave wave, double level)
    {
        wave.Level(level);
        return Ogg.Encode(0.5f, false, wave, wave);
    }

    private static byte[] Play(Workshop workshop, Results results, string score, bool loop)
    {
        string file = $"{Scores}/{score}.txt";
        try
        {
            string[] notes = File.ReadAllLines(workshop.PathOf(file));
            return new Painted(workshop).Once("music", string.Join('\n', [player.Value, $"{MusicQuality} {loop}", .. notes]), () =>
            {
                var (left, right) = Score.Parse(notes).Play(loop);
                return new Dictionary<string, byte[]> { ["music"] = Ogg.Encode(MusicQuality, loop, left, right) };
            })["music"];
        }
        catch (FormatException e)
        {
            string[] parts = e.Message.Split(": ", 2);
            results.Report(file, int.Parse(parts[0]), 0, parts[1]);
            return [];
        }
    }
}
