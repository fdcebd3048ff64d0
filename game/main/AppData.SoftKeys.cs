namespace main;

/// <summary>The captions of the soft keys, and whether the one with a caption was pressed.</summary>
public partial class AppData
{
    public const int
        SOFT_NONE = 0, SOFT_KETTEI = 1, SOFT_SYURYOU = 2, SOFT_MODORU = 3, SOFT_HAI = 4, SOFT_IIE = 5, SOFT_KAKUNIN = 6,
        SOFT_SAVE = 7, SOFT_MENU = 8, SOFT_MY = 9, SOFT_HIGH_RANK = 10, SOFT_SITE = 11, SOFT_HOSOKU = 12, SOFT_KAIZYO = 13,
        SOFT_SYOUSAI = 14, SOFT_HAZUSU = 15, SOFT_KAIMEI = 16, SOFT_ROTATE = 17, SOFT_KAISI = 18, SOFT_KIRIKAE = 19,
        SOFT_SKIP = 20, SOFT_MAP = 21, SOFT_STATUS = 22, SOFT_HELP = 23, SOFT_AUTO = 24, SOFT_KAIJO = 25, SOFT_SETTEI = 26,
        SOFT_SHITAHE = 27, SOFT_UEE = 28, SOFT_SEISAN = 29, SOFT_GOUSEI = 30, SOFT_NAKAMA = 31, SOFT_TUISEKI = 32,
        SOFT_SAIDAI = 33, SOFT_HOUBI = 34, SOFT_HUNEHE = 35, SOFT_ROUYA = 36, SOFT_JOB = 37, SOFT_RENAME = 38,
        SOFT_PASSWORD = 39, SOFT_GET = 40, SOFT_OSUSUME = 41, SOFT_TOJIRU = 42, SOFT_ACTION = 43, SOFT_SOUKO = 44,
        SOFT_KOUKA = 45, SOFT_DOUI = 46, SOFT_KIYAKU = 47, SOFT_SUFFLE = 48, SOFT_TEISHI = 49, SOFT_RIREKI = 50,
        SOFT_TOUNYUU = 51, SOFT_INIT = 52, SOFT_STOP = 53, SOFT_COMP = 54, SOFT_KAIKO = 55, SOFT_SKILL = 56, SOFT_KANRYOU = 57,
        SOFT_MARROWBY = 58, SOFT_TEKKYO = 59, SOFT_BUY = 60, SOFT_SALE = 61, SOFT_LV = 62, SOFT_ZOOM = 63, SOFT_INFO = 64,
        SOFT_SUBETE = 65, SOFT_AISYOU = 66, SOFT_SAKUJO = 67, SOFT_HIKAESHITUHE = 68, SOFT_ADD_100 = 69, SOFT_KOYOU = 70,
        SOFT_NIHON_TIZU = 71, SOFT_TAMASHII = 72, SOFT_CANCEL = 73, SOFT_RESTORE = 74, SOFT_SPEED = 75, SOFT_TRAIN = 76,
        SOFT_NOSERU = 77, SOFT_TORU = 78, SOFT_TUKURU = 79, SOFT_SAIGOHE = 80, SOFT_TUGIHE = 81, SOFT_HAYAKU = 82, SOFT_TENIN = 83, SOFT_SHINBUN = 84,
        SOFT_MISEHE = 85, SOFT_TUKERU = 86, SOFT_KEIKO = 87, SOFT_OBI = 88;

    /// <summary>The captions, by the numbers above.</summary>
    public static readonly string[] softLabels_ =
    [
        "", "決定", "終了", "戻る", "はい", "いいえ", "確認", "セーブ", "メニュー", "自分", "上位", "サイト", "補足", "解除", "詳細", "外す",
        "改名", "回転", "開始", "切替", "省略", "マップ", "ステータス", "説明", "自動", "解除", "設定", "下へ", "上へ", "清算", "合成", "仲間",
        "追跡", "最大", "褒美", "船へ", "牢屋", "ジョブ", "改名", "パスワード", "GET!!", "オススメ", "閉じる", "行動", "倉庫", "効果",
        "同意", "規約", "シャッフル", "停止", "履歴", "投入", "初期化", "停止", "完成", "解雇", "スキル", "完了", "マロウビー", "撤去", "購入",
        "売却", "LVUP", "ズーム", "情報", "全て+1", "相性", "削除", "控室へ", "+100", "雇用", "日本地図", "魂ポイント", "中止", "復元", "はやさ", "まとめて強化",
        "のせる", "取る", "作る", "最後へ", "次へ", "早く", "店員", "大ニュース", "店へ", "取りつける", "稽古", "帯をひらく",
    ];

    /// <summary>Captions that lead out of a screen where nothing says "back". Escape presses them there, the first of them that is shown.</summary>
    private static readonly int[] waysOut_ = [SOFT_COMP, SOFT_KETTEI, SOFT_ZOOM, SOFT_SAIGOHE, SOFT_KANRYOU, SOFT_TUGIHE, SOFT_MISEHE];

    /// <summary>Lets the keyboard and the controller go back on every screen.</summary>
    public static void RegistWaysOut() => Array.ForEach(waysOut_, caption => Canvas.GetInstance().RegistBackSoftLabel(softLabels_[caption]));

    /// <summary>
    /// Whether the soft key that shows the caption was pressed, or <paramref name="key"/>. Only the first to ask in a frame is told.
    /// </summary>
    public bool IsPushSoftLabel(int softlabel, int key = 0)
    {
        var canvas = Canvas.GetInstance();
        var caption = softLabels_[softlabel];
        var left = canvas.GetSoftLabelL() == caption && canvas.CheckKeyPulse(Canvas.KEY_SOFT1);
        var right = canvas.GetSoftLabelR() == caption && canvas.CheckKeyPulse(Canvas.KEY_SOFT2);
        bool isPushed = canvas.CheckKeyPulse(key) || left || right;
        if (isPushed)
        {
            AnswerPress(softlabel == SOFT_MODORU);
        }
        return isPushed;
    }
}
