using System.Globalization;

namespace game;

/// <summary>Friendship: who asks whom, and how long the answer takes.</summary>
public sealed partial class Town
{
    private const int NAME_MAX = 16, FRIENDS_USUAL = 10, CALLERS_MAX = 3, HELP_MAX = 99;

    /// <summary>Ranks by which a proud resident may be ahead and still say yes.</summary>
    private const int PROUD_LEAD = 5;

    /// <summary>How long residents think, by temper; the first caller comes soon, the next ones take their time.</summary>
    private static readonly long[] answerTimes_ = [2 * MINUTE, 40 * MINUTE, 9 * HOUR, 3 * HOUR];
    private const long FIRST_CALLER = 5 * MINUTE, CALLER_PAUSE = 10 * HOUR, CALLER_MORE = 20 * HOUR;

    private byte[] Register(Request request)
    {
        var account = Find(request);
        string name = string.Concat(request["name"].Where(letter => !char.IsControl(letter))).Trim();
        if (name.Length > NAME_MAX)
        {
            throw new Refusal(ErrorCode.ERROR_PARAM_NG, "その名前は使えません");
        }
        if (account.Name == "")
        {
            account.NextCaller = Now + FIRST_CALLER;
        }
        (account.Name, account.Seen) = (name == "" ? account.Name : name, Now);
        account.Minutes = Math.Max(account.Minutes, request.Number("m", 0));
        Save();
        return [];
    }

    private byte[] ListFriends(Request request)
    {
        var account = Find(request);
        Live(account);
        return Text(string.Join(',', account.Ties.Where(tie => tie.Value.State != 0).Select(tie => Describe(Hub.residentList_[tie.Key], tie.Value.State))));
    }

    /// <summary>Nothing for a number that nobody has.</summary>
    private byte[] Search(Request request)
    {
        var account = Find(request);
        return int.TryParse(request["friendid"], NumberStyles.None, CultureInfo.InvariantCulture, out int id) && FindResident(id) is { } who
            ? Text(Describe(who, account.Ties.GetValueOrDefault(who.id_)?.State ?? 0)) : [];
    }

    private byte[] Apply(Request request)
    {
        var (account, who) = (Find(request), Meant(request));
        var tie = account.Ties.GetValueOrDefault(who.id_);
        switch (tie?.State)
        {
            case Friend.STATE_FRIEND:
                throw new Refusal(ErrorCode.ERROR_FRIEND_ALREADY_FRIEND, "<0>さんは、もうフレンドです");
            case Friend.STATE_APPLY_WAIT:
                throw new Refusal(ErrorCode.ERROR_FRIEND_ALREADY_APPLY, "<0>さんの返事を<br>待っているところです");
            case 0 when tie.Due > Now && tie.Due < Now + DAY:
                throw new Refusal(ErrorCode.ERROR_FRIEND_APPLY_FULL, "<0>さんは、いま<br>手がはなせないようです");
        }
        CheckRoom(account, request);
        // Who has asked himself doesn't have to think.
        account.Ties[who.id_] = tie?.State == Friend.STATE_APPLY
            ? new() { State = Friend.STATE_FRIEND } : new() { State = Friend.STATE_APPLY_WAIT, Due = Now + answerTimes_[who.temper_] };
        Save();
        return [];
    }

    private byte[] Approve(Request request)
    {
        var (account, who) = (Find(request), Meant(request));
        if (account.Ties.GetValueOrDefault(who.id_)?.State != Friend.STATE_APPLY)
        {
            throw new Refusal(ErrorCode.ERROR_FRIEND_FAILE_APPROBE, "<0>さんの申請はもうありません");
        }
        CheckRoom(account, request);
        account.Ties[who.id_] = new() { State = Friend.STATE_FRIEND };
        Save();
        return [];
    }

    /// <summary>Ends a friendship or a request for one. The resident doesn't come back for a day.</summary>
    private byte[] Refuse(Request request)
    {
        var (account, who) = (Find(request), Meant(request));
        account.Ties[who.id_] = new() { Due = Now + DAY };
        Save();
        return [];
    }

