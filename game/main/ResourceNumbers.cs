namespace main;

/// <summary>
/// The numbers of animations, icons and sounds. The builder of the content compiles this file too and fails when
/// a number has no picture or sound, or its picture is never shown, so the game and its art can't drift apart.
/// </summary>
static partial class ResourceNumbers
{
    // com: what every screen uses
    public const int RESCOM_SEB_CURSOR = 0; // hand on a map, fingertip at the origin
    public const int RESCOM_SEB_FINGER_D = 1; // finger pointing down, bouncing
    public const int RESCOM_SEB_FINGER_R = 3; // the same pointing right, at the left end
    public const int RESCOM_SEB_FUKIDASHI_BASE = 5; // speech strip, one line of text high
    public const int RESCOM_SEB_MAX = 8; // "MAX"
    public const int RESCOM_SEB_SCROLL_ARROW = 11; // page arrows
    public const int RESCOM_SEB_PUSH_BLINK = 13; // "tap to go on"
    public const int RESCOM_SEB_NUM_RED = 14; // digits: negative, too little
    public const int RESCOM_SEB_NUM_YELLOW_2 = 15; // digits: normal
    public const int RESCOM_SEB_NUM_BLUE = 16; // digits: gain, raised, owned
    public const int RESCOM_SEB_NUM_MINI = 18; // narrow digits
    public const int RESCOM_SEB_RESEARCH_POINT_ICON = 22; // research point; medal
    public const int RESCOM_SEB_NUM_MINI_GREEN = 23; // mini digits, positive; count of dirty bowls
    public const int RESCOM_SEB_NUM_MINI_RED = 24; // mini digits, negative
    public const int RESCOM_SEB_NUM_CLOCK = 26; // clock digits
    public const int RESCOM_SEB_CHANGE_CURSOR = 27; // "move" mark over a map cell
    public const int RESCOM_SEB_EXCHANGE = 41; // over equipment that is about to be exchanged
    public const int RESCOM_SEB_FEELING_ICON = 42; // feelings over a head
    public const int RESCOM_SEB_NUM_STOCK = 47; // small digits on orange: stock, rank plates
    public const int RESCOM_SEB_SHORTCUT_ICON = 51; // round shortcut icons
    public const int RESCOM_SEB_ROLL_MONEY = 53; // coin, rolling
    public const int RESCOM_SEB_SEASON = 55; // spring, summer, autumn, winter
    public const int RESCOM_SEB_NUM_MINI_WHITE = 59; // small white digits
    public const int RESCOM_SEB_NUM_EXP = 61; // digits: experience gained, over guests
    public const int RESCOM_SEB_ITEM_ICON = 63; // item icons
    public const int RESCOM_SEB_NUM_ITEM_TIME = 64; // digits: running items, festival clock
    public const int RESCOM_SEB_TEN = 67; // units: 点, 位, 杯, shots, wishes
    public const int RESCOM_SEB_TROPHY_ICON = 71; // trophy icons, a row side by side
    public const int RESCOM_SEB_HEARTS = 73; // over a delighted guest
    public const int RESCOM_SEB_NUM_RISE = 75; // digits: rising value
    public const int RESCOM_SEB_NUM_FALL = 76; // digits: falling value
    public const int RESCOM_SEB_UP_DOWN = 77; // arrow 0 up, 1 down
    public const int RESCOM_SEB_MAX_MINI = 87; // small "MAX" in place of a level
    public const int RESCOM_SEB_COMPATI_FONT = 89; // word "相性" (combination)
    public const int RESCOM_SEB_NUM_CLOCK_BLUE = 92; // clock digits in blue
    public const int RESCOM_SEB_BONUS_WEEKLY = 98; // weekly-bonus badge
    public const int RESCOM_SEB_SCROLL_THUMB = 107; // knob of a scroll bar
    public const int RESCOM_SEB_SCROLL_THUMB_TOUCH = 108; // the same while it is touched
    public const int RESCOM_SEB_FINISH_SKILL_ICON = 110; // finishing-skill icons, a row of 11
    public const int RESCOM_SEB_EVENT_SKILL_ICON = 111; // event-skill icons, a row of 11
    public const int RESCOM_SEB_BUILD_ICON_MINI = 115; // frame 2: building before a reward's name
    public const int RESCOM_SEB_COCO_TOUCH = 117; // "touch here"
    public const int RESCOM_SEB_RARE_STAR = 120; // rarity stars
    public const int RESCOM_SEB_SYSTEM_BALLOON = 135; // speech balloon in pieces
    public const int RESCOM_SEB_BUILD_TYPE_ICON = 136; // plants, sound, water, elegance, sport, fun, advertising, rest
    public const int RESCOM_SEB_ICONS_12 = 150; // the small pictures beside words, in four sizes
    public const int RESCOM_SEB_ICONS_14 = 151;
    public const int RESCOM_SEB_ICONS_16 = 152;
    public const int RESCOM_SEB_ICONS_20 = 153;
    public const int RESCOM_SEB_PAD_BUTTONS = 154; // controller: lower, right, upper, left button in three kinds; L, R, ZL, ZR, menu, plus, stick
    public const int RESCOM_SEB_GAMEPAD = 155; // a controller without its four round buttons

    // the cells of RESCOM_SEB_SHORTCUT_ICON
    public const int SHORTCUT_BATTLE = 16; // challenge a rival shop

