using System.Security.Cryptography;
using System.Text;
using Noren.Content.Art;

namespace Noren.Content;

/// <summary>
/// The streets of all prefectures in all seasons: lists for each, and every picture once, however many streets show it.
/// "years" tells in four bytes for each prefecture what its seasons look like.
/// </summary>
public sealed class SeasonArchive(string name, Func<Season, PictureSet> everywhere, Func<StreetLook, Season, PictureSet> here, IReadOnlyList<StreetLook> looks)
    : PictureArchive(name, [.. Seasons.All.Select(season => new PictureSet(everywhere(season), here(new(), season)))])
{
    protected override IEnumerable<Type> Painters => base.Painters.Append(typeof(StreetLooks));

    protected override void Pack(PaintedWords words, Action<string, byte[]> add, Results results)
    {
        var kept = new Dictionary<string, string>();
        DrawAhead();
        add("years", [.. looks.SelectMany(look => look.Year.Select(shown => (byte)shown))]);
        var common = Enum.GetValues<Season>().Select(season => Lists(everywhere(season))).ToArray();
        for (int i = 0; i < looks.Count; i++)
        {
            foreach (var season in Seasons.All)
            {
                var shown = looks[i].Year[(int)season];
                var own = Lists(here(looks[i], shown));
                foreach (string list in own.Keys)
                {
                    add($"{list}_{(int)season}_{i}.inf", Encoding.UTF8.GetBytes($"{common[(int)shown][list]}\n{own[list]}"));
                }
            }
        }

        // Sets keep what they have drawn, and this takes much longer than packing it.
        void DrawAhead() => Parallel.ForEach(looks.SelectMany(look => look.Year.Distinct().Select(season => here(look, season))), set =>
        {
            foreach (int number in set.Numbers)
            {
                _ = set.Draw(number).Sheet.File;
            }
        });

        Dictionary<string, string> Lists(PictureSet set)
        {
            var files = new Dictionary<string, byte[]>();
            set.Pack(Name, "", words, files.Add, results);
            return files.Where(file => Path.GetExtension(file.Key) == ".inf").ToDictionary(file => Path.GetFileNameWithoutExtension(file.Key),
                list => string.Join('\n', Encoding.UTF8.GetString(list.Value).Split('\n').Select(line => Renamed(line, files))));
        }

        // A line is a number, a file, and for pictures what they are made into.
        string Renamed(string line, Dictionary<string, byte[]> files)
        {
            var (number, file) = (line[..(line.IndexOf('\t') + 1)], line[(line.IndexOf('\t') + 1)..].Split(',')[0]);
            byte[] data = files[file], english = files.GetValueOrDefault(PaintedWords.EnglishFolder + file, []);
            string content = Convert.ToHexString(SHA256.HashData([.. data, .. english]));
            if (!kept.TryGetValue(content, out string? shared))
            {
                kept[content] = shared = kept.Count + Path.GetExtension(file);
                add(shared, data);
                if (english.Length > 0)
                {
                    add(PaintedWords.EnglishFolder + shared, english);
                }
            }
            return number + shared + line[(number.Length + file.Length)..];
        }
    }
}
