/*
 * Plays a storm over the current truck and takes part of its stock. Storm first lets the truck hop
 * lower and lower through Hop, whose first landing throws out the bowls by way of BlowOut. It
 * moves the bowls each frame, and only when the truck rests and the last bowl has faded does it
 * work out the loss, which it takes off after a short wait. Heights below zero are in the air, for
 * truck and bowls alike.
 */
namespace game;

/// <summary>Bad weather: the truck hops, bowls fly out of it and bounce away.</summary>
public partial class Sugoroku
{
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
            // The division has to be in floats, as 98 / 100 in whole numbers would be 0 and the
            // bowl would never come down.
            h_ += sh_ + GRAVITY / 100f * gravity_;
            if (h_ <= 0)
            {
                gravity_++;
                return true;
            }
            (sx_, sy_, sh_, gravity_) = (sx_ * BOUNCE / 100, sy_ * BOUNCE / 100, sh_ * BOUNCE / 100, 0);
            // Cut to whole numbers, the alpha goes 255, 153, 91, 54 and so on to 0, so a bowl is
            // gone at its tenth touch of the ground.
            alpha_ = alpha_ * BOUNCE / 100;
            return alpha_ > 0;
        }

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        /// <summary>
        /// Saving and loading share this one list, so both keep the same order; changing it makes
        /// older records unreadable.
        /// </summary>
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

    /// <summary>
    /// Lost has two uses: while the truck hops, 1 marks that the bowls are out; then it holds the
    /// loss. Of 10 bowls a strong storm takes 7 and a weak one 5, and of a single bowl that one.
    /// </summary>
    private Then Storm(RoadStorm storm)
    {
        var car = getCurrentCar();
        switch (storm.Step)
        {
            case 0:
                wetherEffect_.Clear();
                (storm.Step, storm.Speed) = (RoadStorm.HOPS, FIRST_HOP);
                return Then.GoOn;
            case RoadStorm.HOPS:
                wetherEffect_.List.RemoveAll(bowl => !((Effect)bowl).Move());
                if (storm.Speed != 0)
                {
                    Hop(storm);
                    return Then.Wait;
                }
                // Hop has counted this up, and the wait before the loss has to start from 0.
                storm.Frame = 0;
                if (!wetherEffect_.IsEmpty())
                {
                    return Then.Wait;
                }
                (storm.Step, storm.Lost) =
                    (RoadStorm.LOSES, Math.Max(car.stock_ * (storm.IsWeak == 0 ? STRONG_LOSS : WEAK_LOSS) / 100, 1));
                return Then.GoOn;
            default:
                if (++storm.Frame <= SHORT)
                {
                    return Then.Wait;
                }
                car.stock_ = Math.Max(car.stock_ - storm.Lost, 0);
                return Then.Finish;
        }
    }

    private void Hop(RoadStorm storm)
    {
        storm.Frame++;
        // The pull grows by 196 a frame, so the first hop, at -2000, comes down at the 22nd call.
        storm.Height += storm.Speed + GRAVITY * storm.Fall;
        if (storm.Height <= 0)
        {
            storm.Fall += 2;
            return;
        }
        // The speeds are -2000, -1200, -720, -432 and -259; the next, -155, is within LAST_HOP and
        // becomes 0, which tells Storm that the hopping is over.
        int speed = storm.Speed * BOUNCE / 100;
        (storm.Speed, storm.Height, storm.Fall) = (Math.Abs(speed) <= LAST_HOP ? 0 : speed, 0, 0);
        if (storm.Lost == 0)
        {
            storm.Lost = 1;
            BlowOut(getCurrentCar());
        }
    }

    /// <summary>Bowls fly to all sides.</summary>
    private void BlowOut(Car car)
    {
        for (int angle = 0; angle < 360;)
        {
            // Steps of 30 to 45 degrees make 8 to 12 bowls for a full circle.
            angle += Lib.GetRand(30, 45);
            wetherEffect_.Add(new Effect
            {
                x_ = car.x_, y_ = car.y_,
                sx_ = Lib.Cos(angle) * Lib.GetRand(2, 4), sy_ = Lib.Sin(angle) * Lib.GetRand(2, 4), sh_ = -Lib.GetRand(5, 10),
            });
        }
    }
}
