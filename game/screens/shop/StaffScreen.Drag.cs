namespace form;

/// <summary>People are carried from storey to storey: up to rest, down to work, in from the door to be hired, out of it to leave.</summary>
internal sealed partial class StaffScreen
{
    /// <summary>How far below the hand somebody's feet hang.</summary>
    private const int DANGLE = 40;

    private readonly DragGlide drag_ = new();

    /// <summary>Who was under the finger when it went down.</summary>
    private Member? touched_;
    private int heldStorey_, handX_, handY_;

    /// <summary>The applicant who was carried straight to work.</summary>
    private Clerk? beginner_;

    /// <summary>Who hangs from the finger.</summary>
    private Member? Held => drag_.IsDrag ? touched_ : null;

    internal override bool DoTouch(TouchEvent e)
    {
        if (e.component.id != GameView.ID_DRUG_CAMERA)
        {
            return base.DoTouch(e);
        }
        if (e.type == TouchEvent.TYPE_DOWN)
        {
            heldStorey_ = StoreyAt(e.y);
            touched_ = MemberUnder(e);
        }
        var held = Held;
        drag_.Follow(e);
        (handX_, handY_) = (e.x, e.y);
        if (e.type == TouchEvent.TYPE_UP && held != null)
        {
            Drop(held, StoreyAt(e.y), MemberUnder(e)?.Worker);
        }
        return false;
    }

    private int StoreyAt(int y)
    {
        for (int i = FLOORS - 1; i >= 0; i--)
        {
            if (y >= tops_[i])
            {
                return i;
            }
        }
        return -1;
    }

    private Member? MemberUnder(TouchEvent e) => StoreyAt(e.y) is >= 0 and var storey ? MemberAt(storey, first_[storey] + e.x / COLUMN) : null;

    /// <param name="onto">Who works where somebody was let go; null for nobody.</param>
    private void Drop(Member member, int storey, HumanClerk? onto)
    {
        if (storey == heldStorey_ || storey < 0)
        {
            return;
        }
        Open(member);
        if (heldStorey_ == APPLYING)
        {
            beginner_ = storey == WORKING ? member.Clerk : null;
            AskForHire(member);
        }
        else if (storey == APPLYING)
        {
            AskForDismissal(member);
        }
        else if (storey == RESTING)
        {
            SendToRest(member);
        }
        else
        {
            SendToWork(member, Job.For(member.Clerk, shop_), isWanted: false, onto);
        }
    }

    private void DrawHeld(Graphics g)
    {
        if (Held is { } member)
        {
            Pictures.DrawDoll(g, handX_, handY_ + DANGLE, member.Clerk, Clerk.HEAD_WOW, false, Time);
        }
    }
}
