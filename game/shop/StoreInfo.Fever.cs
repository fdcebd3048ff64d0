namespace game;

/// <summary>Satisfied guests fill a gauge; when it is full, a rush of several hours begins.</summary>
public partial class StoreInfo
{
    /// <summary>How many hours a rush lasts.</summary>
    public const int STORE_POPULAR_FEVER_TIME = 6;

    private const int STEP_FILL = 0, STEP_LEAD_IN = 1, STEP_FEVER = 2;

    /// <summary>How long a point flies to the gauge, and how long the rush is announced.</summary>
    private const int FLIGHT = 20, LEAD_IN = 40;

    /// <summary>The gauge, or the hours that a rush still lasts.</summary>
    public int popularValue_;

    /// <summary>0: the gauge fills, 1: a rush is about to begin, 2: a rush.</summary>
    public int popularStep_;

    public int popularFrame_;

    /// <summary>The points that fly to the gauge, as {time}.</summary>
    public Vector<int[]> popularScr_ = new();

    public int GetStorePopularMax() => IsEnemyStore() ? 400 : 800;

    public bool IsFever() => popularStep_ == STEP_FEVER && popularValue_ > 0;

    /// <summary>Adds to the gauge.</summary>
    public void AddPopular(int point)
    {
        if (popularStep_ == STEP_FILL && popularValue_ < GetStorePopularMax())
        {
            popularScr_.AddElement([0]);
            popularValue_ = Math.Min(popularValue_ + point, GetStorePopularMax());
        }
    }

    /// <summary>Begins a rush, or begins it anew.</summary>
    public void ExeFever()
    {
        AddStoreParam(STORE_PARAM_POPULAR, SumSkill(ClerkSkill.TYPE_LINE_POPULAR) * 10 / 100 + 10);
        (popularStep_, popularValue_, popularFrame_) = (STEP_FEVER, STORE_POPULAR_FEVER_TIME, 0);
        foreach (HumanClerk clerk in clerk_)
        {
            clerk.AddAura();
        }
    }

    private bool IsAnyoneSeated => chairChips_.Any(static chip => chip.Interior.chair_?.Any(static chair => !chair.IsEmpty()) == true);

    /// <summary>An hour of a rush brings guests of its own. The night doesn't count.</summary>
    public void OneHourProcess()
    {
        if (!IsFever() || apdat_.IsNightTime() && !apdat_.IsNightEndNear())
        {
            return;
        }
        if (IsStopAt(true))
        {
            if (!IsMainShop() && !IsEnemyStore() && apdat_.player_.GetEntryReview() != null)
            {
                return;
            }
            if (apdat_.eventList_[FixEvent.EV_FIRST_FEVER].exeNum_ == 0 && !apdat_.IsNightTime() && IsAnyoneSeated)
            {
                apdat_.StartEvent(FixEvent.EV_FIRST_FEVER);
            }
            BringCustomers();
        }
        popularValue_--;
        if (popularValue_ == 0)
        {
            (popularStep_, popularFrame_) = (STEP_FILL, 0);
        }
    }

    public void DrawPopularGauge(Graphics g, int ofsX, int ofsY)
    {
        if (GetTicketChip() is not { } machine)
        {
            return;
        }
        int x = ofsX + machine.GetDrawX() + ShopMap.STEP_X, y = ofsY + machine.GetDrawY() + ShopMap.STEP_Y;
        switch (popularStep_)
        {
            case STEP_FILL when !popularScr_.IsEmpty():
                DrawFilling(g, x, y - 48);
                break;
            case STEP_LEAD_IN:
                DrawLeadIn(g, x, y);
                break;
            case STEP_FEVER when !clerk_.IsEmpty() && !apdat_.IsNightTime():
                Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_FEVER_GAUGE, x, y - 48, Lib.GetRatio(popularValue_, STORE_POPULAR_FEVER_TIME));
                apdat_.resGame_.DrawSeb(g, x, y - 66, RESGAME_SEB_FEVER);
                break;
        }
    }

    private void PopularProcess()
    {
        switch (popularStep_)
        {
            case STEP_LEAD_IN:
                if (++popularFrame_ > LEAD_IN)
                {
                    ExeFever();
                }
                else if (popularFrame_ == LEAD_IN / 2 && IsPlayerStore() && map_ == apdat_.player_.GetCurrentMap())
                {
                    apdat_.PlaySe(RESSND_SE_KIRAN_2);
                }
                break;
            case STEP_FILL:
                for (int i = popularScr_.Size() - 1; i >= 0; i--)
                {
                    if (++popularScr_.ElementAt(i)[0] > FLIGHT)
                    {
                        popularScr_.RemoveElementAt(i);
                    }
                }
                if (popularValue_ >= GetStorePopularMax() && popularScr_.IsEmpty())
                {
                    (popularStep_, popularFrame_) = (STEP_LEAD_IN, 0);
                }
                break;
        }
    }

    /// <summary>One or two guests of the neighbourhood come straight to the shop.</summary>
    private void BringCustomers()
    {
        Vector<Customer> kinds = IsMainShop()
            ? apdat_.player_.GetPrefecture().GetEnableCustomer()
            : apdat_.player_.GetRegion().GetAllEnableCustomer();
        for (int i = Lib.GetRand(1, 2); i > 0 && kinds.Size() > 0 && Map.appearPos_.Size() > 0; i--)
        {
            var human = new HumanCustomer(kinds.ElementAt(Lib.Random(kinds.Size())));
            apdat_.humans_[AppData.HUMAN_CUSTOMER].AddElement(human);
            human.map_ = map_;
            human.SetPosition(Player.RandomAppearCell(Map).GetCellCenter(), 0);
            human.GoStore(this);
        }
    }

    /// <summary>The bar with the points that fly along it.</summary>
    private void DrawFilling(Graphics g, int x, int y)
    {
        const int BAR = 1, POINT = 2;
        Seb gauge = apdat_.resGame_.seb[RESGAME_SEB_POPULAR_GAUGE];
        int filled = gauge.GetSprite(0, BAR)[Seb.SP_W] * Lib.GetRatio(popularValue_, GetStorePopularMax()) / 100;
        for (int i = 0; i < gauge.GetLayersNum(); i++)
        {
            Sprite layer = gauge.GetSprite(0, i);
            if (layer.IsEmpty)
            {
                continue;
            }
            Image picture = apdat_.resGame_.GetImage(layer.TexId);
            if (i == BAR)
            {
                g.DrawImage(picture, x + layer.X, y + layer.Y, layer.U, layer.V, filled, layer.H);
            }
            else if (i == POINT)
            {
                foreach (int[] point in popularScr_)
                {
                    float way = Graph.Easing(0, Math.Max(0, filled - layer.W), 10, point[0], 0);
                    Lib.DrawPart(g, picture, x + (int)way, y, layer);
                }
            }
            else
            {
                Lib.DrawPart(g, picture, x, y, layer);
            }
        }
    }

    private void DrawLeadIn(Graphics g, int x, int y)
    {
        int height = Lib.Bezier(0, -40, -20, Math.Min(popularFrame_ * 204, 4096));
        if (popularFrame_ > LEAD_IN / 2)
        {
            apdat_.DrawEffect(g, x, y + height - 59, RESEFFECT_SEB_GET_EFFECT, popularFrame_ - LEAD_IN / 2);
        }
        apdat_.resWindow_.DrawSeb(g, x - 8, y + height - 67, RESWINDOW_SEB_RIVAL_INFO_SET, 0);
        apdat_.resGame_.DrawSeb(g, x, y - 48, RESGAME_SEB_POPULAR_GAUGE, 1);
    }
}
