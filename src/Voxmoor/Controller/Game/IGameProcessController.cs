using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game;

/// <summary>Conducts one map, from the answer to the join request until the player has left.</summary>
public interface IGameProcessController : IReleasable
{
    /// <summary>The map is over; <see cref="QuitGameParameters"/> say what follows.</summary>
    event Action? GameQuit;

    QuitGameParams QuitGameParameters { get; set; }

    long RoomId { get; }

    pRoom? Room { get; }

    IGameInitializer GameInitializer { get; }

    void OnConnectionLost();

    /// <summary>Ends the game without waiting for the server.</summary>
    void ForceQuit(bool sendLeaveMap);

    /// <summary>Ends a game that can't go on, and has the player told.</summary>
    void GiveUp();

    void Initialize(IGameInitializer gameInitializer, StartGameParams startGameParams, Bounds2i mapBounds);

    /// <summary>Asks the server to let the player go.</summary>
    void LeaveMap();

    void PauseGame(bool isPaused);

    void ProcessJoinMapSucceeded(pPlayer player, bool showAd);

    void ProcessMapLeft(MapLeftEvent protoEvent);

    void ProcessMapRejoined(pPlayer playerInfo, IList<pChunkPosition> chunkPositions);

    void ProcessRestoreSessionSucceeded();

    void ProcessRoomUpdate(pRoom room);

    void QuitGame(bool closeSocket);

    void SetPartOfDay(pPartOfDay? partOfDay);

    void SetWeather(pWeatherState weatherState);

    void TeleportToPlayer(User user);

    void ShowView();

    void OnViewVisible();

    void OnViewHidden();
}
