using System.Numerics;
using zanvo.vexa.m3d4.util3d;

namespace main;

/// <summary>The least, the greatest, sums and chance.</summary>
public static class HubNumbers
{
    extension(AppData)
    {
        /// <summary>A value within bounds; the lower one counts if they are the wrong way round.</summary>
        public static T Clamp<T>(T val, T min, T max) where T : INumber<T> => T.Max(T.Min(val, max), min);

        public static T ClampMin<T>(T val, T min) where T : INumber<T> => T.Max(val, min);

        public static T ClampMax<T>(T val, T max) where T : INumber<T> => T.Min(val, max);

        public static int Max(int a, int b) => Math.Max(a, b);

        public static int Min(int a, int b) => Math.Min(a, b);

        /// <summary>Where the first of the smallest elements is; -1 in an empty list.</summary>
        public static int GetMinIndex(int[] list) => Array.IndexOf(list, list.DefaultIfEmpty().Min());

        public static int GetMaxIndex(int[] list) => Array.IndexOf(list, list.DefaultIfEmpty().Max());

        /// <summary>The same for the element nearest to 0.</summary>
        public static int GetMinAbsIndex(int[] list) => AppData.GetMinIndex(Array.ConvertAll(list, Math.Abs));

        public static int GetMaxAbsIndex(int[] list) => AppData.GetMaxIndex(Array.ConvertAll(list, Math.Abs));

        public static int GetMinValue(int[] list) => list[AppData.GetMinIndex(list)];

        public static int GetMaxValue(int[] list) => list[AppData.GetMaxIndex(list)];

        public static int GetMinAbsValue(int[] list) => list[AppData.GetMinAbsIndex(list)];

        public static int GetMaxAbsValue(int[] list) => list[AppData.GetMaxAbsIndex(list)];

        public static int Sum(int[] list) => Lib.Sum(list);

        public static long Sum(long[] list) => Lib.Sum(list);

        public static int Avg(int[] list) => Lib.Avg(list);

        /// <summary>A number from 0 to <paramref name="n"/> - 1. Asking for none is a mistake, which is noted.</summary>
        public static int Random(int n)
        {
            if (n < 1)
            {
                AppData.GetInstance().AddErrorLog($"random({n})");
            }
            return n == 0 ? Lib.GetRand(0) : Lib.Random(n);
        }

        /// <summary>An index, each as likely as its weight; -1 when there is nothing to choose.</summary>
        public static int RandomChoice(int[] ratio) => Lib.RandomChoice(ratio);

        public static int RandomChoice(int[] ratio, int ratioTotal) => Lib.RandomChoice(ratio, ratioTotal);

        public static void Randomize(long seed) => Lib.Randomize(seed);

        /// <summary>Rounds; a half goes away from 0.</summary>
        public static int RoundFloat(float value) => Lib.Around(value);

        /// <summary>There in the first half of the frames, and back in the second.</summary>
        public static int Easing2(int from, int to, int length, int frame, int edging) => Lib.Easing2(from, to, length, frame, edging);
    }

    extension(AppData hub)
    {
        /// <summary>How far something has swung at an angle in degrees.</summary>
        public int RotaryMotion(int angle, int scale) => AppData.RoundFloat(FastMath.Sin(angle) * scale);
    }
}
