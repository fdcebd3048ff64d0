using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The kitchen from near: the great bowl and pot, the noodle machine, and the people at the counter.</summary>
internal static class Kitchen
{
    /// <summary>How large people are who look over the counter, and who tastes.</summary>
    private const double Guest = 1.75, Taster = 3;

    /// <summary>They take the longest to draw, so all cores share them.</summary>
    private static ParallelQuery<Strands> AllStrands => ParallelEnumerable.Range(0, 20).AsOrdered().Select(kind => new Strands(3 + kind % 5, kind / 5));

    public static PictureSet Scenes => new()
    {
        { RESKITCHEN_LANTERN, () => Animation.Still(KitchenScenery.Lantern()) },
        { RESKITCHEN_CAT_ASLEEP, () => Animation.Frames(KitchenScenery.SleepingCat()) },
        { RESKITCHEN_CAT, () => Animation.Frames(KitchenScenery.WatchingCat()) },
        { RESKITCHEN_STEAM, () => Animation.Frames(KitchenScenery.Steam()) },
        { RESKITCHEN_KNOT, () => Animation.Still(KitchenScenery.Knot()) },
        { RESKITCHEN_MATCH, () => Animation.Frames(KitchenScenery.Matches()) },
        { RESKITCHEN_BOW, () => Animation.Still(KitchenScenery.Bow()) },
        { RESKITCHEN_SPARK, () => Animation.Frames(KitchenScenery.Sparks()) },
        { RESKITCHEN_HAND, () => Animation.Still(KitchenScenery.Hand()) },
        { RESKITCHEN_CHOPSTICKS, () => Animation.Frames(KitchenScenery.Chopsticks()) },
        { RESKITCHEN_MAT, () => Animation.Still(KitchenScenery.Mat()) },
        { RESKITCHEN_BOWL, () => Animation.Frames(Food.BowlColours.Select(ramp => (Cel)GreatBowl.Empty(ramp))) },
        { RESKITCHEN_SOUP, () => Animation.Frames(Vessels.Broths.Select(ramp => (Cel)GreatBowl.Soup(ramp))) },
        { RESKITCHEN_NOODLES, () => Animation.Frames(AllStrands.Select(strands => (Cel)GreatBowl.Noodles(strands, false))) },
        { RESKITCHEN_NOODLES_DRY, () => Animation.Frames(AllStrands.Select(strands => (Cel)GreatBowl.Noodles(strands, true))) },
        { RESKITCHEN_TOPPINGS, () => Animation.Frames(FoodIcons.Toppings.Select(topping => topping.Name.Length > 0 ? GreatToppings.Draw(topping) : Cel.Empty)) },
        { RESKITCHEN_INGREDIENTS, () => Animation.Frames(FoodIcons.Ingredients.Select(thing => thing.Name.Length > 0 ? new Stamp(Icons.Draw(thing.Icon, 42), 21, 38) : Cel.Empty)) },
        { RESKITCHEN_POT, () => Animation.Still(SoupPot.Draw()) },
        { RESKITCHEN_POT_SOUP, () => Animation.Frames(Vessels.Broths.Append(Steel).Select(ramp => (Cel)SoupPot.Soup(ramp))) },
        { RESKITCHEN_FIRE, () => Animation.Frames(SoupPot.Fire()) },
        { RESKITCHEN_KNOB, () => Animation.Frames(SoupPot.Knobs()) },
        { RESKITCHEN_SPLASH, SoupPot.Splash },
        { RESKITCHEN_RIPPLE, () => Animation.Frames(Vessels.Broths.Append(Steel).Select(ramp => (Cel)SoupPot.Ripple(ramp))) },
        { RESKITCHEN_MACHINE, () => Animation.Still(NoodleMachine.Machine()) },
        { RESKITCHEN_WHEEL, () => Animation.Frames(NoodleMachine.Wheel()) },
        { RESKITCHEN_DOUGH, () => Animation.Frames(NoodleMachine.Dough()) },
        { RESKITCHEN_CUTTER, () => Animation.Frames(NoodleMachine.Cutter()) },
        { RESKITCHEN_CURTAIN, () => Animation.Frames(AllStrands.SelectMany(strands => Enumerable.Range(0, 2).Select(step => (Cel)NoodleMachine.Curtain(strands, step)))) },
        { RESKITCHEN_BOX, () => Animation.Frames(NoodleMachine.Box()) },
        { RESKITCHEN_HEAP, () => Animation.Frames(AllStrands.Select(strands => (Cel)NoodleMachine.Heap(strands))) },
        { RESKITCHEN_LAMP, () => Animation.Frames(NoodleMachine.Lamps()) },
        { RESKITCHEN_SACK, () => Animation.Still(NoodleMachine.Sack()) },
        { RESKITCHEN_JUG, () => Animation.Frames(NoodleMachine.Jug()) },
        { RESKITCHEN_BRINE, () => Animation.Frames(NoodleMachine.Brine()) },
        { RESKITCHEN_SAMPLE, () => Animation.Frames(Enumerable.Range(0, 20).Select(kind => (Cel)NoodleMachine.Sample(kind % 5, kind / 5))) },
        { RESKITCHEN_LADLE, () => Animation.Frames(Meeting.Ladles()) },
        { RESKITCHEN_POURING, () => Animation.Frames(Meeting.Pouring()) },
        { RESKITCHEN_STRAINER, () => Animation.Still(Meeting.Strainer()) },
        { RESKITCHEN_SLIDING, () => Animation.Frames(AllStrands.Select(strands => (Cel)Meeting.Sliding(strands))) },
        { RESKITCHEN_MOUTHFUL, () => Animation.Frames(Meeting.Mouthful()) },
        { RESKITCHEN_GIFT, () => Animation.Still(Meeting.Gift()) },
        { RESKITCHEN_EMPTY_BOWL, () => Animation.Still(Meeting.EmptyBowl()) },
    };

    public static PictureSet Guests => People(Guest);

    /// <summary>The owner of a shop is one of them, and may be turned round.</summary>
    public static PictureSet Tasters
    {
        get
        {
            var set = People(Taster);
            Entry.Add(set, RESTASTERS_HEAD_BEHIND, Wardrobe.Heads, person => Dolls.HeadBehind(person, Taster));
            Entry.Add(set, RESTASTERS_BODY_BEHIND, Wardrobe.Bodies, person => Dolls.BodyBehind(person, Taster));
            return set;
        }
    }

    private static PictureSet People(double scale)
    {
        var set = new PictureSet();
        Entry.Add(set, RESGUESTS_HEAD, Wardrobe.Heads, person => Dolls.Head(person, scale));
        Entry.Add(set, RESGUESTS_BODY, Wardrobe.Bodies, person => Dolls.Body(person, scale));
        Entry.Add(set, RESGUESTS_UNIFORM, Wardrobe.Uniforms, person => Dolls.Body(person, scale));
        return set;
    }
}
