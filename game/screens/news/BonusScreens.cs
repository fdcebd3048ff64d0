namespace form;

/// <summary>Medals for somebody who comes back.</summary>
internal abstract class BonusScreen(int type) : TellingScreen(type)
{
    private const int PAPER = 84;

    private string sum_ = "";

    /// <summary>Whoever has only come for the bonus and closes the window here has it.</summary>
    internal override bool MayLeave => true;

    protected override string Caption => "受け取る";

    protected override int Rest => 30;

    protected override int Sound => RESSND_SE_PINGPONG;

    protected abstract string Reason { get; }

    protected abstract int Medals { get; }

    protected abstract int Source { get; }

    protected override void Begin()
    {
        sum_ = Area.Count(Medals);
        Form.text_ = Reason;
        Hub.player_.AddMedal(Source, Medals);
    }

    protected override void DrawPicture(Area place)
    {
        var paper = NewsStage.DrawShow(place, PAPER, NewsStage.JOY, Frame);
        paper.Left(44, out var number).Large(Icon.Medal);
        number.Text(sum_, letters: Letters.Figures);
        NewsStage.DrawFellows(place, Frame);
    }
}

/// <summary>The more days in a row, the more medals.</summary>
internal sealed class DailyBonusScreen() : BonusScreen(SubForm.TYPE_LOGIN_BONUS)
{
    private const int MOST = 5;

    protected override string Title => "毎日ボーナス";

    protected override string Reason => Days > 1 ? LT("<0>日連続！", Days) : "ありがとう!!";

    protected override int Medals => MedalsFor(Days);

    protected override int Source => MyCoin.LOGTYPE_BOOT;

    /// <summary>The medals for so many days in a row.</summary>
    public static int MedalsFor(int days) => Math.Min(days / 2 + 1, MOST);

    private static int Days => Hub.player_.loginDays_.Get();
}

/// <summary>A day of the week in which the game celebrates.</summary>
internal sealed class WeekBonusScreen() : BonusScreen(SubForm.TYPE_PASS_BONUS)
{
    protected override string Title => "お祭りウィークのボーナス";

    protected override string Reason => "ありがとう!!";

    protected override int Medals => 20;

    protected override int Source => MyCoin.LOGTYPE_RAVLO;
}
