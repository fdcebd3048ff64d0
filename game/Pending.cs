// Types that circles of classes need from the start. Whoever writes one in its own file takes it out here.
namespace game
{
    public partial class Sugoroku
    {
        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }
}
