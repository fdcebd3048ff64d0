using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Kitchen equipment is exchanged where it stands.</summary>
public sealed class EquipmentTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);
    private readonly ShopChip boiler;

    public EquipmentTests()
    {
        Entrants.Prepare(play);
        boiler = Player.GetMainShopInfo().equipChips_.First(cell => cell.store_.equip_.GetModelType() == StoreEquip.TYPE_BOIL);
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void WhoeverAsksForABoilerCanExchangeIt()
    {
        var other = Add(StoreEquip.TYPE_BOIL);
        var old = boiler.store_.equip_.GetModel();
        int stock = old.GetNum();
        // The hand would choose the cook who stands there.
        Array.ForEach(Hub.humans_, static people => people.Clear());
        Hub.frmGame_.SetCursor(boiler.GetDrawX() + ShopMap.STEP_X, boiler.GetDrawY() + ShopMap.STEP_Y);
        play.Tap(Key.Enter);
        Assert.Same(Hub.frmGame_, play.Top);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_STORE_EQUIP_BUILD, play.TopWindow.type_);
        // Nobody has moved the hand there, so that Enter alone would lead back.
        play.Press(Key.Down, Key.Enter);
        play.Settle();
        Assert.True(play.Sees("設置中です"), string.Join(" | ", play.Texts));
        play.Tap(Key.Enter);
        play.Settle();
        Choose();
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Same(other, boiler.store_.equip_.GetModel());
        Assert.Equal((stock + 1, 0), (old.GetNum(), other.GetNum()));
    }

    [Fact]
    public void TheLastBoilerStays()
    {
        Add(StoreEquip.TYPE_STOVE);
        play.Open(new EquipmentScreen(boiler.store_.equip_));
        play.Settle();
        play.TapOn("コンロ");
        play.Settle();
        Choose();
        Assert.True(play.Sees("最後の一つははずせません"), string.Join(" | ", play.Texts));
        Assert.Equal(StoreEquip.TYPE_BOIL, boiler.store_.equip_.GetModelType());
    }

    /// <summary>Soup is made only while there are no guests, and those whose noodles boil go home.</summary>
    [Theory]
    [InlineData(StoreEquip.TYPE_STOVE, "鍋のスープはなくなります")]
    [InlineData(StoreEquip.TYPE_BOIL, "待っているお客さんは帰ります")]
    public void NobodyLosesHisSoupOrHisGuestsUnasked(int type, string loss)
    {
        var place = Player.GetMainShopInfo().GetEquipChip(type)[0].store_.equip_;
        var (old, other) = (place.GetModel(), Add(type));
        var use = place.objects_.Get(0);
        (use.count_, use.ticket_) = type == StoreEquip.TYPE_STOVE ? (1, null) : (0, new RamenTicket(new HumanCustomer(Hub.customerList_[0]) { map_ = Player.mainShopMap_ }, null));
        play.Open(new EquipmentScreen(place));
        play.Settle();
        Choose();
        Assert.True(play.Sees(loss), string.Join(" | ", play.Texts));
        Assert.Same(old, place.GetModel());
        play.TapOn("はい");
        play.Settle();
        Assert.Same(other, place.GetModel());
    }

    /// <summary>A model that the player has one of, and that stands nowhere.</summary>
    private static StoreEquip Add(int type)
    {
        var model = Hub.storeEquipList_.First(one => one.type_ == type && one.IsNumLimit() && Player.GetMainShopInfo().equipChips_.All(cell => cell.store_.equip_.GetModel() != one));
        model.SetNum(1);
        return model;
    }

    /// <summary>The first tap chooses the only one in stock, the next one takes it.</summary>
    private void Choose()
    {
        play.TapOn("×1");
        play.Settle();
        if (play.Sees("×1"))
        {
            play.TapOn("×1");
            play.Settle();
        }
    }
}
