namespace main;

/// <summary>Circles and boxes round places, and how a map's ground is seen from above and from the side.</summary>
public static class HubPlaces
{
    private static readonly float[] getInscribedCircle_result = new float[3], getCircumscribedCircle_result = new float[3],
        getEscribedCircle_result = new float[3];

    extension(AppData)
    {
        /// <summary>The circle in a triangle: x, y and radius.</summary>
        public static float[] GetInscribedCircle(float ax, float ay, float bx, float by, float cx, float cy) =>
            ZanvoMath.GetInscribedCircle(ax, ay, bx, by, cx, cy, getInscribedCircle_result);

        /// <summary>The circle around it.</summary>
        public static float[] GetCircumscribedCircle(float ax, float ay, float bx, float by, float cx, float cy) =>
            ZanvoMath.GetCircumscribedCircle(ax, ay, bx, by, cx, cy, getCircumscribedCircle_result);

        /// <summary>The circle beside one of its sides.</summary>
        public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, int side) =>
            ZanvoMath.GetEscribedCircle(ax, ay, bx, by, cx, cy, side, getEscribedCircle_result);
    }

    extension(AppData hub)
    {
        /// <summary>The point lies inside a line that closes, however often that crosses itself.</summary>
        /// <param name="aPoint">Its corners, x and y each.</param>
        public bool CheckPointInPolygon(int x, int y, int[][] aPoint)
        {
            int turns = 0;
            for (int i = 0; i < aPoint.Length; i++)
            {
                int[] p = aPoint[i], q = aPoint[(i + 1) % aPoint.Length];
                if (p[1] < y != q[1] < y && p[0] + (q[0] - p[0]) * (y - p[1]) / (q[1] - p[1]) >= x)
                {
                    turns += p[1] < y ? 1 : -1;
                }
            }
            return turns != 0;
        }

        /// <summary>The box around two others; one of them may be null.</summary>
        public int[] CompositeRect(int[] rc1, int[] rc2) =>
            rc1 == null || rc2 == null ? rc1 ?? rc2 : hub.CompositeRect(rc1[0], rc1[1], rc1[2], rc1[3], rc2[0], rc2[1], rc2[2], rc2[3]);

        public short[] CompositeRect(short[] rc1, short[] rc2) =>
            rc1 == null || rc2 == null ? rc1 ?? rc2 : hub.CompositeRect(rc1[0], rc1[1], rc1[2], rc1[3], rc2[0], rc2[1], rc2[2], rc2[3]);

        /// <summary>The main cell of what stands at a cell, if a neighbour of it was reached; else null.</summary>
        public ChipBase GetLowestMapChip(MapBase map, RouteNode[][] nodeMap, int xi, int yi)
        {
            var chip = map.GetAryBaseChip(xi, yi);
            return chip != null && hub.GetNearNeighborNode(map, nodeMap, chip.GetAX(), chip.GetAY(), -1) != null
                ? map.GetAryBaseChip(chip.GetAX(), chip.GetAY()) : null;
        }
    }
}
