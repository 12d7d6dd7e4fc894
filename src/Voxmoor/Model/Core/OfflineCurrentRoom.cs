using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>Before a login there is no room.</summary>
public class OfflineCurrentRoom : ICurrentRoom
{
    public void Update(pRoom room)
    {
    }

    public void Clear()
    {
    }

    public pRoom? Get() => null;
}
