namespace game;

public partial class RamenRecipe
{
    /// <summary>A topping on a bowl.</summary>
    public class Topping
    {
        public int id_;

        /// <summary>Where the middle of its lower edge stands in the topping area.</summary>
        public int x_, y_;

        /// <summary>Quarter turns.</summary>
        public int angle_;

        /// <summary>0: mirrored left to right, or upside down.</summary>
        public sbyte flipH_ = 1, flipV_ = 1;

        /// <summary>The pairings it is part of, each as {pairing}.</summary>
        public Vector<int[]> combo_ = new();

        public Topping()
        {
        }

        public Topping(int id, int x, int y, int angle, sbyte flipH, sbyte flipV) =>
            (id_, x_, y_, angle_, flipH_, flipV_) = (id, x, y, angle, flipH, flipV);

        public Topping GetCopy() => throw null;

        public ToppingMaterial GetMaterial() => throw null;

        public void Draw(Graphics g, int x, int y) => throw null;

        /// <summary>{left, top, width, height}; valid until the next call.</summary>
        public int[] GetBBox(int x, int y) => throw null;

        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }
}
