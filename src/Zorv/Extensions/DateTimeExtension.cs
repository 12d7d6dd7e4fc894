using System.Globalization;

namespace Zorv.Extensions;

public static class DateTimeExtension
{
    /// <summary>Milliseconds since the start of year 1; differences of two results are elapsed time.</summary>
    public static long InMilliseconds(this DateTime dateTime) => dateTime.Ticks / TimeSpan.TicksPerMillisecond;

    public static string ToDateTimeString(this DateTime dateTime, string format) =>
        dateTime.ToString(format, CultureInfo.CurrentCulture);

    public static DateTime FromDateTimeString(this string dateTime, string format) =>
        DateTime.ParseExact(dateTime, format, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
}
