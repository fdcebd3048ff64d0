using form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A window with every widget, to look at and to press.</summary>
internal sealed class Showroom : Screen
{
    public readonly Tabs tabs_ = new();
    public readonly Choice dishes_ = new(), buttons_ = new();
    public readonly Amount amount_ = new();

    private readonly string[] names_ = [.. Enumerable.Range(0, 9).Select(i => $"Dish {i}")];

    public List<string> Log { get; } = [];

    protected override void Begin() => Focus = dishes_;

    protected override void Update()
    {
        if (tabs_.Turn(3))
        {
            dishes_.Reset();
        }
        dishes_.Move(9 - 3 * tabs_.Current);
        amount_.Move(5);
        buttons_.Move(2);
        if (dishes_.IsPressed)
        {
            Log.Add($"dish {dishes_.Current}");
        }
        if (buttons_.IsPressed && buttons_.Current == 0)
        {
            Log.Add("button 0");
        }
        else if (buttons_.IsPressed)
        {
            Log.Add($"button {buttons_.Current}");
        }
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "Showroom");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, "All", "Meat", "Greens");
        foreach (var row in page.Top(84, out page).Paper().Rows(dishes_, Area.ROW))
        {
            var line = row.Ground();
            line.Left(20, out line).Icon(Icon.SoySauce);
            line.Price(40 * row.Index, 200).Name(names_[row.Index], row.IsChosen);
        }
        page = page.Inset(0, 4, 0, 0);
        page.Top(Area.BUTTON, out page).Amount(amount_);
        page = page.Inset(0, 4, 0, 0);
        var values = page.Top(3 * Area.FIGURE, out page);
        for (int grade = 0; grade < 6; grade++)
        {
            values.Cell(grade, 2, 3, 0).Value("Taste", 820 - 200 * grade, grade);
        }
        page = page.Inset(0, 4, 0, 0);
        page.Top(Area.SLIP).Column(0, 2).Slip("Soy sauce").Icon(Icon.SoySauce);
        page.Top(Area.SLIP).Column(1, 2).Inset(0, 6, 0, 0).Gauge(60);
        page.Column(1, 2).Dot();
        page.Bottom(Area.BUTTON).Buttons(buttons_, "Rename", "Add toppings");
    }
}
