/*
 * Fills the container that is made for one login: the account, the current room, and features such
 * as friends, clans, shop and quests. The account comes in through the constructor, so each login
 * has its own installer and its own set of objects.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Module.Achievements;
using Voxmoor.Module.Clan;
using Voxmoor.Module.DailyQuest;
using Voxmoor.Module.Fest;
using Voxmoor.Module.FreeCoins;
using Voxmoor.Module.Friendship;
using Voxmoor.Module.KnowledgeBase;
using Voxmoor.Module.Leaderboard;
using Voxmoor.Module.Sales;
using Voxmoor.Protocol;
using Voxmoor.Service;

namespace Voxmoor.DI.SubContainers.LoggedIn;

/// <summary>What lives from one login to the next.</summary>
public sealed class LoggedInInstaller(pUserAccount account)
    : VxmrSubContainerInstaller<LoggedInInstaller, SharedLoggedInContext, SharedLoggedInContext.Factory>
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        // The given object itself is bound, so all features of this login see the same account.
        Container.Bind<pUserAccount>().ToInstance(account);
        Bind<CurrentRoom>().Single();
        Install<FriendshipInstaller>();
        Install<ClanInstaller>();
        Install<LeaderboardInstaller>();
        Install<FestInstaller>();
        Install<ShopInstaller>();
        Install<FreeCoinsInstaller>();
        Install<DailyQuestsInstaller>();
        Install<AchievementsInstaller>();
        Install<KnowledgeBaseInstaller>();
        Bind<MemoryController>().Single().AtOnce();
        // Nobody asks for this object. Making it resolves its constructor parameters, which
        // creates the dialog controllers in the main container. A later login finds them already
        // there.
        Bind<LoggedInDialogs>().Single().AtOnce();
    }
}
