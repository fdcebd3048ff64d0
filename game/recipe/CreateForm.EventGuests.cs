namespace form;

/// <summary>Noodles and soups that are made for a rally, a festival or a board show what people like there.</summary>
public partial class CreateForm
{
    private const int PEOPLE = 21;

    /// <summary>How many of the event's guests like it; where all have one taste, 1 if it is this.</summary>
    /// <param name="trait">One of the places in <see cref="Customer.ramen_"/>.</param>
    private int CountAdmirers(int trait, int value)
    {
        switch (eventObject_)
        {
            case RallyData rally:
                int count = 0;
                foreach (int[] guest in rally.guest_)
                {
                    count += rally.GetLikeRamen(apdat_.customerList_[guest[0]], trait) == value ? 1 : 0;
                }
                return count;
            case FesData fes:
                return fes.likeRamen_[trait] == value ? 1 : 0;
            case SugorokuMapModel map:
                int liked = trait == Customer.RAMEN_S_TYPE ? map.ramenSoup_ : trait == Customer.RAMEN_N_THICK ? map.ramenNThick_ : map.ramenNShape_;
                return liked == value ? 1 : 0;
            default:
                return 0;
        }
    }

    /// <summary>A mark, 20 wide, and at rallies how many like it; nothing if nobody does.</summary>
    private void DrawAdmirers(Graphics g, int x, int y, int count)
    {
        if (count < 1)
        {
            return;
        }
        bool rally = eventObject_ is RallyData;
        g.FillRect(x, y, rally ? 43 : 22, 12, Palette.Cream[4]);
        apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_OSUSUME, rally ? 0 : 1);
        if (rally)
        {
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, count, x + 22, y + 1);
            apdat_.resCom_.DrawSeb(g, x + 31, y + 1, RESCOM_SEB_NUM_YELLOW_2, PEOPLE);
        }
    }

    /// <summary>The kinds of soup that are liked, one below the other.</summary>
    private void DrawLikedSoups(Graphics g, int x, int y)
    {
        for (int i = 0; i < SoupRecipe.MAIN_PARAM_TYPES.Length && eventObject_ != null; i++)
        {
            if (CountAdmirers(Customer.RAMEN_S_TYPE, i) is > 0 and var count)
            {
                apdat_.DrawWord(g, x, y, RESWINDOW_SEB_SOUP_STATE_FONT, i);
                DrawAdmirers(g, x + 34, y, count);
                y += 14;
            }
        }
    }
}
