using System.Text.Json.Serialization;

namespace game;

/// <summary>What the town remembers between two days. It lies in a file of its own beside the saves.</summary>
internal sealed class TownRecord
{
    /// <summary>When the first player came, in milliseconds. The residents have grown since.</summary>
    public long Founded { get; set; }

    public List<Account> Accounts { get; set; } = [];

    /// <summary>A file can say that there is nothing where something has to be.</summary>
    [JsonIgnore]
    public bool IsWhole => Accounts?.TrueForAll(account => account is { Name: not null, Row: not null, Ties: not null, Points: not null } && !account.Ties.ContainsValue(null!)) == true;

    /// <summary>A player, and what he shares.</summary>
    public sealed class Account
    {
        public int UserId { get; set; }

        public string Name { get; set; } = "";

        public int Minutes { get; set; }

        /// <summary>When he was last there, in milliseconds.</summary>
        public long Seen { get; set; }

        /// <summary>The columns of his row.</summary>
        public Dictionary<string, byte[]> Row { get; set; } = [];

        /// <summary>By the residents' numbers.</summary>
        public Dictionary<int, Tie> Ties { get; set; } = [];

        /// <summary>When the next resident asks for friendship, and the last day on which friends have helped.</summary>
        public long NextCaller { get; set; }

        public long HelpDay { get; set; }

        /// <summary>His best points by the end of each day on which he told them: those of the last week, and of one before.</summary>
        public Dictionary<long, long> Points { get; set; } = [];

        [JsonIgnore]
        public long Best => Points.Values.DefaultIfEmpty().Max();

        /// <summary>Medals that he has sent, for which somebody returns the favour.</summary>
        public int Thanks { get; set; }
    }

    /// <summary>What is between a player and a resident.</summary>
    public sealed class Tie
    {
        /// <summary>As in <see cref="Friend"/>; 0 after a refusal.</summary>
        public int State { get; set; }

        /// <summary>When the resident answers, or has got over a refusal.</summary>
        public long Due { get; set; }
    }
}

/// <summary>How the record is written, worked out when the game is built instead of at every start.</summary>
[JsonSerializable(typeof(TownRecord))]
internal sealed partial class TownJson : JsonSerializerContext;
