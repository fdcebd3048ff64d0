using data;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

public sealed class ClerkTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly Clerk clerk = new() { name_ = "さくら", param_ = [100, 50, 20], physicalMax_ = 30 };

    public ClerkTests()
    {
        var hub = AppData.GetInstance();
        hub.clerkSkillList_ =
        [
            new() { type_ = ClerkSkill.TYPE_COOK_UP, effect_ = 10, lvupAdd_ = 5 },
            new() { type_ = ClerkSkill.TYPE_COOK_UP, effect_ = 90 },
            new() { type_ = ClerkSkill.TYPE_ALL_UP, effect_ = 20 },
        ];
        hub.masterList_ = [new() { id_ = 0, cost_ = 30, skills_ = [0, 1, 2], growth_ = [3, 2, 1] }];
        (hub.finishSkillList_, hub.eventSkillList_) = ([new()], [new()]);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void OnlyUsedSkillsCountAndOfEachKindTheFirst()
    {
        clerk.AddSkill(1);
        clerk.AddSkill(0);
        Assert.True(clerk.AddSkill(0));
        Assert.Equal(100, Refreshed().GetParam(Clerk.PARAM_COOK));
        clerk.skill_ = [1, 0];
        clerk.peculiarSkill_ = 2;
        Assert.False(clerk.AddSkill(2));
        Assert.Equal(100 + 100 * (10 + 5 + 20) / 100, Refreshed().GetParam(Clerk.PARAM_COOK));
        Assert.False(clerk.AddSkill(3));
        Assert.True(clerk.AddSkill(0));
        Assert.Equal(100 + 100 * (10 + 2 * 5 + 20) / 100, clerk.GetParam(Clerk.PARAM_COOK));
    }

    [Fact]
    public void AMastersClassIsCompletedAtLevel25()
    {
        clerk.ChangeMaster(AppData.GetInstance().masterList_[0]);
        Assert.Equal(24, clerk.AddBaseExp(1_000_000));
        Assert.Equal((25, 25_000L, 1, 100), (clerk.GetLv(), clerk.GetExp(), clerk.GetMasterNum(), clerk.GetNextExpRatio()));
        Assert.Equal((100 + 24 * 3, 24, 240, 3), (clerk.param_[0], clerk.addPhysical_, clerk.salary_, clerk.learnSkill_.Size()));
        Assert.Equal(0, clerk.AddBaseExp(1_000_000));
        Assert.Equal((1, 60), (clerk.GetMasterNum(), clerk.ChangeMasterCost(clerk.GetMaster())));
    }

    [Theory]
    [InlineData(0, Clerk.COST_TYPE_MEDAL, 0)]
    [InlineData(100, Clerk.COST_TYPE_MONEY, 18_000)]
    [InlineData(150, Clerk.COST_TYPE_MONEY, 27_000)]
    [InlineData(499, Clerk.COST_TYPE_MONEY, 432_000)]
    [InlineData(500, Clerk.COST_TYPE_MEDAL, 5)]
    [InlineData(900, Clerk.COST_TYPE_MEDAL, 17)]
    public void TheBestAreHiredForMedals(int ability, int type, int cost)
    {
        (clerk.param_, clerk.physicalMax_) = ([ability, 0, 0], 0);
        Assert.Equal([type, cost], clerk.GetEmploymentCost());
    }

    [Fact]
    public void RowsThatAreGoneFromTheTablesAreForgotten()
    {
        clerk.ChangeMaster(AppData.GetInstance().masterList_[0]);
        clerk.AddSkill(2);
        (clerk.skill_, clerk.eventSkill_) = ([2, -1], 0);
        AppData.GetInstance().masterList_ = [];
        AppData.GetInstance().clerkSkillList_ = [];
        AppData.GetInstance().eventSkillList_ = [new()];
        Clerk copy = clerk.GetCopy();
        Assert.Equal((null, 0, 0), (copy.GetMaster(), copy.AddBaseExp(5000), copy.GetSkillValue(ClerkSkill.TYPE_ALL_UP)));
        Assert.Equal("さくら", copy.name_);
    }

    private Clerk Refreshed()
    {
        Array.Fill(clerk.skillParamCache_, -1);
        return clerk;
    }
}
