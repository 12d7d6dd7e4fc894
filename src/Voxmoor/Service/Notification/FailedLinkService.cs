using System.Text.RegularExpressions;
using GameEngine.Platform;
using Testables.Interface;
using Voxmoor.Signals.Dialogs.Navigation;

namespace Voxmoor.Service.Notification;

/// <summary>Tells the player when a link couldn't be opened, and where it leads.</summary>
public sealed class FailedLinkService : BaseService
{
    public FailedLinkService() => Links.Failed += OnFailed;

    public override IList<IReleasable> Release()
    {
        Links.Failed -= OnFailed;
        return base.Release();
    }

    private void OnFailed(string? address)
    {
        var message = address == null ? LangResources.Errors.NoSuchPage : string.Format(LangResources.Errors.NoBrowser, Breakable(address));
        Publish(new ShowDialogSignal(message).Error().On(LangResources.Windows.Ok, null, isEscapeButton: true));
    }

    /// <summary>An address has no spaces: a long one goes on in the next line before any of its signs.</summary>
    private static string Breakable(string address) => Regex.Replace(address, "[/?&%]", "\u200B$0");
}
