namespace Noren.Content.Art;

/// <summary>
/// The parts of people. Heads: O j h H are the hair from its line to its light, R u t T the hat, K k s S the skin, w W r a
/// band. Torsos: B d b are the cloth, x y the second colour, w v white. Legs: P p trousers, F f shoes.
/// </summary>
internal static class PeopleGrids
{
    /// <summary>17 x 15, from the front and from behind.</summary>
    public static readonly Grids Heads = new("""
        short            bob              bun              tail               elder            perm             cap
        ................ ................ .........OOOO... ................   ................ ......OOOOO..... ................
        ......OOOOO..... ......OOOOO..... ......OOOhHhjO.. ......OOOOO.....   ......KKKKK..... ....OOhHhhhOO... ......RRRRR.....
        ....OOhhhhhOO... ....OOhhhhhOO... ....OOhhhOhhjO.. ....OOhhhhhOO...   ....KKssssSKK... ...OhHHhhhHhhO.. ....RRtttttRR...
        ...OhhHHHhhhhO.. ...OhhHHHhhhhO.. ...OhhHHHhOOOO.. ...OhhHHHhhhhO..   ...KssSSSssssK.. ..OhHhhhHhhhhjO. ...RttTTTttttR..
        ..OhhHHhhhhhhjO. ..OhHHHhhhhhhjO. ..OhhHHhhhhhhjO. ..OhhHHhhhhhhjOO   ..KssSSssssssO.. .OhhhhHHhhhhhhjO ..RttTTttttttuR.
        ..OhhhhhhhhhhjO. ..OhhhhhhhhhhhO. ..OhhhhhhhhhhjO. ..OhhhhhhhhhhrrhO  ..KssssssssshhO. .OHhhhhhhhHhhhjO ..RttttttttttuR.
        .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhrrhhO .KssssssssshhhjO OhhhhhhhhhhhhhjO .RttttttttttttuR
        .OhshhsshhhhhhjO .OhhhhhshhhhhhjO .OhhhsshhhhhhhjO .OhhshhhhhhhhhjOhO .KssssssssshhhjO OhhhshhhshhhHhjO RTTTTTTTtttttuuR
        .OssssssssshhhjO .OhsssssssshhhjO .OhsssssssshhhjO .OhsssssssshhhjOhO .KsssssssssshhjO .OhsssssssshhhjO RRRRRRRRRuuuhhjO
        .KsssssssssskhjO .OssssssssshhhjO .KsssssssssshhjO .KsssssssssshhjOhO .KssssssssssskjO .KssssssssshhjO. .KsssssssssshhjO
        .KsssssssssssjO. .OssssssssshhhjO .KsssssssssskjO. .KssssssssssskOhjO .KsssssssssssjO. .KsssssssssskjO. .KsssssssssskjO.
        .KsssssssssskkK. .OssssssssshhhjO .KsssssssssskkK. .KsssssssssskkKOjO .KsshhhsssskkkK. .KsssssssssskkK. .KsssssssssskkK.
        ..KsssssssskkK.. .OKssssssskhhjjO ..KsssssssskkK.. ..KsssssssskkK..O  ..KhhhhhssskkK.. ..KsssssssskkK.. ..KsssssssskkK..
        ...KKssssskKK... ..OKKssssKKhjjO. ...KKssssskKK... ...KKssssskKK...   ...KKssssskKK... ...KKssssskKK... ...KKssssskKK...
        .....KKKKKK..... ....KKKKKKOOOO.. .....KKKKKK..... .....KKKKKK.....   .....KKKKKK..... .....KKKKKK..... .....KKKKKK.....

        band              kerchief          spiky            short back       bob back         bun back         tail back
        ................  ................  ....O...O..O.... ................ ................ ....OOOO........ ................
        ......OOOOO.....  ......RRRRR.....  ...OhO.OhOOhO... ......OOOOO..... ......OOOOO..... ...OhHhjO....... ......OOOOO.....
        ....OOhhhhhOO...  ....RRtttttRR...  ...OhhOhhhhhhOO. ....OOhhhhhOO... ....OOhhhhhOO... ...OhhhjOOOO.... ....OOhhhhhOO...
        ...OhhHHHhhhhO..  ...RttTTTttttR..  ..OhhHhhHhhhhhO. ...OhhhHHHhhhO.. ...OhhhHHHhhhO.. ...OOhhjOhhhOO.. ...OhhhHHHhhhO..
        ..OhhHHhhhhhhjO.  ..RttTTttttttuR.  .OOhHHhhhhhhhhjO ..OhhhhhHHHhhjO. ..OhhhhhHHHhhjO. ..OhhOOOhHHhhjO. ..OhhhhhHHHhhjO.
        ..OhhhhhhhhhhhO.  ..RttttttttttuR.  ..OhhhhhhhhhhhOO ..OhhhhhhhhhhjO. ..OhhhhhhhhhhjO. ..OhhhhhhHHhhjO. ..OhhhhhhhhhhjO.
        .OwwwwhhhhhhhwwWW .RtttttttttttuuR  .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhrrhhhhhhjO
        .WwwrwwwwwwwwwWwW .RttttttttttuuuRR .OhshhsshhshhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhhhhhhhhhhjO .OhhhOhhOhhhhhjO
        .OhWWWWwwwwwWWWwW .OhhshhhhhhuuuRuR .OsshssssssshhjO .OhhhhhhhhhhhjkK .OhhhhhhhhhhhhjO .OhhhhhhhhhhhjkK .OhhOhHhhOhhhjkK
        .KsssssssssWhhjWO .OhssssssssshhOuR .KsssssssssskhjO .OjhhhhhhhhhhjsK .OhhhhhhhhhhhhjO .OjhhhhhhhhhhjsK .OjhOhHhhOhhhjsK
        .KsssssssssskjO.  .KsssssssssskjOR. .KsssssssssssjO. ..OjhhhhhhhhjksK .OhhhhhhhhhhhjsK ..OjhhhhhhhhjksK ..OjOhhhjOhhjksK
        .KsssssssssskkK.  .KsssssssssskkK.  .KsssssssssskkK. ..KOjhhhhhhjOksK .OhhhhhhhhhhhjsK ..KOjhhhhhhjOksK ..KOOhhhjOhjOksK
        ..KsssssssskkK..  ..KsssssssskkK..  ..KsssssssskkK.. ..KkOjjjjjjOksK. .OjhhhhhhhhhjOkK ..KkOjjjjjjOksK. ..KkOjhhjOjOksK.
        ...KKssssskKK...  ...KKssssskKK...  ...KKssssskKK... ...KKkkkkkksKK.. ..OjjhhhhhjjjOK. ...KKkkkkkksKK.. ...KKOjjOksKK...
        .....KKKKKK.....  .....KKKKKK.....  .....KKKKKK..... .....KKKKKK..... ...OOOOOOOOOO... .....KKKKKK..... .....KOOKK......

        elder back       perm back        cap back          band back        kerchief back    spiky back
        ................ ......OOOOO..... ................  ................ ................ ....O..O...O....
        ......KKKKK..... ....OOhhhHhOO... ......RRRRR.....  ......OOOOO..... ......RRRRR..... ...OhOOhO.OhO...
        ....KKsssssKK... ...OhhHhhhHHhO.. ....RRtttttRR...  ....OOhhhhhOO... ....RRtttttRR... ..OOhhhhhOhhOO..
        ...KsssSSSsssK.. ..OhhhhhhHhhhjO. ...RttttTTTttR..  ...OhhhHHHhhhO.. ...RttttTTTttR.. ..OhhhhHHHhhhjO.
        ..KsssssSSSsskK. .OhhHhhhhhhhHhjO ..RtttttTTTttuR.  ..OhhhhhHHHhhjO. ..RtttttTTTttuR. .OOhhhhhHHHhhjOO
        ..KssssssssskkK. .OhhhhhHHhhhhhjO ..RttttttttttuR.  ..OhhhhhhhhhhjO. ..RttttttttttuR. ..OhhhhhhhhhhhjO
        .OhssssssssskhjO OhhhhhhhhhhhhhjO .RttttttttttttuR  .OhhhhhhhhhhhhjO .RttttttttttttuR .OhhhhhhhhhhhhjO
        .OhhhssssskhhhjO OhHhhhhhhhHhhhjO .RttttttttttttuRR .WwwwwwwwwwwwwwW .RuttttttttttuuR .OhhhhhhhhhhhhjO
        .OhhhhhhhhhhhjkK OhhhhhHhhhhhhjjO .RuuuuuuuuuuuuTTR .WWWWwwWWWWWWWWK .RRuutttttuuuRkK .OhhhhhhhhhhhjkK
        .OjhhhhhhhhhhjsK .OhhhhhhhhhhhjsK .OjhhhhhhhhhhjRRR .OjhWwWwWhhhhjsK .ORuRRuuuRRRhjsK .OjhhhhhhhhhhjsK
        ..OjhhhhhhhhjksK .OjhhhhhhhhhjksK ..OjhhhhhhhhjksK  ..OWwWhWwWhhjksK ..RuRhRRRhhhjksK ..OjhjhhhjhhjksK
        ..KOjhhhhhhjOksK ..OjjhhhhhhjOksK ..KOjhhhhhhjOksK  ..KWWhhhWWhjOksK ..RROjhhhhhjOksK ..KOOjhhOjhjOksK
        ..KkOjjjjjjOksK. ..KkOjjjjjjOksK. ..KkOjjjjjjOksK.  ..KkOjjjjjjOksK. ..KkOjjjjjjOksK. ..KkOOjjOOjOksK.
        ...KKkkkkkksKK.. ...KKkkkkkksKK.. ...KKkkkkkksKK..  ...KKkkkkkksKK.. ...KKkkkkkksKK.. ...KKkkkkkksKK..
        .....KKKKKK..... .....KKKKKK..... .....KKKKKK.....  .....KKKKKK..... .....KKKKKK..... .....KKKKKK.....
        """);

