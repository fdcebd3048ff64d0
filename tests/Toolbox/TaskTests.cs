using Xunit;
using zanvo.vexa.task;
using zanvo.vexa.type;
using zanvo.vexa.ui;
using zanvo.vexa.util;
using Task = zanvo.vexa.task.Task;

namespace Noren.Tests.Toolbox;

public class TaskTests
{
    private static readonly Id WALK = new(1), TALK = new(2), BOW = new(3), WAIT = new(4);

    private readonly List<string> log = [];
    private readonly TaskController scene;

    public TaskTests() => scene = new(Play);

    [Fact]
    public void TasksComeOneAfterTheOtherAndChildrenBesideTheirs()
    {
        scene.Add(new(WALK, 2));
        scene.BeginChilds();
        scene.Add(new(TALK, 1));
        scene.Add(new(BOW, 3));
        scene.EndChilds();
        scene.Add(new(WAIT, 1));
        Assert.Equal((2, 2), (scene.GetTotal(), scene.SearchAll(BOW).Length + scene.SearchAll(TALK).Length));
        Assert.Equal(["2.0 3.0 1.0", "3.1 1.1", "3.2 4.0", ""], Frames(4));
        Assert.Equal((true, Id.Empty), (scene.Empty, scene.FirstId));
    }

    [Fact]
    public void FirstChildrenBeginAtOnce()
    {
        scene.SetDoTaskMethod((TaskController control, Task task, out bool finish) =>
        {
            finish = task.Id != WALK || task.Frame == 1;
            log.Add($"{task.Id.Value}.{task.Frame}");
            if (task.Id == WALK && task.Frame == 0)
            {
                control.BeginChilds();
                control.Add(new(BOW));
                control.EndChilds();
            }
            return true;
        });
        scene.Add(new(WALK));
        Assert.Equal(["1.0 3.0 1.1", ""], Frames(2));
    }

    [Fact]
    public void WhatIsPutFirstByATaskIsPlayed()
    {
        scene.SetDoTaskMethod((TaskController control, Task task, out bool finish) =>
        {
            log.Add($"{task.Id.Value}.{task.Frame}");
            if (task.Id == WALK)
            {
                control.BeginInsert();
                control.Add(new(TALK));
            }
            return finish = true;
        });
        scene.Add(new(WALK));
        Assert.Equal(["1.0 2.0", ""], Frames(2));
    }

    [Fact]
    public void AFailureIsPassedOnAndTheRestGoesOn()
    {
        scene.SetDoTaskMethod((TaskController control, Task task, out bool finish) => throw new InvalidOperationException("stumbled"));
        scene.Add(new(WALK, 1));
        scene.Add(new(TALK, 1));
        Assert.Throws<InvalidOperationException>(scene.Update);
        scene.Remove(scene.First);
        scene.SetDoTaskMethod(Play);
        Assert.Equal(["2.0"], Frames(1));
    }

    [Fact]
    public void ASceneIsStoredWithAllThatGoesOn()
    {
        scene.Add(new(WALK, [2], [5L], [0.5f], ["やあ", null], new Circle(1, 2, 3, 4)) { Paint = new Task.PaintInfo().SetArgs(7) });
        scene.BeginChilds();
        scene.Add(new(TALK, 1));
        scene.EndChilds();
        scene.Add(new(WAIT, 1) { Opt = log });
        Frames(1);
        var os = new ByteArrayOutputStream();
        scene.Serialize(os);
        var other = new TaskController(Play);
        other.Deserialize(new ByteArrayInputStream(os.ToByteArray()));
        var first = other.First;
        Assert.Equal((5L, 0.5f, "やあ", null, 7), (first.L[0], first.F[0], first.S[0], first.S[1], first.Paint.Args[0]));
        Assert.Equal(new Circle(1, 2, 3, 4), first.Opt);
        Assert.Null(other.Last.Opt);
        log.Clear();
        other.Update();
        Assert.Equal(["1.1", "4.0"], log);
    }

    [Fact]
    public void ATaskIsCutIntoSteps()
    {
        var task = new Task(WALK) { Frame = 0 };
        var steps = task.FrameChecker;
        var seen = Enumerable.Range(0, 36).Select(frame =>
        {
            task.Frame = frame;
            steps.Init(task);
            return steps.Check(10) ? $"a{steps.Frame}" : steps.Check(20) ? $"b{steps.Frame}" : steps.End(5) ? $"c{steps.Frame}{(steps.IsFinished() ? "!" : "")}" : "?";
        }).ToArray();
        Assert.Equal(("a9", "b0", "b19", "c0", "c4", "c5!"), (seen[9], seen[10], seen[29], seen[30], seen[34], seen[35]));
    }

    private bool Play(TaskController control, Task task, out bool finish)
    {
        log.Add($"{task.Id.Value}.{task.Frame}");
        return finish = task.Frame == task[0] - 1;
    }

    private string[] Frames(int count) => [.. Enumerable.Range(0, count).Select(_ =>
    {
        log.Clear();
        scene.Update();
        return string.Join(' ', log);
    })];
}
