using System.Numerics;
using zanvo.vexa.m3d4.util3d;

namespace ext.util;

/// <summary>Vectors, and whether points, lines, arcs and areas touch. Arrays that are answered are valid until the next call.</summary>
public static class LibHits
{
    private static readonly float[] getNormalVector_tmp = new float[2], getTriangleCenter_tmp = new float[2], rotatePoint_result = new float[2];

    private static readonly int[] getCrossPlane_result = new int[2];

    private static bool IsOnArc(float x, float y, float x1, float y1, float x2, float y2)
    {
        // Its ends belong to it, however sine and cosine were rounded.
        float slack = 1e-5f * (x * x + y * y);
        bool behindStart = x1 * y - y1 * x >= -slack, beforeEnd = x2 * y - y2 * x <= slack;
        return x1 * y2 - y1 * x2 >= 0 ? behindStart && beforeEnd : behindStart || beforeEnd;
    }

    private static bool AnyMeet(float[] points1, int count1, int step1, float[] points2, int count2, int step2)
    {
        for (int i = 0; i < count1 - 1; i += step1)
        {
            for (int k = 0; k < count2 - 1; k += step2)
            {
                if (Lib.CheckHitLinePlane(
                    points1[2 * i], points1[2 * i + 1], points1[2 * i + 2], points1[2 * i + 3], points2[2 * k], points2[2 * k + 1], points2[2 * k + 2],
                    points2[2 * k + 3]))
                {
                    return true;
                }
            }
        }
        return false;
    }

    private static bool AnyInside(float[] points, int count, float[] area, int corners)
    {
        for (int i = 0; i < count && corners > 2; i++)
        {
            if (Lib.IsContainPoint(area, corners, points[2 * i], points[2 * i + 1]))
            {
                return true;
            }
        }
        return false;
    }

    extension(Lib)
    {
        /// <summary>The square of the distance.</summary>
        public static float GetDistanceSq(float x1, float y1, float x2, float y2) => Lib.Length(x1, y1, x2, y2);

        public static float GetVectorScaleSq(float[] vec) => vec.Sum(value => value * value);

        public static float GetVectorScale(float[] vec) => FastMath.Sqrt(Lib.GetVectorScaleSq(vec));

        /// <summary>The angle between two vectors; 0 if one of them has no length.</summary>
        public static float VecToAngle(float x1, float y1, float z1, float x2, float y2, float z2)
        {
            float length1 = x1 * x1 + y1 * y1 + z1 * z1, length2 = x2 * x2 + y2 * y2 + z2 * z2;
            return length1 < 0.001f || length2 < 0.001f ? 0
                : FastMath.Acos(Math.Clamp((x1 * x2 + y1 * y2 + z1 * z2) / MathF.Sqrt(length1 * length2), -1, 1));
        }

        public static float[] RotatePoint(float x, float y, float angle)
        {
            float sin = FastMath.Sin(angle), cos = FastMath.Cos(angle);
            (rotatePoint_result[0], rotatePoint_result[1]) = (cos * x - sin * y, cos * y + sin * x);
            return rotatePoint_result;
        }

        /// <summary>A vector that stands on a line, as long as that.</summary>
        public static float[] GetNormalVector(float x1, float y1, float x2, float y2)
        {
            (getNormalVector_tmp[0], getNormalVector_tmp[1]) = (y2 - y1, x1 - x2);
            return getNormalVector_tmp;
        }

        public static float[] GetTriangleCenter(float x1, float y1, float x2, float y2, float x3, float y3)
        {
            (getTriangleCenter_tmp[0], getTriangleCenter_tmp[1]) = ((x1 + x2 + x3) / 3, (y1 + y2 + y3) / 3);
            return getTriangleCenter_tmp;
        }

        /// <summary>The point of a line on the ground of a map that is nearest to another point; null without a line.</summary>
        public static int[] GetCrossIsometriPlane(int a1x, int a1y, int a2x, int a2y, int px, int py)
        {
            int x = a1x / 2, dx = a2x / 2 - x, dy = a2y - a1y, length = dx * dx + dy * dy;
            if (length == 0)
            {
                return null;
            }
            float way = (float)((px / 2 - x) * dx + (py - a1y) * dy) / length;
            (getCrossPlane_result[0], getCrossPlane_result[1]) = (2 * (x + (int)(way * dx)), a1y + (int)(way * dy));
            return getCrossPlane_result;
        }

        /// <summary>The point lies in the rectangle or on its edge.</summary>
        public static bool CheckHitPointRect2(float x, float y, float rcx, float rcy, float rcw, float rch) =>
            x >= rcx && x <= rcx + rcw && y >= rcy && y <= rcy + rch;

        /// <summary>The point lies on the line.</summary>
        public static bool CheckHitLinePoint(int x, int y, int x1, int y1, int x2, int y2) =>
            x >= Math.Min(x1, x2) && x <= Math.Max(x1, x2) && y >= Math.Min(y1, y2) && y <= Math.Max(y1, y2)
            && (long)(x2 - x1) * (y - y1) == (long)(x - x1) * (y2 - y1);

        /// <summary>A point is at most <paramref name="r"/> away from an endless line with a direction.</summary>
        public static bool CheckHitCylinder(float x, float y, float vx, float vy, float r, float px, float py)
        {
            float across = vx * (py - y) - vy * (px - x), length = vx * vx + vy * vy;
            return length > 0 && across * across <= r * r * length;
        }

