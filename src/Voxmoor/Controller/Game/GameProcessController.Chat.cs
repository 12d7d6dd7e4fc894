/*
 * Handles chat messages and the popups for things that happen on the map, such as events and new
 * respawn points. A click on an event message leads to ShowMapEventPopup, whose buttons show an
 * arrow, silence the popup or teleport. AddChatMessage passes a message to the chat first and then
 * decides separately about a bubble over the sender.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// Messages, and events that happen somewhere on the map.
public abstract partial class GameProcessController
{
    /// <summary>How long a question stays over the running game.</summary>
    protected const float QuestionSeconds = 10;

    /// <summary>The part of the day stays until the room says otherwise.</summary>
    public void SetPartOfDay(pPartOfDay? partOfDay) => Services.EnvironmentController.FixPartOfDay(partOfDay);

    /// <param name="chunkPosition">In the server's coordinates, as is the position.</param>
    protected void ShowMapEventPopup(Vector2i chunkPosition, string message, pMapPosition position, float displayTime)
    {
        // Compares squares, which saves the root: from chunk (2, 3) to (5, 7) the way is (3, 4)
        // and the square 25. A limit of 25 still counts as near.
        var way = chunkPosition - PlayerServerChunk;
        var isFar = way.X * way.X + way.Z * way.Z > Services.OptionsService.MaxSquaredDistanceInChunksToShowTeleportButton;
        // The third button needs both its label and its action, so both depend on isFar and are
        // null together for a near event.
        Publish(new ShowPopupSignal(
            message, LangResources.Common.Letsgo, LangResources.Messages.NeverShown,
            isFar ? LangResources.Common.Teleport : null, positiveAction: ShowTheWay, negativeAction: ShowNoMore,
            neutralAction: isFar ? GoThere : null, metadata: "SignPost", iconPath: "CompassIcon", displayTime: displayTime,
            soundKey: GuiAudioType.SignPost));

        void ShowTheWay()
        {
            Report("SignPostMessageConfirm", "button", "Positive");
            HUDController.ShowDirectionArrow(DirectionArrowType.SignPost, Chunk.ToWorldPosition(position));
        }

        void ShowNoMore()
        {
            Report("SignPostToggleChanged", "isChecked", "True");
            Prefs.DisableMansionFinderPopup.Value = true;
        }

        void GoThere()
        {
            Report("SignPostMessageConfirm", "button", "Neutral");
            // An open trade is rejected and the windows are closed first; only then is the
            // teleport queued. An arrow on the screen is dropped, as the player no longer needs to
            // be led.
            Publish(new RejectTradeSignal());
            CloseTillGameViewIsVisible();
            Tasks.Map.ExecInMain(() => Services.TeleportService.TeleportToMapPosition(position));
            if (HUDController.DirectionArrowIsShown)
                HUDController.ReleaseDirectionArrow();
        }
    }

    protected static void Report(string name, string key, string value) =>
        AnalyticsWrapper.LogEventWithParameters(name, new Dictionary<string, string> { [key] = value });

    private void AddChatMessage(pPlayer? player, string chatMessage)
    {
        // Messages can still arrive after the release, and are dropped then.
        if (!Prefs.EnableChat.Value || _released)
            return;
        // Without a player an empty user stands in, so the message is still shown, with that
        // user's default nickname and id.
        var user = player?.User ?? new pUser();
        Publish(new AddChatMessageSignal(ChatMessageType.Message, user.Nickname, chatMessage, player));
        // No bubbles in languages that the player has excluded, nor from muted players.
        if (!GameInitializer.IsChatBubblesAvailable || user.Id == Player.Id
            || Prefs.ChatExcludedLanguagesList.Contains(user.Language) || Prefs.MutedEnemyIdsList.Contains(user.Id))
        {
            return;
        }

        // A bubble needs the sender's view, so a sender who is not near appears in the chat only.
        if (EntityViewService.GetEnemyByIdIfNear(user.Id, out var view))
            Services.ChatBubblesController.Value.Create(view!, chatMessage);
    }

    private void OnMapEventMessageClicked(object metadata, string message)
    {
        // Metadata of another kind means that the message has no place on the map, and the click
        // does nothing.
        if (metadata is pMapPosition position)
            ShowMapEventPopup((Vector2i)position.ChunkPosition, message, position, QuestionSeconds);
    }

    /// <remarks>The player still has the points from before.</remarks>
    private void ShowNewRespawnPointPopup(pHomePoints? points)
    {
        // A point is new if its position differs from all known ones: with A and B known, A, B and
        // C bring the popup, A alone does not. A player without points sees it for any point,
        // since All is true for an empty list.
        if (points != null && points.HomePoints.Any(point => Player.HomePoints.Values.All(known => !known.Position.Equals(point.Position))))
            Publish(new ShowPopupSignal(LangResources.Messages.NewRespawnPoint, priority: true));
    }

    private void HUDControllerOnDirectionArrowControllerClicked(Vector2i? targetChunk)
    {
        if (Player.InBattle)
            return;
        var message = LangResources.Game.CloseDirectionArrow;
        if (targetChunk is { } target)
        {
            // The offset is taken off for the text only; the arrow keeps its target. Without a
            // target the message names no coordinates.
            target = Offset.RemoveOffset(target);
            message = string.Format(LangResources.Game.CloseDirectionArrowWithTarget, $"[{target.X}:{target.Z}]");
        }

        Publish(new ShowPopupSignal(
            message, LangResources.Common.Yes, LangResources.Common.No, positiveAction: HUDController.ReleaseDirectionArrow));
    }
}
