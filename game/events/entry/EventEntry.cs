namespace game;

/// <summary>
/// Entering an event: clerks from the waiting room cook one of the player's bowls for people who judge it. What differs between
/// rallies, battles, festivals and boards is in the classes that derive from this one; the screens know only this.
/// </summary>
public abstract class EventEntry(int type)
{
    public const int GRADE_MAX = 3;

    /// <summary>One of the events of <see cref="Clerk"/>.</summary>
    public int Type { get; } = type;

    public abstract string Name { get; }

    /// <summary>The event's row. Whoever cooks for it learns from that what people like there.</summary>
    public abstract BaseData Event { get; }

    /// <summary>Who judges the bowl.</summary>
    public abstract IReadOnlyList<EventGuest> Guests { get; }

    /// <summary>What it takes to begin; 0 where whoever opens the event sees to that.</summary>
    public virtual int Stamina => 0;

    /// <summary>The letters over those who judge: the first one's place among those of curtains, and how many.</summary>
    public abstract (int First, int Count) Sign { get; }

    /// <summary>Soul points can be turned into command points.</summary>
    public virtual bool HasStrategy => false;

    /// <summary>The bowl that is entered; null while the head shop has none.</summary>
    public RamenRecipe? Bowl
    {
        get => Player.GetEventRecipe()[Type];
        set => Enter(value!);
    }

    /// <summary>The clerks who cook it.</summary>
    public Vector<Clerk> Team => Player.GetEventWaitingRoomType(Type);

    protected static AppData Hub => AppData.GetInstance();

    protected static Player Player => Hub.player_;

    /// <summary>How a bowl would do.</summary>
    public abstract Forecast Judge(RamenRecipe bowl);

    /// <summary>What a bowl with such chances could bring.</summary>
    public abstract string GetOutlook(Forecast forecast);

    /// <summary>What the team says to such chances; empty where nothing but the bowl decides.</summary>
    public virtual string GetAdvice(Forecast forecast) => "";

    /// <summary>The team sends the player to his other bowls: one of them has the stars that this one lacks.</summary>
    public virtual bool WantsOtherBowl(Forecast forecast) => false;

    /// <summary>What is asked of one of the bowl's values on average, or 0.</summary>
    public abstract int GetWish(int value);

    /// <summary>What somebody loves here.</summary>
    /// <param name="trait">One of the places in <see cref="Customer.ramen_"/>.</param>
    public abstract int GetLike(Customer guest, int trait);

    /// <summary>The face that somebody makes at a bowl, one of the constants HEAD_* of <see cref="Customer"/>.</summary>
    public abstract int GetFace(Customer guest, RamenRecipe bowl);

    /// <summary>All bowls of the player, the most promising first. One that several shops sell stands there once.</summary>
    public List<EventBowl> RankBowls()
    {
        var stock = Player.ramenRecipe_.Select(recipe => new RamenEntry(recipe));
        var menus = Player.GetAllMapPlayerStore().SelectMany(
            shop => ((StoreInfo)shop[1]).menu_.Select(recipe => new RamenEntry(recipe, ((int[])shop[0])[0], ((int[])shop[0])[1])));
        var bowls = menus.Concat(stock).Select(entry => new EventBowl(entry, Judge(entry.Recipe))).OrderByDescending(bowl => bowl.Entry.Recipe == Bowl)
            .DistinctBy(bowl => (bowl.Entry.Recipe.name_, bowl.Entry.Recipe.GetTaste(false), bowl.Entry.Recipe.GetCharm(false), bowl.Forecast));
        return Lib.Sort(true, [.. bowls], bowl => bowl.Forecast.Score);
    }

    /// <summary>The player has never been at an event of this kind, so that he can hardly have chosen the bowl that he comes with.</summary>
    protected virtual bool IsFirstTime => false;

    /// <summary>
    /// Whoever has chosen no bowl comes with the head shop's first, often the oldest, wherever it is sold by now: the most promising one that the team
    /// can cook takes its place. Without a team no bowl promises anything yet.
    /// </summary>
    public void Propose()
    {
        if (!Team.IsEmpty() && Bowl is { } bowl
            && ((Player.isProposedRecipe_[Type] ?? IsFirstTime) || bowl == Player.GetMainShopInfo().menu_.FirstElement())
            && RankBowls().Find(one => !Team.Any(clerk => clerk.CheckDifficult(one.Entry.Recipe))) is { } best && best.Forecast.Score > Judge(bowl).Score)
        {
            Bowl = best.Entry.Recipe;
            // Another team may be able to cook a better one.
            Player.isProposedRecipe_[Type] = true;
        }
    }

    /// <summary>The skills that work here, those of the team first, each once.</summary>
    public List<BaseData> GetSkills(RamenRecipe bowl)
    {
        var team = Team;
        var skills = Hub.eventSkillList_.Where(skill => skill.IsActive(bowl, Type) && team.Any(clerk => clerk.GetEventSkill() == skill));
        return [.. skills, .. ToppingSkills.Select(bowl.GetRamenSkill).OfType<RamenSkill>()];
    }

    /// <summary>Somebody in the team can't cook the bowl well.</summary>
    public bool IsTooHard => Bowl is { } bowl && Team.Any(clerk => clerk.CheckDifficult(bowl));

    /// <summary>What keeps the player from beginning, the worst first.</summary>
    public Obstacle FindObstacle() =>
        Team.IsEmpty() ? Obstacle.NoTeam
        : Player.GetStamina() < Stamina ? Obstacle.Tired
        : IsTooHard ? Obstacle.HardBowl
        : Obstacle.None;

    protected static int FaceOf(int grade) => grade switch
    {
        GRADE_MAX => Customer.HEAD_WOW, 2 => Customer.HEAD_SMILE, 1 => Customer.HEAD_NORMAL, _ => Customer.HEAD_SLEEP,
    };

    protected virtual void Enter(RamenRecipe bowl) => Player.SetEventRecipe(Type, bowl);

    /// <summary>The kinds of topping skills that count.</summary>
    protected virtual int[] ToppingSkills => [RamenSkill.TYPE_GRADING, RamenSkill.TYPE_MAN, RamenSkill.TYPE_WOMAN, RamenSkill.TYPE_EAT_SPEED];
}

public enum Obstacle
{
    None, NoTeam, Tired,

    /// <summary>Somebody in the team can't cook the bowl well. The player may try all the same.</summary>
    HardBowl,
}

/// <summary>How a bowl would do at an event.</summary>
/// <param name="Grade">From 0 to <see cref="EventEntry.GRADE_MAX"/>, the best.</param>
/// <param name="Score">By which bowls are put in order.</param>
public readonly record struct Forecast(int Grade, int Score);

/// <summary>A bowl that could be entered.</summary>
public sealed record EventBowl(RamenEntry Entry, Forecast Forecast);

/// <param name="IsSpecial">Counts for more than the others.</param>
public readonly record struct EventGuest(Customer Guest, bool IsSpecial)
{
    /// <summary>The guests of a panel with rows {guest, 0 for a special one}.</summary>
    public static EventGuest[] Of(int[][] panel) => Array.ConvertAll(panel, row => new EventGuest(AppData.GetInstance().customerList_[row[0]], row[1] == 0));
}
