namespace data;

/// <summary>
/// The events that code starts by their numbers, each with its key in content/sources/events/. The builder of the content
/// compiles this file too and fails when an event isn't there under its key.
/// </summary>
partial class FixEvent
{
    // Cooking
    [Key("first-order")] public const int EV_FIRST_TALK = 0;
    [Key("first-order-elsewhere")] public const int EV_FIRST_TALK_ELSEWHERE = 3205;
    [Key("first-order-known")] public const int EV_FIRST_TALK_KNOWN = 3230;
    [Key("noodles-done")] public const int EV_NOODLE_COMP = 1;
    [Key("soup-done")] public const int EV_SOUP_COMP = 2;
    [Key("bowl-done")] public const int EV_RAMEN_COMP = 3;
    [Key("noodle-lesson")] public const int EV_COOK_NOODLES_TUTORIAL = 18;
    [Key("soup-lesson")] public const int EV_COOK_SOUP_TUTORIAL = 19;
    [Key("bowl-lesson")] public const int EV_COOK_RAMEN_TUTORIAL = 20;
    [Key("first-lesson-end")] public const int EV_TUTORIAL_END = 21;
    [Key("topping-over")] public const int EV_TOPPING_OVER = 56;
    [Key("noodle-tip-1")] public const int EV_CREATE_NOODLES_2 = 57;
    [Key("noodle-tip-2")] public const int EV_CREATE_NOODLES_3 = 58;
    [Key("noodle-tip-3")] public const int EV_CREATE_NOODLES_4 = 59;
    [Key("soup-tip-1")] public const int EV_CREATE_SOUP_2 = 60;
    [Key("soup-tip-2")] public const int EV_CREATE_SOUP_3 = 61;
    [Key("bowl-tip")] public const int EV_CREATE_RAMEN_2 = 152;
    [Key("full-lesson-end")] public const int EV_HOMEMADE_RAMEN = 83;
    [Key("before-finish")] public const int EV_FINISH_SKILL_TALK = 87;
    [Key("before-tasting")] public const int EV_START_TASTING = 88;
    [Key("guests-ask-for-more")] public const int EV_GUESTS_ASK_FOR_MORE = 3204;
    [Key("no-bowl-to-analyse")] public const int EV_NO_USE_RAMEN = 69;
    [Key("too-difficult")] public const int EV_FIRST_DIFFICLUT_MENU = 78;
    [Key("first-chilled")] public const int EV_FIRST_HIYASI = 131;
    [Key("first-dipping")] public const int EV_FIRST_TUKEMEN = 132;
    [Key("first-oil")] public const int EV_FIRST_ABURA = 133;
    [Key("recommended")] public const int EV_OSUSUME_FIRST_PUSH = 159;
    [Key("wishes")] public const int EV_WISH_FIRST_PUSH = 160;
    [Key("wishes-paid")] public const int EV_WISH_SUB = 168;

    // Guests and the menu
    [Key("queue-too-long")] public const int EV_GUEST_WAIT_LIMIT_RETURN = 39;
    [Key("too-dear")] public const int EV_TOO_DEAR = 40;
    [Key("soup-missing")] public const int EV_SOUP_MISSING = 3220;
    [Key("few-tables")] public const int EV_FEW_TABLES = 3233;
    [Key("few-people")] public const int EV_FEW_PEOPLE = 3234;
    [Key("few-waiters")] public const int EV_FEW_WAITERS = 3221;
    [Key("busy-waiters")] public const int EV_BUSY_WAITERS = 3222;
    [Key("few-cooks")] public const int EV_FEW_COOKS = 3223;
    [Key("small-kitchen")] public const int EV_SMALL_KITCHEN = 3224;
    [Key("busy-cooks")] public const int EV_BUSY_COOKS = 3225;
    [Key("full-guest")] public const int EV_SATIETY_GUEST = 65;
    [Key("fever")] public const int EV_FIRST_FEVER = 75;
    [Key("first-ticket")] public const int EV_FIRST_GET_TICKET = 80;
    [Key("favourite-found")] public const int EV_FIRST_LIKE_FOUND = 81;
    [Key("points-nearly-full")] public const int EV_RESEARCH_POINT_80 = 85;
    [Key("side-dishes")] public const int EV_FIRST_OPEN_SIDE_MENU = 111;
    [Key("low-stamina")] public const int EV_LOW_STAMINA = 128;
    [Key("key-quest")] public const int EV_FIND_KEY_QUEST = 145;
    [Key("menu-locked")] public const int EV_NOT_FIND_MENU = 155;
    [Key("menu-still-locked")] public const int EV_LOCK_MENU = 29;

