namespace ext.util;

/// <summary>Bits, angles, sums and times.</summary>
public static class LibNumbers
{
    extension(Lib)
    {
        /// <summary>A duration in words, from its first unit that isn't 0 on.</summary>
        public static string GetTimeStr(long time)
        {
            var split = Lib.GetTimeSplit(time);
            var hours = split[0] > 0 ? Language.LT("<0>時間", split[0]) : "";
            var minutes = split[0] > 0 || split[1] > 0 ? Language.LT("<0>分", split[1].ToString("00")) : "";
            return hours + minutes + Language.LT("<0>秒", split[2].ToString("00"));
        }

        /// <summary>The local date and time, in words, so many seconds after 1970 began.</summary>
        public static string GetRealTimeStr(long time)
        {
            var calendar = Lib.apdat_.GetCalendar(time * 1000);
            return Language.LT("<0>年<1>月<2>日<3>時<4>分<5>秒", string.Join('\t',
                calendar.Get(JCalendar.YEAR), calendar.Get(JCalendar.MONTH) + 1, Two(JCalendar.DAY_OF_MONTH), Two(JCalendar.HOUR_OF_DAY),
                Two(JCalendar.MINUTE), Two(JCalendar.SECOND)));

            string Two(int field) => calendar.Get(field).ToString("00");
        }

        /// <param name="month">0 is January.</param>
        public static void setCalendar(JCalendar cal, int year, int month, int day, int hour, int min, int sec) =>
            cal.Set(year, month, day, hour, min, sec);

        /// <summary><paramref name="value"/> to the power <paramref name="loop"/>.</summary>
        public static int Pow(int loop, int value)
        {
            var result = loop == 0 ? 1 : value;
            for (var i = 1; i < loop; i++)
            {
                result = unchecked(result * value);
            }
            return result;
        }

        public static int GetRatio(double now, double max) => Lib.GetRatio((long)now, (long)max);

        /// <summary>A share of a range. Beyond its last whole hundred it counts as full.</summary>
        public static int GetRatio(long now, long max, int range)
        {
            if (now < 1 || max < 1 || range < 1)
            {
                return 0;
            }
            var ratio = unchecked((int)(now * range / max));
            return ratio > range / 100 * 100 ? range : Math.Max(ratio, 0);
        }

        public static int GetRatio(double now, double max, int range) => Lib.GetRatio((long)now, (long)max, range);

        /// <summary>The number of pages for a list, at least 1.</summary>
        public static int GetPageMax(int size, int onePageMax) => size < 1 || onePageMax < 1 ? 1 : (size - 1) / onePageMax + 1;

        public static bool BitCheck(long value, long bit) => Lib.Check(value, bit);

        public static long On(long v, long bit) => v | bit;

        public static int BitON(int value, int bit) => value | bit;

        public static long Off(long v, long bit) => v & ~bit;

        public static int BitOFF(int value, int bit) => value & ~bit;

        public static long Sum(long[] list)
        {
            long sum = 0;
            foreach (long value in list ?? [])
            {
                sum = unchecked(sum + value);
            }
            return sum;
        }

        public static int Avg(int[] list) => list is null or [] ? 0 : Lib.Sum(list) / list.Length;

        /// <summary>Rounds; a half goes away from 0.</summary>
        public static int Around(float v) => (int)MathF.Round(v, MidpointRounding.AwayFromZero);

        /// <summary>The shorter way from one place of a circle to another.</summary>
        /// <param name="max">The whole way around.</param>
        public static int GetCircularDifference(int v1, int v2, int max)
        {
            int way = max == 0 ? v2 - v1 : (v2 - v1) % max;
            way -= way > max / 2 ? max : 0;
            return way < -(max / 2) ? way + max : way;
        }

        public static float GetCircularDifference(float v1, float v2, float max)
        {
            float way = max == 0 ? v2 - v1 : (v2 - v1) % max;
            way -= way > max / 2 ? max : 0;
            return way < -max / 2 ? way + max : way;
        }

        /// <summary>The same angle from 0 to below 360.</summary>
        public static float AdjustAngle(float angle) => (angle % 360 + 360) % 360;

        public static int AdjustAngle(int angle) => (angle % 360 + 360) % 360;
    }
}
