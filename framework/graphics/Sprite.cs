namespace zanvo.vexa.ui;

/// <summary>One layer of an animation at one frame, by name: a thin view on the numbers that <see cref="Seb.GetSprite"/> hands out.</summary>
public readonly struct Sprite(int[] value)
{
    public readonly int[] value_ = value;

    public bool IsEmpty => value_ == null;

    public int FrameNo => value_[Seb.SP_FRAME_NO];

    /// <summary>The picture's number in the resource set, or one of the negative kinds of <see cref="Seb"/>.</summary>
    public int TexId => value_[Seb.SP_TEX_ID];

    public int U => value_[Seb.SP_U];

    public int V => value_[Seb.SP_V];

    public int W => value_[Seb.SP_W];

    public int H => value_[Seb.SP_H];

    public int X => value_[Seb.SP_TRANS_X];

    public int Y => value_[Seb.SP_TRANS_Y];

    public int TransX => X;

    public int TransY => Y;

    public int ReverseU => value_[Seb.SP_REVERS_U];

    public int ReverseV => value_[Seb.SP_REVERS_V];

    public int Blend => value_[Seb.SP_BLEND];

    public int Color => value_[Seb.SP_COLOR];

    public int this[int field]
    {
        get => value_[field];
        set => value_[field] = value;
    }

    public static implicit operator Sprite(int[] value) => new(value);

    public static implicit operator int[](Sprite sprite) => sprite.value_;
}
