namespace form;

/// <summary>
/// Small pictures that stand beside words. The builder of the content compiles this file too and draws each by the method of its name.
/// New ones go to the end of their group.
/// </summary>
#if BUILDER
internal
#else
public
#endif
enum Icon
{
    // Things
    Coin, Medal, Trophy, Star, Heart, Dice, Book, Scroll, Gift, Letter, Lock, Key, Clock, Bowl, Bag, MoneyBag, MenuStrip, Clipboard,
    Ticket, Lantern, Newspaper, Flask, Cup, Dumplings, RiceBall, Bus, FuelCan, Tyre, Engine, Gamepad,

    // Goods and tools of the shop
    Whetstone, Sandals, Dumbbell, Headband, Fan, Chopsticks, Candy, Doll, Shogi, Shell, Lamp, Map, Flute, Drum, Perfume, Toolbox, Scale,
    Scarecrow, SmallBottle, GoldRim, Can, Abacus, Cube, Incense, Autograph, WritingBrush, Hourglass, RedTicket, SilverTicket, GoldTicket,

    // Places and people
    Shop, House, Tower, Tree, Person, Cook, People, Seat, Door, Globe, Truck, Moon, Sun,

    // Signs
    Tick, Cross, Arrow, Up, Down, Plus, Back, Turn, FlipSideways, FlipOver, Fast, Normal, Warning, Question, Exclamation, Sparkle, Aroma,
    Drop, Flame, Bolt, Note, Magnifier,

    // In the kitchen
    CookingPot, Ladle, Knife, Egg, Naruto,

    // What soups are made of
    Flour, SoySauce, Miso, Salt, Bone, Fish, Garlic, Chili, Mushroom
}
