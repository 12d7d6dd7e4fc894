/*
 * Opens the map window at the player's chunk and turns the view's teleport request into a signal.
 * Positions passed to and from the view are in the server's count.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Module.Minimap.View;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;

namespace Voxmoor.Module.Minimap.Controller;

public interface IMinimapController
{
    void OnTeleportClicked(Vector2i position);
}

public sealed class MinimapController(IPlayer player, IToolsService toolsService) : ViewController<IMinimapView>, IMinimapController
{
    public void OnTeleportClicked(Vector2i position)
    {
        AnalyticsWrapper.LogEventWithParameters("TeleportToChunk", "coordinates", $"{position.X}-{position.Z}");
        OnEscapePressed();
        Publish(new TeleportToChunkSignal(position));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowMinimapSignal>(_ =>
        {
            // Shown before Update, because the view throws away a picture that arrives while it is
            // hidden.
            ShowView();
            // The player's chunk carries a local offset that the view doesn't expect.
            View.Update(toolsService.CoordinatesOffsetService.RemoveOffset(player.ChunkPosition));
        });
    }
}
