using Voxmoor.Model.Core;
using Voxmoor.Model.View.Windows;
using Voxmoor.Protocol;
using Voxmoor.Service.Rewards;
using Zorv.Signal;

namespace Voxmoor.Signals.Account.Navigation;

/// <summary>The account was deleted: what is stored about it goes too.</summary>
public sealed record DeleteAccountSignal : INavigationSignal;

public sealed record EquipSkinSignal(long SkinId) : INavigationSignal;

public sealed record ShowPlayerProfileSignal(bool InGame) : ICommandSignal;

public sealed record StartGameSignal(GameType GameType) : ICommandSignal;

public sealed record StartOwnedRoomGameSignal(pRoom Room) : INavigationSignal;

/// <summary>Opens the registration form, with these texts and errors or empty.</summary>
public sealed record ShowEmailRegistrationSignal(IMultipleInputWindowViewModel? Model = null) : INavigationSignal;

public sealed record ShowRewardedVideoDialogSignal(RewardedActionSourceType Source) : INavigationSignal;

public sealed record ShowFreeCoinsSignal : INavigationSignal;

public sealed record TeleportToUserSignal(User User) : INavigationSignal;

/// <summary>Asks for a rating, if it is time for it.</summary>
public sealed record ShowRateUsSignal : INavigationSignal;

public sealed record ChangeLanguageSignal(string LanguageCode) : INavigationSignal;
