namespace data;

/// <summary>Grade reviews.</summary>
public partial class GradeReview : BaseData
{
}