    // Staff
    [Key("greeting-1")] public const int EV_EMPLOYMENT_GREETINGS_0 = 6;
    [Key("greeting-2")] public const int EV_EMPLOYMENT_GREETINGS_1 = 7;
    [Key("greeting-3")] public const int EV_EMPLOYMENT_GREETINGS_2 = 8;
    [Key("reunion-1")] public const int EV_REUNION_0 = 3207;
    [Key("reunion-2")] public const int EV_REUNION_1 = 3208;
    [Key("reunion-3")] public const int EV_REUNION_2 = 3209;
    [Key("reunion-4")] public const int EV_REUNION_3 = 3210;
    [Key("farewell-1")] public const int EV_DISMISSAL_GREETINGS_0 = 9;
    [Key("farewell-2")] public const int EV_DISMISSAL_GREETINGS_1 = 10;
    [Key("farewell-3")] public const int EV_DISMISSAL_GREETINGS_2 = 11;
    [Key("tired-clerk")] public const int EV_FIRST_SLEEP = 52;
    [Key("apprenticeship")] public const int EV_APPRENTICESHIP = 64;
    [Key("apprenticeship-hana")] public const int EV_APPRENTICESHIP_HANA = 3211;
    [Key("apprenticeship-hayate")] public const int EV_APPRENTICESHIP_HAYATE = 3212;
    [Key("apprenticeship-yae")] public const int EV_APPRENTICESHIP_YAE = 3213;
    [Key("apprenticeship-yone")] public const int EV_APPRENTICESHIP_YONE = 3214;
    [Key("apprenticeship-gon")] public const int EV_APPRENTICESHIP_GON = 3215;
    [Key("apprenticeship-riki")] public const int EV_APPRENTICESHIP_RIKI = 3216;
    [Key("staff-grew")] public const int EV_EVENT_END_CLERK_GROW = 107;
    [Key("team-rests")] public const int EV_TEAM_RESTS = 3218;
    [Key("event-staff")] public const int EV_EVENT_CHANGE_CLERK = 112;
    [Key("event-recruits")] public const int EV_EVENT_EMPORY_CLERK = 113;
    [Key("recruiting")] public const int EV_RECRUIT_PAY_MONEY = 114;

    // Shops to buy in
    [Key("item-shop")] public const int EV_ITEM_SHOP_FIRST_GREETING = 22;
    [Key("upgrade-shop")] public const int EV_CUSTOM_SHOP_FIRST_GREETING = 23;
    [Key("wholesaler")] public const int EV_WHOLESALER_GREETING = 82;
    [Key("grocer-bye")] public const int EV_MARROWBY_EXIT = 38;
    [Key("upgrade-talk-1")] public const int EV_CUSTOM_TALK_1 = 42;
    [Key("upgrade-talk-2")] public const int EV_CUSTOM_TALK_2 = 43;
    [Key("upgrade-talk-3")] public const int EV_CUSTOM_TALK_3 = 44;
    [Key("new-goods")] public const int EV_ARRIVAL_MATERIAL = 76;
    [Key("build-up")] public const int EV_USE_BUILD_ITEM = 70;

