namespace game;

public partial class RamenRecipe
{
    /// <summary>A topping on a bowl.</summary>
    public class Topping : ISaved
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

        public Topping GetCopy()
        {
            var copy = new Topping(id_, x_, y_, angle_, flipH_, flipV_);
            foreach (var mark in combo_)
            {
                copy.combo_.Add([.. mark]);
            }
            return copy;
        }

        public ToppingMaterial GetMaterial() => apdat_.toppingList_[id_];

        public bool CanTurn => GetMaterial().rotate_ == ToppingMaterial.ROTATE_ALL || apdat_.player_.HasWonBefore;

        public bool CanMirror => GetMaterial().rotate_ != ToppingMaterial.ROTATE_NONE || apdat_.player_.HasWonBefore;

        /// <summary>Turns it by a quarter.</summary>
        public void Turn() => angle_ = (angle_ + 1) % 4;

        /// <summary>Mirrors it as it is seen: left to right, or upside down.</summary>
        public void Mirror(bool upsideDown)
        {
            if (upsideDown == (angle_ % 2 == 0))
            {
                flipV_ = (sbyte)(1 - flipV_);
            }
            else
            {
                flipH_ = (sbyte)(1 - flipH_);
            }
        }

        public void Draw(Graphics g, int x, int y) => GetMaterial().Draw(g, x + x_, y + y_, angle_, flipH_, flipV_, 0, 0);

        /// <summary>{left, top, width, height}; valid until the next call.</summary>
        public int[] GetBBox(int x, int y) => GetMaterial().GetBBox(x + x_, y + y_, angle_);

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        private void Transfer(SaveStream save)
        {
            save.Value(ref id_);
            save.Value(ref x_);
            save.Value(ref y_);
            save.Value(ref angle_);
            save.Value(ref flipH_);
            save.Value(ref flipV_);
            save.IntArrays(ref combo_);
            angle_ &= 3;
        }
    }
}
