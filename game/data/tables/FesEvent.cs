namespace data;

/// <summary>Festival events.</summary>
public partial class FesEvent : BaseData
{
    public partial class Data
    {
        public Data()
        {
        }

        public Data(int type, int mul, int time, int cost) => throw null;

        public Data(int type, int mul, int time, int cost, bool fake) => throw null;

        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }
}
