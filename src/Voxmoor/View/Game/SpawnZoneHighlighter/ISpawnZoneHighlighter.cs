using Voxmoor.Model.Map;

namespace Voxmoor.View.Game.SpawnZoneHighlighter;

/// <summary>The fence around the zone where everybody arrives.</summary>
public interface ISpawnZoneHighlighter
{
    /// <summary>Switched off it also disappears.</summary>
    bool IsEnabled { get; set; }

    void UpdateAndShow(IMap map);

    void Hide();
}
