using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Model.Options;

public interface IOptions
{
    /// <summary>The run before this one was of an older build.</summary>
    bool GameUpdated { get; }

    /// <summary>None until the configuration has been processed.</summary>
    GlobalSettings? GlobalSettings { get; }

    PlayerSkin PlayerSkin { get; }
    TexturePack TexturePack { get; }

    /// <summary>The present value as text; none for what has no value.</summary>
    string? GetPrefByOptionsItemType(OptionsItemType item);

    /// <summary>In debug builds: addresses and ports, by server id.</summary>
    IDictionary<int, Couple<string, int>> ServerAddresses { get; }

    /// <summary>In debug builds: which server hosts which mode, by their ids.</summary>
    IDictionary<int, int> ModeToServerRelation { get; }
}
