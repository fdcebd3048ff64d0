namespace main;

/// <summary>A text that slides in over the map, with the head of a guest or a clerk if it is about one.</summary>
public sealed class TextNotice(TextLayout text, object? about)
{
    public readonly TextLayout text_ = text;
    public readonly object? about_ = about;

    /// <summary>It answers what the player has just tried to do.</summary>
    public bool IsAnswer { get; init; }

    /// <summary>It is told next, whoever else waits.</summary>
    public bool HasTurn { get; set; }

    /// <summary>0 sliding in, 1 written, 2 sliding out; and how long.</summary>
    public int phase_, frame_;

    /// <summary>For how many hours of the game it has been waiting.</summary>
    public int hours_;

    /// <summary>Somebody may be reading it.</summary>
    public bool HasBegun => phase_ > 0 || frame_ > 0;
}

/// <summary>Guests of a kind have reached a level: 0 sliding in, 1 the difference, 2 the new values.</summary>
public sealed class LevelNotice(int customerID, int[] before, int[] after)
{
    public readonly int customerID_ = customerID;

    /// <summary>Budget, eating speed and patience.</summary>
    public readonly int[] before_ = before;

    public int[] after_ = after;

    /// <summary>Written when it is first shown.</summary>
    public string? text_;

    public int phase_, frame_;

    /// <summary>Everybody has had three seconds for it.</summary>
    public bool IsRead => phase_ == 2;

    /// <summary>They have reached the next level meanwhile. Whoever was reading has time to read that, too.</summary>
    public void Rise(int[] values)
    {
        (after_, text_) = (values, null);
        if (phase_ > 0)
        {
            (phase_, frame_) = (1, 0);
        }
    }
}

/// <summary>A clerk has found out what guests like: -1 sliding in, 0 the clerk speaks, 1 the guest, 2 the ramen is shown.</summary>
public sealed class TasteNotice(int clerkLook, int customerID, TextLayout clerkText, TextLayout customerText)
{
    public readonly int clerkLook_ = clerkLook, customerID_ = customerID;
    public readonly TextLayout clerkText_ = clerkText, customerText_ = customerText;
    public int phase_ = -1, frame_;

    /// <summary>It is told next, whoever else waits.</summary>
    public bool HasTurn { get; set; }

    /// <summary>Somebody may be reading it.</summary>
    public bool HasBegun => phase_ >= 0 || frame_ > 0;

    /// <summary>Everybody has had three seconds for the ramen.</summary>
    public bool IsRead => phase_ == 2 && frame_ >= 60;
}
