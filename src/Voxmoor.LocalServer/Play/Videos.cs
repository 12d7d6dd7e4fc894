using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Play;

/// <summary>
/// What watching a video is worth. The server has only the client's word for the watching, so it pays for a limited number a day,
/// and doubles only rewards that were earned.
/// </summary>
internal static class Videos
{
    public const int Coins = 20;
    public const int PaidPerDay = 10;

    public static bool AreLeft(Account account, long now) => PaidOnDayOf(account, now) < PaidPerDay;

    public static void CountPaid(Account account, long now) => (account.VideosPaid, account.VideoPaidAt) = (PaidOnDayOf(account, now) + 1, now);

    public static long Doubled(long reward, bool afterVideo) => afterVideo ? 2 * reward : reward;

    private static int PaidOnDayOf(Account account, long now) => account.VideoPaidAt / Clock.Day == now / Clock.Day ? account.VideosPaid : 0;
}
