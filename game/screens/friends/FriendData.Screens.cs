namespace game;

/// <summary>What friends lead to on the screen.</summary>
public abstract partial class FriendData
{
    /// <summary>In the record's flags: somebody has explained friends.</summary>
    public const int FRISAVE_FLAG_ABOUT_FRIEND = 1;

    /// <summary>New friends bring medals so many times.</summary>
    public const int BONUSES = 10;

    /// <summary>The friends' street, or who has no name yet chooses one.</summary>
    public SubForm GetCurrentForm() => FriendForm.GetCurrentForm();

    partial void OfferBonuses()
    {
        if (AppData.GetInstance().SearchEffect(AppData.SmokeEffect))
        {
            // The dust of a friend's shop would hang over the street for as long as the player thinks.
            return;
        }
        if (!alreadyCheckNewFriendBonus_ && !newFriendList_.IsEmpty() && PLAY_NEW_FRIEND_BONUS > 0 && friSave_.ints[FRISAVEI_NEW_FRIEND_COUNT] < BONUSES)
        {
            AppData.Push(new NewFriendScreen());
        }
        else if (!alreadyCheckPlayTimeBonus_ && GetPlayBonus() > 0)
        {
            AppData.Push(new PlayBonusScreen());
        }
    }
}
