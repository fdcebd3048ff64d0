namespace Noren.Host;

/// <summary>Folders and facts of the system.</summary>
public interface ISystem
{
    /// <summary>The player's own folder: saves, preferences, logs.</summary>
    string DataFolder { get; }

    /// <summary>Takes the player's folder for this copy of the program, before anything is written there.</summary>
    FolderState TakeDataFolder();

    /// <summary>Brings the copy to the front that has the player's folder.</summary>
    void ShowOtherCopy();

    /// <summary>The folder of the packed content that comes with the program.</summary>
    string AssetsFolder { get; }

    /// <summary>Two letters, lower case: "ja", "en".</summary>
    string Language { get; }

    /// <summary>Two letters, upper case: "JP", "US"; empty when unknown.</summary>
    string Country { get; }

    IReadOnlyList<string> Arguments { get; }

    /// <summary>A machine without a battery is full and charging.</summary>
    (int Percent, bool Charging) Battery { get; }

    /// <summary>Opens an http or https address in the player's browser; refuses everything else.</summary>
    bool OpenLink(string address);

    /// <summary>Begins a letter in the player's mail program; whom it goes to he writes himself. False if there is no such program.</summary>
    bool WriteLetter(string subject, string text);

    /// <summary>Shows a folder inside the player's own one in the system's file window; refuses every other.</summary>
    bool ShowFolder(string folder);

    /// <summary>The clipboard's text.</summary>
    string Clipboard { get; set; }
}
