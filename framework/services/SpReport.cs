#nullable enable
using System.Globalization;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A report on its way to the support server, in pieces. When one doesn't arrive, the next try goes on with it.</summary>
/// <param name="name">Who sends it, if he wants to say.</param>
public sealed class SpReport(byte[] data, string name, string infomation, Exception? error)
{
    private readonly string address_ = MakeAddress(name, error != null);
    private readonly ZanvoBase.SpTask[] tasks_ = ZanvoBase.MakeSendDataTask(data, $"pkg={Config.APPLI_NAME}\n{infomation}", error);
    private volatile int sent_;

    /// <summary>How much has arrived, in percent.</summary>
    public int Progress => sent_ * 100 / tasks_.Length;

    /// <summary>Sends what hasn't arrived yet. It waits, so workers call it.</summary>
    /// <param name="progress">Gets the percentage whenever it changes.</param>
    public void Send(Action<int>? progress = null)
    {
        progress?.Invoke(Progress);
        for (; sent_ < tasks_.Length; progress?.Invoke(Progress))
        {
            var task = tasks_[sent_];
            Http.Connect($"{address_}&file={task.File}&index={task.Position}", task.Data, true);
            sent_++;
        }
    }

    /// <summary>By the time of the first try the server knows which pieces belong together.</summary>
    private static string MakeAddress(string name, bool isError)
    {
        var now = DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds).ToOffset(Machine.Clock.ZoneOffset);
        string label = now.ToString("'('yyyy'.'MM'.'dd'_'HH'.'mm'.'ss')'", CultureInfo.InvariantCulture);
        string sender = string.Concat(name.Where(letter => !"\b\r\n\t".Contains(letter))).Trim();
        return $"{ZanvoBase.URL_SP}&ver={Config.APPLI_VERSION}{(isError ? "&err=1" : "")}&pkg={Config.APPLI_NAME}"
            + $"&name={URLEncoder.Encode(sender == "" ? label : $"{label} {sender}")}";
    }
}