    // window: windows, buttons, icons and figures of the screens
    public const int RESWINDOW_SEB_SOUP_MATERIAL_BASE = 30; // slot of an icon
    public const int RESWINDOW_SEB_SOUP_MATERIAL_ICON = 31; // soup materials
    public const int RESWINDOW_SEB_SOUP_STATE_ICON = 33; // icons of the same
    public const int RESWINDOW_SEB_NOODLES_EXPLAIN = 47; // explain ticker
    public const int RESWINDOW_SEB_NOODLES_TYPE_ICON = 53; // flour, brine, thickness, shape
    public const int RESWINDOW_SEB_BRINE = 59; // brine bottles: straight, light wave, curly, strong wave
    public const int RESWINDOW_SEB_FLOUR = 62; // bowl heaped with flour
    public const int RESWINDOW_SEB_RARE_STAR = 64; // small star
    public const int RESWINDOW_SEB_COMPLETE = 87; // "complete!" title, gets a shine
    public const int RESWINDOW_SEB_RA_MEN_STATE_ICON = 93; // icons of the same
    public const int RESWINDOW_SEB_TOPPING_BASE = 100; // slot of a topping: 0 normal, 1 focused
    public const int RESWINDOW_SEB_DR_RAMEN_WAIT = 102; // ramen doctor
    public const int RESWINDOW_SEB_DR_RAMEN_HAPPY = 104; // ramen doctor, delighted
    public const int RESWINDOW_SEB_BUILD_STORE_CHIP = 106; // cell of a shop plan
    public const int RESWINDOW_SEB_BUILD_STORE_INFO_ICON = 107; // clerks, seats, equipment
    public const int RESWINDOW_SEB_CLERK_STATUS_ICON = 110; // cooking, service and speed, 9 wide
    public const int RESWINDOW_SEB_CUSTOMER_ICON = 121; // budget, eating speed, patience
    public const int RESWINDOW_SEB_INVESTMENT_ICON = 128; // kinds of investments: customers, staff, shop, noodles, soup, topping ...
    public const int RESWINDOW_SEB_TOPPING_ICON = 137; // toppings
    public const int RESWINDOW_SEB_MOVE_SHOP_TRACK = 138; // lorry moving house
    public const int RESWINDOW_SEB_MOVE_SHOP_BACK = 139; // tile that covers the screen in a wave; both numbers list one file
    public const int RESWINDOW_SEB_TALK_CHAIRAMAN = 140; // speaker: chairman of the ramen association
    public const int RESWINDOW_SEB_RIVAL_SITE = 151; // wrapped site of a rival, one cell as the cloth goes up: plain, under a ribbon, under the other, under both
    public const int RESWINDOW_SEB_RIVAL_CLERK = 152; // rival owner's portrait, facing left and right
    public const int RESWINDOW_SEB_RIVAL_INFO_SET = 155; // popularity, charisma
    public const int RESWINDOW_SEB_DIFFICULTY = 165; // difficulty of a rally: 0 big, 1 small
    public const int RESWINDOW_SEB_RIVAL_CLERK_R = 167; // the rival owner looking right
    public const int RESWINDOW_SEB_LV2 = 189; // small level plate
    public const int RESWINDOW_SEB_REGULAR_STAR = 196; // regular customer
    public const int RESWINDOW_SEB_RALLY_VENUE = 206; // contest hall
    public const int RESWINDOW_SEB_CROSS_MAN = 207; // cheering man (loop)
    public const int RESWINDOW_SEB_FIND_REVIEW = 214; // critics, grow up from below
    public const int RESWINDOW_SEB_INSTANT_ICON = 215; // ready-made, large: 0 noodles, 1 soup
    public const int RESWINDOW_SEB_CLOCK_MINI_ICON = 236; // small clock on timed items
    public const int RESWINDOW_SEB_RAMEN_SKILL_ICON = 237; // ramen skills
    public const int RESWINDOW_SEB_BUILD_TRACK = 244; // builders' lorry
    public const int RESWINDOW_SEB_TALK_EX_CHAR = 250; // mascots
    public const int RESWINDOW_SEB_SUGOROKU_ERR_TIRE = 260; // off-road, sea, sand, snow
    public const int RESWINDOW_SEB_SUGOROKU_CARD_ICON = 264; // cards by kind
    public const int RESWINDOW_SEB_CARD_BASE = 266; // ground of a card
    public const int RESWINDOW_SEB_FES_FIND = 270; // festival found
    public const int RESWINDOW_SEB_SUGOROKU_FIND = 271; // board game found
    public const int RESWINDOW_SEB_YURU_DANCE_1 = 283; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_YURU_DANCE_1_U = 284; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_YURU_DANCE_2 = 285; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_YURU_DANCE_2_U = 286; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_YURU_DANCE_3 = 287; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_YURU_DANCE_3_U = 288; // 1, 2, 3 mascots dancing on a stage, _U mirrored
    public const int RESWINDOW_SEB_TALK_RAVLO = 299; // second promotion guest
    public const int RESWINDOW_SEB_SUGOROKU_CAR_ICON = 338; // body, engine, tank, tyres
    public const int RESWINDOW_SEB_SUGOROKU_ERR_BODY = 340; // magma, whirlpool, tornado
    public const int RESWINDOW_SEB_MOVING_DAY = 342; // a shop on a truck, 183 by 112
    public const int RESWINDOW_SEB_REGION_TOWN = 343; // the regions as towns in bowls, 140 by 84
    public const int RESWINDOW_SEB_REGION_LIGHT = 344; // the sky over each region, 24 by 38
    public const int RESWINDOW_SEB_PREFECTURE = 345; // the street of each prefecture, 62 by 42
    public const int RESWINDOW_CORNERS = 346; // what is seen at the foot of a short list, 214 wide; its uppermost row goes on above
    public const int RESWINDOW_CRESTS = 347; // on the noren between two kitchens: noodles, soup, ramen, toppings; 156 wide, held by their middle
    public const int RESWINDOW_OUTLOOK = 348; // the window over a counter: morning, day, evening, night; the same in rain and in snow
    public const int RESWINDOW_WAVES = 349; // dyed cloth, 160 square, to be laid side by side

    // game: the main screen and its map
    public const int RESGAME_SEB_DESTRUCT = 0; // removal cursor and tool
    public const int RESGAME_SEB_BUILD = 1; // construction site of one cell
    public const int RESGAME_SEB_SELECT = 3; // cell cursor
    public const int RESGAME_SEB_TOUCH_ARROW = 4; // arrows round the cell being dragged
    public const int RESGAME_SEB_TOUCH_SCR_ARW = 5; // edge-scroll arrow
    public const int RESGAME_SEB_TOUCH_SCR_BAR = 6; // bar
    public const int RESGAME_SEB_OPERATOR = 8; // speaker: operator of the player's chain
    public const int RESGAME_SEB_AREA_CURSOR = 10; // marked cell (effect area, road)
    public const int RESGAME_SEB_EMPTY_EQUIP = 15; // empty place for equipment
    public const int RESGAME_SEB_MEAL_TICKET = 17; // meal ticket; order colours
    public const int RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM = 19; // town box
    public const int RESGAME_SEB_INTEREST = 21; // interest in a shop: layers 0 to 3
    public const int RESGAME_SEB_EAT_END_GAUGE = 25; // meter over a customer, clerk's strength
    public const int RESGAME_SEB_CUSTOMER_LV_UP = 26; // over a guest who gains a level
    public const int RESGAME_SEB_CASKET = 29; // casket: frame 2 × grade closed, + 1 open
    public const int RESGAME_SEB_GET_MONEY = 30; // pieces of money: small, middle, large
    public const int RESGAME_SEB_GET_EXP = 31; // pieces of money; of experience
    public const int RESGAME_SEB_STORE_ICON = 35; // 0 head shop, 1 rival, 2 branch with room for its number, 3 super rival
    public const int RESGAME_SEB_AURA = 37; // aura at the feet
    public const int RESGAME_SEB_POPULAR_GAUGE = 39; // popularity above a shop
    public const int RESGAME_SEB_PARAM_UP = 40; // sparkle on a changed cell
    public const int RESGAME_SEB_EFFECT_BALLOON = 41; // ground of labels and skill names
    public const int RESGAME_SEB_BUILD_WAIT_FLOOR_CURSOR = 46; // cell where queue floor may go
    public const int RESGAME_SEB_FEVER_GAUGE = 50; // fever above a shop
    public const int RESGAME_SEB_ORDER_BOWL = 53; // bowl by the order's colour
    public const int RESGAME_SEB_FEVER = 54; // shop in fever
    public const int RESGAME_SEB_REGION_STATE_ICON = 55; // 0 vibrancy, 1 appetite
    public const int RESGAME_SEB_TRANSFER_BALLOON = 56; // "time to move"
    public const int RESGAME_SEB_GIFT_BOX = 63; // gift, rare gift
    public const int RESGAME_SEB_GIFT_RARE_BOX = 64; // gift, rare gift
    public const int RESGAME_SEB_CHIP_BASE = 66; // edge of the map board
    public const int RESGAME_SEB_GRADE_RANK_OK = 69; // "grade exam open"
    public const int RESGAME_SEB_MAIN_BACK = 70; // background of maps and board
    public const int RESGAME_SEB_VACANT_LOT = 79; // free friend plot
    public const int RESGAME_SEB_FRIEND_SIGNBOARD = 80; // signboard
    public const int RESGAME_SEB_FRIEND_REQUEST = 86; // friend request
    public const int RESGAME_SEB_STORE_FRIEND_ICON = 90; // friend's shop
    public const int RESGAME_SEB_BUILD_OK = 93; // cell where something may stand: stitches
    public const int RESGAME_SEB_TRESURE_BOX_2 = 94; // small chest, level 0-2
    public const int RESGAME_SEB_BUILD_HERE = 97; // cell over which something hangs; frame 1: it can't stand there, or something does
    public const int RESGAME_SEB_LOW_WALL = 98; // back wall of a shop while something is built: 0 at the right, 1 at the left
    public const int RESGAME_SEB_HOME_GROUND = 99; // what guests bring along, as RESFRIEND_HOME: whole, then ever less
    public const int RESGAME_SEB_DOOR_FLAG = 100; // beside the door of a shop that is open
    public const int RESGAME_SEB_DOOR_FLAG_ROLLED = 101; // the same while it is closed
    public const int RESGAME_SEB_NOODLE_TRUCK = 102; // brings noodles in the morning
    public const int RESGAME_SEB_CARPET = 103; // a rival's, by quarters of a cell
    public const int RESGAME_SEB_CARPET_ROLL = 104; // what of it isn't rolled out yet
    public const int RESGAME_SEB_GUEST_TRUCK = 105; // brings a guest's shop: two frames loaded, two empty
    public const int RESGAME_SEB_SNOWMAN = 106; // beside a guest from the snow: ten sizes with their nose, ten without
    public const int RESGAME_SEB_SNOWMAN_LEAVES = 107; // he tips his headband; the guest's card, in what is left of him and alone
    public const int RESGAME_SEB_POSTAGE = 109; // a stamp with its postmark
    public const int RESGAME_SEB_NEW_GROUND = 110; // on unused ground: bamboo, ropes to the lower right and left, sand, board, planks, barrow

