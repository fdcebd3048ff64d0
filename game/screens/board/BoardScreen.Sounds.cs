namespace form;

/// <summary>What is heard of a drive: each hop of a die, a card that is played, and of the player's truck the squares it passes and the bowls it sells.</summary>
internal sealed partial class BoardScreen
{
    /// <summary>What has been heard last: the kind of command, and how far it has come.</summary>
    private (int Kind, int Step) heard_;

    /// <summary>-1 until the drive is seen.</summary>
    private int sold_ = -1;

    private void PlaySounds()
    {
        int[] command = Game.GetFirstScript() ?? [-1];
        var now = (command[0], StepOf(command));
        if (now != heard_)
        {
            heard_ = now;
            switch (now)
            {
                case (Sugoroku.SCR_THROW_DICE, > 0): Hub.PlaySe(RESSND_SE_PANEL_LOW); break;
                case (Sugoroku.SCR_USE_CARD, CardPlay.COMES): Hub.PlaySe(RESSND_SE_SASAXTU); break;
                case (Sugoroku.SCR_MOVE_ON, > 0): Hub.PlaySe(RESSND_SE_PANEL_HIGH); break;
            }
        }
        int sold = Game.PlayersCar.salesCount_;
        if (sold_ >= 0 && sold > sold_)
        {
            Hub.PlayCoin();
        }
        sold_ = sold;
    }

    /// <summary>Hops of the first die, the step of a card, or squares that the player's truck still has before it.</summary>
    private static int StepOf(int[] command) => command[0] switch
    {
        Sugoroku.SCR_THROW_DICE when new DiceThrow(command) is { Step: DiceThrow.ROLL } roll =>
            (roll.Frame >= DiceThrow.HOP_1 ? 1 : 0) + (roll.Frame >= DiceThrow.HOP_1 + DiceThrow.HOP_2 ? 1 : 0)
            + (roll.Frame >= DiceThrow.HOP_1 + DiceThrow.HOP_2 + DiceThrow.HOP_3 ? 1 : 0),
        Sugoroku.SCR_USE_CARD => new CardPlay(command).Step,
        Sugoroku.SCR_MOVE_ON when Game.getCurrentCar().isPlayer() => new TruckDrive(command).SquaresLeft,
        _ => 0,
    };
}
