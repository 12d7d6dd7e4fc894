using GameEngine.Platform;
using Testables.Impl;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Game;
using Voxmoor.View.MainMenu.MainMenuView;
using Voxmoor.View.Materials;
using Zorv.View;

namespace Voxmoor.Service.Notification;

/// <summary>Shows reminders as popups: when they fall due in play, or at the next start.</summary>
public sealed class ReminderService : BaseService
{
    /// <summary>After a long absence the newest say it all.</summary>
    private const int MostAtOnce = 3;

    private const float DisplaySeconds = 8;

    private readonly List<LocalNotification> _due = [];

    /// <summary>Over the logo or a loading screen a reminder would pass unread.</summary>
    private bool _isPlayerLooking;

    public ReminderService(IEngineEventService engineEventService, IViewStack viewStack)
    {
        viewStack.TopViewUpdated += top => _isPlayerLooking = top is MainMenuView or IGameView;
        // Before the login, which plans the reminders anew and so cancels those of the last run.
        CollectDue();
        engineEventService.Update += Update;
    }

    public override Enum LoggerGroup => LogGroup.Option;

    private void CollectDue()
    {
        if (EngineNotifications.Channel.TakeDue(DateTimeOffset.UtcNow) is { Count: > 0 } due && Prefs.IsNotificationEnabled.Value)
            _due.AddRange(due);
    }

    private void Update()
    {
        CollectDue();
        if (_due.Count == 0 || !_isPlayerLooking)
            return;
        foreach (var text in _due.Select(static reminder => reminder.Text).Distinct().TakeLast(MostAtOnce))
        {
            Publish(new ShowPopupSignal(text, atlas: AtlasResources.SharedAtlas, iconPath: "OptionsIcons/OptItem_EnableNotifications",
                displayTime: DisplaySeconds));
        }

        _due.Clear();
    }
}