    // effect: what plays once
    public const int RESEFFECT_SEB_EXPLOSION = 0; // small explosion
    public const int RESEFFECT_SEB_NO_EFFECT = 3; // puff over a value that stays
    public const int RESEFFECT_SEB_DESTRUCT_SMOKE = 4; // puff that clears one cell; analysis failed
    public const int RESEFFECT_SEB_GET_EFFECT = 5; // sparkle of a gain; also backwards and doubled
    public const int RESEFFECT_SEB_SMELL = 8; // smell of bowls around a waiting guest
    public const int RESEFFECT_SEB_SOUP_SPLASH = 10; // splash, with sound cue in frame 0
    public const int RESEFFECT_SEB_PARAM_UP = 15; // a clerk's value rises
    public const int RESEFFECT_SEB_PARAM_UP_TRIPLE = 16; // it rises by three steps; winner, command used, good analysis
    public const int RESEFFECT_SEB_RIVAL_COMES = 17; // arrival of a rival
    public const int RESEFFECT_SEB_RIVAL_CAME = 18; // its end; the last frame stays
    public const int RESEFFECT_SEB_EXPLOSION_GOLD = 20; // small explosion in gold
    public const int RESEFFECT_SEB_TRIUMPH = 22; // great analysis, rally command
    public const int RESEFFECT_SEB_HEART = 26; // over a guest who likes the bowl
    public const int RESEFFECT_SEB_HEARTS = 27; // the same for a good bowl
    public const int RESEFFECT_SEB_MANY_HEARTS = 28; // the same for a great one
    public const int RESEFFECT_SEB_DUST = 29; // round what lands on a cell

    // clerk and body: people
    public const int RESCLERK_SEB_CAPPED_HEAD = 0; // heads with caps; frame = 4 × face + direction
    public const int RESCLERK_SEB_WALK_UP = 1; // walking; the directions stand in a row, up, right, down, left, here as everywhere
    public const int RESCLERK_SEB_WAIT_UP = 5; // waiting
    public const int RESCLERK_SEB_TICKET_GET_UP = 9; // taking an empty bowl off the table
    public const int RESCLERK_SEB_DROP_NOODLES_UP = 13; // putting noodles into the boiler: direction 0
    public const int RESCLERK_SEB_DROP_NOODLES_LEFT = 14; // others
    public const int RESCLERK_SEB_DRAW_THE_SOUP_UP = 15; // drawing soup, the same
    public const int RESCLERK_SEB_DRAW_THE_SOUP_LEFT = 16; // drawing soup, the same
    public const int RESCLERK_SEB_CARRY_SOUP_UP = 17; // walking with soup
    public const int RESCLERK_SEB_HOT_WATER_LIMIT_0 = 29; // draining noodles: a man
    public const int RESCLERK_SEB_CARRY_NOODLE_0_UP = 31; // walking with drained noodles: a man
    public const int RESCLERK_SEB_PUT_THE_NOODLE_0_UP = 39; // putting noodles into bowls: a man
    public const int RESCLERK_SEB_SETOUT_FINISH_UP = 47; // laying toppings
    public const int RESCLERK_SEB_CARRY_RAMEN_UP = 51; // walking with a tray
    public const int RESCLERK_SEB_TRAY_UP = 55; // tray of one to six bowls
    public const int RESCLERK_SEB_PUT_THE_RAMEN_UP = 59; // lifting bowls off the worktop
    public const int RESCLERK_SEB_PASS_THE_RAMEN_UP = 63; // serving a bowl
    public const int RESCLERK_SEB_POUR_THE_SOUP_2_UP = 67; // pouring soup into bowls
    public const int RESCLERK_SEB_CREATE_SOUP_UP = 71; // stirring the pot: direction 0
    public const int RESCLERK_SEB_CREATE_SOUP_LEFT = 72; // others
    public const int RESCLERK_SEB_SLEEP_STAND = 73; // asleep on the spot
    public const int RESCLERK_SEB_SLEEP_ZZZ = 78; // "zzz" over 73-77
    public const int RESCLERK_SEB_WASH_HAND_RIGHT = 79; // washing a bowl: worktop facing 2
    public const int RESCLERK_SEB_WASH_HAND_LEFT = 80; // others
    public const int RESCLERK_SEB_ORDER_UP = 92; // writing the order
    public const int RESCLERK_SEB_BOW_UP = 96; // bowing
    public const int RESCLERK_SEB_CARRY_SIDE_MENU_UP = 100; // walking with side dishes or drinks
    public const int RESCLERK_SEB_SIDE_TRAY_UP = 104; // tray of one to six side dishes
    public const int RESCLERK_SEB_PASS_THE_DRINK_UP = 108; // serving a drink
    public const int RESCLERK_SEB_COOK_SIDE_MENU_RIGHT = 112; // cooking a side dish: station facing 2
    public const int RESCLERK_SEB_COOK_SIDE_MENU_LEFT = 113; // others
    public const int RESCLERK_SEB_PUT_THE_FOOD_RIGHT = 114; // taking a side dish: the same
    public const int RESCLERK_SEB_PUT_THE_FOOD_LEFT = 115; // taking a side dish: the same
    public const int RESCLERK_SEB_PASS_THE_FOOD_UP = 116; // serving a side dish
    public const int RESCLERK_SEB_BROOM_UP = 120; // sweeping at night
    public const int RESCLERK_SEB_BRUSH_UP = 124; // scrubbing the kitchen at night
    public const int RESBODY_SEB_WALK_UP = 0; // walking
    public const int RESBODY_SEB_ELDER_WALK_UP = 4; // walking, elderly
    public const int RESBODY_SEB_SIT_UP = 8; // seated and waiting
    public const int RESBODY_SEB_WAIT_DOWN = 20; // waiting, front view; avatars
    public const int RESBODY_SEB_TAKE_BOWL_UP = 22; // taking up the bowl
    public const int RESBODY_SEB_EAT_UP = 26; // eating
    public const int RESBODY_SEB_REACT_UP = 30; // reaction to the bowl; its last frame is the happy face
    public const int RESBODY_SEB_EAT_2_UP = 34; // eating with another mouth
    public const int RESBODY_SEB_HAPPY_UP = 38; // delighted
    public const int RESBODY_SEB_IDLE_UP = 42; // waiting while looking around
    public const int RESBODY_SEB_DOZE_UP = 46; // waiting with closed eyes
    public const int RESBODY_SEB_DOZE_LOOK_UP = 54; // looking around from that
    public const int RESBODY_SEB_SIT_LOOK_UP = 58; // looking around while seated
    public const int RESBODY_SEB_ORDER_UP = 67; // ordering
    public const int RESBODY_SEB_DRINK_UP = 71; // drinking
    public const int RESBODY_SEB_DRINK_END_UP = 75; // finishing the drink
    public const int RESBODY_SEB_FOOD_UP = 79; // eating a side dish
    public const int RESBODY_SEB_FOOD_END_UP = 83; // finishing it
    public const int RESBODY_SEB_VISIT = 87; // using buildings, in pairs: mirrored, normal
    public const int RESCLERK_IMG_CAP = 200; // caps by worker type and rank
    public const int RESCLERK_IMG_TOOL = 201; // ladle, bowl and the other things in a clerk's hands, in the order of their parts
    public const int RESBODY_IMG_EXTRA = 200; // chopsticks, lifted noodles, gleam, note
    public const int RESHEAD_SEB_PLACE = 0; // where a head is, by direction

