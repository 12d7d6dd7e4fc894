using GameEngine.Ui.Widgets;
using Voxmoor.Enums.Audio;
using Voxmoor.Module.Popup.Controller;

namespace Voxmoor.Module.Popup.Model;

/// <summary>One short notice at the top of the screen.</summary>
public sealed record Popup
{
    public Popup(string message, string? positiveButtonText = null, string? negativeButtonText = null,
        string? neutralButtonText = null, Action<object?>? bgClick = null, Action? positiveAction = null,
        Action? negativeAction = null, Action? neutralAction = null, object? metadata = null, Atlas? atlas = null,
        string? iconPath = null, float displayTime = 5, GuiAudioType soundKey = GuiAudioType.Notification,
        PopupLevel popupLevel = PopupLevel.Critical, bool enqueue = true, bool priority = false)
    {
        Message = message;
        PositiveButtonText = positiveButtonText;
        NegativeButtonText = negativeButtonText;
        NeutralButtonText = neutralButtonText;
        BgClick = bgClick;
        PositiveAction = positiveAction;
        NegativeAction = negativeAction;
        NeutralAction = neutralAction;
        Metadata = metadata;
        Atlas = atlas;
        IconPath = iconPath;
        DisplayTime = displayTime;
        SoundKey = soundKey;
        PopupLevel = popupLevel;
        Enqueue = enqueue;
        Priority = priority;
    }

    /// <summary>The atlas of the icon; without one, the one that all windows share.</summary>
    public Atlas? Atlas { get; }

    /// <summary>Called with the metadata when the notice itself is clicked.</summary>
    public Action<object?>? BgClick { get; }

    /// <summary>In seconds; 0 or less stays until it is dismissed.</summary>
    public float DisplayTime { get; }

    /// <summary>Whether it may wait for its turn.</summary>
    public bool Enqueue { get; }

    /// <summary>The like and dislike buttons take the place of the labelled ones.</summary>
    public bool UseLikeDislikeButtons => PositiveButtonText == "Like" && NegativeButtonText == "Dislike";

    public bool HasAnyButton => !string.IsNullOrEmpty(PositiveButtonText) || !string.IsNullOrEmpty(NegativeButtonText) ||
                                !string.IsNullOrEmpty(NeutralButtonText);

    public string? IconPath { get; }
    public string Message { get; }

    /// <summary>What the notice is about: an item is shown as its picture.</summary>
    public object? Metadata { get; }

    public Action? NegativeAction { get; }
    public string? NegativeButtonText { get; }
    public Action? NeutralAction { get; }
    public string? NeutralButtonText { get; }
    public PopupLevel PopupLevel { get; set; }
    public Action? PositiveAction { get; }
    public string? PositiveButtonText { get; }

    /// <summary>Ends the popup on screen and goes before all that wait.</summary>
    public bool Priority { get; }

    public GuiAudioType SoundKey { get; }
}
