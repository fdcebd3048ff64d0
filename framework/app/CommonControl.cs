namespace zanvo.vexa.ui;

/// <summary>Takes events that are known by an id. A game that wants them sets a class of its own on the application.</summary>
public class CommonControl
{
    private static int makeId_;

    public static readonly Id EVT_HIDDEN = RegistId(), EVT_SLEEP = RegistId(), EVT_BROWSER = RegistId(), EVT_EXIT = RegistId(), EVT_RESUME = RegistId();

    /// <summary>A new id. Other classes name themselves, so that theirs have names.</summary>
    public static Id RegistId(Type type = null) => new(++makeId_, type ?? typeof(CommonControl));

    /// <summary>Sends an event to the application's receiver.</summary>
    public static void DoEvent(Id evtId, object value, object param = null) =>
        IApplication.GetCurrentApp()?.GetCommonControl().OnEvent(evtId, value, param);

    /// <summary>Sends an event with named values.</summary>
    public static void DoEvent(Id evtId, object value, params ReadOnlySpan<(string Key, object Value)> pairs)
    {
        var map = new Dictionary<string, object>();
        foreach (var (key, item) in pairs)
        {
            map[key] = item;
        }
        DoEvent(evtId, value, (object)map);
    }

    public virtual void OnEvent(Id evtId, object value, object param)
    {
    }

    public virtual int ToId<T>(T obj) => -1;

    public virtual T FromId<T>(int id) => default;
}
