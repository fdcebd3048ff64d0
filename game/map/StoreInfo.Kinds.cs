/*
 * Gathers what concerns rivals' and friends' shops; a friend's score is the constant 0, whatever
 * the shop holds.
 */
namespace game;

/// <summary>Rivals' and friends' shops.</summary>
public partial class StoreInfo
{
    public void SetEnemyStore(EnemyStoreModel model) => throw null;

    public void DrawRivalStoreIcon(Graphics g, int x, int y) => throw null;

    public int GetFriendBuyCount() => throw null;

    public Vector GetFriendBuyList() => throw null;

    public int GetFriendScore() => 0;

    public byte[] CreateSendData() => throw null;
}
