namespace surface;

/// <summary>Touch areas reach beyond what is drawn. Where two of them overlap, each gets the half that is nearer to it.</summary>
public partial class GameView
{
    private void ShareOverlaps(TouchComponent fresh)
    {
        int mask = SharedWith(fresh);
        for (int i = 0; i < GetComponentLength(); i++)
        {
            var other = GetComponent(i);
            bool meets = (mask & Bit(other)) != 0 || (SharedWith(other) & Bit(fresh)) != 0;
            if (other != fresh && meets && other.GetPriority() == fresh.GetPriority() && CheckHitRect(
                fresh.x, fresh.y, fresh.width, fresh.height, other.x, other.y, other.width, other.height))
            {
                Share(fresh, other);
            }
        }
    }

    /// <summary>Kinds that forms add themselves share nothing.</summary>
    private static int Bit(TouchComponent component) => component.id < ID_SCROLL_CAMERA ? 1 << component.id : 0;

    private static int SharedWith(TouchComponent component) =>
        (ReachOf(component.id).Shares ? Bit(component) : 0) | (component.option?.collisionBits ?? 0);

    /// <summary>Cuts along the side on which they overlap least.</summary>
    private static void Share(TouchComponent fresh, TouchComponent other)
    {
        var (left, right) = other.x < fresh.x ? (other, fresh) : (fresh, other);
        var (upper, lower) = other.y < fresh.y ? (other, fresh) : (fresh, other);
        int dx = left.x + left.width - right.x, dy = upper.y + upper.height - lower.y;
        bool sameColumn = other.x == fresh.x && other.width == fresh.width, sameRow = other.y == fresh.y && other.height == fresh.height;
        if (!sameColumn && dx < dy || sameRow)
        {
            left.width -= dx / 2;
            right.x += dx - dx / 2;
            right.width -= dx - dx / 2;
        }
        else
        {
            upper.height -= dy / 2;
            lower.y += dy - dy / 2;
            lower.height -= dy - dy / 2;
        }
    }
}