    // Building and the town
    [Key("build-kitchen")] public const int EV_BUILD_FIRST_OPEN_KITCHEN = 115;
    [Key("build-interior")] public const int EV_BUILD_FIRST_OPEN_IN_STORE = 116;
    [Key("build-town")] public const int EV_BUILD_FIRST_OPEN_ENVIROMENT = 117;
    [Key("side-station")] public const int EV_SIDE_MENU_BUILD = 126;
    [Key("first-branch")] public const int EV_BUILD_WAIT_FLOOR = 46;
    [Key("queue-floor")] public const int EV_BUILD_WAIT_FLOOR_END = 47;
    [Key("branch-poor")] public const int EV_FIRST_LOW_COST_STORE = 66;
    [Key("branch-saved")] public const int EV_STORE_CONTINU = 74;
    [Key("time-to-move")] public const int EV_FIRST_REGION_DOWN = 77;
    [Key("tired-again")] public const int EV_TIRED_AGAIN = 3232;
    [Key("empty-street")] public const int EV_EMPTY_STREET = 3227;
    [Key("poor-move")] public const int EV_POOR_MOVE = 3228;
    [Key("local-soup")] public const int EV_LOCAL_SOUP = 3229;
    [Key("table-effect")] public const int EV_TABLE_COMPATI = 156;
    [Key("building-combo")] public const int EV_BUILD_COMPATI = 157;
    [Key("moving")] public const int EV_CHANGE_REGION_START = 14;
    [Key("moving-2")] public const int EV_CHANGE_REGION_START_2 = 28;
    [Key("moving-3")] public const int EV_CHANGE_REGION_START_3 = 41;
    [Key("moved")] public const int EV_CHANGE_REGION_END = 15;
    [Key("moved-2")] public const int EV_CHANGE_REGION_END_2 = 37;
    [Key("moved-3")] public const int EV_CHANGE_REGION_END_3 = 48;
    [Key("moved-unknown")] public const int EV_MOVED_UNKNOWN = 3226;
    [Key("first-move")] public const int EV_FIRST_MOVE = 3219;
    [Key("growing")] public const int EV_EXPANSION_START = 16;
    [Key("grown")] public const int EV_EXPANSION_END = 17;
    [Key("area-opening")] public const int EV_EXTENSION_START = 31;
    [Key("area-open")] public const int EV_EXTENSION_END = 32;
    [Key("road-work")] public const int EV_ROAD_UPGRADE_START = 33;
    [Key("road-better")] public const int EV_ROAD_UPGRADE_END = 34;
    [Key("first-area")] public const int EV_FIRST_EXTENDS = 62;
    [Key("invest-start")] public const int EV_INVEST_START = 12;
    [Key("too-many-investments")] public const int EV_FIRST_INVEST_OVER = 71;
    [Key("invest-map")] public const int EV_JAPAN_MAP_OPEN = 161;

    // Ranks and rivals
    [Key("rank-bonus")] public const int EV_FIRST_RANK_UP = 30;
    [Key("noodle-thickness")] public const int EV_RANK_BONUS_SHAPE = 49;
    [Key("new-shop-kind")] public const int EV_RANK_BONUS_GET_STORE = 127;
    [Key("super-rival")] public const int EV_RIVAL_FIRST_UPPER = 72;
    [Key("super-rival-again")] public const int EV_RIVAL_UPPER = 94;
    [Key("rival-content")] public const int EV_RIVAL_ESCAPE = 73;
    [Key("rival-shop")] public const int EV_RIVAL_FIRST_TOUCH = 86;
    [Key("rival-first-loss")] public const int EV_RIVAL_FIRST_LOSE = 3206;

