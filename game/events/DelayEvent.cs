namespace game;

/// <summary>A scripted event on its way.</summary>
public class DelayEvent : ISaved
{
    public int eventID_;

    /// <summary>The next step.</summary>
    public int exeLine_;

    /// <summary>1 when it is over.</summary>
    public sbyte active_;

    public int delayFrame_;

    /// <summary>Who speaks in its talks; see <see cref="Talk"/>.</summary>
    public int charType_ = Talk.TALK_DEFAULT, charIndex_;

    /// <summary>What fills the places in its texts, divided by TABs.</summary>
    public string repParam_ = "";

    public DelayEvent()
    {
    }

    public DelayEvent(int eventID) => eventID_ = eventID;

    public DelayEvent(int eventID, int charType, int charIndex, string repPara) =>
        (eventID_, charType_, charIndex_, repParam_) = (eventID, charType, charIndex, repPara);

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref eventID_);
        save.Value(ref exeLine_);
        save.Value(ref active_);
        save.Value(ref delayFrame_);
        save.Value(ref charType_);
        save.Value(ref charIndex_);
        save.Value(ref repParam_);
    }
}
