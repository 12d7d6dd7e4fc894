using Voxmoor.Protocol;
using Voxmoor.Service.Rewards;
using Zorv.Signal;

namespace Voxmoor.Signals.Reward.Navigation;

/// <summary>Asks to perform a rewarded activity. The callback hears once whether it was performed.</summary>
public sealed record RewardActionSignal(pPayableTask Task, Action<bool> Callback) : INavigationSignal;

/// <summary>Asks for a rewarded video. The callback hears once whether it was watched to its end.</summary>
public sealed record RequestRewardedVideoSignal(
    RewardedActionSourceType Source, Action<bool> Callback) : INavigationSignal;
