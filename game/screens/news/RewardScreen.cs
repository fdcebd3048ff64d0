namespace form;

/// <summary>The player gets something, and everybody cheers. Going on hands it over.</summary>
internal sealed class RewardScreen(NewsItem reward) : NewsItemScreen(SubForm.TYPE_GET_EVENT, reward)
{
    internal override bool MayLeave => true;

    protected override string Caption => "受け取る";

    protected override int Cheers => 30;

    protected override int Rest => 19;
}
