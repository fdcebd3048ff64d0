namespace main;

/// <summary>Smoke and money that rise from a map, and effects drawn for any screen.</summary>
public partial class AppData
{
    /// <summary>What an effect is.</summary>
    public const int SmokeEffect = 0, HeartEffect = 1, MoneyEffect = 2;

    /// <summary>Where a sound begins, in an effect's first layer, and where it hits, in the second.</summary>
    private const int EffectMark = -99;

    /// <summary>How far a sum of money has risen at each frame.</summary>
    public static readonly int[] jumpTable_ = [2, 3, 4, 5, 6, 6, 6, 5, 4, 3, 2, 1, 0];

    private readonly List<MapEffect> effect_ = [];

    /// <summary>What was put down on a map last.</summary>
    public Landing Landing { get; } = new();

    /// <summary>A guest's shop that is put up.</summary>
    public MovingIn MovingIn { get; } = new();

    /// <summary>Adds smoke (type 0) at a place of a map.</summary>
    public void AddEffect(int type, MapBase? map, int x, int y, int seb) => effect_.Add(new MapEffect(type, map, x, y, seb, 0));

    /// <summary>Lets a sum of money rise.</summary>
    public void AddMoneyEffect(MapBase map, int x, int y, int value) => AddEffect(MoneyEffect, map, x, y, value);

    /// <summary>Lets hearts rise over a guest, the more the better the bowl was.</summary>
    public void AddHearts(MapBase map, int x, int y, int score) =>
        AddEffect(HeartEffect, map, x, y, score >= 100 ? RESEFFECT_SEB_MANY_HEARTS : score >= 80 ? RESEFFECT_SEB_HEARTS : RESEFFECT_SEB_HEART);

    /// <summary>What rises in one game is no matter of the next.</summary>
    public void ClearEffects()
    {
        Landing.End();
        effect_.Clear();
    }

    /// <summary>Moves all effects on by a frame and ends those that are over.</summary>
    public void UpdataEffect()
    {
        Landing.Move();
        for (var i = effect_.Count - 1; i >= 0; i--)
        {
            var effect = effect_[i];
            effect_[i] = effect with { Frame = effect.Frame + 1 };
            var length = effect.Type == MoneyEffect ? jumpTable_.Length : GetEffectMaxFrame(effect.Value);
            if (effect.Frame + 1 >= length)
            {
                effect_.RemoveAt(i);
            }
        }
    }

    /// <summary>Adds the effects to what is drawn on a map, in front of everything.</summary>
    public void RegistZSortEffect(MapBase map, int ofx, int ofy)
    {
        for (var i = effect_.Count - 1; i >= 0; i--)
        {
            var (type, where, x, y, value, frame) = effect_[i];
            if (where != map)
            {
                continue;
            }
            if (type == MoneyEffect)
            {
                InsertGameObject(0, GOBJTYPE_MONEY, 0, int.MaxValue, 0, frame, ofx + x, ofy + y - jumpTable_[frame], value);
            }
            else
            {
                InsertGameObject(0, GOBJTYPE_EFFECT, -1, int.MaxValue, value, frame, ofx + x, ofy + y);
            }
        }
    }

    /// <summary>Whether there is an effect of a type.</summary>
    public bool SearchEffect(int type)
    {
        foreach (var effect in effect_)
        {
            if (effect.Type == type)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Draws a frame of an effect; nothing beyond its last.</summary>
    /// <param name="se">With the sound that begins there.</param>
    /// <param name="overrideSeID">Another sound than the effect's own; -1 for that.</param>
    public void DrawEffect(Graphics g, float x, float y, int seb, int frame, bool se = true, int overrideSeID = -1)
    {
        var effect = resEffect_.seb[seb];
        if ((uint)frame >= (uint)effect.Length)
        {
            return;
        }
        if (se && IsMarked(effect, frame, 0))
        {
            PlayEffectSe(seb, overrideSeID);
        }
        resEffect_.DrawSeb(g, x, y, seb, frame);
    }

    public void PlayEffectSe(int seb, int overrideSeID)
    {
        int se = overrideSeID == -1 && seb == RESEFFECT_SEB_SOUP_SPLASH ? RESSND_SE_WATER : overrideSeID;
        if (se != -1)
        {
            PlaySe(se);
        }
    }

    /// <summary>Whether the effect hits at a frame.</summary>
    public bool CheckEffectHit(int seb, int frame) => (uint)frame < (uint)GetEffectMaxFrame(seb) && IsMarked(resEffect_.seb[seb], frame, 1);

    public int GetEffectMaxFrame(int seb) => resEffect_.seb[seb].Length;

    private static bool IsMarked(Seb effect, int frame, int layer) =>
        layer < effect.GetLayersNum() && effect.Get(frame, layer) is { IsEmpty: false, TexId: EffectMark };

    /// <param name="Value">The animation, or the money.</param>
    private readonly record struct MapEffect(int Type, MapBase? Map, int X, int Y, int Value, int Frame);
}
