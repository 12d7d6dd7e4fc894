using Testables.Interface;
using Voxmoor.Model.Options;

namespace Voxmoor.Service.Map;

/// <summary>Moves water, lava and fire.</summary>
public interface IAnimateTexturesService : IReleasable
{
    /// <summary>On every tick of the game's clock.</summary>
    void AnimateTile(long tick);

    /// <summary>Takes over the pictures of a texture pack.</summary>
    void UpdateSkin(TexturePack texturePack);
}