    // store_parts: the parts of a shop
    public const int SEB_ENTRANCE = 0; // entrance
    public const int SEB_FLOOR = 1; // floor, kitchen floor
    public const int SEB_TICKET_MACHINE = 2; // ticket machine
    public const int SEB_WAIT_FLOOR = 3; // queue floor
    public const int SEB_WALL = 4; // walls
    public const int SEB_CHAIR = 5; // chair at a counter
    public const int SEB_COUNTER = 6; // counter with seats
    public const int SEB_COUNTER_ONLY = 7; // 6 without seats
    public const int SEB_TABLE = 8; // table with seats
    public const int SEB_TABLE_BIG = 9; // big table, two cells
    public const int SEB_CHAIR_TABLE = 10; // chair with back
    public const int SEB_TABLE_ONLY = 12; // 8 without seats
    public const int SEB_TABLE_BIG_ONLY = 13; // 9 without seats; also the sofa
    public const int SEB_WREATHS = 18; // beside the doors of rivals
    public const int SEB_HEAD_SHOP = 19; // lanterns on the head shop's two walls, and its mark
    public const int SEB_RIVAL_HOUSE = 20; // rivals' houses, by the rows of their table

    // store_equip: what stands on kitchen equipment; the equipment itself is numbered by its table
    public const int RESSTORE_EQUIP_SEB_POT = 0; // pots: normal, low, tall
    public const int RESSTORE_EQUIP_SEB_BASKET = 3; // boiler basket: 0-1 boiling, 1-3 boiled
    public const int RESSTORE_EQUIP_SEB_BOWL = 4; // bowl on a worktop
    public const int RESSTORE_EQUIP_IMG_POT_LOW = 51;
    public const int RESSTORE_EQUIP_IMG_POT_TALL = 52;

    // chip and season: what no table numbers on the maps
    public const int RESCHIP_SEB_FLOOR = 0; // plain floor, also under cells without one
    public const int RESSEASON_SEB_WALL = 0; // town walls: up, right, down, left, corners
    public const int RESSEASON_SEB_WALL_LOW = 5; // the same, low
    public const int RESSEASON_SEB_LANDMARK = 46; // what fills the upper edge of a street
    public const int RESSEASON_SEB_LANDMARK_LIFE = 47; // what moves and shines on it
    public const int RESSEASON_SEB_POSTCARD = 48; // the street, 132 by 78
    public const int RESSEASON_SEB_TOWN_POSTCARD = 49; // the player's own town
    public const int RESSEASON_SEB_MEADOW = 100; // lawn of four cells by four

    // bowl, noodles, soup_material, side_menu and cook
    public const int RESBOWL_SEB_RAMEN = 0; // ramen
    public const int RESBOWL_SEB_RAMEN_SOUP = 1; // its soup: clear, red, brown, white
    public const int RESBOWL_SEB_RAMEN_NOODLES = 2; // its noodles, by thickness
    public const int RESBOWL_SEB_MINI_BOWL = 3; // bowl in a hand and on the worktop
    public const int RESBOWL_SEB_TABLE_BOWL = 5; // bowl on the table, empty to full
    public const int RESBOWL_SEB_OIL_BOWL = 6; // oil noodles
    public const int RESBOWL_SEB_TUKE_BOWL = 7; // dipping noodles
    public const int RESBOWL_SEB_HIYASHI_BOWL = 8; // chilled noodles
    public const int RESBOWL_SEB_OIL_NOODLES = 9;
    public const int RESBOWL_SEB_TUKE_NOODLES = 10;
    public const int RESBOWL_SEB_TUKE_SOUP = 11;
    public const int RESBOWL_SEB_HIYASHI_NOODLES = 12;
    public const int RESBOWL_SEB_HIYASHI_SOUP = 13;
    public const int RESBOWL_IMG_SHADOW = 204;
    public const int RESBOWL_IMG_CUP_SHADOW = 205;
    public const int RESBOWL_IMG_ICE = 206; // on chilled noodles
    public const int RESNOODLES_SEB_PLACE = 0; // place and size of all noodles
    public const int RESSOUP_MATERIAL_SEB_PLACE = 0; // place and size of all materials
    public const int RESSIDE_MENU_SEB_DRINK = 0; // drink as it is served, by direction
    public const int RESSIDE_MENU_SEB_DRINK_ICON = 1; // drinks
    public const int RESSIDE_MENU_SEB_FOOD_ICON = 2; // dishes

    // event: scenes, investments, the waiting room of an event's clerks
    public const int RESEVENT_SEB_BACK = 0; // scene
    public const int RESINVEST_BACK = 0; // street
    public const int RESINVEST_BAG_POS = 2; // places of the bags on the truck, never drawn
    public const int RESINVEST_CAR = 3; // delivery truck
    public const int RESINVEST_HISYO_SHAKE = 4; // secretary waving
    public const int RESINVEST_HISYO_THROW = 5; // secretary throwing

    // title and load.dat
    public const int RESTITLE_SKY = 0; // a frame a season
    public const int RESTITLE_BACK = 1; // houses far away
    public const int RESTITLE_COUNTER = 2; // a frame a season
    public const int RESTITLE_PEOPLE = 3; // those who live there
    public const int RESTITLE_STEAM = 4;
    public const int RESTITLE_NOREN = 5; // cloth, slides down
    public const int RESTITLE_LOGO = 6; // letters on the cloth
    public const int RESTITLE_BIRD = 7;
    public const int RESTITLE_TOWN_BOWL = 8; // a frame a region
    public const int RESTITLE_HOUSES = 9; // the town in the bowl, a frame a season

    // the same in a wide window; all places count from the bowl's upper left corner
    public const int RESTITLE_CLOUDS = 10; // white banks, a frame each, which repeat
    public const int RESTITLE_FAR_TOWN = 11; // white, repeats
    public const int RESTITLE_SUN = 12; // an egg; by night a slice of naruto
    public const int RESTITLE_BOWL = 13; // a frame a region
    public const int RESTITLE_BUILDINGS = 14; // a layer each: wheel, hut, house, tree, gate, shop, two trees, spoon; four turns of the wheel for each season
    public const int RESTITLE_GUESTS = 15;
    public const int RESTITLE_VISITORS = 16; // eight people, two steps each
    public const int RESTITLE_CHOPSTICKS = 17;
    public const int RESTITLE_BALLOON = 18;
    public const int RESTITLE_CURTAIN = 19;
    public const int RESTITLE_CAT = 20; // asleep, breathing in, one eye open, awake
    public const int RESTITLE_CURL = 21; // a curl of steam in eight frames
    public const int RESTITLE_LANDMARK = 22; // what stands in the soup, a frame a region
    public const int RESLOAD_BACK = 0; // background
    public const int RESLOAD_COMPANY = 1; // our logo
    public const int RESLOAD_DRINK = 2; // seated guest drinking
    public const int RESLOAD_EAT = 3; // seated guest eating
    public const int RESLOAD_GAUGE = 4; // progress
    public const int RESLOAD_SEAT = 5; // counter

