namespace game;

/// <summary>What materials give to the soup, and to one another.</summary>
public sealed partial class SoupMaking
{
    /// <summary>A partner of the newest material.</summary>
    public sealed class Combo(SoupAffinity affinity, int slot)
    {
        public SoupAffinity Affinity { get; } = affinity;

        public int Slot { get; } = slot;

        /// <summary>Below 0 until it opens.</summary>
        public int Frame { get; set; } = -1;
    }

    /// <summary>Points on their way from a slot to a taste.</summary>
    public sealed class Piece(int amount, int slot, int param, int delay)
    {
        public int Amount { get; } = amount;
        public int Slot { get; } = slot;
        public int Param { get; } = param;

        /// <summary>Up to 0 it waits for its turn.</summary>
        public int Frame { get; set; } = -delay;
    }

    public List<Piece> Pieces { get; } = [];

    /// <summary>What each taste has gained lately, and since when; for the numbers above them.</summary>
    public (int Amount, int Frame)[] Gains { get; } = new (int, int)[SoupRecipe.PARAM_END];

    /// <summary>Whether two different materials were never in a pot together.</summary>
    public static bool IsUntried(SoupMaterial first, SoupMaterial second) =>
        first.id_ != second.id_ && first.combo_[second.id_] == SoupMaterial.COMBO_NO;

    /// <summary>Splits a taste among combos: the last gets half and what remains in the end, the one before it a quarter, and so on.</summary>
    public static int[][] Share(int[] taste, int combos)
    {
        int[][] shares = [.. Enumerable.Range(0, combos).Select(_ => new int[taste.Length])];
        int[] rest = [.. taste];
        for (int i = combos - 1, percent = 50; i >= 0 && percent > 0; i--, percent /= 2)
        {
            for (int param = 0; param < rest.Length; param++)
            {
                shares[i][param] = rest[param] * percent / 100;
                rest[param] -= shares[i][param];
            }
        }
        shares[^1] = Sum(shares[^1], rest);
        return shares;
    }

    private static int[] Sum(int[] first, int[] second) => first == null ? second : [.. first.Zip(second, (a, b) => a + b)];

    private static int[] Scatter(int[] taste) => Array.ConvertAll(taste, value => Lib.GetRatioValue(value, 80, 120));

    private static bool IsPair(SoupMaterial first, SoupMaterial second) =>
        Array.Exists(Hub.soupAffinityList_, affinity => affinity.CheckAffinity(first, second));

    private static float GetBonus(IEnumerable<Combo> combos) =>
        FixFloat.ToFloat(combos.Aggregate(0L, (sum, combo) => FixFloat.Add(sum, combo.Affinity.addRatio_)));

    /// <summary>Both know from now on whether they go together. A pair is worth research points.</summary>
    private static void Remember(SoupMaterial first, SoupMaterial second)
    {
        bool pair = IsPair(first, second);
        first.combo_[second.id_] = second.combo_[first.id_] = (sbyte)(pair ? SoupMaterial.COMBO_OK : SoupMaterial.COMBO_CHECK);
        Hub.player_.AddResearchPoint(pair ? PAIR_POINTS : 0);
    }

    private IEnumerable<Combo> FindPartners(int slot) =>
        from other in Enumerable.Range(0, Items.Count)
        from affinity in Hub.soupAffinityList_
        where affinity.CheckAffinity(Items[slot].Material, Items[other].Material)
        select new Combo(affinity, other);

    /// <summary>What boils out of a material depends on how many have gone in after it.</summary>
    private int[] GetBoiled(int slot)
    {
        int time = Items.Count - 1 - slot;
        Items[slot].BoilState = Items[slot].Material.GetBoilType(time);
        return Items[slot].Material.GetBoilParams(time);
    }

    /// <summary>Lets amounts fly from a slot to their tastes, one taste after the other, and answers in how many pieces.</summary>
    private int Send(int[] amounts, int slot)
    {
        int before = Pieces.Count;
        int[] delays = Lib.GetRandTable(amounts.Length);
        for (int param = 0; param < amounts.Length; param++)
        {
            Pieces.AddRange(GainPieces.Cut(amounts[param]).Select(piece => new Piece(piece, slot, param, delays[param])));
        }
        return Pieces.Count - before;
    }

    private void MovePieces()
    {
        for (int i = 0; i < Gains.Length; i++)
        {
            Gains[i].Frame++;
        }
        for (int i = Pieces.Count - 1; i >= 0; i--)
        {
            var piece = Pieces[i];
            if (++piece.Frame == 1)
            {
                Hub.PlaySe(RESSND_SE_ICON_FLY);
            }
            if (piece.Frame > FLIGHT_FRAMES)
            {
                Pieces.RemoveAt(i);
                Arrive(piece);
            }
        }
    }

    private void Arrive(Piece piece)
    {
        Soup.AddParam(piece.Param, piece.Amount);
        ref var gain = ref Gains[piece.Param];
        gain = (piece.Amount + (gain.Frame < GAIN_FRAMES ? gain.Amount : 0), 0);
        if (piece.Amount < 0)
        {
            Hub.PlaySe(RESSND_SE_PARAM_DOWN);
        }
        else
        {
            // Each taste has a note of its own.
            Hub.PlayGain(piece.Param);
        }
    }
}
