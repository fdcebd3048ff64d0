namespace game;

/// <summary>A nail, in units of the machine's picture.</summary>
/// <param name="IsBouncy">Marbles jump off it; off the others they drop.</param>
public readonly record struct Nail(int X, int Y, bool IsBouncy);

public sealed partial class Gacha
{
    /// <summary>Where marbles fall, as the pictures of the machine say in marks: those of the cabinet, and those of the board in it.</summary>
    public sealed class Layout
    {
        private const int NAIL = -100, AREA = -101, HOLE = -102, SLOT = -103, BUTTON = -104;

        private readonly List<(Rect Place, int Index)> holes_ = [];

        public Layout(ResourceManager pictures, GachaPanel board)
        {
            var nails = new List<Nail>();
            Read(pictures.seb[RESGACHA_SEB_MAIN_PANEL_BASE], nails);
            Read(pictures.seb[board.seb_], nails);
            Nails = [.. nails.Select(nail => nail with { X = nail.X + Area.X, Y = nail.Y + Area.Y })];
            for (int i = 0; i < holes_.Count; i++)
            {
                var (place, index) = holes_[i];
                holes_[i] = (place with { X = place.X + Area.X, Y = place.Y + Area.Y }, index);
            }
        }

        public Nail[] Nails { get; }

        public Rect Area { get; private set; }

        /// <summary>The trough where marbles are bought, and the button that drops one.</summary>
        public Rect Slot { get; private set; }

        public Rect Button { get; private set; }

        public int Bottom => Area.Y + Area.Height;

        /// <summary>The bowl under a place; what falls beside all of them counts for the first.</summary>
        public int HoleAt(float x, float y, int count)
        {
            foreach (var (place, index) in holes_)
            {
                if (index < count && x > place.X && x < place.X + place.Width && y > place.Y && y < place.Y + place.Height)
                {
                    return index;
                }
            }
            return 0;
        }

        private void Read(Seb picture, List<Nail> nails)
        {
            for (int layer = 0; layer < picture.GetLayersNum(); layer++)
            {
                if (picture.Get(0, layer) is { IsEmpty: false } mark)
                {
                    Read(mark, nails);
                }
            }
        }

        private void Read(Sprite mark, List<Nail> nails)
        {
            var place = new Rect(mark.X, mark.Y, mark.W, mark.H);
            switch (mark.TexId)
            {
                case NAIL:
                    nails.Add(new(mark.X, mark.Y, mark.U == 0));
                    break;
                case HOLE:
                    holes_.Add((place, mark.U));
                    break;
                case AREA:
                    Area = place;
                    break;
                case SLOT:
                    Slot = place;
                    break;
                case BUTTON:
                    Button = place;
                    break;
            }
        }
    }
}