    /// <summary>12 x 9, and the legs in their steps.</summary>
    public static readonly Grids Bodies = new("""
        plain        collar       suit         stripe       dots         sailor       backsailor
        ...BbbbbbB.. ...BwwbbbB.. ...BwxwbbB.. ...BbbbbbB.. ...BbbbbbB.. ...BxwxbbB.. ...BxxxxxB..
        ..BbbbbbbbB. ..BbbwbbbbB. ..BbwxwbbbB. ..BbbbbbbbB. ..BbbwbbbbB. ..BwxrxwwwB. ..BwxxxxxwB.
        .BbbbbbbbbdB .BbbbbbbbbdB .BbbbxwbbbdB .BwwwwwwwwvB .BbbbbbbwbdB .BwwwrwwwwvB .BwwxxxxxwvB
        .BbbbbbbbbdB .BbbbbbbbbdB .BbbbxbbbbdB .BbbbbbbbbdB .BbwbbbbbbdB .BwwwwwwwwvB .BwwwwwwwwvB
        BbbbbbbbbbdB BbbbbbbbbbdB BbbbbbbbbbdB BbbbbbbbbbdB BbbbbbwbbbdB BwwwwwwwwwvB BwwwwwwwwwvB
        BbbbbbbbbddB BbbbbbbbbddB BbbbbbbbbddB BwwwwwwwwvvB BbbwbbbbbwdB BxxxxxxxxxyB BxxxxxxxxxyB
        BbbbbbbbbddB BbbbbbbbbddB BbbbbbbbbddB BbbbbbbbbddB BbbbbbbwbddB BxxyxxyxxyyB BxxyxxyxxyyB
        BbbbbbbbdddB BbbbbbbbdddB BbbbbbbbdddB BbbbbbbbdddB BbbbwbbbdddB BxxyxxyxxyyB BxxyxxyxxyyB
        .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB.

        kimono       apron        overall      backoverall  happi        backhappi    pack         step 0, 2    step 1       step 3
        ...BwwbbbB.. ...BbwwbbB.. ...BwwwwwB.. ...BxxxxxB.. ...BwwbbbB.. ...BbbbbbB.. ...BbxxbbB.. ..PppPPppP.. ..PppPPppP.. ..PppPPppP..
        ..BbwwwbbbB. ..BbwbbwbbB. ..BwxwwxwwB. ..BxxxxxxxB. ..BbwwbbbbB. ..BbbbbbbbB. ..BxxxxxxxB. ..FffFFffF.. ..PppPFffF.. ..FffFPppP..
        .BbbbwwbbbdB .BbwwwwwbbdB .BwwxxxxwwvB .BxxxxxxxxyB .BbbbwbbbbdB .BbbbwwwbbdB .BbxxxxxxydB              ..FffF...... ......FffF..
        .BxxxxxxxxyB .BwwwwwwbbdB .BwwxxxxwwvB .BxxxxxxxxyB .BbbbwbbbbdB .BbbwbbbwbdB .BbxxwwxxydB
        BxxxxxxxxxyB BbwwwwwwwbdB BwxxxxxxxwvB BxxxxxxxxxyB BxxxxxxxxyyB BxxxxxxxxxyB BbbxxxxxxydB
        BbbbbbbbbddB BxxxxxxxxydB BxxxxxxxxxyB BxxxxxxxxyyB BbbbbwbbbddB BbbbbbbbbddB BbbxyyyyyydB
        BbbbbbbbbddB BbwwwwwwwddB BxxxxxxxxyyB BxxxxxxxxyyB BbbbbwbbbddB BbbbbbbbbddB BbbyyyyyybdB
        BbbbbbbbdddB BbwwwwwwvddB BxxxxxxxyyyB BxxxxxxxyyyB BwwwwwwwwvvB BwwwwwwwwvvB BbbbbbbbdddB
        .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB. .BBBBBBBBBB.
        """);
}
