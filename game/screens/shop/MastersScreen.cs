namespace form;

/// <summary>The masters, each at home with his pupils. A clerk can be sent to one of them, and learns from him at work.</summary>
/// <param name="clerk">Who wants to learn; without one, the masters are only looked at.</param>
internal sealed partial class MastersScreen(Clerk? clerk = null) : Screen(SubForm.TYPE_MASTER_DETAIL)
{
    private readonly Choice rooms_ = new() { ChoosesFirst = true, IsFree = true }, buttons_ = new() { IsQuiet = true };
    private StaffPictures pictures_ = null!;
    private Room[] listed_ = [];

    private enum Offer
    {
        None,
        Begin,
        BeginAnew,
        IsPupil,
    }

    /// <param name="IsOpen">The player has met him, or the clerk has learned from him elsewhere.</param>
    /// <param name="Pupil">Who practises with him: the clerk, or another one who learns here; null for nobody.</param>
    /// <param name="Level">As a pupil of his; 0 for who has never been one.</param>
    private sealed record Room(MasterModel Master, bool IsOpen, Clerk? Pupil, int Level, bool HasLearnedAll, int Cost, Offer Offer);

    private Room Current => listed_[rooms_.Current];

    /// <summary>The one that the page is about. Upright the chosen name slides away from the mouse, and another one lies there.</summary>
    private Room Shown => listed_[IsWide ? rooms_.Shown : rooms_.Current];

    internal override bool IsScene => false;

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        Read();
        rooms_.Current = Math.Max(Array.FindIndex(listed_, room => clerk?.GetMaster() == room.Master), 0);
    }

    protected override void End() => pictures_.Dispose();

    /// <summary>Nobody pays for somebody who has been dismissed meanwhile.</summary>
    protected override void Refresh()
    {
        if (clerk == null || Hub.player_.GetAllClerk().Contains(clerk))
        {
            Read();
        }
        else
        {
            Close();
        }
    }

    /// <summary>One shut door stands for all whom nobody has met yet.</summary>
    private void Read()
    {
        var staff = Hub.player_.GetAllClerk();
        Room[] rooms = [.. Hub.masterList_.Select(master => Read(master, staff))];
        listed_ = [.. rooms.Where(room => room.IsOpen), .. rooms.Where(room => !room.IsOpen).Take(1)];
        Write();
    }

    private Room Read(MasterModel master, Vector<Clerk> staff)
    {
        long[]? record = clerk?.GetMasterInfo(master);
        bool isOpen = master.find_ == 0 || record != null, isPupil = clerk?.GetMaster() == master;
        var pupil = isPupil ? clerk : staff.FirstOrDefault(other => other != clerk && other.GetMaster() == master);
        int level = (int)(record?[Clerk.MASTER_LV] ?? 0);
        var offer = clerk == null || !isOpen ? Offer.None : level >= clerk.GetLvMax() ? Offer.BeginAnew : isPupil ? Offer.IsPupil : Offer.Begin;
        return new(master, isOpen, pupil, level, record?[Clerk.MASTER_OF_MASTER] > 0, clerk?.ChangeMasterCost(master) ?? 0, offer);
    }

    protected override void Update()
    {
        SetKeys(clerk == null ? AppData.SOFT_NONE : AppData.SOFT_SKILL, AppData.SOFT_MODORU);
        rooms_.Move(listed_.Length);
        buttons_.Move(Current.Offer is Offer.Begin or Offer.BeginAnew ? 1 : 0);
        if (written_ != Shown)
        {
            Write();
        }
        if (rooms_.IsPressed || buttons_.IsPressed)
        {
            AskForLessons(Current);
        }
        else if (PressedSoft(AppData.SOFT_SKILL))
        {
            Show(new SkillsScreen(clerk!));
        }
        else if (Back)
        {
            Close();
        }
    }

    private void AskForLessons(Room room)
    {
        if (!room.IsOpen)
        {
            Say("まだ会ったことが<br>ありません");
        }
        else if (room.Offer == Offer.IsPupil)
        {
            Say("現在の師匠です");
        }
        else if (room.Offer != Offer.None)
        {
            AskToPay(LT(room.Offer == Offer.Begin ? "<0>に<br>弟子入りします" : "<0>に<br>Lv1から再入門します", LT(room.Master.name_)), new(Points: room.Cost), () => Begin(room));
        }
    }

    private void Begin(Room room)
    {
        clerk!.BecomePupil(room.Master);
        Read();
        Hub.eventList_[FixEvent.APPRENTICESHIPS[room.Master.id_]].ExeEvent(Talk.TYPE_MASTER, room.Master.id_, "");
    }
}
