#nullable enable
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Items, medals and what can be had for them, and avatars.</summary>
internal static partial class Album
{
    /// <summary>The picture is wanted while it falls.</summary>
    private static Deed DropMarble => new(play => play.TapOn(MyFormBase.LT("おとす")));

    private static Page[] Goods =>
    [
        Rich.See("items", () => new ItemsScreen()).Then("guests", "お客さん").Then("other-side", Key.LeftShift),
        Rich.See("item-shop", () => new ItemsScreen(isShop: true)).Then("buy", Key.Enter),
        Rich.See("item-works", () => new ItemWorksScreen(Hub.itemList_[0])),
        Rich.See("item-for-clerks", () => new StaffListScreen(Hub.itemList_[2])),
        Rich.See("item-for-clerk", () => ClerkScreen.Of(HeadShop.clerk_.Get(0).clerk_, Hub.itemList_[2])),
        Rich.See("item-renames", () =>
        {
            Hub.itemList_[38].SetNum(2);
            return ClerkScreen.Of(HeadShop.clerk_.Get(0).clerk_, Hub.itemList_[38]);
        }).Then("name", Key.Enter),
        Rich.See("medal-menu", () => new MedalsScreen()),
        Rich.See("medal-shop", () => new MedalShopScreen()).Then("question", Key.Right, Key.Enter),
        Rich.See("medal-next-game", () =>
        {
            Player.EventFlagOn(game.Player.FLAG_ENDING);
            return new MedalShopScreen(data.MedalItem.TYPE_CONTINUE);
        }),
        Rich.See("medal-money", () => new MedalShopScreen(data.MedalItem.TYPE_MONEY, 320_000)).Then("more", Key.Right),
        Rich.See("medal-bonus", () => new MedalShopScreen(item => item == data.MedalItem.rankBonus_)),
        Rich.See("medal-room", () => new MedalShopScreen(data.MedalItem.TYPE_ROOM_ADD)),
        Rich.See("medal-received", () => new BundleScreen(Hub.medalList_[4])),
        Rich.See("medal-vault", () =>
        {
            Player.medalBank_.Set(12);
            return new MedalVaultScreen();
        }),
        Rich.See("medal-log", () => new MedalLogScreen()),
        Rich.See("machine", () => new MachineScreen()).Then("bought", "あそぶ", 12, Key.D1, 10).Then("marbles", DropMarble, 9, DropMarble, 20).Then("chimes", 17),
        Rich.See("machine-night", () =>
        {
            Hub.gachaPanelList_[1].find_ = 0;
            return new MachineScreen();
        }).Then("gold", "金枠", Key.Down, Key.Right, 10).Then("play", "あそぶ", 20),
        Rich.See("machine-boards", () =>
        {
            Array.ForEach(Hub.gachaPanelList_, board => board.find_ = 0);
            return new MachineScreen();
        }).Then("evening", "Lv3", 20),
        Rich.See("machine-lesson", () => new MachineScreen(isLesson: true)).Then("splash", DropMarble, 39).Then("stars", 45).Then("prize", 120),
        Rich.See("prizes", () => new PrizeListsScreen(Hub.gachaPanelList_[0])),
        Rich.See("prize", () =>
        {
            Array.Fill(Hub.gachaPrizeList_[^1].find_[0], (sbyte)0);
            return new PrizesScreen(Hub.gachaPrizeList_[^1]);
        }),
        Rich.See("avatar", () => new OwnerScreen()).Then("second", Key.Down),
    ];
}