    /// <summary>Somebody of about the player's rank whom he doesn't know.</summary>
    private byte[] Propose(Request request)
    {
        var account = Find(request);
        var strangers = GetStrangers(account).Take(8).ToArray();
        return strangers.Length == 0 ? [] : Text(Describe(strangers[Random.Shared.Next(strangers.Length)], 0));
    }

    private static Resident Meant(Request request) =>
        FindResident(request.Number("friendid", 0)) ?? throw new Refusal(ErrorCode.ERROR_FRIEND_SEARCH_NOT_FOUND, "そのIDは<br>だれのものでもありません");

    private static bool HasRoom(TownRecord.Account account, int most) => account.Ties.Values.Count(tie => tie.State == Friend.STATE_FRIEND) < most;

    private static void CheckRoom(TownRecord.Account account, Request request)
    {
        if (!HasRoom(account, request.Number("max", FRIENDS_USUAL)))
        {
            throw new Refusal(ErrorCode.ERROR_FRIEND_FULL, "フレンドがもういっぱいです");
        }
    }

    private string Describe(Resident who, int state) =>
        $"{GetFriendId(who)}|{URLEncoder.Encode(MyFormBase.LT(who.name_))}|{state}|{GetMinutes(who)}|{GetSeen(who) / 1000}";

    private static int GetRank(TownRecord.Account account) => (int)GetNumber(account.Row.GetValueOrDefault("v0"), 1);

    /// <summary>Those nearest in rank first.</summary>
    private IEnumerable<Resident> GetStrangers(TownRecord.Account account) => Hub.residentList_
        .Where(who => !account.Ties.TryGetValue(who.id_, out var tie) || tie.State == 0 && !IsAhead(tie.Due, DAY))
        .OrderBy(who => Math.Abs(GetRank(who) - GetRank(account)));

    /// <summary>A time that is still to come. One further away than it can be was set by a wrong clock, and has passed.</summary>
    private static bool IsAhead(long time, long most) => time > Now && time <= Now + most;

    /// <summary>What has happened since the player was last there: answers, a new caller, and friends who had his shop as their guest.</summary>
    private void Live(TownRecord.Account account)
    {
        foreach (var (id, tie) in account.Ties.ToArray())
        {
            if (!Hub.residentList_.Has(id))
            {
                account.Ties.Remove(id);
            }
            else if (tie.State == Friend.STATE_APPLY_WAIT && !IsAhead(tie.Due, answerTimes_.Max()) && HasRoom(account, FRIENDS_USUAL))
            {
                var who = Hub.residentList_[id];
                bool refuses = who.temper_ == Resident.TEMPER_PROUD && GetRank(who) > GetRank(account) + PROUD_LEAD;
                account.Ties[id] = refuses ? new() { Due = Now + DAY } : new() { State = Friend.STATE_FRIEND };
            }
        }
        if (account.Name != "" && !IsAhead(account.NextCaller, CALLER_PAUSE + CALLER_MORE))
        {
            account.NextCaller = Now + CALLER_PAUSE + Random.Shared.NextInt64(CALLER_MORE);
            if (account.Ties.Values.Count(tie => tie.State == Friend.STATE_APPLY) < CALLERS_MAX
                && GetStrangers(account).FirstOrDefault(who => who.temper_ != Resident.TEMPER_PROUD) is { } caller)
            {
                account.Ties[caller.id_] = new() { State = Friend.STATE_APPLY };
            }
        }
        Help(account);
        account.Seen = Now;
        Save();
    }

    /// <summary>Every third day a friend has the player's shop as his guest, which earns a medal; so does everybody who was thanked.</summary>
    private static void Help(TownRecord.Account account)
    {
        long today = Now / DAY, days = Math.Clamp(today - account.HelpDay, 0, 7);
        if (account.HelpDay > 0 && days > 0)
        {
            int visits = account.Ties.Where(tie => tie.Value.State == Friend.STATE_FRIEND)
                .Sum(tie => Enumerable.Range(0, (int)days).Count(ago => Chance(Hub.residentList_[tie.Key], today - ago) % 3 == 0));
            account.Row["v1"] = Text(Math.Min(GetNumber(account.Row.GetValueOrDefault("v1"), 0) + visits + account.Thanks, HELP_MAX));
            account.Thanks = 0;
        }
        account.HelpDay = today;
    }
}
