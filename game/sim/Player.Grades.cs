namespace game;

/// <summary>The grade exams, which are taken one after the other.</summary>
public partial class Player
{
    /// <summary>What a rally's experience is worth by the place reached.</summary>
    private static readonly float[] RALLY_WIN_RATIO = [5, 2.5f, 1, 0.5f];

    public int GetGradeRank() => gradeRankIndex_;

    /// <summary>Passes the next exam.</summary>
    public void AddgRadeRank()
    {
        gradeRankIndex_++;
        for (int i = 0; i < gradeRankIndex_ && i < Hub.gradeReviewList_.Length; i++)
        {
            Hub.gradeReviewList_[i].clear_ = 0;
        }
    }

    public string GetGradeName() => GetGradeName(gradeRankIndex_);

    public string GetGradeName(int index) =>
        index == 0 ? MyFormBase.LT("段位無し") : Hub.gradeReviewList_[Math.Min(index, Hub.gradeReviewList_.Length) - 1].grade_;

    /// <summary>The exam that comes next, or null after the last.</summary>
    public GradeReview? GetCharengeGradeRank()
    {
        var exam = Hub.gradeReviewList_[Math.Min(gradeRankIndex_, Hub.gradeReviewList_.Length - 1)];
        return exam.clear_ == 0 ? null : exam;
    }

    /// <summary>Its conditions are met.</summary>
    public bool IsCharengeGradeRank() =>
        CheckEventFlag(FLAG_REVIEW_OPEN)
        && GetCharengeGradeRank() is { } exam
        && GetMoney() >= exam.cost_
        && MeetsTerms(exam);

    /// <summary>The board that has to be won for the exam, or null.</summary>
    public SugorokuMapModel? GetBoard(GradeReview exam) => Hub.sugorokuMapList_.At(exam.sugorokuID_);

    public bool MeetsTerms(GradeReview exam) => GetBoard(exam) is not { clear_: not 0 } && exam.term_.All(IsTermMet);

    public static float GetRallyWinRatio(int score) => Lib.CheckLength(RALLY_WIN_RATIO, score) ? RALLY_WIN_RATIO[score] : 1;

    /// <param name="term">Pairs of a kind and a value, one of which has to hold.</param>
    public bool IsTermMet(int[] term)
    {
        for (int i = 0; i + 1 < term.Length; i += 2)
        {
            if (GetTermValue(term[i]) >= term[i + 1])
            {
                return true;
            }
        }
        return false;
    }

    /// <param name="kind">One of the constants TERM_* of <see cref="GradeReview"/>.</param>
    public int GetTermValue(int kind) => kind switch
    {
        GradeReview.TERM_MANAGE_RANK => GetStaminaRank(),
        GradeReview.TERM_MUSEUM_POPULAR => GetMuseumAllPoplar(false),
        GradeReview.TERM_REGULAR_ALL_NUM => Hub.japanRegionList_.Sum(region => region.GetAllRegularCount()),
        GradeReview.TERM_COOK_RAMEN_NUM => count_[COUNT_CREATE_RAMEN],
        GradeReview.TERM_GUEST_NUM => count_[COUNT_GUEST_NUM],
        GradeReview.TERM_GUEST_LV => GetGuestLevels(),
        GradeReview.TERM_RALLY_WIN => Hub.rallyList_.Count(rally => rally.IsFind() && rally.IsWin()),
        GradeReview.TERM_BUILD_COMBO => museumShopMap_.GetBuildComboNum(false),
        GradeReview.TERM_REGULAR_HERE => GetRegion().GetAllRegularCount(),
        GradeReview.TERM_RALLY_HERE => GetRegion().CountVictories(),
        _ => 0,
    };

    /// <summary>The levels of all guests together. Who lives where the player has never been isn't his guest yet.</summary>
    public int GetGuestLevels()
    {
        int levels = 0;
        foreach (var region in Hub.japanRegionList_)
        {
            levels += region.IsEntered ? region.GetAllEnableCustomer().Sum(guest => guest.GetLv()) : 0;
        }
        return levels;
    }
}
