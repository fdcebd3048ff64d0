namespace Noren.Content.Art;

/// <summary>Small things drawn letter by letter.</summary>
public static class Props
{
    /// <summary>What hangs in the shop.</summary>
    public static readonly Grids OnWalls = new("""
        menu strips              window                poster     clock    shelf
        VVVV.VVVV.rrrr.VVVV.VVVV DDDDDDDDDDDDDDDDDDDDD rrrrrrrrrr ..CCCC.. ....www.....g...a...t....
        wuww.wwuw.rywr.wuww.wwuw DLLLLwLLLLDLLLLLLwLLD rqqwqqwqqr .CwwwwC. ...wowow...ggg.aaa.ttt...
        wuuw.wuuw.rwwr.wwuw.wuuw DLLLwLLLLLDLLLLLwLLLD rqwqqwqqqr CwwkwwwC ...wwrww...gwg.awa.twt...
        wwuw.wuww.ryyr.wuuw.wwuw DLLwLLLLLLDLLLLwLLLLD rqqwqqwqqr CwwkwwwC r..wwwww...gwg.awa.twt.rr
        wuww.wwuw.rwyr.wuww.wuww DLwLLLLLLLDLLLwLLLLLD rwwwwwwwwr CwwkkkwC rr.wwaww...ggg.aaa.ttt.rr
        wwuw.wuuw.rwwr.wuuw.wwuw DwLLLLLLLLDLLwLLLLLLD rkAAAyAAkr CwwwwwwC ccccccccccccccccccccccccc
        wuuw.wuww.ryyr.wwuw.wuuw DLLLLLLLLwDLwLLLLLLLD rrkkkkkkrr .CwwwwC. .C.....................C.
        wuww.wwuw.rwyr.wuuw.wuww DLLLLLLLwLDwLLLLLLLLD rrrkkkkrrr ..CCCC..
        wwww.wwww.rrrr.wwww.wwww DlllllllllDlllllllllD rrrrrrrrrr
        wrrw.wrrw.rAAr.wrrw.wrrw DDDDDDDDDDDDDDDDDDDDD rwwrwwrwwr
        VVVV.VVVV.RRRR.VVVV.VVVV ddddddddddddddddddddd rrrrrrrrrr
        """);

    /// <summary>The mark, and what stands on tables and streets.</summary>
    public static readonly Grids Small = new("""
        mark        served bowl  held     condiments   pointer       cat         steam 0 steam 1
        ...wwwww... ...oooooo... .aaaaaa. ..o.......h. ...DD........ .U..U...... ..w.... .w...w.
        ..wwwwwww.. .ooAAAAAAoo. orrrrrRo .oro..o..hh. ..DffD....... UaUUKU..... .w...w. ..w...w
        .wwpppppww. oqAAwwAgAAqo .orrRRo. .oro.oKo.hH. ..DffDDDDDDD. UaawwKU..UU .w..w.. ..w..w.
        wwppwpwppww oqaAwpAAraqo ..oooo.. oqrroKkoCCCC iiDfffffffffD UowwowU..UK ..w.w.. .w..w..
        wppwwpwwppw orqaaaaaaqRo          oqrRoKkoCdcC IiDfffffffffD UbwwwbU..UK ...w.w. .w...w.
        wppwwpwwppw .orrqqqqrRo.          oqwRoKkoCdcC IiffffFDDDDDD .UwwwwUUUK. ..w..w. ..w..w.
        wppwppwwppw ..orrrrRRo..          oqrRoKkoCdcC IiffffFD..... .UwwaaawKKU ..w.w.. ..w.w..
        wwpppwwppww ...oooooo...          orrRokkoCdcC IifffFFD..... .UwwwaawwKU ...w... ...w...
        .wwwwwppww.                       .ooo.oo..CC. iiDffFDD..... .UwUwUwwUwU
        ..wwwwwww..                                    ..DDDDD...... .UU.UU.UU.U
        ...wwwww...
        """);

