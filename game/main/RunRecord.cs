using Noren.Host;

namespace main;

/// <summary>
/// What the player has done since he opened his game. It is written down beside the report of a fault, and <c>--replay FILE</c> does it
/// all again, so that whoever mends the game sees what the player saw. Who he is and what he has typed isn't in it.
/// </summary>
public static class RunRecord
{
    private const string FILE = "fault.replay", OPTION = "--replay";

    private static byte[]? played_;

    /// <summary>How the run began.</summary>
    /// <param name="Language">One of the languages that need no file.</param>
    private readonly record struct Opening(int Seed, int Width, int Height, string Language, byte[] Saves)
    {
        public static Opening Read(byte[] record)
        {
            using var head = new BinaryReader(new MemoryStream(ActionReplay.GetHead(record)));
            return new(head.ReadInt32(), head.ReadInt32(), head.ReadInt32(), head.ReadString(), head.ReadBytes(head.ReadInt32()));
        }

        public byte[] ToBytes()
        {
            var bytes = new MemoryStream();
            using var head = new BinaryWriter(bytes);
            head.Write(Seed);
            head.Write(Width);
            head.Write(Height);
            head.Write(Language);
            head.Write(Saves.Length);
            head.Write(Saves);
            return bytes.ToArray();
        }
    }

    /// <summary>A record waits for the title to open its game.</summary>
    public static bool IsWaiting => played_ != null;

    /// <summary>The record that the program shall do again, and how large its view was; null without one.</summary>
    public static (int Width, int Height)? FindSize(string[] arguments) =>
        arguments is [OPTION, var file] && Opening.Read(File.ReadAllBytes(file)) is var opening ? (opening.Width, opening.Height) : null;

    /// <summary>Puts the saves of the record that the program was called with into the folder that this run has for itself.</summary>
    public static void Prepare()
    {
        if (Machine.System.Arguments is not [OPTION, var file])
        {
            return;
        }
        played_ = File.ReadAllBytes(file);
        var opening = Opening.Read(played_);
        (SavePackage.Read(opening.Saves) ?? throw new InvalidDataException("The record has no saves.")).Write();
        Language.SetLanguagePack(opening.Language);
    }

    /// <summary>Called before a saved game is loaded: chance begins anew, and from now on everything is written down or done again.</summary>
    public static void Begin()
    {
        ActionReplay.Rests = () => FormManager.GetInstance() is var forms && (forms.IsFormChanging() || forms.GetTopForm() is BootForm or TitleForm);
        if (played_ is { } record)
        {
            played_ = null;
            Lib.Randomize(Opening.Read(record).Seed);
            ActionReplay.Play(record);
        }
        else if (SavePackage.OfSaves() is { } saves)
        {
            int seed = (int)JSystem.CurrentTimeMillis();
            Lib.Randomize(seed);
            string language = Language.Japanese() ? Language.ZANVO_JAPANESE : Language.ZANVO_ENGLISH;
            ActionReplay.Record(new Opening(seed, Machine.Window.Width, Machine.Window.Height, language, saves.ForOthers().ToBytes()).ToBytes());
        }
    }

    /// <summary>Writes the record beside the report of a fault.</summary>
    public static void Write()
    {
        if (ActionReplay.Save() is { } record)
        {
            Storage.Write(Storage.MEDIA_DATAFOLDER, FILE, record);
        }
    }
}
