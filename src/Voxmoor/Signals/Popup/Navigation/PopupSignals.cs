/*
 * Controls the popup queue by signals: a message is handed in, filtered by level, withdrawn or
 * dismissed with the rest. Showing and withdrawing both carry a Popup, so a sender that may want
 * its message back should keep the Model.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Enums.Audio;
using Voxmoor.Module.Popup.Controller;
using Zorv.Signal;

namespace Voxmoor.Signals.Popup.Navigation;

using Popup = Voxmoor.Module.Popup.Model.Popup;

/// <summary>Hands a message to the popup queue.</summary>
public sealed record ShowPopupSignal(Popup Model) : INavigationSignal
{
    /// <summary>
    /// Builds the Popup from its parts, passing them on by position. The three button texts share
    /// one type, as do their actions, so swapping two of them would still compile. Left to the
    /// defaults, a popup is Critical, enqueued, without priority and has a display time of 5.
    /// </summary>
    public ShowPopupSignal(string message, string? positiveButtonText = null, string? negativeButtonText = null,
        string? neutralButtonText = null, Action<object?>? bgClick = null, Action? positiveAction = null,
        Action? negativeAction = null, Action? neutralAction = null, object? metadata = null, Atlas? atlas = null,
        string? iconPath = null, float displayTime = 5, GuiAudioType soundKey = GuiAudioType.Notification,
        PopupLevel popupLevel = PopupLevel.Critical, bool enqueue = true, bool priority = false)
        : this(new Popup(message, positiveButtonText, negativeButtonText, neutralButtonText, bgClick, positiveAction,
            negativeAction, neutralAction, metadata, atlas, iconPath, displayTime, soundKey, popupLevel, enqueue, priority))
    {
    }
}

/// <summary>Popups below this level are dropped from now on.</summary>
public sealed record SetPopupLevelSignal(PopupLevel Level) : ICommandSignal;

/// <summary>Takes a message back, whether it waits or is shown.</summary>
public sealed record WithdrawPopupSignal(Popup Model) : ICommandSignal;

public sealed record DismissAllPopupsSignal : ICommandSignal;
