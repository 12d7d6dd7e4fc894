/*
 * Lets the carousel handle a card without knowing its class. The main menu view centres a card
 * through Widget and lights the page dot whose key equals Mode.Index, so this index has to tell
 * the modes of one carousel apart. Clicks leave as events, the one for the leaderboard carrying a
 * room number instead of the card.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

/// <summary>A card of the carousel.</summary>
public interface IGameModeListItem : IReleasable
{
    event Action<IGameModeListItem>? Clicked;

    /// <summary>With the room of the mode.</summary>
    event Action<long>? LeaderboardClicked;

    GameConfigurationMode Mode { get; }
    Widget Widget { get; }
    int Width { get; }
    int Height { get; }

    void Initialize(SceneObject parent, GameConfigurationMode value, UIScrollViewAdv scrollView, IFest? fest);
    void SetHeight(int height);
    void SetLocalPosition(float x, float y, float z);
    void SetLocalScale(float scale);
    void UpdateLocalization();

    /// <summary>Developers see where the mode leads.</summary>
    void UpdateDebugInfo();
    void UpdatePlayersCount(int count);
    void ShowPlayersCountComponentSpinner();
    void HidePlayersCountComponentSpinner();
}
