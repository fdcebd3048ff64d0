using System.Collections;

namespace game;

/// <summary>
/// A soup in the making. Each material that goes into the pot finds partners there, gives its taste, and lets everything boil on: one thing
/// after the other, as a script that <see cref="Update"/> moves on by a frame.
/// </summary>
public sealed partial class SoupMaking(int slots)
{
    /// <summary>How long a combo opens, and how long a piece of a gain flies.</summary>
    public const int COMBO_FRAMES = 12, FLIGHT_FRAMES = 12;

    public const int FALL_FRAMES = 11, SINK_FRAMES = 16, POUR_INTERVAL = 3;

    /// <summary>What finding a pair for the first time gives.</summary>
    public const int PAIR_POINTS = 2;

    private const int COMPLETE_FRAMES = 30, BOIL_FRAMES = 20, BOIL_RELEASE = 15;

    /// <summary>What is going on, the innermost part on top. A part waits a frame by yielding null, or for another part by yielding that.</summary>
    private readonly Stack<IEnumerator> script_ = new();

    /// <summary>A hand fetches a material, which falls in and does its work; new pairs are revealed. In the end the soup is stirred.</summary>
    public enum Step
    {
        Idle, Reach, Lift, Carry, Fall, Work, Reveal, Stir, Complete, Done,
    }

    public Step Phase { get; private set; }

    /// <summary>Nothing is going on, nor about to begin.</summary>
    public bool IsResting => Phase == Step.Idle && script_.Count == 0;

    /// <summary>Frames since the step began.</summary>
    public int Frame { get; private set; }

    public SoupRecipe Soup { get; } = new(slots);

    /// <summary>The pot, in the order in which things went in.</summary>
    public List<SoupItem> Items { get; } = [];

    /// <summary>The partners of the newest material. Each opens when the one before has given its share.</summary>
    public List<Combo> Combos { get; } = [];

    /// <summary>The slots that give off what has boiled out of them, and for how long.</summary>
    public List<int> Boiling { get; } = [];
    public int BoilFrame { get; private set; }

    /// <summary>Materials of a logged soup, while they are poured in. Each follows the one before after some frames.</summary>
    public SoupItem[] Poured { get; private set; } = [];

    /// <summary>The slot whose pair with the newest material is revealed, and whether there is something to it.</summary>
    public int RevealedSlot { get; private set; }
    public bool RevealedPair { get; private set; }

    public bool IsFull => Items.Count >= Soup.materials_.Length;

    private static AppData Hub => AppData.GetInstance();

    public SoupMaterial Newest => Items[^1].Material;

    public void Update()
    {
        Frame++;
        MovePieces();
        MoveAmbience();
        while (script_.TryPeek(out var part))
        {
            if (!part.MoveNext())
            {
                script_.Pop();
            }
            else if (part.Current is IEnumerator inner)
            {
                script_.Push(inner);
            }
            else
            {
                return;
            }
        }
        if (Phase is not (Step.Idle or Step.Done))
        {
            Begin(Step.Idle);
        }
    }

    /// <summary>Takes a material from stock and puts it in.</summary>
    /// <param name="hand">A hand carries it there first.</param>
    public void PutIn(SoupMaterial material, bool hand)
    {
        material.Add(-1);
        Items.Add(new SoupItem(material));
        script_.Push(DropIn(hand));
    }

    /// <summary>Takes all materials of a soup from stock and pours them in.</summary>
    public void PourIn(SoupRecipe soup)
    {
        SoupItem[] items = [.. SoupPair.GetMaterials(soup).Select(material => new SoupItem(material))];
        Array.ForEach(items, item => item.Material.Add(-1));
        script_.Push(PourIn(items));
    }

    /// <summary>Stirs for some frames, and the soup is done.</summary>
    public void Complete(int stirFrames) => script_.Push(Finish(stirFrames));

    /// <summary>Writes the soup down, under its new name.</summary>
    public SoupRecipe TakeOut()
    {
        for (int i = 0; i < Items.Count; i++)
        {
            Soup.materials_[i] = Items[i].Material.id_;
        }
        Soup.GetName();
        Hub.player_.count_[Player.COUNT_CREATE_SOUP]++;
        Hub.player_.AddSoupRecipeLog(Soup);
        return Soup;
    }

    private void Begin(Step step) => (Phase, Frame) = (step, 0);

    private IEnumerator Stay(Step step, int frames)
    {
        for (Begin(step); Frame < frames;)
        {
            yield return null;
        }
    }

    private IEnumerator DropIn(bool hand)
    {
        if (hand)
        {
            yield return Stay(Step.Reach, 5);
            yield return Stay(Step.Lift, 5);
            yield return Stay(Step.Carry, 7);
        }
        yield return Stay(Step.Fall, FALL_FRAMES);
        Land(Items.Count - 1);
        Begin(Step.Work);
        yield return Mix();
        yield return BoilOn(Items.Select((_, slot) => GetBoiled(slot)));
        yield return Reveal();
    }

