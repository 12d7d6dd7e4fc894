using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game.HUD;

public partial interface ICreativeHUDController : IHUDController
{
    event Action? PipetteButtonClicked;

    /// <summary>The player wants to see his chunks, or no longer.</summary>
    event Action<bool>? HighlightChunkClicked;

    bool IsPipetteButtonActive { get; set; }

    void EnableManualHighlighting(bool isEnabled);

    void SetChunkRentEnabled(bool isEnabled);

    void SetMapSupported(bool isSupported);

    void UpdateMyChunksDropDown(RentedChunksHighlightStatus status);

    /// <param name="ttl">How long changes last where the player is.</param>
    void UpdateTTLInfo(string ttl, ChunkRentStatus rentStatus);
}
