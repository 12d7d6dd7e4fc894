/*
 * Registers the dialog for inviting users to a clan: its controller, window, template and the rows
 * of its list.
 */
using GameEngine.Injection;
using Voxmoor.DI.Modules;
using Voxmoor.Module.Clan.View;
using Voxmoor.Service.Clans;
using Voxmoor.View.Clans;
using Voxmoor.View.UserViews;
using Zorv.Inject;

namespace Voxmoor.Module.Clan;

/// <summary>Invitations to the player's clan.</summary>
public sealed class ClanInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<ClanInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<InviteToClanController, InviteToClanDialog, InviteToClanTemplate>("View/Clans", "InviteToClanWindow");
        Bind<InviteToClanListItemView>();
        // InviteToClanListItemView takes the general user row template in its constructor, so this
        // binding is made for that type by name.
        Container.Bind<UserListItemTemplate>().ToTemplate("View/User/UserListItem", "UserListItem").Into(typeof(InviteToClanListItemView));
    }
}
