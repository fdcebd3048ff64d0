namespace data;

/// <summary>Economic trends.</summary>
public partial class Economy : BaseData
{
    public const int TYPE_FULL_FEVER = 0;
    public const int TYPE_ONE_FEVER = 1;

    public string name_;
    public int rare_;
    public int[] month_;
    public int rank_;
    public int type_;
    public int[] event_;

    public bool IsBoomSoupType(int soup) => throw null;

    public int GetCustomerParam(int cusType, int value) => throw null;

    public float GetCustomerWalkSpeed(float value) => throw null;
}
