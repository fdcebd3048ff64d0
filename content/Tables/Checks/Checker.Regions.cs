namespace Noren.Content.Tables;

// What each region leads to.
public sealed partial class Checker
{
    /// <summary>Events begin anew in each region, and little of what they open goes along: whatever a region has must be found there.</summary>
    private void CheckRegions()
    {
        (Phrasebook, int[][])[] common =
        [
            .. Rows("GachaPrize").SelectMany(prizes => Enumerable.Range(1, 3).Select(stars => (Schema.MachinePrizes, prizes.Rows($"stars{stars}").Select(prize => prize[1..]).ToArray()))),
            .. Rows("MedalItem").Select(item => (Schema.Goods, item.Rows("goods"))),
        ];
        foreach (var region in Rows("JapanRegion").Where(region => region.List("prefectures").Length > 0))
        {
            var journey = new Journey(library, region, common);
            var places = region.List("prefectures").Select(place => library["Prefecture"][place]).ToArray();
            int[] plans = [.. places.SelectMany(place => place.List("investments"))], guests = [.. places.SelectMany(place => place.Rows("guests")).Select(guest => guest[1])];
            ExpectFound("InvestBuild", plan => plan["everywhere"] == 0 || plans.Contains(plan.Number));
            ExpectFound("Customer", guest => guests.Contains(guest.Number));
            ExpectFound("FixEvent", told => told.Rows("conditions") is { Length: > 0 } terms
                && (told.Region == region.Number && region.Number > 0 || terms.Any(term => term is [26, var here, ..] && here == region.Number)));
            foreach (string table in (ReadOnlySpan<string>)["RallyData", "FesData", "SugorokuMapModel"])
            {
                ExpectFound(table, row => row["region"] == region.Number);
            }
            foreach (var wish in Rows("Wish").Where(wish => guests.Contains(wish["guest"])))
            {
                foreach (var (table, thing) in wish.Rows("wants").SelectMany(Schema.Wants.RecordsIn).Where(thing => thing.Table is "SoupMaterial" or "ToppingMaterial"))
                {
                    Expect(library[table][thing]["owned"] > 0 || journey.Has(table, thing), wish, $"Nobody in {region.Key} gives or sells \"{library[table][thing].Key}\"");
                }
            }

            void ExpectFound(string table, Func<Row, bool> isHere)
            {
                foreach (var row in Rows(table).Where(isHere))
                {
                    Expect(table == "Customer" ? journey.Comes(row.Number) : journey.Has(table, row.Number), row, $"Nobody ever finds \"{row.Key}\" in {region.Key}");
                }
            }
        }
    }
}
