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

        public bool CanTurn => GetMaterial().rotate_ == ToppingMaterial.ROTATE_ALL || IsFree;

        public bool CanMirror => GetMaterial().rotate_ != ToppingMaterial.ROTATE_NONE || IsFree;

        /// <summary>The player may turn whatever he likes.</summary>
        private static bool IsFree => apdat_.player_.CheckEventFlag(Player.FLAG_USE_TAKE_DATA);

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

        public void Save(OutputStream os)
        {
            StreamUtil.WriteInt(os, id_);
            StreamUtil.WriteInt(os, x_);
            StreamUtil.WriteInt(os, y_);
            StreamUtil.WriteInt(os, angle_);
            StreamUtil.WriteByte(os, flipH_);
            StreamUtil.WriteByte(os, flipV_);
            StreamUtil.WriteInt(os, combo_.Size());
            foreach (var mark in combo_)
            {
                Lib.WriteIntArray(os, mark);
            }
        }

        public void Load(InputStream ism)
        {
            id_ = StreamUtil.ReadInt(ism);
            x_ = StreamUtil.ReadInt(ism);
            y_ = StreamUtil.ReadInt(ism);
            angle_ = StreamUtil.ReadInt(ism) & 3;
            flipH_ = StreamUtil.ReadByte(ism);
            flipV_ = StreamUtil.ReadByte(ism);
            combo_ = new();
            for (var rest = StreamUtil.ReadInt(ism); rest > 0; rest--)
            {
                combo_.Add(Lib.ReadIntArray(ism));
            }
        }
    }
}
