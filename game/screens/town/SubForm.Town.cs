#nullable disable
namespace form;

/// <summary>Opening what tells about guests and buildings of the town.</summary>
public partial class SubForm
{
    /// <summary>The guests who can be turned to; the one with the number <see cref="focus_"/> is shown first.</summary>
    public Customer[] guests_;

    public static SubForm CreateCustomerInfo(IEnumerable<Customer> vec) => new(TYPE_CUSTOMER_INFO) { guests_ = [.. vec] };

    /// <summary>About somebody on the map, with what he has on him.</summary>
    public static SubForm CreateHumanCustomerInfo(HumanCustomer human) => new(TYPE_CUSTOMER_INFO) { human_ = human };

    /// <param name="build">The building on the map; null when only its kind is looked at.</param>
    public static SubForm CreateChipInfo(ShopBuild build, ChipModel model) => new(TYPE_CHIP_INFO) { build_ = build, chipModel_ = model };

    public static SubForm CreateChipInfo(ShopChip chip) => CreateChipInfo(chip.building_, chip.building_.GetModel());

    public static SubForm CreateBuildComboList(ShopBuild build) => new(TYPE_BUILD_COMBO_LIST) { build_ = build };
}
