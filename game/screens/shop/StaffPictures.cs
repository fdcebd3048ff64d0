namespace form;

/// <summary>Clerks as dolls, with the rooms that they live in.</summary>
internal sealed class StaffPictures : IDisposable
{
    /// <summary>Repaints in which somebody breathes in or out.</summary>
    private const int BREATH = 12;

    /// <summary>How far above the feet the middle of a head is.</summary>
    private const int HEAD = 32, LARGE_HEAD = 48;

    private readonly ResourceManager rooms_ = new(), dolls_ = new();

    public StaffPictures()
    {
        rooms_.Load(1, AppData.RES_STAFF, 0);
        dolls_.Load(1, AppData.RES_ENTRY, 0);
    }

    public void Dispose()
    {
        rooms_.Dispose();
        dolls_.Dispose();
    }

    public void Draw(Graphics g, int x, int y, int picture, int frame = 0) => rooms_.DrawSeb(g, x, y, picture, frame);

    /// <summary>The beam over a room; answers where it is written on.</summary>
    public static Area DrawBeam(Area beam, int[] wood)
    {
        beam.Fill(Palette.Cedar[0]);
        beam.Inset(0, 1, 0, 1).Fill(wood[2]);
        beam.At(0, 1, beam.Width, 1).Fill(wood[3]);
        beam.At(0, 12, beam.Width, 2).Fill(wood[1]);
        return beam.Inset(8, 0, 8, 1);
    }

    /// <summary>Somebody on his feet, 40 by 52. Everybody breathes at a pace of his own.</summary>
    /// <param name="face">One of the heads of <see cref="Clerk"/>.</param>
    /// <param name="lit">Light stands behind the head.</param>
    public void DrawDoll(Graphics g, int x, int y, Clerk clerk, int face, bool lit, int time)
    {
        int lift = (time + 5 * clerk.imgHead_) / BREATH % 2;
        if (lit)
        {
            DrawGlow(g, x, y);
        }
        rooms_.DrawSeb(g, x, y - 2, RESSTAFF_SHADE);
        dolls_.DrawSeb(g, x, y, RESENTRY_UNIFORM + clerk.imgBody_);
        dolls_.DrawSeb(g, x, y - lift, RESENTRY_HEAD + clerk.imgHead_, face);
        if (face == Clerk.HEAD_SLEEP)
        {
            dolls_.DrawSeb(g, x + 12, y - 56, RESENTRY_ZZZ, time % 30);
        }
    }

    /// <summary>The light behind the head of somebody who stands there. Where people stand close together it lies behind all of them.</summary>
    public void DrawGlow(Graphics g, int x, int y) => rooms_.DrawSeb(g, x, y - HEAD, RESSTAFF_GLOW);

    /// <summary>The same half as large again, for pages about one.</summary>
    public void DrawLargeDoll(Graphics g, int x, int y, Clerk clerk, int face, bool lit, int time)
    {
        if (lit)
        {
            rooms_.DrawSeb(g, x, y - LARGE_HEAD, RESSTAFF_GLOW, 1);
        }
        rooms_.DrawSeb(g, x, y, RESSTAFF_UNIFORM + clerk.imgBody_);
        rooms_.DrawSeb(g, x, y - time / BREATH % 2, RESSTAFF_HEAD + clerk.imgHead_, face);
    }
}
