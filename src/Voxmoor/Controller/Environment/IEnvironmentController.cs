namespace Voxmoor.Controller.Environment;

/// <summary>The sky, the light of day, the weather and the fog.</summary>
public partial interface IEnvironmentController
{
    /// <summary>The colour of the light that falls on things at a block.</summary>
    Color32 GetBlockLight(Vector3i position);
}
