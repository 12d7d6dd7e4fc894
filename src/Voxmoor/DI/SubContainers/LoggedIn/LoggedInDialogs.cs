using Voxmoor.Controller.Shared.Windows.NameTagInputWindow;
using Voxmoor.Controller.Shared.Windows.RateUsWindow;
using Voxmoor.Controller.Shared.Windows.ReportWindow;
using Voxmoor.Controller.Store.BuyStoreItemWindow;

namespace Voxmoor.DI.SubContainers.LoggedIn;

/// <summary>
/// Dialogs that wait for signals from the first login on. They live in the main container and stay; this only has them made.
/// </summary>
#pragma warning disable CS9113
public sealed class LoggedInDialogs(
    RateUsController rateUs, ReportAbuseController reportAbuse, NameTagInputDialogController nameTag, RewardedVideoDialogController rewardedVideo);