    // Rallies and contests
    [Key("rally-bowl")] public const int EV_RALLY_ENTRY_SELECT_RAMEN = 24;
    [Key("rally-first")] public const int EV_FIRST_RALLY_START = 53;
    [Key("rally-second")] public const int EV_SECOND_RALLY_START = 54;
    [Key("rally-start")] public const int EV_RALLY_START = 45;
    [Key("rally-first-win")] public const int EV_RALLY_FIRST_WIN = 84;
    [Key("rally-win")] public const int EV_RALLY_WIN = 35;
    [Key("rally-crowd")] public const int EV_RALLY_WIN_EFFECT = 93;
    [Key("rally-first-loss")] public const int EV_RALLY_FIRST_LOSE = 50;
    [Key("rally-third-loss")] public const int EV_RALLY_LOSE_3 = 51;
    [Key("rally-over")] public const int EV_RALLY_LOSE = 36;
    [Key("contest-first")] public const int EV_FIRST_CONTEST = 150;
    [Key("contest")] public const int EV_ENTER_CONTEST_1 = 25;
    [Key("contest-entered")] public const int EV_ENTER_CONTEST_2 = 26;
    [Key("contest-result")] public const int EV_CONTEST_RESULT = 27;

    // Visits of critics
    [Key("critics-pleased")] public const int EV_REVIEW_CLEAR = 63;
    [Key("critics-disappointed")] public const int EV_REVIEW_FAILED = 68;

    // Festivals
    [Key("fes-stalls")] public const int EV_FES_STORE_SELECT = 139;
    [Key("fes-times")] public const int EV_FES_TIME_TABLE = 140;
    [Key("fes-start")] public const int EV_FES_FIRST_START = 141;
    [Key("fes-frenzy")] public const int EV_FES_FIRST_FRENZY = 143;
    [Key("fes-short")] public const int EV_FES_SHORT = 3217;
    [Key("fes-weak")] public const int EV_FES_WEAK = 3231;
    [Key("fes-end")] public const int EV_FES_END = 130;

    // The board game
    [Key("board-list")] public const int EV_SUGOROKU_FIRST_SELECT = 118;
    [Key("truck-body")] public const int EV_SUGOROKU_EQUIP_BODY = 119;
    [Key("truck-engine")] public const int EV_SUGOROKU_EQUIP_ENGINE = 120;
    [Key("truck-tank")] public const int EV_SUGOROKU_EQUIP_TANK = 121;
    [Key("truck-tyres")] public const int EV_SUGOROKU_EQUIP_TIRE = 122;
    [Key("board-start")] public const int EV_SUGOROKU_FIRST_START = 123;
    [Key("board-cards")] public const int EV_SUGOROKU_FIRST_CARD_LIST = 124;
    [Key("board-round")] public const int EV_SUGOROKU_TURN_2 = 125;
    [Key("board-go")] public const int EV_SUGOROKU_START = 129;
    [Key("board-first-end")] public const int EV_SUGOROKU_FIRST_END = 158;
    [Key("board-first-loss")] public const int EV_SUGOROKU_FIRST_LOSE = 164;
    [Key("board-cards-on-sale")] public const int EV_NEW_CARD_ARRIVAL = 171;

    // The prize machine
    [Key("machine-lesson")] public const int EV_GACHA_TUTORIAL_START = 162;
    [Key("machine-lesson-end")] public const int EV_GACHA_TUTORIAL_END = 163;
    [Key("machine")] public const int EV_GACHA_EXPLAIN = 167;
    [Key("machine-fever")] public const int EV_GACHA_GAUGE_MAX = 142;
    [Key("machine-no-medals")] public const int EV_LOW_COST_RAMEN_CHANCE = 148;
    [Key("first-look")] public const int EV_FIRST_GET_AVATAR = 106;

