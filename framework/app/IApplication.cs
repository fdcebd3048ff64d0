using System.Diagnostics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// The program that the window drives, from its start to its end. A game derives from it and fills in the hooks;
/// everybody else reaches it through <see cref="GetCurrentApp"/>.
/// </summary>
public abstract partial class IApplication : IProgram
{
    private static IApplication instance_;

    private int totalFrames_;
    private CommonControl commonControl_ = new();

    /// <summary>The program is ending: nothing is updated or painted any more.</summary>
    public bool termination_ { get; private set; }

    /// <summary>The program ends when no form is left.</summary>
    public static bool TerminateCheckEnable { get; set; } = true;

    /// <summary>Raised once a frame, after the forms were updated.</summary>
    public event Action Updated;

    /// <summary>How long the last update and the last repaint took, in milliseconds.</summary>
    public long updateTime_ { get; private set; }

    public long renderTime_ { get; private set; }

    /// <summary>The program is being painted.</summary>
    public bool rendering_ { get; private set; }

    /// <summary>The frames since the start.</summary>
    public static int TotalFrames => instance_?.totalFrames_ ?? 0;

    /// <summary>Makes an application the current one. A game's constructor calls it with itself.</summary>
    public static void Init(IApplication app) => instance_ = app;

    public static IApplication GetCurrentApp() => instance_;

    /// <summary>The forms that run, or null before there are any.</summary>
    public virtual FormManagerBase GetFormManager() => FormManagerBase.GetInstance();

    public CommonControl GetCommonControl() => commonControl_;

    /// <summary>Sets who takes events that are known by an id.</summary>
    public void SetCommonControl(CommonControl control) => commonControl_ = control;

    /// <summary>The framework's own pictures; null if they can't be read.</summary>
    public static ResourceManager GetResource() => Zanvolib.resource;

    /// <summary>The window is there, not minimised.</summary>
    public bool Focus() => !termination_ && !Machine.Window.Minimised;

    /// <summary>Subscribes to <see cref="Updated"/>, once.</summary>
    public void AddUpdatedEvent(Action handler)
    {
        RemoveUpdatedEvent(handler);
        Updated += handler;
    }

    public void RemoveUpdatedEvent(Action handler) => Updated -= handler;

    /// <summary>Ends the program after this frame.</summary>
    public void Terminate()
    {
        if (termination_)
        {
            return;
        }
        termination_ = true;
        Machine.Window.Close();
        Try(() => GetFormManager()?.Exit());
        JThread.abort_ = true;
    }

    /// <summary>Shows a failure that nobody could handle, and ends the program.</summary>
    public void Error(Exception e)
    {
        Log.Error(e);
        new Dialog(Dialog.DIALOG_ERROR, "ｴﾗｰ").SetText(e.ToString()).Show();
        // What has failed mustn't be saved, so the forms don't hear of the end.
        GetFormManager()?.RemoveAllForms();
        Terminate();
    }

    /// <summary>The game's own class of settings, if it has one.</summary>
    protected virtual Type Settings => null;

    /// <summary>The first call: there is a window, and nothing else yet.</summary>
    protected virtual void OnAwake()
    {
    }

    /// <summary>Creates the game's state, its surfaces and the first form.</summary>
    protected virtual void OnCreate()
    {
    }

    /// <summary>Before the first frame.</summary>
    protected virtual void OnStart()
    {
    }

    /// <summary>Runs the forms; once a frame.</summary>
    protected abstract void OnUpdate();

    /// <summary>Paints the whole view; once a frame, after <see cref="OnUpdate"/>.</summary>
    protected abstract void OnDraw();

    /// <summary>The window was minimised.</summary>
    protected virtual void OnSuspend()
    {
    }

    /// <summary>The window is there again.</summary>
    protected virtual void OnResume()
    {
    }

    /// <summary>A question opens, and nothing moves until it is answered.</summary>
    protected internal virtual void OnQuestion()
    {
    }

    /// <summary>It has been answered.</summary>
    /// <param name="backsOut">Without any of its buttons.</param>
    protected internal virtual void OnAnswer(bool backsOut)
    {
    }

    /// <summary>The last call, after all forms have ended.</summary>
    protected virtual void OnDestroy()
    {
    }

    void IProgram.Start()
    {
        uiThread_ = JThread.CurrentThread();
        UiThread.Run = work => RunOnUiThread(work, true);
        JThread.abort_ = false;
        Canvas.Create();
        try
        {
            OnAwake();
            Config.Create(Settings);
            Language.Init();
            OnCreate();
            Zanvolib.Load();
            OnStart();
        }
        catch (Exception e)
        {
            Error(e);
        }
    }

    void IProgram.Update()
    {
        ActionReplay.Frame();
        long begin = Stopwatch.GetTimestamp();
        if (Machine.Input.Pressed(Key.F3) && (Machine.Input.Held(Key.LeftControl) || Machine.Input.Held(Key.RightControl)))
        {
            Profiler.ChangePattern();
        }
        Profiler.FrameUpdate();
        totalFrames_++;
        ClockTime.Frame();
        Image.asyncImageTime_ = 0;
        try
        {
            Canvas.GetInstance().Update();
            SoundPlayer.GetInstance().UpdateJingle();
            handler_.Update();
            ExecuteUIMethods();
            update_ = true;
            ExecuteUpdateMethods();
            OnUpdate();
            Updated?.Invoke();
        }
        catch (Exception e)
        {
            Error(e);
        }
        finally
        {
            update_ = false;
            updateTime_ = (long)Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        if (TerminateCheckEnable && GetFormManager()?.GetTopForm() == null)
        {
            Terminate();
            return;
        }
        Machine.Window.FrameRate = GetFormManager()?.GetTargetFps() ?? Machine.Window.FrameRate;
    }

    void IProgram.Repaint()
    {
        if (termination_)
        {
            return;
        }
        long begin = Stopwatch.GetTimestamp();
        rendering_ = true;
        try
        {
            Seb.ThisFrameRenderAnimation();
            Seb.ResetThisFrameRender();
            Offscreen.RenderAll();
            OnDraw();
        }
        catch (Exception e)
        {
            Error(e);
        }
        finally
        {
            rendering_ = false;
            renderTime_ = (long)Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
    }

    bool IProgram.Idle(int milliseconds)
    {
        WaitForUIMethods(milliseconds);
        return Interlocked.Exchange(ref isHurried_, false);
    }

    void IProgram.Pause(bool paused)
    {
        if (paused)
        {
            GetFormManager()?.Suspend();
            SoundPlayer.GetInstance().Suspend();
            Try(OnSuspend);
        }
        else
        {
            SoundPlayer.GetInstance().Resume();
            GetFormManager()?.Resume();
            Try(OnResume);
            ZanvoBase.GetInstance().StartAsyncConnects();
            ClockTime.UpdateServerTime();
        }
    }

    bool IProgram.MayClose()
    {
        if (!termination_ && GetFormManager()?.MayEnd() == false)
        {
            return false;
        }
        Terminate();
        return true;
    }

    void IProgram.Quit()
    {
        // Whoever ends the program does what is left for the UI thread: nobody else comes to it any more.
        uiThread_ = JThread.CurrentThread();
        if (!termination_)
        {
            // The window is gone already, so whatever the game says, it ends.
            Try(() => GetFormManager()?.MayEnd());
        }
        Terminate();
        GetFormManager()?.Close();
        Try(OnDestroy);
        ActionReplay.Stop();
        UiThread.Run = work => work();
        instance_ = null;
    }

    /// <summary>Does something whose failure concerns nobody else: it is logged.</summary>
    private static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }
}