    // system.dat: the soft keys, and what can be touched beside pictures
    public const int RESSYSTEM_BAND = 1; // ground of the keys
    public const int RESSYSTEM_PLUS = 2; // 0 at rest, 1 touched; its middle at the origin
    public const int RESSYSTEM_MINUS = 3; // the same
    public const int RESSYSTEM_KNOB = 4; // knob of a track bar
    public const int RESSYSTEM_ARROW = 5; // left, up, right and down, each at rest and held
    public const int RESSYSTEM_SELECT = 6; // the key between them; 0 at rest, 1 held
    public const int RESSYSTEM_SWITCH = 7; // 0 shows the arrow keys, 1 hides them

    // entry: the table at which a bowl is entered for an event
    public const int RESENTRY_CLOUDS_FAR = 0; // clouds, 320 wide, to be laid end to end
    public const int RESENTRY_CLOUDS_NEAR = 1;
    public const int RESENTRY_LETTER = 2; // letters of curtains: 0 to 2 judges, 3 festival, 4 journey
    public const int RESENTRY_MARK = 3; // the shop's mark
    public const int RESENTRY_MAT = 4; // a small bowl on a mat
    public const int RESENTRY_SHADE = 5; // shade of the big bowl
    public const int RESENTRY_STEAM = 6; // plumes over the big bowl
    public const int RESENTRY_STAR = 7; // a chance: 0 missed, 1 there
    public const int RESENTRY_STAR_SMALL = 8; // who counts most
    public const int RESENTRY_PIN = 9; // what is wished: 0 over a gauge, 1 beside words
    public const int RESENTRY_ZZZ = 10; // bored
    public const int RESENTRY_SOUP = 11; // what somebody loves: soups, each first without colours
    public const int RESENTRY_NOODLES = 12; // the same for noodles: five thicknesses of each shape
    public const int RESENTRY_TURNTABLE = 14; // a thick slice of naruto, on which the owner is shown
    public const int RESENTRY_SHOP = 15; // the door of the owner's shop in the colours of each region, 284 wide
    public const int RESENTRY_HEAD = 100; // large dolls: their heads, with four faces each,
    public const int RESENTRY_BODY = 200; // guests' bodies,
    public const int RESENTRY_UNIFORM = 300; // and clerks', all in the order of the small ones'

    // ending: the morning on which a region is won, 640 wide
    public const int RESENDING_SKY = 0; // banks of clouds
    public const int RESENDING_SUN = 1; // rises behind the land
    public const int RESENDING_LAND = 2; // mountains, houses, and the road to the horizon at (206, 214)
    public const int RESENDING_GATE = 3; // posts, rod and lanterns
    public const int RESENDING_CURTAIN = 4; // three strips, 336 wide: 0 hangs still, then the wind
    public const int RESENDING_SMALL_CURTAIN = 5; // the same, 198 wide
    public const int RESENDING_SHEET = 6; // what guests hold up
    public const int RESENDING_PEOPLE = 7; // who helped or lost, with the guide at the end
    public const int RESENDING_SHADOW = 8; // on the road where the player stands
    public const int RESENDING_CAT = 9;
    public const int RESENDING_PETAL = 10; // a near one and two far ones
    public const int RESENDING_HEAD = 100; // the player from behind, in the order of the guests' heads
    public const int RESENDING_BODY = 200; // and bodies
    // staff: the house of the clerks and the rooms of their masters
    public const int RESSTAFF_WINDOW = 0; // round window with a cherry branch, open for what is outside; one frame a season, its middle at the origin
    public const int RESSTAFF_TABLE = 1; // low table with a sleeping cat, and the same in winter; its foot at the origin
    public const int RESSTAFF_CUSHION = 2; // a free place, its middle at the origin
    public const int RESSTAFF_STRIP = 3; // what the kitchen cooks: four strips for the wall
    public const int RESSTAFF_STREET = 4; // sky and houses in the haze, 403 wide, to be laid end to end
    public const int RESSTAFF_NOTICE = 5; // "help wanted", its foot at the origin
    public const int RESSTAFF_TREE = 6; // cherry tree of the season's colour, its foot at the origin
    public const int RESSTAFF_GLOW = 7; // light behind a head: 0 small, 1 large
    public const int RESSTAFF_SHADE = 8; // below feet: 0 small, 1 large
    public const int RESSTAFF_ROOM = 9; // a room for each master, 400 wide
    public const int RESSTAFF_MASTER = 10; // the masters, breathing: two frames each
    public const int RESSTAFF_STONE = 11; // on the way of a pupil: 0 ahead, 1 reached
    public const int RESSTAFF_STAR = 12; // what a level brings: 0 nothing, 1 something
    public const int RESSTAFF_HEAD = 100; // dolls half as large again as those of the entry,
    public const int RESSTAFF_UNIFORM = 300; // in the same order

    // rival: owners of rival shops
    public const int RESRIVAL_WREATH = 0; // wreaths of flowers for an opening
    public const int RESRIVAL_HALL = 1; // the owners' rooms
    public const int RESRIVAL_TABLE = 2; // what the bowl stands on
    public const int RESRIVAL_BOWL = 3; // three bowls of each owner
    public const int RESRIVAL_HEAD = 4; // a guest: 0 goes there, 1 doesn't
    public const int RESRIVAL_OWNER = 10; // large dolls of the owners, who speak

    // friend: the street in which all friends are neighbours
    public const int RESFRIEND_TERRACE = 0; // 78 by 138; for each season five places below the sky, then five behind a hedge
    public const int RESFRIEND_HOUSE = 1; // eight looks, each lit, dark and shut
    public const int RESFRIEND_FRONT = 2; // of each look: curtain and counter, the counter alone
    public const int RESFRIEND_BOWL = 3; // a small bowl for each look
    public const int RESFRIEND_CART = 4; // of somebody who has just come
    public const int RESFRIEND_PLOT = 5; // free plots: with a cat, without; the same in winter
    public const int RESFRIEND_LANTERN = 6;
    public const int RESFRIEND_STEAM = 7;
    public const int RESFRIEND_HOME = 8; // 220 by 104: snow, blossoms, red leaves, hot springs, the southern sea
    public const int RESFRIEND_HEAD = 100; // large dolls in the order of the guests', with four faces each,
    public const int RESFRIEND_BODY = 200; // and their bodies

    // dojo: where food gets stronger
    public const int RESDOJO_SIGN = 0; // its name over the door
    public const int RESDOJO_BAY = 1; // 195 by 138: 0 at rest, 1 chosen
    public const int RESDOJO_FRAME = 2; // of an abacus
    public const int RESDOJO_BEAD = 3; // a bead for each belt, one that is still to do, one that is closed
    public const int RESDOJO_BELT = 4; // white, yellow, green, blue, black
    public const int RESDOJO_TRAINER = 5; // the trainer in his window
    public const int RESDOJO_PUPIL = 10; // egg, leek, naruto and cabbage: for each belt at rest and straining