    private IEnumerator Finish(int stirFrames)
    {
        yield return Stay(Step.Stir, stirFrames);
        Hub.PlaySe(RESSND_SE_KIRAN_2);
        yield return Stay(Step.Complete, COMPLETE_FRAMES);
        Begin(Step.Done);
    }

    /// <summary>The newest material gives its taste; together with partners more than alone, and through them.</summary>
    private IEnumerator Mix()
    {
        Combos.AddRange(FindPartners(Items.Count - 1));
        int[] taste = Newest.GetParams();
        if (Combos.Count == 0)
        {
            Send(Scatter(taste), Items.Count - 1);
        }
        else
        {
            Hub.PlaySe(RESSND_SE_AURA);
            float bonus = GetBonus(Combos);
            int[][] shares = Share(Scatter(Array.ConvertAll(taste, value => value + (int)(bonus * value))), Combos.Count);
            for (int i = 0; i < Combos.Count; i++)
            {
                yield return Open(Combos[i], shares[i], AppData.COMBO_SE_LIST[Math.Min(i, AppData.COMBO_SE_LIST.Length - 1)]);
            }
        }
        yield return Arrive();
        Combos.Clear();
    }

    private IEnumerator Open(Combo combo, int[] share, int sound)
    {
        Hub.PlaySe(sound);
        for (combo.Frame = 0; combo.Frame <= COMBO_FRAMES; combo.Frame++)
        {
            yield return null;
        }
        // The next one opens while the last pieces are still in the air.
        for (int wait = 2 * Send(share, Items.Count - 1) - COMBO_FRAMES; wait > 0 && Pieces.Count > 0; wait--)
        {
            yield return null;
        }
    }

    /// <summary>What has boiled out of each slot goes into the soup.</summary>
    private IEnumerator BoilOn(IEnumerable<int[]> boiled)
    {
        int[][] amounts = [.. boiled];
        Boiling.AddRange(Enumerable.Range(0, amounts.Length).Where(slot => amounts[slot].Any(amount => amount != 0)));
        for (BoilFrame = 0; Boiling.Count > 0 && BoilFrame < BOIL_FRAMES; BoilFrame++)
        {
            if (BoilFrame == BOIL_RELEASE)
            {
                Boiling.ForEach(slot => Send(amounts[slot], slot));
            }
            yield return null;
        }
        Boiling.Clear();
        yield return Arrive();
    }

    private IEnumerator Arrive()
    {
        while (Pieces.Count > 0)
        {
            yield return null;
        }
    }

    /// <summary>Shows one after the other which materials the newest one was never tried with, and what comes of it.</summary>
    private IEnumerator Reveal()
    {
        int[] untried = [.. Enumerable.Range(0, Items.Count - 1).Where(slot => IsUntried(Newest, Items[slot].Material))];
        foreach (int slot in untried)
        {
            (RevealedSlot, RevealedPair) = (slot, IsPair(Newest, Items[slot].Material));
            yield return Stay(Step.Reveal, 9);
            if (RevealedPair)
            {
                Hub.PlaySe(RESSND_SE_KIRAN);
            }
            while (Frame < (RevealedPair ? 26 : 18))
            {
                yield return null;
            }
            Remember(Newest, Items[slot].Material);
        }
    }

    /// <summary>Several materials fall in shortly after one another. Their taste, what partners add and what has boiled out follow in turn.</summary>
    private IEnumerator PourIn(SoupItem[] items)
    {
        int first = Items.Count;
        var boiled = new int[first + items.Length][];
        var bonuses = new List<int[]>();
        Begin(Step.Fall);
        Poured = items;
        for (int landed = 0; landed < items.Length; landed++)
        {
            while (Frame < FALL_FRAMES + POUR_INTERVAL * landed)
            {
                yield return null;
            }
            Items.Add(items[landed]);
            Land(Items.Count - 1);
            float bonus = GetBonus(FindPartners(Items.Count - 1));
            bonuses.Add(Scatter(Array.ConvertAll(Newest.GetParams(), value => (int)(bonus * value))));
            for (int slot = 0; slot < Items.Count; slot++)
            {
                boiled[slot] = Sum(boiled[slot], GetBoiled(slot));
                if (IsUntried(Newest, Items[slot].Material))
                {
                    Remember(Newest, Items[slot].Material);
                }
            }
        }
        Begin(Step.Work);
        Poured = [];
        for (int i = 0; i < items.Length; i++)
        {
            Send(Scatter(items[i].Material.GetParams()), first + i);
        }
        yield return Arrive();
        for (int i = 0; i < items.Length; i++)
        {
            Send(bonuses[i], first + i);
        }
        yield return Arrive();
        yield return BoilOn(boiled.Select(amounts => amounts ?? new int[SoupRecipe.PARAM_END]));
    }
}
