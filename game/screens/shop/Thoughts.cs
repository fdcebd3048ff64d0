namespace form;

/// <summary>What clerks think, by how they are and what they do. Everybody has one thought of each kind that is his.</summary>
internal static class Thoughts
{
    private static readonly string[] exhausted_ = ["zzz…<br>あと一杯だけ…", "まぶたに<br>チャーシューが…"],
        shining_ = ["今日はなんでも<br>できる気がする！", "見て見て、<br>光ってる！"],
        resting_ = ["こたつは<br>いいものです。", "猫と<br>留守番してます。"],
        applying_ = ["ここのラーメンで<br>育ちました！", "まかないが出ると<br>聞いて来ました。"],
        ramen_ = ["湯切りの音で<br>出来がわかる。", "今日の麺は<br>きげんがいい。"],
        sides_ = ["ギョーザは<br>羽根が命です。", "ごはんも<br>主役になれる。"],
        orders_ = ["いつものですね？<br>おぼえてます。", "笑顔は<br>大盛り無料です。"],
        bowls_ = ["四杯いっぺんに？<br>おまかせを！", "一滴も<br>こぼしませんよ。"];

    public static string Of(Member member)
    {
        var thoughts = member.Cost != null ? applying_ : member.Worker is not { } worker ? resting_ : member.IsExhausted ? exhausted_
            : member.Shines ? shining_ : worker.Job == Job.Ramen ? ramen_ : worker.Job == Job.Sides ? sides_ : worker.Job == Job.Orders ? orders_ : bowls_;
        return thoughts[(member.Clerk.imgHead_ + member.Clerk.imgBody_) % thoughts.Length];
    }
}
