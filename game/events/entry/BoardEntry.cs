namespace game;

/// <summary>Setting out on a board with a truck that sells one bowl to the people on the way.</summary>
public sealed class BoardEntry(SugorokuMapModel map) : EventEntry(Clerk.EVENT_SUGOROKU)
{
    private const int GUESTS = 6;

    public override string Name => map.name_;

    public override BaseData Event => map;

    /// <summary>People of the region.</summary>
    public override IReadOnlyList<EventGuest> Guests { get; } =
        [.. (AppData.GetInstance().japanRegionList_.At(map.japanRegion_)?.GetAllEnableCustomer() ?? []).DistinctBy(guest => guest.imgHead_).Take(GUESTS).Select(guest => new EventGuest(guest, IsSpecial: false))];

    public override int Stamina => map.stamina_;

    public override (int First, int Count) Sign => (4, 1);

    public override string GetOutlook(Forecast forecast) => MyFormBase.LT("このメニューで <0>点", forecast.Score);

    protected override int[] ToppingSkills => [RamenSkill.TYPE_GRADING];

    /// <summary>A board asks only for taste and charm as a whole.</summary>
    public override int GetWish(int value) => 0;

    public override int GetLike(Customer guest, int trait) => map.GetLikeRamen(trait);

    public override int GetFace(Customer guest, RamenRecipe bowl) => FaceOf(Judge(bowl).Grade);

    protected override bool IsFirstTime => Array.TrueForAll(Hub.sugorokuMapList_, static road => road.highScore_ == 0);

    public override Forecast Judge(RamenRecipe bowl) =>
        map.Recommended(bowl, Team) is [var grade, var points] ? new(grade, points + bowl.GetEventEffect(Team, Type)[RamenRecipe.POINT_MAIN]) : default;
}
