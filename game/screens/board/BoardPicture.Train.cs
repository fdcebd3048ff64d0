namespace form;

/// <summary>Twice a minute a train crosses the meadow, from one shed to the other.</summary>
internal sealed partial class BoardPicture
{
    private const int CARRIAGES = 4, CARRIAGE = 23, TIMETABLE = 600, SPEED = 2;

    private const int SHED = 4;

    /// <summary>Draws what of the train is farther back than a line, from the last carriage on.</summary>
    /// <param name="from">What was drawn before: a shed, the carriages, the other shed.</param>
    private int DrawTrain(int from, int line)
    {
        if (land_.Rails is not var (x1, y1, x2, y2))
        {
            return from;
        }
        int length = Math.Abs(x2 - x1), side = Math.Sign(x2 - x1);
        for (; from < CARRIAGES + 2; from++)
        {
            int way = from == 0 ? 0 : from > CARRIAGES ? length : Math.Clamp(frame_ % TIMETABLE * SPEED - (CARRIAGES - from) * CARRIAGE, 0, length);
            int x = x1 + side * way, y = y1 + way / 2;
            if (y >= line)
            {
                break;
            }
            if (from == 0 || from > CARRIAGES)
            {
                Parts.DrawSeb(g_, x, y, RESSUGOROKU_PARTS_TRAIN, SHED);
            }
            else if (way > 0 && way < length)
            {
                Parts.DrawSeb(g_, x, y, RESSUGOROKU_PARTS_TRAIN, (side > 0 ? 0 : 2) + (from == CARRIAGES ? 1 : 0));
            }
        }
        return from;
    }
}
