using Noren.Content.Art;
using Noren.Content.Drawing;
using Noren.Host;
using static Noren.Content.Drawing.Palette;

namespace Noren.Tests;

/// <summary>People, houses, food and controls, from which the game's pictures are put together.</summary>
internal static class PartsPicture
{
    private const int WIDTH = 320;

    public static Picture Draw()
    {
        var picture = new Picture(2 * WIDTH, 485);
        picture.Put(Column(AddPeople, AddFurniture), 0, 0);
        return picture.Put(Column(AddTown, AddFood, AddWindows), WIDTH, 0);
    }

    private static Picture Column(params Action<Picture>[] sections)
    {
        var column = Pictures.Plain(WIDTH, 485, Cream[3]);
        foreach (var section in sections)
        {
            section(column);
        }
        return column;
    }

    private static void Section(Picture column, int y, int height, Ink ground) => column.Put(Pictures.Plain(WIDTH - 8, height, ground), 4, y + 18);

    private static void AddPeople(Picture column)
    {
        Section(column, 3, 127, Stone[3]);
        for (int i = 0; i < Cast.People.Length; i++)
        {
            int x = (int)(19 + 23.5 * i);
            var person = Cast.People[i];
            Show(column, person, x, 53);
            Show(column, (person.Head == "spiky" ? person with { Torso = "pack", Second = Amber } : person) with { Back = true }, x, 93);
        }
        foreach (var mood in Enum.GetValues<Mood>().Where(mood => mood < Mood.Sad))
        {
            Show(column, new Person { Cloth = Teal, Mood = mood }, 19 + 23 * (int)mood, 134);
        }
        for (int step = 0; step < 4; step++)
        {
            Show(column, new Person { Head = "tail", Cloth = Amber, Hair = Cedar, Step = step }, 116 + 21 * step, 134);
        }
        Show(column, Cast.People[8] with { Carries = true }, 205, 134);
        foreach (var (x, person) in ((int, Person)[])[(233, new() { Head = "bun", Cloth = Leaf }), (260, new() { Head = "cap", Hat = Indigo, Back = true }), (288, new() { Head = "spiky", Cloth = Sakura, Mood = Mood.Smiling })])
        {
            column.Put(GuestRoom.Stool(Shu), x, 134).Put((person with { Sits = true }).Draw(), x, 128);
        }
        column.Put(GuestRoom.ServedBowl(Indigo), 283, 123).Put(Cast.NoodlesOnChopsticks(), 288, 128);
    }

    private static void Show(Picture column, Person person, int x, int y) =>
        column.Put(Ground.RoundShadow(15, 7), x - 8, y - 4).Put(person.Draw(), x, y);

    private static void AddFurniture(Picture column)
    {
        Section(column, 151, 156, Hinoki[3]);
        column.Put(GuestRoom.Condiments(), 26, 283).Put(GuestRoom.ServedBowl(Shu), 38, 289);
        column.Put(GuestRoom.Table(), 92, 279).Put(GuestRoom.Condiments(), 92, 285).Put(GuestRoom.ServedBowl(Indigo), 82, 288);
        column.Put(GuestRoom.Stool(Shu), 128, 299).Put(GuestRoom.Stool(Indigo), 142, 299);
        column.Put(Walls.Back(Face.Left, (5, 30, Props.OnWalls["window"])), 168, 277);
        column.Put(Walls.Back(Face.Left, (3, 29, Props.OnWalls["menu strips"])), 198, 292);
        column.Put(GuestRoom.Lantern(), 298, 253).Put(Tree.Planter(Leaf), 298, 311);
    }

    private static void AddTown(Picture column)
    {
        Section(column, 3, 152, Grass[2]);
        House[] houses = [new(), new() { Walls = Hinoki, Roof = new Roof(Shu), Stripes = (Teal, Cream) }, new() { Roof = new Roof(Teal) { IsHip = true }, Floors = 2 }];
        for (int i = 0; i < houses.Length; i++)
        {
            column.Put(houses[i].Shadow(), 38 + 64 * i, 73).Put(houses[i].Draw(), 38 + 64 * i, 73);
        }
        column.Put(House.ShadowOf(60, 30, 30), 232, 59).Put(OwnShop.Draw(60, 30), 232, 59);
        Stamp[] trees = [Tree.Draw('A', Sakura), Tree.Draw('A', Leaf), Tree.Draw('A', Shu), Tree.Draw('B', Amber), Tree.Draw('A', Leaf, true)];
        for (int i = 0; i < trees.Length; i++)
        {
            column.Put(Ground.RoundShadow(22, 10), 9 + 35 * i, 154).Put(trees[i], 20 + 35 * i, 160);
        }
        column.Put(StreetThings.VendingMachine(), 199, 136).Put(StreetThings.PostBox(), 225, 161);
        column.Put(Ground.RoundShadow(20, 6), 237, 156).Put(StreetThings.Bicycle(), 247, 159);
        column.Put(StreetThings.Board(), 269, 159).Put(StreetThings.Cat(), 286, 159).Put(StreetThings.Lamp(), 300, 160);
    }

