namespace game;

/// <summary>The queue of commands.</summary>
public abstract partial class ScriptObjectBase
{
    /// <summary>Arrays of finished commands by length. A busy shop queues thousands a minute and allocates none.</summary>
    private static readonly Stack<int[]>[] spare_ = [.. Enumerable.Range(0, 24).Select(_ => new Stack<int[]>())];

    /// <summary>Returns the first command, or null; what it queues from now on goes right behind it.</summary>
    public int[]? StartScript()
    {
        insertScriptIndex_ = 1;
        return GetFirstScript();
    }

    public void EndScript() => insertScriptIndex_ = -1;

    public int[]? GetFirstScript() => script_.Count > 0 ? script_[0] : null;

    public int GetFirstScriptID() => script_.Count > 0 ? script_[0][0] : -1;

    /// <summary>The place of the first command of a kind, or -1.</summary>
    public int SearchScript(int id)
    {
        for (int i = 0; i < script_.Count; i++)
        {
            if (script_[i][0] == id)
            {
                return i;
            }
        }
        return -1;
    }

    public void AddCommand(int[] command)
    {
        if (insertScriptIndex_ == -1)
        {
            script_.AddElement(command);
        }
        else
        {
            script_.InsertElementAt(command, insertScriptIndex_++);
        }
    }

    public void ClearScript()
    {
        script_.RemoveAllElements();
        if (insertScriptIndex_ != -1)
        {
            insertScriptIndex_ = 0;
        }
    }

    public void ShowScriptException()
    {
        errStr_ = $"state={state_} : script err : {GetType().Name} : {string.Join(",", GetFirstScript() ?? [])}";
        Lib.Log(errStr_);
    }

    /// <summary>A command of these numbers.</summary>
    protected static int[] Command(params ReadOnlySpan<int> numbers)
    {
        int[] command = NewCommand(numbers.Length);
        numbers.CopyTo(command);
        return command;
    }

    /// <summary>A command of zeros.</summary>
    protected static int[] NewCommand(int length)
    {
        if (!spare_[length].TryPop(out int[]? command))
        {
            return new int[length];
        }
        Array.Clear(command);
        return command;
    }

    /// <summary>Removes the first command, which must not be read any more.</summary>
    protected void FinishCommand()
    {
        Recycle(script_[0]);
        script_.RemoveElementAt(0);
    }

    /// <summary>Removes the first point of a short walk.</summary>
    protected static void FinishPoint(Vector<int[]> points)
    {
        Recycle(points.ElementAt(0));
        points.RemoveElementAt(0);
    }

    private static void Recycle(int[] command)
    {
        if (command.Length < spare_.Length)
        {
            spare_[command.Length].Push(command);
        }
    }
}
