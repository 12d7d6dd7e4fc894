using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.View.Entity;
using Zorv.Signal;

namespace Voxmoor.Signals.UserInfo.Navigation;

/// <summary>Opens the card of a player.</summary>
public sealed record ShowUserInfoViewSignal(
    UserInfoWindowModel UserInfoWindowModel, UserInfoShowSource UserInfoShowSource, UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus,
    HashSet<ILivingMapEntityView>? TradeCandidates = null, Action? OnTerminalAction = null) : ICommandSignal, INavigationSignal;