    private static void AddFood(Picture column)
    {
        Section(column, 176, 148, Cream[4]);
        Picture pork = Toppings.Draw(Toppings.Pork), egg = Toppings.Draw(Toppings.Egg), naruto = Toppings.Draw(Toppings.Naruto);
        Picture prawn = Toppings.Draw(Toppings.Prawn), seaweed = Toppings.Draw(Toppings.Seaweed), onion = Toppings.Draw(Toppings.SpringOnion, 1, true);
        column.Put(Ramen(Shu, Amber, (seaweed, 78, -8), (pork, 22, 19), (pork, 36, 27), (egg, 70, 24), (Toppings.Draw(Toppings.Bamboo, 1, true), 38, 12), (naruto, 56, 35), (onion, 50, 21)), 8, 196);
        column.Put(Ramen(Indigo, Cream, (prawn, 24, 18), (egg, 40, 30), (Toppings.Draw(Toppings.Corn, 1, true), 64, 32), (naruto, 74, 20), (onion, 48, 18), (seaweed, 88, -4)), 134, 196);
        foreach (var (topping, y) in ((Picture, int)[])[(pork, 198), (egg, 224), (naruto, 245), (prawn, 264)])
        {
            column.Put(topping, (int)(284 - topping.Width / 2.0), y);
        }
        for (int i = 0; i < Cast.Icons.Length; i++)
        {
            column.Put(Icons.Draw(Cast.Icons[i]), 12 + i % 15 * 20, 300 + i / 15 * 19);
        }
    }

    private static Picture Ramen(Ramp ramp, Ramp soup, params (Picture Picture, int X, int Y)[] toppings)
    {
        var picture = new Picture(120, 94).Put(BigBowl.Draw(ramp, soup), 0, 12);
        foreach (var (topping, x, y) in toppings)
        {
            picture.Put(topping, x, y + 10);
        }
        return picture;
    }

    private static void AddWindows(Picture column)
    {
        Section(column, 345, 118, Grass[2]);
        column.Put(Windows.Frame(136, 92), 10, 377);
        column.Put(Pictures.Plain(112, 19, Amber[4]), 18, 394).Put(Pictures.Plain(112, 1, Amber[2]), 18, 412);
        column.Put(Icons.Draw(ToppingIcons.Pork), 20, 395).Put(Icons.Draw(ToppingIcons.Egg), 20, 415).Put(Icons.Draw(ToppingIcons.Naruto), 20, 435);
        column.Put(Controls.Pointer(), 4, 399);
        column.Put(Controls.Tab(28, 14, false), 154, 369).Put(Controls.Tab(28, 14, true), 182, 369).Put(Controls.Tab(28, 14, false), 210, 369);
        column.Put(Controls.CheckBox(true), 246, 370).Put(Controls.CheckBox(false), 262, 370);
        column.Put(Controls.PageArrow(), 284, 370).Put(Controls.PageArrow().Mirrored(), 298, 370);
        column.Put(Controls.Button(50, 18, Hinoki), 154, 399).Put(Controls.Button(50, 18, Hinoki, true), 208, 399).Put(Controls.Button(50, 18, Amber), 262, 399);
        column.Put(Windows.Balloon(44, 16, null, Indigo), 234, 429).Put(Windows.Balloon(34, 16, null, Shu), 282, 429);
        column.Put(Digits.Draw("0123456789", Cream), 154, 458).Put(Digits.Draw("+820G", Amber), 227, 458);
        column.Put(Digits.Draw("-35", Shu), 268, 458).Put(Digits.Draw("0123", Cream, Digits.Small), 294, 460);
    }
}
