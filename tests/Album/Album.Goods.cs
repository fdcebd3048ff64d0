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
        Rich.See("items", () => new SubForm(SubForm.TYPE_ITEM_LIST)).Then("guests", "お客さん").Then("other-side", Key.LeftShift),
        Rich.See("item-shop", SubForm.CreateItemShop).Then("buy", Key.Enter),
        Rich.See("item-works", () => SubForm.CreateUseItemEvent(Hub.itemList_[0], 1)),
        Rich.See("item-for-clerks", () => SubForm2.CreateUseItemClerkList(Hub.itemList_[2])),
        Rich.See("item-for-clerk", () => SubForm2.CreateClerkUseItem(HeadShop.clerk_.Get(0).clerk_, Hub.itemList_[2])),
        Rich.See("item-renames", () =>
        {
            Hub.itemList_[38].SetNum(2);
            return SubForm2.CreateClerkUseItem(HeadShop.clerk_.Get(0).clerk_, Hub.itemList_[38]);
        }).Then("name", Key.Enter),
        Rich.See("medal-menu", () => SubForm2.CreateWairoShop(-1)),
        Rich.See("medal-shop", () => new BillingForm(BillingForm.TYPE_EX_SHOP)).Then("question", Key.Right, Key.Enter),
        Rich.See("medal-money", () => BillingForm.CreateBuyMoney(320_000)).Then("more", Key.Right),
        Rich.See("medal-bonus", BillingForm.CreateBuyRankBonus),
        Rich.See("medal-room", BillingForm.CreateBuyRoomAdd),
        Rich.See("medal-received", () => BillingForm.CreateExShopCheck(Hub.medalList_[4])),
        Rich.See("medal-vault", () =>
        {
            Player.medalBank_.Set(12);
            return new SubForm(SubForm.TYPE_MEDAL_BANK);
        }),
        Rich.See("medal-log", () => new SubForm2(SubForm.TYPE_MEDAL_HISTORY_2)),
        Rich.See("machine", () => new GachaForm()).Then("bought", "あそぶ", 12, Key.D1, 10).Then("marbles", DropMarble, 9, DropMarble, 20).Then("chimes", 17),
        Rich.See("machine-night", () =>
        {
            Hub.gachaPanelList_[1].find_ = 0;
            return new GachaForm();
        }).Then("gold", "金枠", Key.Down, Key.Right, 10).Then("play", "あそぶ", 20),
        Rich.See("machine-boards", () =>
        {
            Array.ForEach(Hub.gachaPanelList_, board => board.find_ = 0);
            return new GachaForm();
        }).Then("evening", "Lv3", 20),
        Rich.See("machine-lesson", GachaForm.CreateGachaTutorial).Then("splash", DropMarble, 39).Then("stars", 45).Then("prize", 120),
        Rich.See("prizes", () => SubForm2.CreateGachaPrizeList(Hub.gachaPanelList_[0])),
        Rich.See("prize", () =>
        {
            Array.Fill(Hub.gachaPrizeList_[^1].find_[0], (sbyte)0);
            return SubForm2.CreateGachaPrize(Hub.gachaPrizeList_[^1]);
        }),
        Rich.See("avatar", SubForm2.CreatePlayerInfo).Then("second", Key.Down),
    ];
}
