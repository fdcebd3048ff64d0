#nullable enable
using System.Globalization;

namespace zanvo.vexa.io;

/// <summary>
/// A folder with the last few copies of something. They are counted through, since a clock that was once wrong would keep the wrong ones.
/// </summary>
public static class DatedCopies
{
    private const int KEPT = 5, KEPT_HELD = 20, NUMBERED = 6;

    /// <summary>Stands behind the number of a copy that is held.</summary>
    private const char HELD = '+';

    private const string FOLDER = "backups", DATE = "yyyy-MM-dd HH.mm";

    /// <summary>A copy, and when it was made by the clock of that time.</summary>
    public sealed record Copy(string File, int Number, DateTime Made);

    private static Storage Folder => Storage.Open(Storage.MEDIA_DATAFOLDER, FOLDER);

    /// <summary>The newest first. Other files in the folder are none.</summary>
    public static Copy[] All => [.. Folder.GetFiles().Select(Read).OfType<Copy>().OrderByDescending(copy => copy.Number)];

    /// <summary>Keeps data, and all that is there already.</summary>
    public static void Add(byte[] data, DateTime now)
    {
        int number = (All.FirstOrDefault()?.Number ?? 0) + 1;
        Folder.Write($"{number.ToString("D" + NUMBERED, CultureInfo.InvariantCulture)} {now.ToString(DATE, CultureInfo.InvariantCulture)}{Parcel.ENDING}", Parcel.Wrap(data));
    }

    /// <summary>From now on no copies push it out that are made by themselves.</summary>
    public static void Hold(Copy copy)
    {
        if (!IsHeld(copy))
        {
            Folder.Move(copy.File, copy.File[..NUMBERED] + HELD + copy.File[(NUMBERED + 1)..]);
        }
    }

    /// <summary>Lets go of all but the last few, and the last few that are held.</summary>
    public static void Thin()
    {
        foreach (var old in All.GroupBy(IsHeld).SelectMany(static copies => copies.Skip(copies.Key ? KEPT_HELD : KEPT)))
        {
            Folder.Delete(old.File);
        }
    }

    /// <summary>The data of a copy, or null when it is damaged.</summary>
    public static byte[]? Open(Copy copy) => Parcel.Unwrap(Folder, copy.File);

    private static bool IsHeld(Copy copy) => copy.File[NUMBERED] == HELD;

    private static Copy? Read(string file) =>
        file.Length == NUMBERED + 1 + DATE.Length + Parcel.ENDING.Length && file.EndsWith(Parcel.ENDING, StringComparison.Ordinal)
        && int.TryParse(file[..NUMBERED], NumberStyles.None, CultureInfo.InvariantCulture, out int number)
        && DateTime.TryParseExact(file[(NUMBERED + 1)..^Parcel.ENDING.Length], DATE, CultureInfo.InvariantCulture, DateTimeStyles.None, out var made)
            ? new(file, number, made) : null;
}
