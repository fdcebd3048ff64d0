namespace form;

public partial class SubForm
{
    /// <summary>Loads the pictures of an event.</summary>
    public void SetEvent(int index)
    {
        resEvent_?.Dispose();
        resEvent_ = new ResourceManager($"img_{index:00}.inf", $"seb_{index:00}.inf");
        resEvent_.Load(1, AppData.RES_EVENT, 0);
    }
}
