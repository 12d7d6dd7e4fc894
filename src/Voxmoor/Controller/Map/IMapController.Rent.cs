namespace Voxmoor.Controller.Map;

// Rented chunks.
public partial interface IMapController
{
    /// <summary>All but the player's chunks turned gray, or turned back.</summary>
    event Action<bool>? HighlightPlayerRentedChunksChanged;

    event Action<bool>? RentedChunksInLookRadiusChanged;

    /// <param name="manualMode">By the player's own wish: then only he, or distance, ends it.</param>
    void HighlightPlayersRentedChunks(bool enable, bool manualMode);

    /// <summary>After the player's chunks have changed.</summary>
    void RehighlightPlayersRentedChunks();

    void CheckWhetherNearbyChunksAreMine();

    void CheckWhetherRentedChunksIntoLookRadius();

    /// <summary>Bodies of the physics engine need something to lie on.</summary>
    void CreateCollider(Vector3i chunkletPosition);

    void DeleteCollider(Vector3i chunkletPosition);
}
