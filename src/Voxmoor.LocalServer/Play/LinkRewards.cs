using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pPayableTaskType;

namespace Voxmoor.LocalServer.Play;

/// <summary>
/// Coins for following a link: to the notice board once a day, to each of the others once. All lead to the server's own pages, which
/// stand in for the social networks.
/// </summary>
internal static class LinkRewards
{
    public const int Coins = 25;

    private static readonly pPayableTaskType[] All = [Community, TwitterPost, TwitterFollow, FacebookPost, FacebookLike, Youtube];

    public static IEnumerable<pPayableTask> Offers(Account account, WebLinks links) => All.Where(type => Pays(account, type)).Select(type => new pPayableTask
    {
        Type = type,
        RewardCoins = Coins,
        // For a post it's the address that the post tells of.
        Url = type switch { Community => links.Community, TwitterFollow or FacebookLike => links.News, Youtube => links.Videos, _ => links.Home },
    });

    /// <returns>False when it's no link, or one that has paid already.</returns>
    public static bool TryClaim(Account account, pPayableTaskType type)
    {
        if (!All.Contains(type) || !Pays(account, type))
            return false;
        if (type == Community)
            account.PageVisitedAt = Clock.Now;
        else
            account.PaidLinks.Add(type);
        return true;
    }

    private static bool Pays(Account account, pPayableTaskType type) =>
        type == Community ? Clock.Now - account.PageVisitedAt >= Clock.Day : !account.PaidLinks.Contains(type);
}
