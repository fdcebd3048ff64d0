namespace form;

/// <summary>
/// Animations that are drawn in many places at once and go on by themselves. That they stand here doesn't show them yet:
/// the builder of the content passes this file over when it looks for pictures that nobody sees.
/// </summary>
internal static class SharedAnimations
{
    private static readonly (Func<AppData, ResourceManager> Set, int[] Numbers)[]
        town_ =
        [
            (hub => hub.resCom_, [RESCOM_SEB_MAX_MINI]),
            (hub => hub.resGame_, [RESGAME_SEB_AURA, RESGAME_SEB_FEVER, RESGAME_SEB_FRIEND_REQUEST]),
            (hub => hub.resWindow_, [RESWINDOW_SEB_YURU_DANCE_1, RESWINDOW_SEB_YURU_DANCE_1_U, RESWINDOW_SEB_YURU_DANCE_2, RESWINDOW_SEB_YURU_DANCE_2_U,
                RESWINDOW_SEB_YURU_DANCE_3, RESWINDOW_SEB_YURU_DANCE_3_U]),
        ],
        windows_ =
        [
            (hub => hub.resCom_, [RESCOM_SEB_FINGER_D, RESCOM_SEB_FINGER_R, RESCOM_SEB_PUSH_BLINK]),
            (hub => hub.resWindow_, [RESWINDOW_SEB_DR_RAMEN_WAIT, RESWINDOW_SEB_MOVE_SHOP_TRACK, RESWINDOW_SEB_BUILD_TRACK, RESWINDOW_SEB_TALK_EX_CHAR,
                RESWINDOW_SEB_FES_FIND, RESWINDOW_SEB_SUGOROKU_FIND]),
            (hub => hub.resBody_, [RESBODY_SEB_WAIT_DOWN]),
        ];

    public static void MoveInTown() => Move(town_);

    public static void MoveInWindows() => Move(windows_);

    private static void Move((Func<AppData, ResourceManager> Set, int[] Numbers)[] animations)
    {
        foreach (var (set, numbers) in animations)
        {
            var all = set(AppData.GetInstance()).seb;
            foreach (int number in numbers)
            {
                all[number].Frame();
            }
        }
    }
}
