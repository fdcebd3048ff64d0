namespace form;

/// <summary>The main screen, on which the game is played.</summary>
public partial class GameForm : MyFormBase
{
    public GameForm() : base(2)
    {
    }
}