    // kitchen: the bowl, the pot and the noodle machine from near
    public const int RESKITCHEN_LANTERN = 0; // a lantern in its light, on planks of 20
    public const int RESKITCHEN_CAT_ASLEEP = 2; // breathing
    public const int RESKITCHEN_CAT = 3; // watching; with a paw up
    public const int RESKITCHEN_STEAM = 4; // a high plume
    public const int RESKITCHEN_KNOT = 5; // marks a pair
    public const int RESKITCHEN_MATCH = 6; // soup and noodles: unknown, then 0 to 3 knots
    public const int RESKITCHEN_BOW = 7; // ties them together
    public const int RESKITCHEN_SPARK = 8; // small to large
    public const int RESKITCHEN_HAND = 9; // on the ledge
    public const int RESKITCHEN_CHOPSTICKS = 10; // behind and before what they hold
    public const int RESKITCHEN_MAT = 11; // with the shadow of the bowl
    public const int RESKITCHEN_BOWL = 12; // the great bowl, 300 wide, by its colour
    public const int RESKITCHEN_SOUP = 13; // in it, by colour
    public const int RESKITCHEN_NOODLES = 14; // in soup: five thicknesses of each shape
    public const int RESKITCHEN_NOODLES_DRY = 15; // the same without soup
    public const int RESKITCHEN_TOPPINGS = 16; // large, in the order of their pictures
    public const int RESKITCHEN_INGREDIENTS = 17; // the same for what goes into the pot
    public const int RESKITCHEN_POT = 18; // held at the middle of its rim
    public const int RESKITCHEN_POT_SOUP = 19; // by colour, then water
    public const int RESKITCHEN_FIRE = 20; // below the pot
    public const int RESKITCHEN_KNOB = 21; // off, on
    public const int RESKITCHEN_SPLASH = 22; // layers: back and front
    public const int RESKITCHEN_RIPPLE = 23; // round what floats, in the same colours
    public const int RESKITCHEN_MACHINE = 24; // the noodle machine; all its parts lie on the same picture
    public const int RESKITCHEN_WHEEL = 25; // turning
    public const int RESKITCHEN_DOUGH = 26; // three sizes, each in two turns
    public const int RESKITCHEN_CUTTER = 27; // sheet, comb
    public const int RESKITCHEN_CURTAIN = 28; // noodles by kind, each in two steps
    public const int RESKITCHEN_BOX = 29; // back, front
    public const int RESKITCHEN_HEAP = 30; // by kind
    public const int RESKITCHEN_LAMP = 31; // used, nothing, bonus, bonus and research, the light
    public const int RESKITCHEN_SACK = 32; // flour
    public const int RESKITCHEN_JUG = 33; // more and more tipped
    public const int RESKITCHEN_BRINE = 34; // by shape: standing, pouring
    public const int RESKITCHEN_SAMPLE = 35; // noodles on a card, by kind
    public const int RESKITCHEN_LADLE = 36; // by colour of the soup
    public const int RESKITCHEN_POURING = 37; // the same
    public const int RESKITCHEN_STRAINER = 38; // tipped
    public const int RESKITCHEN_SLIDING = 39; // noodles out of it, by kind
    public const int RESKITCHEN_MOUTHFUL = 40; // noodles between bowl and lips
    public const int RESKITCHEN_GIFT = 41; // wrapped
    public const int RESKITCHEN_EMPTY_BOWL = 42; // eaten up

    // news: who has something to tell, and where news are played
    public const int RESNEWS_SCENE = 0; // joy, sorrow, laboratory, stage, kitchen: two frames each, 226 by 92
    public const int RESNEWS_FELLOW = 1; // bowls with legs: glad, sad, two frames each
    public const int RESNEWS_OPERATOR = 2; // with all faces of large figures
    public const int RESNEWS_MASTHEAD = 3; // the newspaper's name, 24 by 92
    public const int RESNEWS_PHOTOGRAPH = 4; // one for each kind of article, 186 by 78; the first is the shop in its street
    public const int RESNEWS_ABACUS = 5; // 104 by 43, eight rods every 12 from 10 on
    public const int RESNEWS_BEAD = 6; // 9 by 5: at rest, counting
    public const int RESNEWS_WINDOW = 7; // two panes, 70 by 33, open for what is outside
    public const int RESNEWS_STORY = 8; // pictures of the months' stories, two for each, 186 by 78
    public const int RESNEWS_TIP = 9; // what each cooking tip is about, 66 by 50
    public const int RESNEWS_SPEAKER = 10; // those who speak: by their numbers in Talk,
    public const int RESNEWS_CHAPTER = 49; // what each chapter on how to play is about, 66 by 50
    public const int RESNEWS_INVESTOR = 50; // investors,
    public const int RESNEWS_MASTER = 60; // masters,
    public const int RESNEWS_RIVAL = 100; // and owners of rival shops, by their rows
    public const int RESNEWS_HEAD = 200; // the player beside the operator: with all faces,
    public const int RESNEWS_BODY = 300; // in the order of the guests' heads and bodies

    // ranks: the book of ranks, exams and trophies
    public const int RESRANKS_SEAL = 0; // 32 by 32 around the origin: a kind of trophy each, not earned, then earned
    public const int RESRANKS_GRADE = 1; // written with a brush, 38 by 42: the numbers one to ten, then "first", "kyu" and "dan"
    public const int RESRANKS_EXAMINERS = 2; // 214 by 58: waiting, eating, two frames each
    public const int RESRANKS_DESK = 3; // ink stone, brush, dish of red ink
    public const int RESRANKS_BLOCK = 4; // that presses seals, its lower edge at the origin

    // garage: the truck from near
    public const int RESGARAGE_ROOM = 0; // 640 by 360, with its middle in the middle
    public const int RESGARAGE_THINGS = 1; // before the truck, from the room's row 290 on
    public const int RESGARAGE_LAMP = 2; // its cord's end at the origin
    public const int RESGARAGE_STEAM = 3;
    public const int RESGARAGE_PART = 4; // by the numbers of the truck's parts, the ground under its middle at the origin
    public const int RESGARAGE_LIT_PART = 5; // the same with a light edge

    // guests and tasters: everybody at the counter, in two sizes
    public const int RESGUESTS_HEAD = 100; // with four faces each
    public const int RESGUESTS_BODY = 200;
    public const int RESGUESTS_UNIFORM = 300;
    public const int RESTASTERS_HEAD_BEHIND = 400; // the owner of a shop may be turned round
    public const int RESTASTERS_BODY_BEHIND = 500;

    // contest: the stage of the yearly contests, 640 wide, each from its own upper edge on
    public const int RESCONTEST_HALL = 0; // curtain and boards: 0 before the day, 1 in the light of the lamps
    public const int RESCONTEST_TITLE = 1; // staff, shops, guests
    public const int RESCONTEST_BENCH = 2; // of the judges
    public const int RESCONTEST_MARK = 3; // what they hold up, from 0 to 9
    public const int RESCONTEST_PODIUM = 4; // its middle on the boards at the origin
    public const int RESCONTEST_AUDIENCE = 5; // seen from behind: 0 sits, 1 jumps
    public const int RESCONTEST_OTHERS = 6; // who else takes part
    public const int RESCONTEST_GUEST = 100; // guests' bodies for the large heads of the staff

