namespace form;

public partial class SubForm2
{
    public const int EDIT_AVATAR_MODE_NEW_GAME = 0, EDIT_AVATAR_MODE_EDIT = 1;

    /// <summary>What was collected in a won region goes along.</summary>
    public bool takeData_;

    /// <summary>With the result 0 a game can begin: with the name <see cref="SubForm.text_"/> in the region <see cref="SubForm.value1_"/>.</summary>
    /// <param name="takeData">Looks that were found in earlier games can be chosen, and won regions count.</param>
    public static SubForm2 CreateNewGame(bool takeData = false) =>
        new(new OwnerScreen()) { mode_ = EDIT_AVATAR_MODE_NEW_GAME, takeData_ = takeData };

    public static SubForm2 CreatePlayerInfo() => new(new OwnerScreen()) { mode_ = EDIT_AVATAR_MODE_EDIT };

    /// <summary>The chosen parts, as <see cref="Player.avatar_"/> keeps them.</summary>
    public int[] GetAvatar() => ((OwnerScreen)Screen).Looks;
}
