/*
 * Adds to the readable protocol settings the step that fills them from the server's record.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Options;

public interface IInitializableSetupProtocolSettings : ISetupProtocolSettings
{
    /// <summary>Replaces every value.</summary>
    void Initialize(pProtocolSettings settings);
}
