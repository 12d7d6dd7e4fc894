using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

namespace Voxmoor.View.MainMenu.MainMenuView;

public interface IMainMenuView : IView
{
    event Action<MainMenuActionType>? ButtonClicked;

    /// <summary>With the language's code.</summary>
    event Action<string>? NewLanguageSelected;

    /// <summary>The carousel has its size for the first time.</summary>
    event Action? Ready;

    /// <summary>The carousel has another height.</summary>
    event Action<int>? Change;

    /// <summary>In every frame while nothing covers the menu.</summary>
    event Action? OnEngineFrameUpdate;

    UIScrollViewAdv List { get; }

    /// <summary>Holds the cards.</summary>
    SceneObject Items { get; }

    Label VersionLabel { get; }

    /// <summary>Offers the languages.</summary>
    void Initialize();

    void Initialize(List<GameConfigurationMode> modes, int currentModeIndex);
    void CenterOnChild(IGameModeListItem item);

    /// <summary>Inside a group of modes there is nothing to press but the cards and the way back.</summary>
    void SetNestedMode(bool enable);

    /// <summary>Refreshes the account line and the hints.</summary>
    void UpdateInfo();
    void UpdateMoney(IReadOnlyDictionary<Currency, long> money);
    void EnableDailyBonusAvailableBadge(bool isEnabled);
    void SetFriendshipButtonNotificationState(bool isEnabled);
    void SetClansNotificationActive(bool isEnabled);
    void StartAnimationCoinsReward(Currency currency);
    void LoadSeasonalResources(string name);
    void UpdateChangeServerButton();
}
