namespace game;

/// <summary>Bad weather: the truck hops, bowls fly out of it and bounce away.</summary>
public partial class Sugoroku
{
    /// <summary>
    /// The numbers of a storm: its step, frames, whether it is a weak one; the truck's height in hundredths, the speed with which it
    /// leaves the ground, and how long it falls; at last the bowls that are lost.
    /// </summary>
    public const int STORM_STEP = 1, STORM_FRAME = 2, STORM_WEAK = 3, STORM_HEIGHT = 4, STORM_SPEED = 5, STORM_FALL = 6, STORM_LOST = 7;

    public const int STORM_HOP = 1, STORM_LOSS = 2;

    private const int FIRST_HOP = -2000, LAST_HOP = 200, GRAVITY = 98, WEAK_LOSS = 50, STRONG_LOSS = 75;

    /// <summary>Each hop or bounce has this much of the one before.</summary>
    private const int BOUNCE = 60;

    /// <summary>A bowl that flies about.</summary>
    public class Effect : ISaved
    {
        public float x_, y_, h_, sx_, sy_, sh_;
        public int gravity_, alpha_ = 255, frame_, wait_;

        /// <summary>One frame; false when it has faded away.</summary>
        public bool Move()
        {
            x_ += sx_;
            y_ += sy_;
            h_ += sh_ + GRAVITY / 100f * gravity_;
            if (h_ <= 0)
            {
                gravity_++;
                return true;
            }
            (sx_, sy_, sh_, gravity_) = (sx_ * BOUNCE / 100, sy_ * BOUNCE / 100, sh_ * BOUNCE / 100, 0);
            alpha_ = alpha_ * BOUNCE / 100;
            return alpha_ > 0;
        }

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        private void Transfer(SaveStream save)
        {
            save.Value(ref x_);
            save.Value(ref y_);
            save.Value(ref h_);
            save.Value(ref sx_);
            save.Value(ref sy_);
            save.Value(ref sh_);
            save.Value(ref gravity_);
            save.Value(ref alpha_);
            save.Value(ref frame_);
            save.Value(ref wait_);
        }
    }

    private Then Storm(int[] command)
    {
        var car = getCurrentCar();
        switch (command[STORM_STEP])
        {
            case 0:
                wetherEffect_.Clear();
                (command[STORM_STEP], command[STORM_SPEED]) = (STORM_HOP, FIRST_HOP);
                return Then.GoOn;
            case STORM_HOP:
                wetherEffect_.List.RemoveAll(bowl => !((Effect)bowl).Move());
                if (command[STORM_SPEED] != 0)
                {
                    Hop(command);
                    return Then.Wait;
                }
                command[STORM_FRAME] = 0;
                if (!wetherEffect_.IsEmpty())
                {
                    return Then.Wait;
                }
                (command[STORM_STEP], command[STORM_LOST]) =
                    (STORM_LOSS, Math.Max(car.stock_ * (command[STORM_WEAK] == 0 ? STRONG_LOSS : WEAK_LOSS) / 100, 1));
                return Then.GoOn;
            default:
                if (++command[STORM_FRAME] <= SHORT)
                {
                    return Then.Wait;
                }
                car.stock_ = Math.Max(car.stock_ - command[STORM_LOST], 0);
                return Then.Finish;
        }
    }

    private void Hop(int[] command)
    {
        command[STORM_FRAME]++;
        command[STORM_HEIGHT] += command[STORM_SPEED] + GRAVITY * command[STORM_FALL];
        if (command[STORM_HEIGHT] <= 0)
        {
            command[STORM_FALL] += 2;
            return;
        }
        int speed = command[STORM_SPEED] * BOUNCE / 100;
        (command[STORM_SPEED], command[STORM_HEIGHT], command[STORM_FALL]) = (Math.Abs(speed) <= LAST_HOP ? 0 : speed, 0, 0);
        if (command[STORM_LOST] == 0)
        {
            command[STORM_LOST] = 1;
            BlowOut(getCurrentCar());
        }
    }

    /// <summary>Bowls fly to all sides.</summary>
    private void BlowOut(Car car)
    {
        for (int angle = 0; angle < 360;)
        {
            angle += Lib.GetRand(30, 45);
            wetherEffect_.Add(new Effect
            {
                x_ = car.x_, y_ = car.y_,
                sx_ = Lib.Cos(angle) * Lib.GetRand(2, 4), sy_ = Lib.Sin(angle) * Lib.GetRand(2, 4), sh_ = -Lib.GetRand(5, 10),
            });
        }
    }
}
