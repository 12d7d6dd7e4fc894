/*
 * Adds setters for values that IOptions exposes for reading, so that code which only needs the
 * values can depend on IOptions alone.
 */
using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Model.Options;

/// <summary>For the one service that changes them.</summary>
public interface IEditableOptions : IOptions
{
    void SetGameConfigurationOptionsSettings(GlobalSettings settings);

    void SetGameUpdated(bool isUpdated);

    void SetTexturePack(TexturePack pack);

    void SetServerAddresses(IDictionary<int, Couple<string, int>> addresses);

    void SetModeToServerRelation(IDictionary<int, int> relation);
}
