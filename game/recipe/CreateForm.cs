namespace form;

/// <summary>The screens on which noodles, soups and bowls are made.</summary>
public partial class CreateForm : SubForm
{
    public CreateForm(int type) : base(type)
    {
    }
}
