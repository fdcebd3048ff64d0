namespace Noren.Content.Art;

/// <summary>Everybody who talks to the player.</summary>
public static class Speakers
{
    /// <summary>Runs the office of the player's chain.</summary>
    public static readonly Figure Operator = new() { Hairstyle = "bob", Hair = Cedar, Cloth = Indigo, Dress = "suit", Extras = ["headset"], Mood = Mood.Normal };

    public static readonly Figure Princess = new() { Hairstyle = "long", Hair = Cedar, Cloth = Sakura, Second = Amber, Dress = "kimono", Extras = ["crown"] };

    public static readonly Figure Doctor = new() { Hairstyle = "perm", Hair = Steel, Cloth = Cream, Second = Shu, Dress = "coat", Extras = ["glasses", "moustache"] };

    public static readonly Figure Grocer = new() { Hairstyle = "short", Hair = Cedar, Cloth = Leaf, Second = Leaf, Dress = "apron", Extras = ["cap"] };

    public static readonly Figure Builder = new() { Hairstyle = "short", Cloth = Teal, Second = Indigo, Dress = "overall", Extras = ["helmet", "moustache"] };

    public static readonly Figure Chairman = new() { Hairstyle = "bald", Hair = Steel, Cloth = Sumi, Second = Shu, Dress = "suit", Extras = ["beard"] };

    public static readonly Figure Upgrader = new() { Hairstyle = "spiky", Hair = Shu, Cloth = Steel, Second = Shu, Dress = "overall", Extras = ["glasses"] };

    public static readonly Figure Wholesaler = new() { Hairstyle = "short", Hair = Sumi, Cloth = Indigo, Second = Shu, Dress = "happi", Extras = ["band"] };

    /// <summary>Minds the prize machine.</summary>
    public static readonly Figure Granny = new() { Hairstyle = "bun", Hair = Steel, Cloth = Teal, Second = Amber, Dress = "kimono", Extras = ["glasses"], Mood = Mood.Smiling };

    /// <summary>Keeps the medal menu.</summary>
    public static readonly Figure Kid = new() { Hairstyle = "spiky", Hair = Cedar, Cloth = Amber, Second = Shu, Dress = "suit", Extras = ["bag"], Mood = Mood.Smiling };

    /// <summary>The owners of the first region's rival shops in the order of their table: a king of sprouts, a cool lady, a rocker, the man in black.</summary>
    public static readonly Figure[] Rivals =
    [
        new() { Hairstyle = "short", Hair = Cedar, Cloth = Leaf, Second = Amber, Dress = "kimono", Extras = ["moustache", "sprouts"], Mood = Mood.Smiling },
        new() { Hairstyle = "long", Hair = Indigo, Cloth = Steel, Second = Indigo, Dress = "kimono", Extras = ["flower"] },
        new() { Hairstyle = "spiky", Hair = Shu, Cloth = Sumi, Second = Amber, Dress = "suit", Extras = ["shades"], Mood = Mood.Smiling },
        new() { Hairstyle = "short", Hair = Steel, Cloth = Sumi, Second = Shu, Dress = "happi", Extras = ["band", "beard"] },
    ];

    /// <summary>The leaders of the first region's teams at rallies in the order of their table.</summary>
    public static readonly Figure[] Teams =
    [
        new() { Hairstyle = "bald", Hair = Cedar, Cloth = Hinoki, Second = Shu, Dress = "apron", Extras = ["glasses", "moustache"], Mood = Mood.Smiling },
        new() { Hairstyle = "bun", Hair = Cedar, Cloth = Sakura, Second = Teal, Dress = "apron", Extras = ["flower"], Mood = Mood.Smiling },
        new() { Hairstyle = "short", Hair = Amber, Cloth = Indigo, Second = Cream, Dress = "happi", Extras = ["kerchief"] },
        new() { Hairstyle = "perm", Hair = Shu, Cloth = Amber, Second = Shu, Dress = "overall", Extras = ["glasses"], Mood = Mood.Surprised },
        new() { Hairstyle = "bob", Hair = Sumi, Cloth = Steel, Second = Shu, Dress = "coat", Extras = ["cap"] },
        new() { Hairstyle = "long", Hair = Sumi, Cloth = Sumi, Second = Steel, Dress = "happi", Extras = ["band"] },
    ];

    public static readonly Figure[] Guests =
    [
        new() { Hairstyle = "long", Hair = Amber, Cloth = Shu, Extras = ["hat"] },
        new() { Hairstyle = "perm", Hair = Sumi, Cloth = Leaf, Dress = "suit", Extras = ["flower"] },
    ];

    /// <summary>Greengrocer, fisher, rancher, farmer, noodle works.</summary>
    public static readonly Figure[] Investors =
    [
        new() { Hairstyle = "short", Hair = Steel, Cloth = Amber, Second = Leaf, Dress = "apron", Extras = ["band", "moustache"], Mood = Mood.Smiling },
        new() { Hairstyle = "short", Cloth = Indigo, Second = Shu, Dress = "happi", Extras = ["kerchief", "beard"] },
        new() { Hairstyle = "perm", Hair = Cedar, Cloth = Shu, Second = Cedar, Dress = "overall", Extras = ["hat"] },
        new() { Hairstyle = "bun", Hair = Steel, Cloth = Leaf, Second = Sakura, Dress = "apron", Extras = ["kerchief"], Mood = Mood.Smiling },
        new() { Hairstyle = "short", Hair = Sumi, Cloth = Cream, Second = Indigo, Dress = "apron", Extras = ["band"] },
    ];
}
