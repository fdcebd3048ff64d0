namespace form;

/// <summary>What clerks think, by how they are and what they do. Everybody has one thought of each kind that is his.</summary>
internal static class Thoughts
{
    private static readonly string[]
        exhausted_ =
        [
            "zzz…<br>あと一杯だけ…", "まぶたに<br>チャーシューが…",
            "丼が<br>まくらに見える…", "立ったままなんて<br>ねてません…",
        ],
        shining_ =
        [
            "今日はなんでも<br>できる気がする！", "見て見て、<br>光ってる！",
            "丼がわたしを<br>よんでいる！", "いまなら麺と<br>話せそう！",
        ],
        resting_ =
        [
            "たたみは<br>いいものです。", "猫と<br>留守番してます。", "おやつ、<br>あと一つだけ。",
            "寝るのも<br>仕込みのうち。", "夢の中でも<br>湯切りしてました。", "猫が起きたら<br>起きます。",
        ],
        applying_ =
        [
            "ここのラーメンで<br>育ちました！", "まかないが出ると<br>聞いて来ました。", "のれんに<br>手まねきされて。",
            "丼洗いなら<br>町内一です。", "履歴書に<br>汁がはねました。", "行列にならんだら<br>ここでした。",
        ],
        returning_ =
        [
            "店長！　電車で<br>すぐ来ました。", "あの味、まだ<br>夢に出ます。", "前のエプロン、<br>まだあります。",
            "あの猫も<br>元気ですか？", "また丼を<br>洗わせてください。", "手紙が来るのを<br>待ってました。",
        ],
        ramen_ =
        [
            "湯切りの音で<br>出来がわかる。", "今日の麺は<br>きげんがいい。", "スープは、<br>見てないとすねる。",
            "丼も<br>あたためてます。", "三回ふって、<br>一回いのる。", "湯気で前が<br>見えません。",
        ],
        sides_ =
        [
            "ギョーザは<br>羽根が命です。", "ごはんも<br>主役になれる。", "つけものにも<br>ファンがいます。",
            "小皿の<br>大仕事です。", "チャーハンは<br>空を飛びます。", "のこりは<br>いつもゼロです。",
        ],
        orders_ =
        [
            "いつものですね？<br>おぼえてます。", "笑顔は<br>大盛り無料です。", "迷ったら、<br>両方どうぞ！",
            "おなかの音で<br>注文がわかる。", "寝言も<br>「麺かため」です。", "行列のみなさん、<br>もうすこし！",
        ],
        bowls_ =
        [
            "四杯いっぺんに？<br>おまかせを！", "一滴も<br>こぼしませんよ。", "急ぐときほど<br>すり足です。",
            "丼が熱いほど<br>足は速い。", "親指は<br>入ってませんよ。", "湯気より先に<br>とどけます。",
        ];

    public static string Of(Member member)
    {
        string[] thoughts = member switch
        {
            { Returns: true } => returning_,
            { Price: not null } => applying_,
            { Worker: null } => resting_,
            { IsExhausted: true } => exhausted_,
            { Worker: var worker } when worker.IsSleeping() => resting_,
            { Shines: true } => shining_,
            { Worker.Job: var job } => job == Job.Ramen ? ramen_ : job == Job.Sides ? sides_ : job == Job.Orders ? orders_ : bowls_,
        };
        var clerk = member.Clerk;
        return thoughts[(member.Turn ?? clerk.imgHead_ + clerk.imgBody_ + clerk.finishSkill_ + clerk.eventSkill_) % thoughts.Length];
    }
}
