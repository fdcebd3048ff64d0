namespace game;

/// <summary>One step of everyone on the maps.</summary>
public partial class Player
{
    /// <summary>Clerks first, then guests; all of them choose before the first one moves.</summary>
    /// <param name="frameCount">The step's number within the frame. Those who clean at night move only in the first.</param>
    public static void MoveWalkers(int frameCount)
    {
        foreach (Vector<HumanBase> humans in Hub.humans_)
        {
            for (int i = humans.Size() - 1; i >= 0; i--)
            {
                humans.ElementAt(i).Control(i);
            }
            for (int i = humans.Size() - 1; i >= 0; i--)
            {
                HumanBase human = humans.ElementAt(i);
                if (frameCount > 0 && human is HumanClerk && human.GetFirstScriptID() == HumanClerk.SCR_FREE_SLEEP)
                {
                    continue;
                }
                if (human.Update(i))
                {
                    human.RecordPosition();
                }
                else
                {
                    humans.RemoveElementAt(i);
                }
            }
        }
    }
}