    /// <summary>Windows and doors.</summary>
    public static readonly Grids HouseFronts = new("""
        window    tall      door
        CCCCCCCCC CCCCCCCCC CCCCCCCCCCC
        CLLLCwLLC CLLLCwLLC CdLdLCdLdLC
        CLLLCLLLC CLLLCLLLC CdLdLCdLdLC
        CLLwCLLLC CLLwCLLLC CdLdLCdLdLC
        CLwLCLLLC CLwLCLLLC CdLdLCdLdLC
        CwLLCLLwC CwLLCLLwC CdLdLCdLdLC
        CLLLCLwLC CLLLCLwLC CdLdLCdLdLC
        CLLLCwLLC CLLLCwLLC CdLdLCdLdLC
        CLLLCLLLC CLLLCLLLC CdLdLCdLdLC
        ClllClllC CLLwCLLLC CdLdLCdLdLC
        CCCCCCCCC ClllClllC CdLdLCdLdLC
        ddddddddd CCCCCCCCC CdLdLCdLdLC
                  ddddddddd CdLdLCdLdLC
                            CCCCCCCCCCC
                            CccccCccccC
                            CccccCccccC
                            CccccCccccC
                            CccccCccccC
                            CccccCccccC
                            CccccCccccC
                            CccccCccccC
        """);

    /// <summary>What is left standing on a pavement.</summary>
    public static readonly Grids OnStreets = new("""
        bicycle              board
        ...............kk... .cccccccccc.
        ....kkk.......kk.... .cwwwwwwwwc.
        .....r........r..... .cwwkAAkwwc.
        .....rrrrrrrrrr..... .cwrrrrrrwc.
        ..kkkrrr....rrk.kk.. .cwwrrrrwwc.
        .k...kr.r..r.rk...k. .cwwwwwwwwc.
        k....kr..rr..k.r...k .cwKKwKKwwc.
        k....Skk.rr..k.S...k .cwwwwwwwwc.
        k.....kk..r..k.....k .cwKwKKKwwc.
        .k...k........k...k. .cccccccccc.
        ..kkk..........kkk.. .c........c.
                             Cc........cC
        """);

    /// <summary>The icons of the main screen.</summary>
    public static readonly Grids OnScreens = new("""
        guests     bowls     star      clock
        ...kkkk... ..s..s... ....a.... ..CCCCC..
        ..kkkkkk.. ...s..s.. ....A.... .CwwwwwC.
        .kkkkkkkk. ..s..s... ...aAa... CwwwkwwwC
        .khhhhhhk. .AAAAAAA. aAAAAAAAa CwwwkwwwC
        .hohhohhh. rrrrrrrrr .aAAAAAa. CwwwkkkwC
        .hhhhhhhh. rqqrrrrRr ..aAAAa.. CwwwwwwwC
        ..hhhhhh.. .rrrrrRR. ..AAaAA.. CwwwwwwwC
        .rrrrrrrr. ..rrrRR.. .aAa.aAa. .CwwwwwC.
        rrrrrrrrrR ...RRR... .a.....a. ..CCCCC..
        """);

    /// <summary>What rises over those who like their bowl.</summary>
    public static readonly Grids Delight = new("""
        heart     small   note     bud
        .RR...RR. .RR.RR. ...IIIII .R.R.
        RqqR.RrrR RqrRrrR ...IlLLI RqRrR
        RqwqRrrrR RrrrrrR ...IIIII RrrrR
        RqqrrrrrR .RrrrR. ...IlI.. .RrR.
        RrrrrrrrR ..RrR.. IIIIlI.. ..R..
        .RrrrrrR. ...R... IlLLlI..
        ..RrrrR..         IlllII..
        ...RrR...         .IIII...
        ....R....
        """);

    /// <summary>The grid of a noren: slits between the flaps, and the mark or a light hem.</summary>
    public static string[] Noren(int width, int height, int flaps = 3, bool mark = false, char? hem = null)
    {
        char[][] rows = [.. Enumerable.Range(0, height).Select(row => new string(row == 0 ? 'I' : row == height - 3 && hem != null ? hem.Value : 'i', width).ToCharArray())];
        for (int slit = width / flaps; slit < width / flaps * flaps; slit += width / flaps)
        {
            foreach (char[] row in rows[3..])
            {
                row[slit] = 'I';
            }
            rows[^1][slit] = '.';
        }
        if (mark)
        {
            for (int y = 0; y < Small["mark"].Length; y++)
            {
                for (int x = 0; x < Small["mark"][y].Length; x++)
                {
                    char letter = Small["mark"][y][x];
                    rows[2 + y][(width - 11) / 2 + x] = letter == '.' ? rows[2 + y][(width - 11) / 2 + x] : letter;
                }
            }
        }
        return [.. rows.Select(row => new string(row))];
    }
}
