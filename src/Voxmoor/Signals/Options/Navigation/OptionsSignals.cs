using Voxmoor.Enums.View;
using Zorv.Signal;

namespace Voxmoor.Signals.Options.Navigation;

/// <summary>The new volume is in the preferences.</summary>
public sealed record MusicVolumeChangedSignal : ICommandSignal;

/// <summary>The new volume is in the preferences.</summary>
public sealed record SoundVolumeChangedSignal : ICommandSignal;

public sealed record ChangeEnableFPSSignal : ICommandSignal;

public sealed record ShowOptionsViewSignal(OptionsGroupType GroupType = OptionsGroupType.Profile) : INavigationSignal;

/// <summary>Tells the options window which of its parts make sense in the present game.</summary>
public sealed record UpdateOptionsSignal(bool IsUserProfileEnabled, bool IsRentEnabled) : INavigationSignal;

/// <summary>The options window was left; the set holds what changed.</summary>
public sealed record OptionsUpdatedSignal(OptionsItemType OptionsCategory) : INavigationSignal;
