namespace form;

/// <summary>There is no room for another clerk: advises to let somebody go, and leads to those who wait.</summary>
internal sealed class FullHouseScreen() : Screen(SubForm.TYPE_DISMISSAL)
{
    private bool told_;

    protected override void Update()
    {
        if (!told_)
        {
            told_ = true;
            Show(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, "控室が満員でこれ以上雇うことができません。\t控室から店員を<co=255,0,0>解雇</co>しましょう", ""));
            return;
        }
        Show(SubForm.MakeDialog("控室に移動しますか", SubForm.BUTTONSTR_HAI_IIE), answer =>
        {
            Close();
            if (answer.result_ == 0)
            {
                Show(new StaffScreen(floor: StaffScreen.RESTING));
            }
        });
    }
}
