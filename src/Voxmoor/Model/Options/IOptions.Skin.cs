using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Model.Options;

public partial interface IOptions
{
    /// <summary>What the local player looks like.</summary>
    PlayerSkin PlayerSkin => PlayerSkins.Get(Prefs.SkinId.Value);
}
