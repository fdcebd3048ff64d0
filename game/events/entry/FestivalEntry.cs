namespace game;

/// <summary>Entering the player's own stall at a festival.</summary>
public sealed class FestivalEntry(FesData festival, FesFriend stall) : EventEntry(Clerk.EVENT_FES)
{
    public override string Name { get; } = festival.GetLongName();

    public override BaseData Event => festival;

    public override IReadOnlyList<EventGuest> Guests { get; } = EventGuest.Of(festival.guest_);

    public override (int First, int Count) Sign => (3, 1);

    protected override bool IsFirstTime => Array.TrueForAll(Hub.fesDataList_, static festival => festival.highScore_ == 0);

    public override string GetOutlook(Forecast forecast) => MyFormBase.LT("来場者の平均 <0>点", forecast.Score);

    public override int GetWish(int value) =>
        (int)Guests.Select(guest => guest.Guest.GetShowRamenParam(value)).Where(wish => wish > 0).DefaultIfEmpty().Average();

    public override int GetLike(Customer guest, int trait) => festival.GetLikeRamen(guest, trait);

    public override int GetFace(Customer guest, RamenRecipe bowl) => FaceOf(FesData.GetGrade(festival.Grading(bowl, guest, Team)));

    public override Forecast Judge(RamenRecipe bowl) => festival.Recommended(bowl, Team) is [var grade, var average]
        ? new(grade, average + (int)Guests.Select(guest => bowl.GetEventGain(guest.Guest, Team, Type)).DefaultIfEmpty().Average()) : default;

    protected override void Enter(RamenRecipe bowl)
    {
        base.Enter(bowl);
        stall.recipe_ = bowl;
    }
}
