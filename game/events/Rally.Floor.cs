namespace game;

public partial class Rally
{
    /// <summary>The flat floor of the rules, on which the stalls stand in a row. It decides how long everybody walks.</summary>
    private static class Floor
    {
        public const int LEFT = -10, RIGHT = 250, BACK = 10, FRONT = 23;

        private const int STALL = 60, FIRST_CHAIR = 11, CHAIR_STEP = 19, CHAIR_Y = 9;

        public static float GetMiddle(Team team) => team.id_ * STALL + STALL / 2;

        public static bool IsBefore(Team team, float x) => x >= team.id_ * STALL && x <= (team.id_ + 1) * STALL;

        public static (float X, float Y) GetChair(Team team, int chair) => (team.id_ * STALL + FIRST_CHAIR + CHAIR_STEP * chair, CHAIR_Y);

        /// <summary>Lines bend to the right, away from the counter.</summary>
        public static (float X, float Y) GetPlaceInLine(Team team, int place)
        {
            float end = 40 - 10 * team.id_, t = place / (float)Team.LINE_MAX;
            return (GetMiddle(team) + 2 * STALL * t, Bend(10, (end - 10) / 2 + 30, end, t));
        }

        private static float Bend(float from, float pull, float to, float t) => (1 - t) * (1 - t) * from + 2 * t * (1 - t) * pull + t * t * to;
    }
}
