namespace form;

/// <summary>The owner stands on a slice that turns: whoever drags him sees his back.</summary>
internal sealed partial class OwnerScreen
{
    /// <summary>The way of the mouse from the front to the back.</summary>
    private const int HALF_TURN = 110;

    /// <summary>Costumes are drawn so much larger than they are made; heads and bodies have large pictures of their own.</summary>
    private const int COSTUME_SCALE = 3;

    private readonly DragGlide drag_ = new();

    /// <summary>How far he has been turned, in units of the mouse.</summary>
    private float turn_;

    internal override bool DoTouch(TouchEvent e)
    {
        if (e.component.id != GameView.ID_DRUG_CAMERA)
        {
            return base.DoTouch(e);
        }
        turn_ += drag_.Follow(e).X;
        return false;
    }

    /// <summary>Let go, he turns on until he stands straight.</summary>
    private void TurnOn()
    {
        if (!drag_.Dragging)
        {
            float straight = MathF.Round(turn_ / HALF_TURN) * HALF_TURN;
            turn_ = Math.Abs(straight - turn_) < 2 ? straight : turn_ + (straight - turn_) * 0.3f;
        }
    }

    /// <param name="place">Where he can be seen.</param>
    private static void AddDrag(Area place) =>
        GameView.GetInstance().AddDragTouch(place.G, GameView.ID_DRUG_CAMERA, place.X, place.Y, place.Width, place.Height);

    /// <summary>Draws him turned around the place where he stands, as a figure of paper is.</summary>
    private void DrawTurned(Graphics g, int x, int y, int up, int face, Avatar? head, Avatar? body, Avatar? costume)
    {
        float width = MathF.Cos(MathF.PI * turn_ / HALF_TURN);
        bool isBehind = width < 0;
        int scale = costume != null ? COSTUME_SCALE : 1;
        g.PushMatrix(Matrix.ScaleTemporary(Math.Max(Math.Abs(width), 0.08f) * scale, scale, 0, 0));
        g.BeginLocalCoordination(x, y - up);
        if (costume != null)
        {
            costume.Draw(g, 0, 0);
        }
        else
        {
            large_.DrawSeb(g, 0, 0, (isBehind ? RESTASTERS_BODY_BEHIND : RESGUESTS_BODY) + body!.imgBody_);
            large_.DrawSeb(g, 0, -(Form.loopCounter_ / 14 % 2), (isBehind ? RESTASTERS_HEAD_BEHIND : RESGUESTS_HEAD) + head!.imgHead_, isBehind ? 0 : face);
        }
        g.EndLocalCoordination();
        g.PopMatrix();
    }
}