        /// <summary>Two lines meet, if only at an end.</summary>
        public static bool CheckHitLinePlane(float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
            ZanvoMath.CheckHitLinePlane(a1x, a1y, a2x, a2y, b1x, b1y, b2x, b2y);

        /// <summary>Any line of the first list meets one of the second. A line has four numbers.</summary>
        /// <param name="count1">Points, two a line.</param>
        public static bool CheckHitLines(float[] points1, int count1, float[] points2, int count2) => AnyMeet(points1, count1, 2, points2, count2, 2);

        /// <summary>
        /// The point lies in an area without dents, or on an edge but the first, which belongs to the neighbour. An area without corners is everywhere.
        /// </summary>
        public static bool IsContainPoint(float[] points, int count, float x, float z)
        {
            float first = 0;
            for (int i = 0; i < count; i++)
            {
                int next = (i + 1) % count;
                float side = (x - points[2 * i]) * (points[2 * i + 1] - points[2 * next + 1]) - (z - points[2 * i + 1]) * (points[2 * i] - points[2 * next]);
                first = i == 0 ? side : first;
                if (first >= 0 && side < 0 || first <= 0 && side > 0)
                {
                    return false;
                }
            }
            return true;
        }

        /// <summary>Two areas without dents overlap.</summary>
        public static bool CheckContainPolygons(float[] points1, int count1, float[] points2, int count2) =>
            AnyMeet(points1, count1, 1, points2, count2, 1) || AnyInside(points1, count1, points2, count2) || AnyInside(points2, count2, points1, count1);

        /// <summary>Two circles that move touch on their way.</summary>
        /// <param name="cross">Gets the place of the first one then; may be null.</param>
        public static bool CheckHitCircle(
            float x1, float y1, float vx1, float vy1, float radius1, float x2, float y2, float vx2, float vy2, float radius2, Vector3D cross = null) =>
            ZanvoMath.CheckHitLineCircle(new(x1, 0, y1), new(vx1 - vx2, 0, vy1 - vy2), new(x2, 0, y2), radius1 + radius2, cross);

        /// <summary>A line meets a part of a circle.</summary>
        /// <param name="startAngle">0 is up, 90 right.</param>
        /// <param name="cross">Gets the first point where they meet; may be null.</param>
        public static bool CheckHitLineArc(
            float x1, float y1, float x2, float y2, float cx, float cy, float cr, float startAngle, float arcAngle, Vector3D cross = null)
        {
            if (arcAngle < 0)
            {
                (startAngle, arcAngle) = (startAngle + arcAngle, -arcAngle);
            }
            arcAngle = Math.Min(arcAngle, 360);
            float end = startAngle + arcAngle;
            return Lib.CheckHitLineArc(
                x1, y1, x2, y2, cx, cy, cr, cx + FastMath.Sin(startAngle) * cr, cy - FastMath.Cos(startAngle) * cr, cx + FastMath.Sin(end) * cr,
                cy - FastMath.Cos(end) * cr, cross);
        }

        /// <summary>The same; the arc runs clockwise from one of its points to another.</summary>
        public static bool CheckHitLineArc(
            float x1, float y1, float x2, float y2, float cx, float cy, float cr, float arc1x, float arc1y, float arc2x, float arc2y, Vector3D cross = null)
        {
            float dx = x2 - x1, dy = y2 - y1, a = dx * dx + dy * dy, b = 2 * (dx * (x1 - cx) + dy * (y1 - cy));
            float root = b * b - 4 * a * (Lib.Length(x1, y1, cx, cy) - cr * cr);
            if (a == 0 || root < 0)
            {
                return false;
            }
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                float way = (-b + side * MathF.Sqrt(root)) / (2 * a), x = x1 + way * dx, y = y1 + way * dy;
                if (way is >= 0 and <= 1 && IsOnArc(x - cx, y - cy, arc1x - cx, arc1y - cy, arc2x - cx, arc2y - cy))
                {
                    cross?.Set(x, 0, y);
                    return true;
                }
            }
            return false;
        }

        public static string GetDIRString(int dir) => Lib.DIR_STR[dir];

        /// <summary>There in the first half of the frames, and back in the second.</summary>
        public static int Easing2(int v0, int v1, int length, int frame, int edging)
        {
            var half = length / 2;
            return frame <= half
                ? Graph.Easing(v0, v1, half, frame, edging)
                : Graph.Easing(v1, v0, length - half, frame - half, -edging);
        }

        public static float Easing2(float v0, float v1, float length, float frame, float edging)
        {
            var half = length / 2;
            return frame <= half
                ? Graph.Easing(v0, v1, half, frame, edging)
                : Graph.Easing(v1, v0, length - half, frame - half, -edging);
        }

        public static float Length(float x1, float y1, float x2, float y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

        /// <summary>What undoes a transform.</summary>
        public static Matrix GetInvertMatrix(Matrix mtx)
        {
            var values = new float[9];
            mtx.GetValues(values);
            Matrix3x2.Invert(new(values[0], values[1], values[3], values[4], values[6], values[7]), out var m);
            return new Matrix().SetValues([m.M11, m.M12, 0, m.M21, m.M22, 0, m.M31, m.M32, 1]);
        }
    }
}