    // stall: where one buys by the crate
    public const int RESSTALL_AWNING = 0; // 36 wide, to be laid side by side: 0 leaf, 1 indigo
    public const int RESSTALL_SIGN = 1; // 0 the wholesaler's, 1 the grocer's, the middle at the origin
    public const int RESSTALL_WALL = 2; // planks, 16 wide, to be laid side by side
    public const int RESSTALL_SHELF = 3; // a shelf of jars
    public const int RESSTALL_KEEPER = 4; // the wholesaler, speaking, his feet at the origin
    public const int RESSTALL_CRATE = 5; // back and board: 0 at rest, 1 chosen
    public const int RESSTALL_CAT = 6; // not for sale
    public const int RESSTALL_NOODLES = 7; // in their box, five thicknesses of each shape
    public const int RESSTALL_CAN = 8; // of soup, by its kind
    public const int RESSTALL_LARGE_NOODLES = 9; // the same for a closer look
    public const int RESSTALL_LARGE_CAN = 10;
    public const int RESSTALL_BASKET = 11;
    public const int RESSTALL_GROCER = 13; // speaking, his feet at the origin
    public const int RESSTALL_FLOUR = 14; // a sack, its middle at the origin
    public const int RESSTALL_HALF_PRICE = 15; // a cloth that hangs from the awning
    public const int RESSTALL_LANTERN = 16; // with its light on the wall, the middle at the origin
    public const int RESSTALL_HALO = 17; // light behind the keeper, the middle at the origin
    public const int RESSTALL_DISH = 18; // the middle at the origin
    public const int RESSTALL_BRINE = 19; // bottles, by the shape that they give to noodles

    // room: what the player has, and what costs medals
    public const int RESROOM_ITEM = 0; // a sheet of the items, larger
    public const int RESROOM_OFFER = 1; // a sheet of the medal shop's goods, glowing
    public const int RESROOM_SERVICE = 2; // strength, old recipes, old clerks, the vault, changes
    public const int RESROOM_SUNLIGHT = 3; // on the wall
    public const int RESROOM_CAT = 4; // brings luck
    public const int RESROOM_CURTAIN = 5; // drawn to the left, to the right
    public const int RESROOM_VALANCE = 6; // 16 wide, to be laid side by side
    public const int RESROOM_KEEPER = 7; // speaking, his feet at the origin

    // rally and fes
    public const int RESRALLY_BACK = 0; // town, clock, and the inside of the bowl that is the arena
    public const int RESRALLY_FIRE = 4; // a command on its way
    public const int RESRALLY_FIRE_GAUGE = 5; // a command point that isn't there yet
    public const int RESRALLY_STORE = 8; // stalls, four frames for each layer: back wall,
    public const int RESRALLY_TIME = 10; // digits of the clock, colon
    public const int RESRALLY_START_FONT = 12; // 0 "ready", 1 "start"
    public const int RESRALLY_CHAIR = 14; // stools in the colours of the stalls
    public const int RESRALLY_END_FONT = 15; // "time up"
    public const int RESRALLY_POINT_COVER = 16; // a curtain over a team's points, 40 by 17
    public const int RESRALLY_RANK = 19; // pennants with places 1 to 4 and "?", then the same looking left
    public const int RESRALLY_COUNTER = 20; // counter,
    public const int RESRALLY_CLOTH = 21; // striped cloth,
    public const int RESRALLY_EMBLEM = 22; // and whose it is: four frames for each emblem
    public const int RESRALLY_CROWD = 23; // those behind the stalls: 0 look, 1 jump
    public const int RESRALLY_FRONT_CROWD = 24; // those on this side
    public const int RESRALLY_FRONT = 25; // the bowl's side before them
    public const int RESRALLY_MAT = 26; // before the player's stall
    public const int RESRALLY_TALL_FLAG = 27; // beside the stalls in front
    public const int RESRALLY_FAN = 28; // fans in the colours of the stalls
    public const int RESRALLY_LAST_TIME = 29; // the clock's digits in the last seconds
    public const int RESRALLY_SMALL_TIME = 30; // ground of the clock in an upright view
    public const int RESRALLY_STAR = 31; // three that fly, and a large one
    public const int RESRALLY_HEART = 32; // popularity on its way
    public const int RESRALLY_PLACE = 33; // places in the ranking, each in paper and in gold
    public const int RESRALLY_RESULT = 37; // the player's place in the end
    public const int RESRALLY_SHADOW = 34; // under people
    public const int RESRALLY_STEAM = 35; // over the pots
    public const int RESFES_SEB_STORE = 0; // back walls: the player's stall, three partners' and three wider ones, each dark and lit
    public const int RESFES_COUNTER = 1; // the same stalls' counters with their pots,
    public const int RESFES_AWNING = 2; // and striped cloths
    public const int RESFES_FREE = 3; // places that nobody has taken: narrow, wide
    public const int RESFES_SIGN = 4; // boards: the player's mark, then the kinds of soup
    public const int RESFES_BIG_LANTERN = 5; // beside the player's stall: dark, lit
    public const int RESFES_LANTERN = 6; // dark, lit
    public const int RESFES_BANNER = 7; // tall flag
    public const int RESFES_CLOUDS = 8; // three banks, those further back first, each by day, in the evening and at night
    public const int RESFES_ROOFS = 9; // far houses, by the same hours
    public const int RESFES_SEB_FLOOR = 10; // the earth, by the same hours, and the same with snow
    public const int RESFES_TOWER = 11; // tower in the middle
    public const int RESFES_DRUM = 12; // on its floor,
    public const int RESFES_DRUMMER = 15; // and who beats it: left and right, each with the stick up and on the drum
    public const int RESFES_START_SHUTTER = 13; // curtain before the stalls, to be laid side by side
    public const int RESFES_END_FONT = 14; // "the end"
    public const int RESFES_DANCER = 16; // two steps of each
    public const int RESFES_WATCHERS = 17; // heads at the lower edge: 0 look, 1 hop
    public const int RESFES_HELD = 18; // fans, cotton candy, candy apple, goldfish
    public const int RESFES_CHAIR = 19; // stools in the colours of the stalls
    public const int RESFES_SHADOW = 20; // under people
    public const int RESFES_STEAM = 21; // over the pots
    public const int RESFES_SPARKLE = 22; // small, large
    public const int RESFES_HANDLE = 23; // of the door: upright, flat
    public const int RESFES_TREE = 25; // at the ends of the ground, by the same hours, and the same with snow

    // gacha: the prize machine
    public const int RESGACHA_SEB_BALL = 1; // ball
    public const int RESGACHA_SEB_FIRING_PORTS = 4; // launcher sliding along the top
    public const int RESGACHA_SEB_MAIN_PANEL_BASE = 16; // the board's frame
    public const int RESGACHA_SEB_CAPSULE = 19; // capsule falls and opens
    public const int RESGACHA_ROOM = 30; // granny's shop at dusk
    public const int RESGACHA_GLOW = 31; // light round the drums' house
    public const int RESGACHA_LANTERN = 32; // unlit, lit
    public const int RESGACHA_DRUM = 33; // star, naruto, egg
    public const int RESGACHA_DRUM_SHADE = 34; // drums are round
    public const int RESGACHA_TRAIL = 35; // what fades behind a marble
    public const int RESGACHA_WHEEL = 36; // slice of naruto in twelve turns; then of lotus root
    public const int RESGACHA_PINWHEEL = 37; // sixteen turns
    public const int RESGACHA_BOWL = 38; // empty, soup, noodles, finished; in three colours
    public const int RESGACHA_BURST = 39; // rays behind a finished bowl
    public const int RESGACHA_BEAM = 40; // light over it
    public const int RESGACHA_SOUP_DROP = 41; // drop of soup
    public const int RESGACHA_DOOR = 42; // cloth before the prize door, more and more open
    public const int RESGACHA_RACK = 43; // shelf of prizes
    public const int RESGACHA_JAR = 44; // back, front, bamboo gutter
    public const int RESGACHA_SMALL_BOARD = 45; // boards as they stand beside the machine; the last one is wrapped
    public const int RESGACHA_GRANNY = 46; // rests, speaks, points, holds her breath, sips
    public const int RESGACHA_CAT = 47; // looks up, looks down, sleeps, taps
    public const int RESGACHA_SPARK = 48; // four sizes
    public const int RESGACHA_BALLOON = 49; // what granny says

