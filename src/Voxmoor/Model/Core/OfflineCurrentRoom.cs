/*
 * Ignores updates, so Get and Config stay null and Require hands that null to RequireNonNull.
 */
using Voxmoor.Config;
using Voxmoor.Protocol;
using Zorv.Tools;

namespace Voxmoor.Model.Core;

/// <summary>Before a login there is no room.</summary>
public class OfflineCurrentRoom : ICurrentRoom
{
    public RoomConfig? Config => null;

    public void Update(pRoom? room)
    {
    }

    public void Clear()
    {
    }

    public pRoom? Get() => null;

    public pRoom Require() => Objects.RequireNonNull(Get());
}
