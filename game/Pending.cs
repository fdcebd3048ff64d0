// Types that circles of classes need from the start. Whoever writes one in its own file takes it out here.
namespace game
{
    public partial class DelayEvent
    {
        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }

    public partial class Fes
    {
        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;

        public void LoadFinal() => throw null;
    }

    public partial class Sugoroku
    {
        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }

    public partial class CarData
    {
        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }
}

namespace form
{
    public partial class MyFormBase : FormBase
    {
        public MyFormBase(int id) : base(id)
        {
        }

        public static string LT(string text) => Language.TranslateText(text, true);

        public static string LT(string text, string arg) => Language.LT(text, arg);

        public static string LT(string text, long arg) => Language.LT(text, arg);

        public static bool En() => throw null;
    }
}

namespace data
{
    public partial class WeeklyBonus
    {
        public const int TYPE_SOUP_SALE = 1;
        public const int TYPE_TOPPING_SALE = 3;
        public const int TYPE_NOODLES_SALE = 5;
        public const int TYPE_EXP_SIDE_MENU = 16;
        public const int TYPE_ANALYSIS_EXP_ADD = 18;
        public const int TYPE_ITEM_TIME = 19;
        public const int TYPE_WAIRO_SALE = 21;
    }

    public partial class Economy
    {
        public int GetRamenTaste(int value) => throw null;

        public int GetRamenCharm(int value) => throw null;

        public int GetRamenPrice(int value) => throw null;

        public int GetRamenCost(int value) => throw null;
    }

    public partial class FesEvent
    {
        public int type_;
    }

    public partial class JapanRegion
    {
        public Vector<SugorokuMapModel> sugoroku_ = new();
    }

    public partial class SugorokuMapModel
    {
        public sbyte find_;
    }
}
