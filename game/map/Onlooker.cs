namespace game;

/// <summary>Somebody who is only drawn: outside a rival's house, or eating in it.</summary>
public sealed class Onlooker(Customer kind, Bowl? bowl)
{
    private int pose_, frame_;

    public bool IsInside => bowl != null;

    public void Stand(int dir) => pose_ = kind.GetWalkSebHead() + dir;

    public void Eat(int pose, int frame) => (pose_, frame_) = (pose, frame);

    public void Draw(Graphics g, int x, int y) => kind.Draw(g, x, y, pose_, frame_, bowl);
}
