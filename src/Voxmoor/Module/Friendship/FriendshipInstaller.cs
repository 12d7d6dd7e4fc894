/*
 * Wires the friends feature into the container: the model and its chat history, the window with
 * its controller, and the rows with their templates. Friends gets the history through its
 * constructor, and the views work on what Friends holds.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Friendship.Controller;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Module.Friendship.View;
using Zorv.Inject;

namespace Voxmoor.Module.Friendship;

/// <summary>The friends of an account, and their window.</summary>
public sealed class FriendshipInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<FriendshipInstaller>(onInstantiated)
{
    private const string Folder = "View/Friendship";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // Must be shared: Friend objects hold its lists by reference, and a second instance would
        // write to the same account file.
        Bind<FriendsChatHistory>().Single();
        Bind<Friends>().Single();
        Bind<FriendshipController, FriendshipView, FriendshipTemplate>(Folder, "Friendship");
        Bind<FriendListItemView>();
        Bind<FriendSearchResultListItemView>();
        Bind<FriendListItemTemplate>().ToTemplate($"{Folder}/FriendshipListItem", "FriendListItem");
        Bind<FriendChatListItemView>();
        Bind<FriendChatItemTemplate>().ToTemplate($"{Folder}/FriendshipChatItem", "FriendshipChatItem");
    }
}
