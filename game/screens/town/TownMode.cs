namespace form;

/// <summary>
/// What the main screen does with its map at the moment. A mode knows its keys and their captions, the cells on which it can act, what it
/// shows there beforehand, and what the strip says about it. To add one, derive from this class, and begin it by <see cref="GameForm.Go"/>.
/// </summary>
internal abstract class TownMode(GameForm town, int state)
{
    protected GameForm Town => town;

    protected static AppData Hub => AppData.GetInstance();

    protected static Player Player => AppData.GetInstance().player_;

    protected ShopMap Map => town.CurrentMap;

    /// <summary>The number by which others know it, one of STATE_* of <see cref="GameForm"/>.</summary>
    public int State => state;

    /// <summary>The captions of the soft keys.</summary>
    public virtual int LeftKey => AppData.SOFT_NONE;

    public virtual int RightKey => AppData.SOFT_MODORU;

    /// <summary>The day goes on.</summary>
    public virtual bool LetsTimePass => false;

    /// <summary>The player changes what stands on the map.</summary>
    public virtual bool Builds => false;

    /// <summary>The map can be dragged and zoomed.</summary>
    public virtual bool MovesMap => true;

    /// <summary>Something of its own lies on the desk, so that the town moves aside.</summary>
    public virtual bool CoversDesk => false;

    /// <summary>Nothing of the town can be seen, and so no news of it.</summary>
    public virtual bool CoversTown => false;

    /// <summary>It has keys of its own in a wide view.</summary>
    public virtual bool HidesKeys => false;

    /// <summary>What it takes of the view at the right and lower edge; the map keeps the rest.</summary>
    public virtual (int Right, int Bottom) Takes => default;

    /// <summary>The other map can be shown instead, if there is one.</summary>
    public virtual bool TurnsMap => false;

    /// <summary>The frame round the cell that is pointed at; null for none.</summary>
    public virtual int? Cursor => RESGAME_SEB_SELECT;

    /// <summary>The shop is on the stage, and the town around it steps back into blue light.</summary>
    public virtual bool LightsShop => false;

    /// <summary>The light in which the town lies whatever its own hour is; null for none.</summary>
    public virtual int? Light => null;

    /// <summary>How many are left of what is put down; null when there is always one more.</summary>
    public virtual int? Rest => null;

    /// <summary>What to do next, and what it costs.</summary>
    public virtual (string Text, int Price) Advice => ("", 0);

    /// <summary>Whether it can act on a cell.</summary>
    public virtual bool Allows(ShopChip? cell) => true;

    /// <summary>Whoever points at a place means the thing that is seen there, and not the cell that it hides.</summary>
    public virtual bool ChoosesThings => false;

    /// <summary>Whoever points at a cell may mean the thing before it, whose picture rises over the cell.</summary>
    public virtual bool SeesThingsBefore(ShopChip? cell) => false;

    public virtual void Begin()
    {
    }

    /// <summary>Called once a frame: what the keys do.</summary>
    public abstract void Update();

    public virtual void End()
    {
    }

    /// <summary>Draws on the floor, below all that stands there.</summary>
    /// <param name="x">Where the map's 0, 0 is.</param>
    public virtual void DrawGround(Graphics g, ShopChip cell, int x, int y)
    {
    }

    /// <summary>Draws on the map what would happen at the cell.</summary>
    /// <param name="x">Where the map's 0, 0 is.</param>
    /// <param name="lit">Cleared half of the time, for what shall blink.</param>
    public virtual void DrawPreview(Graphics g, ShopChip cell, int x, int y, bool lit)
    {
    }

    /// <summary>Draws over the whole screen.</summary>
    public virtual void Draw(Graphics g)
    {
    }

    /// <summary>Gets every touch first. False ends it there.</summary>
    public virtual bool Touch(TouchEvent e) => true;
}
