/*
 * Scores how well noodles suit a soup by adding two table values, one for thickness and one for
 * shape. GetPoints scans the loaded rows for both, and the public methods turn the sum into a
 * grade, each family with its own thresholds.
 */
namespace data;

/// <summary>How well a thickness or a shape of noodles goes with each kind of soup.</summary>
public class Compati : BaseData
{
    public const int MAIN_TYPE_THICK = 0;
    public const int MAIN_TYPE_SHAPE = 1;

    /// <summary>
    /// Indexed by a row's rate, so the sum of two entries runs from -2 to 4.
    /// </summary>
    private static readonly float[] POINTS = [-1, 0.5f, 0, 1, 2];

    public int mainType_, subType_;

    /// <summary>By kind of soup, from 0, which is bad, to 4.</summary>
    public int[] rate_ = [];

    /// <summary>A grade from 0 to 3, here and below.</summary>
    public static int GetCompatiInstant(int thick, int shape, int soupType) => GetPoints(thick, shape, soupType) switch
    {
        >= 3 => 3,
        >= 1.5f => 2,
        >= 0 => 1,
        _ => 0,
    };

    public static int GetCompatiInstant(InstantNoodles recipe, int soupType) =>
        GetCompatiInstant(recipe.thickType_, recipe.shapeType_, soupType);

    /// <summary>
    /// A missing part gives 0, the same as the worst match.
    /// </summary>
    public static int GetCompati(NoodlesRecipe noodles, SoupRecipe soup) =>
        noodles == null || soup == null ? 0 : GetCompatiInstant(noodles.thickType_, noodles.shapeType_, soup.GetFeatureIndex());

    public static int GetCompatiNoodles(NoodlesRecipe noodles, int soupType, SoupMaterial sm)
    {
        if (sm == null)
        {
            return 1;
        }
        // A material without a positive value for this soup ends at grade 0. Rates 4 and 3 give 2
        // + 1 = 3: grade 2 here, but 3 in GetCompatiInstant.
        var points = sm.GetParam(soupType) > 0 ? GetPoints(noodles.thickType_, noodles.shapeType_, soupType) : 0;
        return points switch
        {
            >= 4 => 3,
            >= 2 => 2,
            > 0 => 1,
            _ => 0,
        };
    }

    /// <summary>
    /// The reads must follow the column order.
    /// </summary>
    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        mainType_ = sa.GetInt();
        subType_ = sa.GetInt();
        rate_ = sa.GetIntArray();
    }

    /// <summary>
    /// A thickness or shape without a row adds 0; among duplicate rows the last one counts.
    /// </summary>
    private static float GetPoints(int thick, int shape, int soupType)
    {
        float thickPoints = 0, shapePoints = 0;
        foreach (var row in apdat_.compatiList_)
        {
            if (row.mainType_ == MAIN_TYPE_THICK && row.subType_ == thick)
            {
                thickPoints = POINTS[row.rate_[soupType]];
            }
            else if (row.mainType_ == MAIN_TYPE_SHAPE && row.subType_ == shape)
            {
                shapePoints = POINTS[row.rate_[soupType]];
            }
        }
        return thickPoints + shapePoints;
    }
}
