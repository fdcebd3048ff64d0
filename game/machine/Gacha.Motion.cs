namespace game;

/// <summary>How marbles fall. A frame is two small steps, none longer than most of a marble's radius, so that no nail is jumped over.</summary>
public sealed partial class Gacha
{
    private const int STEPS = 2;

    private const float GRAVITY = 1.225f, REBOUND = 0.7f, NAIL_RADIUS = 0.5f, TOP_SPEED = 0.8f;

    /// <summary>A marble that rests for more frames than this is kicked.</summary>
    private const int PATIENCE = 10, KICK = 4;

    /// <summary>No search goes on for longer, whatever the nails are like.</summary>
    private const int MOST_TRIES = 1000;

    /// <summary>Moves a marble by a frame. False when it has reached the bowls.</summary>
    private bool Move(Ball ball, int launcherSpeed)
    {
        KickIfStuck(ball);
        ball.Fall++;
        float fall = ball.Fall * GRAVITY, topSpeed = ball.Radius * TOP_SPEED;
        for (int step = 0; step < STEPS; step++)
        {
            if (ball.Meets(launcherX_, launcherY_, launcherWidth_, launcherHeight_))
            {
                ball.Move(launcherSpeed, Math.Min(topSpeed, fall));
                return true;
            }
            var (speedX, speedY) = (Limit(ball.SpeedX, topSpeed), Limit(ball.SpeedY + fall, topSpeed));
            if (HitsWall(ball, speedX, speedY))
            {
                (speedX, speedY) = (Math.Min(topSpeed, ball.SpeedX), Math.Min(topSpeed, ball.SpeedY + fall));
            }
            if (ball.Y + speedY >= Field.Bottom)
            {
                return false;
            }
            if (!HitsNails(ball, speedX, speedY, fall, topSpeed))
            {
                ball.Move(speedX, speedY);
            }
        }
        return true;
    }

    private static float Limit(float speed, float top) => Math.Clamp(speed, -top, top);

    private static void KickIfStuck(Ball ball)
    {
        ball.Stuck = ball.HasMoved() ? 0 : ball.Stuck + 1;
        if (ball.Stuck > PATIENCE)
        {
            (ball.Stuck, ball.SpeedX, ball.SpeedY) = (0, Lib.GetRand(-KICK, KICK), -KICK);
        }
    }

    private bool HitsWall(Ball ball, float speedX, float speedY)
    {
        float left = Field.Area.X + ball.Radius, right = Field.Area.X + Field.Area.Width - ball.Radius, x = ball.X + speedX;
        if (x > left && x < right)
        {
            return false;
        }
        ball.SpeedX *= -REBOUND;
        ball.Put(x <= left ? left + 1 : right - 1, ball.Y + speedY);
        return true;
    }

    /// <summary>Lets a marble jump from nail to nail as long as it meets one. True if it did, and so has moved.</summary>
    private bool HitsNails(Ball ball, float speedX, float speedY, float fall, float topSpeed)
    {
        float reach = ball.Radius + NAIL_RADIUS;
        // After the first nail the marble has gone its way already when the next one is looked for.
        var (aheadX, aheadY) = (speedX, speedY);
        for (int hits = 0; hits < MOST_TRIES; hits++)
        {
            int met = FindNail(ball, aheadX, aheadY, reach);
            float speed = MathF.Sqrt(speedX * speedX + speedY * speedY);
            if (met < 0 || speed == 0)
            {
                return hits > 0;
            }
            ref readonly var nail = ref Field.Nails[met];
            var (wayX, wayY) = (speedX / speed, speedY / speed);
            for (int tries = 0; tries < MOST_TRIES && ball.Way(nail) > reach * reach; tries++)
            {
                ball.Move(wayX, wayY);
            }
            watcher_?.Touches(ball, nail);
            if (IsThrownFromWall(ball, -wayX, -wayY, reach))
            {
                return true;
            }
            Bounce(ball, nail, speed, fall, topSpeed);
            (speedX, speedY) = (ball.SpeedX, ball.SpeedY);
            ball.Move(speedX, speedY);
            (aheadX, aheadY) = (0, 0);
        }
        return true;
    }

    /// <summary>The first nail that a marble would touch if it went on by so much; -1 if there is none.</summary>
    private int FindNail(Ball ball, float x, float y, float reach)
    {
        var nails = Field.Nails;
        for (int i = 0; i < nails.Length; i++)
        {
            if (ball.Way(nails[i], x, y) < reach * reach)
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Sends a marble straight away from a nail, or lets it roll down its side.</summary>
    private static void Bounce(Ball ball, in Nail nail, float speed, float fall, float topSpeed)
    {
        float x = ball.X - nail.X, y = ball.Y - nail.Y, way = Math.Max(MathF.Sqrt(x * x + y * y), float.Epsilon);
        (x, y) = (x / way, y / way);
        if (nail.IsBouncy)
        {
            // One that lies right on top falls to either side.
            x = Math.Abs(x * speed) <= 0.1f ? Lib.GetRand(-10, 10) / 10f : x * speed;
            (ball.Fall, ball.SpeedX, ball.SpeedY) = (0, Limit(x * REBOUND, topSpeed), Limit(y * speed * REBOUND, topSpeed));
        }
        else
        {
            float rolls = Math.Min(fall, topSpeed);
            bool isRight = Math.Abs(x) <= 0.1f ? Lib.Random(2) == 0 : x > 0;
            (ball.SpeedX, ball.SpeedY) = ((isRight ? rolls : -rolls) * Math.Abs(y), rolls * Math.Abs(x));
        }
    }

    /// <summary>Takes a marble back until it touches no nail. True if it met a wall on the way, which throws it up.</summary>
    private bool IsThrownFromWall(Ball ball, float x, float y, float reach)
    {
        float left = Field.Area.X + ball.Radius, right = Field.Area.X + Field.Area.Width - ball.Radius;
        for (int tries = 0; tries < MOST_TRIES && FindNail(ball, x, y, reach) >= 0; tries++)
        {
            ball.Move(x, y);
            int away = ball.X <= left && x < 0 ? KICK : ball.X >= right && x > 0 ? -KICK : 0;
            if (away != 0)
            {
                ball.Move(away, -KICK);
                (ball.SpeedX, ball.SpeedY) = (away, -KICK);
                return true;
            }
        }
        return false;
    }
}
