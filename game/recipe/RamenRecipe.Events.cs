namespace game;

/// <summary>The bowl at rallies and festivals, made by a team of clerks.</summary>
public partial class RamenRecipe
{
    /// <summary>The places of <see cref="GetEventEffect"/>.</summary>
    public const int POINT_MAIN = 0;
    public const int POINT_WOMAN = 1;
    public const int POINT_MAN = 2;
    public const int POINT_EAT = 3;

    public int DifficultDiv(int param, Vector<Clerk> clerks, int eventType) => throw null;

    public int GetEventTaste(Vector<Clerk> clerks, int eventType) => DifficultDiv(GetTaste(false), clerks, eventType);

    public int GetEventCharm(Vector<Clerk> clerks, int eventType) => DifficultDiv(GetCharm(false), clerks, eventType);

    public int GetEventParam(int type, Vector<Clerk> clerks, int eventType) => DifficultDiv(GetParam(type, false), clerks, eventType);

    /// <summary>The bonuses by the constants POINT_*; valid until the next call.</summary>
    public int[] GetEventEffect(Vector<Clerk> clerks, int eventType) => throw null;
}
