using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class ThreadTests : IDisposable, LogListener
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly ManualResetEventSlim done = new();
    private string log;

    public void Dispose()
    {
        JThread.abort_ = false;
        Log.SetListener(null);
        host.Dispose();
    }

    void LogListener.OnRecvLog(string log)
    {
        this.log = log;
        done.Set();
    }

    [Fact]
    public void WorkersEndInTheirSleepWhenTheProgramEnds()
    {
        bool survived = false;
        new JThread(() =>
        {
            try
            {
                while (true)
                {
                    JThread.Sleep(1);
                }
            }
            catch (Exception e) when (e is not ThreadEndException)
            {
                survived = true;
            }
            finally
            {
                done.Set();
            }
        }).Start();
        JThread.abort_ = true;
        Assert.True(done.Wait(5000));
        Assert.False(survived);
        JThread.Sleep(1);
    }

    [Fact]
    public void AFailingWorkerIsLoggedAndHarmsNothing()
    {
        Log.SetListener(this);
        new JThread(() => throw new EOFException("lost")).Start();
        Assert.True(done.Wait(5000));
        Assert.StartsWith("EOF:", log);
    }

    [Fact]
    public void AThreadKnowsItself()
    {
        JThread seen = null;
        var worker = new JThread(() =>
        {
            seen = JThread.CurrentThread();
            done.Set();
        });
        worker.Start();
        Assert.True(done.Wait(5000));
        Assert.True(worker == seen);
        Assert.False(JThread.IsCurrentThread(worker));
        Assert.True(JThread.IsCurrentThread(JThread.CurrentThread()));
    }
}
