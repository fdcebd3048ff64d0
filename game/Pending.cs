// Types that circles of classes need from the start. Whoever writes one in its own file takes it out here.
namespace game
{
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
    public partial class FesEvent
    {
        public partial class Data;
    }
}
