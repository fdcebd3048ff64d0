namespace game;

/// <summary>The commands that all walkers know.</summary>
public abstract partial class HumanBase
{
    public void AddCommandMove(int x, int y, int rapid) => AddCommand(Command(SCR_MOVE, x, y, rapid));

    public void AddCommandMoveRoute(int x, int y, int rapid, int offset) => AddCommand(Command(SCR_MOVE_ROUTE, x, y, rapid, offset));

    public void AddCommandMoveRoute(int x, int y) => AddCommandMoveRoute(x, y, 0, 0);

    public void AddCommandMoveRoute(int[] pos) => AddCommandMoveRoute(pos[0], pos[1]);

    /// <summary>Puts the walk before everything else, the running command included.</summary>
    public void InsertCommandMoveRoute(int x, int y) => script_.InsertElementAt(Command(SCR_MOVE_ROUTE, x, y, 0, 0), 0);

    /// <summary>Takes the walker off the map.</summary>
    public void AddCommandRemove() => AddCommand(Command(SCR_REMOVE));

    /// <summary>Runs the first command if all walkers know it.</summary>
    /// <returns><c>SCRIPT_STATE_NEXT</c> when it goes on in the next step, or when only the subclass knows it.</returns>
    public int ScriptBase(int index)
    {
        if (StartScript() is not { } command)
        {
            return SCRIPT_STATE_NEXT;
        }
        var walk = new Walk(command);
        switch (command[0])
        {
            case SCR_MOVE:
                Tire();
                return MoveBase(walk.X, walk.Y, GetMoveSpeed()) ? Done() : SCRIPT_STATE_NEXT;
            case SCR_MOVE_ROUTE:
                AddCommand(Command(SCR_MOVE_ROUTE_2, walk.X, walk.Y, walk.Rapid, walk.Offset, CountRoutes()));
                return Done();
            case SCR_MOVE_ROUTE_2:
                if (--walk.Wait > 0)
                {
                    return SCRIPT_STATE_RETURN;
                }
                MoveStart(walk.X, walk.Y, walk.Rapid, walk.Offset);
                return Done();
            case SCR_REMOVE:
                return SCRIPT_STATE_DEAD;
            default:
                return SCRIPT_STATE_NEXT;
        }
    }

    /// <summary>Runs the queue until a command needs more steps; false when the walker is to be removed.</summary>
    public override bool Script(int thisIndex)
    {
        if (script_.Count == 0)
        {
            isUntried_ = false;
            EndScript();
            return true;
        }
        try
        {
            while (script_.Count > 0)
            {
                switch (ScriptBase(thisIndex))
                {
                    case SCRIPT_STATE_CONTINUE:
                        EndScript();
                        break;
                    case SCRIPT_STATE_RETURN:
                        return true;
                    case SCRIPT_STATE_DEAD:
                        return false;
                    default:
                        if (!Work(script_[0]))
                        {
                            return true;
                        }
                        EndScript();
                        break;
                }
            }
            isUntried_ = false;
            return true;
        }
        catch (Exception e) when (isUntried_ && e is not ThreadEndException)
        {
            Log.Error($"What {GetType().Name} {id_} was about to do as the game was saved makes no sense", e);
            isUntried_ = false;
            BeginAnew();
            return true;
        }
        catch
        {
            ShowScriptException();
            Lib.Log($"err state={state_}");
            throw;
        }
        finally
        {
            EndScript();
        }
    }

    /// <summary>Runs a command of the subclass; true when the queue goes on at once, with this command or the next.</summary>
    protected abstract bool Work(int[] command);

    /// <summary>Gives up whatever was under way.</summary>
    protected virtual void BeginAnew() => ClearScript();

    /// <summary>A step was walked.</summary>
    protected virtual void Tire()
    {
    }

    private int Done()
    {
        FinishCommand();
        return SCRIPT_STATE_CONTINUE;
    }

    /// <summary>How many of the walker's kind want a way: the more they are, the longer each waits for its search.</summary>
    private int CountRoutes()
    {
        int count = 0;
        foreach (HumanBase human in apdat_.humans_[this is HumanClerk ? AppData.HUMAN_CLERK : AppData.HUMAN_CUSTOMER])
        {
            count += human.GetFirstScriptID() is SCR_MOVE_ROUTE or SCR_MOVE_ROUTE_2 ? 1 : 0;
        }
        return count;
    }
}