    // sugoroku_parts: the board game
    public const int RESSUGOROKU_BACK_OF_REGION = 100; // scenery as a region has it: its number behind so many for each region
    public const int RESSUGOROKU_PARTS_PIER = 0; // posts below a square over water
    public const int RESSUGOROKU_PARTS_TRUCK_ICON = 1; // red, blue, green, yellow truck
    public const int RESSUGOROKU_PARTS_TRUCK_UP = 2; // truck by direction; frame = 2 × colour + bounce
    public const int RESSUGOROKU_PARTS_DIE_ROLL = 6; // rolling die
    public const int RESSUGOROKU_PARTS_DIE = 7; // lying die, one to six eyes
    public const int RESSUGOROKU_PARTS_DIE_MINI = 8; // the same, small
    public const int RESSUGOROKU_PARTS_LIT_TRUCK_UP = 9; // the truck whose turn it is
    public const int RESSUGOROKU_PARTS_BRANCH_STORE = 13; // branch shops; frame = 3 × colour + level - 1
    public const int RESSUGOROKU_PARTS_SITE = 14; // building site, further and further
    public const int RESSUGOROKU_PARTS_SEA = 15; // cloth that is the sea
    public const int RESSUGOROKU_PARTS_GUEST = 16; // tiny guests, in pairs: waiting, cheering
    public const int RESSUGOROKU_PARTS_SQUARE = 17; // squares in the order of their table: as usual, on the way, the last one
    public const int RESSUGOROKU_PARTS_SIGN = 60; // what stands on them
    public const int RESSUGOROKU_PARTS_TRAIN = 57; // carriage and first one to the lower right, to the lower left, and the shed at both ends
    public const int RESSUGOROKU_PARTS_RAILING = 58; // along columns behind and before a square, then along rows
    public const int RESSUGOROKU_PARTS_ARROW = 90; // points down at a place
    public const int RESSUGOROKU_PARTS_STAR = 91; // point on its way
    public const int RESSUGOROKU_PARTS_BOWL = 92; // sold bowl
    public const int RESSUGOROKU_PARTS_DIGITS = 93; // painted digits and a plus, for points
    public const int RESSUGOROKU_PARTS_COMPASS = 94; // north is up, over a slice of naruto

    // sound
    public const int RESSND_BGM_BATTLE_A = 0; // rally
    public const int RESSND_BGM_TITLE_INTRO = 3; // title opens
    public const int RESSND_BGM_MAIN = 4; // shop and town, after 5
    public const int RESSND_BGM_MAIN_INTRO = 5; // main screen is entered
    public const int RESSND_BGM_TITLE = 6; // title, after 3
    public const int RESSND_BGM_MAKING_INTRO = 7; // ramen cooking opens
    public const int RESSND_BGM_MAKING = 8; // ramen cooking after 7; noodle and soup making, topping editor
    public const int RESSND_BGM_GACHA = 9; // prize machine
    public const int RESSND_BGM_FES = 10; // while a festival runs
    public const int RESSND_SE_RIVAL = 18; // fanfare: a rival opens his house
    public const int RESSND_SE_FIREWORK = 19; // a great firework opens
    public const int RESSND_SE_01 = 20; // a notice slides in, something is picked up
    public const int RESSND_SE_KIRAN = 21; // a value or rank rises, a pairing is found, an item worked
    public const int RESSND_SE_PINGPONG = 22; // news, login bonus or something new slides in
    public const int RESSND_SE_YOROKOBI = 23; // fanfare: a rank, an exam, a rally, a road, a festival, a rival beaten, a town that opens, a region won
    public const int RESSND_SE_KANASHIMI = 24; // the same when it is lost
    public const int RESSND_SE_AURA = 26; // a soup combo begins
    public const int RESSND_SE_COMBO_0 = 27; // 1st combo
    public const int RESSND_SE_COMBO_1 = 28; // 2nd combo
    public const int RESSND_SE_COMBO_2 = 29; // 3rd combo
    public const int RESSND_SE_COMBO_3 = 30; // 4th and later
    public const int RESSND_SE_WATER = 31; // soup splash (effect 10)
    public const int RESSND_SE_MONEY_SHUKKIN = 32; // a coin falls into the purse
    public const int RESSND_SE_PARAM_UP = 33; // gain; noodle machine starts
    public const int RESSND_SE_PARAM_DOWN = 34; // loss; item without effect
    public const int RESSND_SE_PANEL_HIGH = 35; // a press that nothing else answers, topping set down, spark reaches a rally team (often)
    public const int RESSND_SE_PANEL_LOW = 36; // choice window opens
    public const int RESSND_SE_SASAXTU = 37; // pouring, kneading, topping turned
    public const int RESSND_SE_SEIMEN_VIB = 38; // noodles come out of the machine
    public const int RESSND_SE_CHARGE = 39; // kneading begins
    public const int RESSND_SE_ROULETTE = 40; // a guest's truck or the builders' lorry honks
    public const int RESSND_SE_CRITICAL = 41; // roulette chip lands: miss
    public const int RESSND_SE_MONEY_NYUUKIN = 42; // something is bought or earned
    public const int RESSND_SE_DENKYU = 43; // a bonus is applied, a finishing skill, a good analysis
    public const int RESSND_SE_GOUKEICHI = 44; // totals shown
    public const int RESSND_SE_KIRAN_2 = 45; // "complete!"
    public const int RESSND_SE_RAMEN = 46; // the bowl is put together; rally command used
    public const int RESSND_SE_MISS = 47; // a press is refused; noodles and soup give nothing
    public const int RESSND_SE_SECCHI = 48; // something is built or placed
    public const int RESSND_SE_DESTRUCT = 49; // removed, blown up; analysis failed
    public const int RESSND_SE_ICON_FLY = 50; // a value flies
    public const int RESSND_SE_DRUMROLL = 51; // before the last two places of a rally
    public const int RESSND_SE_DAMAGE = 52; // a beat in each of the last seconds of a rally
    public const int RESSND_SE_AURA_2 = 53; // a judge is charged
    public const int RESSND_SE_MORNING = 54; // jingle: 07:00
    public const int RESSND_SE_NIGHT = 55; // jingle: 23:00
    public const int RESSND_SE_GACHA_ROULETTE_STOP = 56; // reel stops
    public const int RESSND_SE_GACHA_CAPSULE_FALL = 57; // capsule falls
    public const int RESSND_SE_GACHA_CAPSULE_OPEN = 58; // capsule opens
    public const int RESSND_SE_GACHA_MEDAL_IN = 59; // medal in
    public const int RESSND_SE_GACHA_BALL_FIRE = 60; // ball fired
    public const int RESSND_SE_GACHA_NAIL_HIT_00 = 61; // ball hits a nail
    public const int RESSND_SE_GACHA_NAIL_HIT_01 = 62; // the same, in turn by chance
    public const int RESSND_SE_GACHA_FALL_IN = 63; // a hole is full
    public const int RESSND_SE_GACHA_CHIME = 64; // the first of five bars of the chimes; a figure of a bowl starts counting up
    public const int RESSND_SE_GACHA_PLOP = 69; // ball falls into soup
    public const int RESSND_BGM_REGION = 70; // shop and town in the second region, then in those after it
    public const int RESSND_BGM_SWEEPING = 80; // shop and town on some days
}
