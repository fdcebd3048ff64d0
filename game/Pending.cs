// Types that circles of classes need from the start. Whoever writes one in its own file takes it out here.
namespace game
{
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

        public static bool En() => Language.English();
    }
}
