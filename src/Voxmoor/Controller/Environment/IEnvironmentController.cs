namespace Voxmoor.Controller.Environment;

/// <summary>The sky, the light of day, the weather and the fog.</summary>
public partial interface IEnvironmentController
{
    /// <summary>What the sky camera shows where there is no sky.</summary>
    Color32 SkyBackgroundColor { get; set; }

    /// <summary>The colour of the light that falls on things at a block.</summary>
    Color32 GetBlockLight(Vector3i position);

    /// <param name="skyLight">0 to 15, as by day.</param>
    /// <param name="blockLight">0 to 15.</param>
    Color32 GetLight(float skyLight, float blockLight);
}
