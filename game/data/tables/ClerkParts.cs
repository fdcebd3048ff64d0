/*
 * Pairs a head picture with the gender that ClerkCreate makes up an applicant's name by.
 */
namespace data;

/// <summary>A face for applicants.</summary>
public class ClerkParts : BaseData
{
    public int gender_;
    public int headImgID_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        gender_ = sa.GetInt();
        headImgID_ = sa.GetInt();
    }
}