    // Friends' shops
    [Key("friend-1")] public const int EV_INVITATION_FRIEND_00 = 95;
    [Key("friend-2")] public const int EV_INVITATION_FRIEND_01 = 96;
    [Key("friend-3")] public const int EV_INVITATION_FRIEND_02 = 97;
    [Key("friend-4")] public const int EV_INVITATION_FRIEND_03 = 98;
    [Key("friend-5")] public const int EV_INVITATION_FRIEND_04 = 99;
    [Key("friend-leaves-1")] public const int EV_ESCAPE_FRIEND_00 = 100;
    [Key("friend-leaves-2")] public const int EV_ESCAPE_FRIEND_01 = 101;
    [Key("friend-leaves-3")] public const int EV_ESCAPE_FRIEND_02 = 102;
    [Key("friend-leaves-4")] public const int EV_ESCAPE_FRIEND_03 = 103;
    [Key("friend-leaves-5")] public const int EV_ESCAPE_FRIEND_04 = 104;
    [Key("friend-sent-home-1")] public const int EV_FORCE_RETURN_FRIEND_0 = 134;
    [Key("friend-sent-home-2")] public const int EV_FORCE_RETURN_FRIEND_1 = 135;
    [Key("friend-sent-home-3")] public const int EV_FORCE_RETURN_FRIEND_2 = 136;

    // The end of a region
    [Key("chairmans-promise")] public const int EV_PROMISE = 858;
    [Key("ending")] public const int EV_ENDING = 137;
    [Key("best-result")] public const int EV_ENDING_HIGH_SCORE = 91;
    [Key("result")] public const int EV_ENDING_LOW_SCORE = 92;

    /// <summary>Each master's own words for a new pupil.</summary>
    public static readonly int[] APPRENTICESHIPS =
    [
        EV_APPRENTICESHIP, EV_APPRENTICESHIP_HANA, EV_APPRENTICESHIP_HAYATE, EV_APPRENTICESHIP_YAE, EV_APPRENTICESHIP_YONE, EV_APPRENTICESHIP_GON, EV_APPRENTICESHIP_RIKI,
    ];

    // One of these is picked.
    public static readonly int[] EMPLOYMENT_GREETINGS = [EV_EMPLOYMENT_GREETINGS_0, EV_EMPLOYMENT_GREETINGS_1, EV_EMPLOYMENT_GREETINGS_2];
    public static readonly int[] REUNIONS = [EV_REUNION_0, EV_REUNION_1, EV_REUNION_2, EV_REUNION_3];
    public static readonly int[] DISMISSAL_GREETINGS = [EV_DISMISSAL_GREETINGS_0, EV_DISMISSAL_GREETINGS_1, EV_DISMISSAL_GREETINGS_2];
    public static readonly int[] CHANGE_REGION_START = [EV_CHANGE_REGION_START, EV_CHANGE_REGION_START_2, EV_CHANGE_REGION_START_3];
    public static readonly int[] CHANGE_REGION_END = [EV_CHANGE_REGION_END, EV_CHANGE_REGION_END_2, EV_CHANGE_REGION_END_3];
    public static readonly int[] CUSTOM_EXE_TALK = [EV_CUSTOM_TALK_1, EV_CUSTOM_TALK_2, EV_CUSTOM_TALK_3];
    public static readonly int[] INVITATION_FRIEND =
        [EV_INVITATION_FRIEND_00, EV_INVITATION_FRIEND_01, EV_INVITATION_FRIEND_02, EV_INVITATION_FRIEND_03, EV_INVITATION_FRIEND_04];
    public static readonly int[] ESCAPE_FRIEND = [EV_ESCAPE_FRIEND_00, EV_ESCAPE_FRIEND_01, EV_ESCAPE_FRIEND_02, EV_ESCAPE_FRIEND_03, EV_ESCAPE_FRIEND_04];
    public static readonly int[] FORCE_RETURN_FRIEND = [EV_FORCE_RETURN_FRIEND_0, EV_FORCE_RETURN_FRIEND_1, EV_FORCE_RETURN_FRIEND_2];

    /// <summary>What the content calls an event.</summary>
    [AttributeUsage(AttributeTargets.Field)]
    internal sealed class KeyAttribute(string key) : Attribute
    {
        public string Key => key;
    }
}
