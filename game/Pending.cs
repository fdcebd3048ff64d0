// Types that circles of classes need from the start. Whoever writes one in its own file takes it out here.
namespace game
{
    public partial class NoodlesRecipe;

    public partial class SoupRecipe;

    public partial class RamenRecipe;

    public partial class RamenTicket;

    public partial class DelayEvent;

    public partial class Fes;

    public partial class Sugoroku;

    public partial class CarData;
}

namespace form
{
    public partial class MyFormBase : FormBase
    {
        public MyFormBase(int id) : base(id)
        {
        }
    }
}

namespace data
{
    public abstract partial class CookMaterial : BaseDataExt;

    public partial class FesEvent
    {
        public partial class Data;
    }
}
