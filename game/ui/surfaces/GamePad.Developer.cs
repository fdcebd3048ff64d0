namespace surface;

/// <summary>A row of small keys in builds for developers.</summary>
public sealed partial class GamePad
{
    private const int DEVELOPER_KEY = 100, DEVELOPER_ROW = 16;

    private static readonly (Func<string> Caption, Action<GamePad> Press)[] DEVELOPER_KEYS =
    [
        (() => "hittest", pad => pad.visibleTouchRange_ = !pad.visibleTouchRange_),
        (() => Language.TranslateEnable ? "local[ON]" : "local[OFF]", _ => Language.TranslateEnable = !Language.TranslateEnable),
        (() => "slow", _ => Forms.SetSlow(!Forms.IsSlow())),
        (() => Forms.IsPause() ? "play" : "pause", _ =>
        {
            Forms.SetPause(!Forms.IsPause());
            TouchEffectManager.GetInstance().Clear();
        }),
        (() => "step", _ => Forms.FrameAdvance()),
        (() => "layout", _ => SurfaceManager.Instance.SetLayoutMode(!SurfaceManager.Instance.IsLayoutMode())),
        (() => "hide", pad => pad.hideDebugButton_ = true),
    ];

    /// <summary>Touch areas are framed.</summary>
    public bool visibleTouchRange_;

    /// <summary>The row is gone for the rest of this run, for pictures as players see them.</summary>
    public bool hideDebugButton_;

    private readonly Font smallFont_ = new() { size_ = 7, usedSize_ = 7 };

    private static FormManagerBase Forms => FormManagerBase.GetInstance();

    private bool HasDeveloperKeys => Config.DEBUG && !hideDebugButton_;

    private void DrawDeveloperKeys(Graphics g)
    {
        int top = mode_ == MODE_OVERLAP ? 0 : Height - DEVELOPER_ROW;
        g.PushFont(smallFont_);
        for (int i = 0; i < DEVELOPER_KEYS.Length; i++)
        {
            float[] cell = GetDivisionArea(3, WIDTH - 3, 2, i, DEVELOPER_KEYS.Length);
            int x = (int)cell[0], width = (int)(cell[1] - cell[0]);
            Lib.DrawTag(g, x, top, width, DEVELOPER_ROW - 2, CheckFirstTouch(DEVELOPER_KEY + i) ? Palette.Amber : Palette.Hinoki);
            g.DrawString2(DEVELOPER_KEYS[i].Caption(), (int)cell[2], top + 3, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_BLACK);
            AddTouchComponent(DEVELOPER_KEY + i, x, top, width, DEVELOPER_ROW, 0, null);
        }
        g.PopFont();
    }
}
