namespace game;

/// <summary>A marble in flight. Its speed is its own; what it falls comes on top.</summary>
public sealed class Ball : ISaved
{
    private const int BOX = 4;

    private float x_, y_, speedX_, speedY_, oldX_, oldY_, stuck_;
    private int fall_;

    /// <summary>Its box, as x, y, width and height.</summary>
    private readonly float[] box_ = new float[BOX];

    public Ball()
    {
    }

    public Ball(ResourceManager pictures, int x, int y)
    {
        var picture = pictures.seb[RESGACHA_SEB_BALL].Get(0, 0);
        (x_, y_) = (x, y);
        box_ = [x + picture.X, y + picture.Y, picture.W, picture.H];
    }

    public float X => x_;

    public float Y => y_;

    public float Radius => box_[2] / 2;

    public float SpeedX { get => speedX_; set => speedX_ = value; }

    public float SpeedY { get => speedY_; set => speedY_ = value; }

    /// <summary>Frames for which it has fallen.</summary>
    public int Fall { get => fall_; set => fall_ = value; }

    /// <summary>Frames for which it has gone neither down nor to the right.</summary>
    public float Stuck { get => stuck_; set => stuck_ = value; }

    /// <summary>Nobody saved a marble like this.</summary>
    public bool IsAbsurd => !float.IsFinite(x_ + y_ + speedX_ + speedY_ + stuck_) || box_ is not [_, _, > 0 and < 100, > 0 and < 100] || fall_ < 0;

    public void Move(float x, float y)
    {
        (x_, y_) = (x_ + x, y_ + y);
        box_[0] += x;
        box_[1] += y;
    }

    public void Put(float x, float y) => Move(x - x_, y - y_);

    /// <summary>Whether it has gone down or to the right since the last time it was asked.</summary>
    public bool HasMoved()
    {
        bool moved = x_ - oldX_ >= 1 || y_ - oldY_ >= 1;
        (oldX_, oldY_) = (x_, y_);
        return moved;
    }

    /// <summary>Whether its box, in whole units, meets another one; edges count.</summary>
    public bool Meets(int x, int y, int width, int height)
    {
        int left = (int)box_[0], top = (int)box_[1];
        return left <= x + width && left + (int)box_[2] >= x && top <= y + height && top + (int)box_[3] >= y;
    }

    /// <summary>The square of how far its middle is from a nail, if it went on by so much.</summary>
    public float Way(in Nail nail, float x = 0, float y = 0)
    {
        float dx = x_ + x - nail.X, dy = y_ + y - nail.Y;
        return dx * dx + dy * dy;
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream stream)
    {
        stream.Value(ref x_);
        stream.Value(ref y_);
        stream.Value(ref speedX_);
        stream.Value(ref speedY_);
        stream.Value(ref fall_);
        int sides = BOX;
        stream.Value(ref sides);
        if (sides != BOX)
        {
            throw new InvalidDataException($"A marble whose box has {sides} sides.");
        }
        for (int i = 0; i < BOX; i++)
        {
            stream.Value(ref box_[i]);
        }
        stream.Value(ref oldX_);
        stream.Value(ref oldY_);
        stream.Value(ref stuck_);
    }
}
