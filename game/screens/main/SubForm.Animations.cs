namespace form;

/// <summary>Animations that every screen may show and that go on by themselves: hands, marks, speakers.</summary>
public partial class SubForm
{
    private static readonly int[]
        comAnimations_ =
        [
            RESCOM_SEB_FINGER_D, RESCOM_SEB_FINGER_L, RESCOM_SEB_FINGER_R, RESCOM_SEB_NEW, RESCOM_SEB_PUSH_BLINK,
            RESCOM_SEB_MESSAGE_ARROW, RESCOM_SEB_HAND, RESCOM_SEB_HALF_PRICE, RESCOM_SEB_BONUS_WEEKLY, RESCOM_SEB_OTOKU,
            RESCOM_SEB_WISH, RESCOM_SEB_POST_0, RESCOM_SEB_POST_1, RESCOM_SEB_POST_2, RESCOM_SEB_NEW_MINI, RESCOM_SEB_RECOMMENDED_RAMEN,
        ],
        gameAnimations_ = [RESGAME_SEB_OPERATOR, RESGAME_SEB_BUILD_WAIT_FLOOR_CURSOR, RESGAME_SEB_HERE],
        windowAnimations_ =
        [
            RESWINDOW_SEB_TALK_HAMU, RESWINDOW_SEB_CAUTION, RESWINDOW_SEB_DR_RAMEN_WAIT, RESWINDOW_SEB_TALK_MARROWBY,
            RESWINDOW_SEB_TALK_BRUMO, RESWINDOW_SEB_MOVE_SHOP_TRACK, RESWINDOW_SEB_TALK_CHAIRAMAN, RESWINDOW_SEB_RIVAL_CLERK,
            RESWINDOW_SEB_SUPER_RIVAL, RESWINDOW_SEB_STAGE_HAND_L_HAPPY, RESWINDOW_SEB_STAGE_HAND_R_HAPPY, RESWINDOW_SEB_BUNTING,
            RESWINDOW_SEB_TALK_CUSTOM, RESWINDOW_SEB_NEW_RECORD, RESWINDOW_SEB_TALK_CUSTOM_R, RESWINDOW_SEB_INVEST_TALK,
            RESWINDOW_SEB_TALK_WHOLESALER, RESWINDOW_SEB_TALK_WHOLESALER_RIGHT, RESWINDOW_SEB_TALK_MARROWBY_R, RESWINDOW_SEB_MENU_NEW,
            RESWINDOW_SEB_FES_BUTTON, RESWINDOW_SEB_BUILD_TRACK, RESWINDOW_SEB_TALK_EX_CHAR, RESWINDOW_SEB_TALK_GACHA,
            RESWINDOW_SEB_GOLD_RAMEN_CHANCE, RESWINDOW_SEB_FES_FIND, RESWINDOW_SEB_SUGOROKU_FIND, RESWINDOW_SEB_CONNECTING,
            RESWINDOW_SEB_TALK_WAIRO, RESWINDOW_SEB_NOTICE_BUNTING_L, RESWINDOW_SEB_NOTICE_BUNTING_R, RESWINDOW_SEB_WAIRO_KUN,
            RESWINDOW_SEB_KEY_QUEST_KEY, RESWINDOW_SEB_KEY_QUEST, RESWINDOW_SEB_TALK_PROMOTION, RESWINDOW_SEB_TALK_RAVLO,
        ];

    private static void MoveSharedAnimations()
    {
        Move(apdat_.resCom_, comAnimations_);
        Move(apdat_.resGame_, gameAnimations_);
        Move(apdat_.resWindow_, windowAnimations_);
        apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].Frame();
        apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN].Frame();

        static void Move(ResourceManager set, int[] animations)
        {
            foreach (int animation in animations)
            {
                set.seb[animation].Frame();
            }
        }
    }
}
