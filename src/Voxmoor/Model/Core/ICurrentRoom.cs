using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>The room that the player is in.</summary>
public interface ICurrentRoom
{
    void Update(pRoom room);

    void Clear();

    pRoom? Get();
}
