using Testables.Interface;

namespace Voxmoor.Controller.Environment;

// What belongs to the player's eyes.
public partial interface IEnvironmentController
{
    /// <summary>Looks anew whether the camera is in a fluid.</summary>
    void ChangeEnvironment(bool force);

    /// <summary>The sky and the weather go along with it.</summary>
    void SetFollowCamera(ITransform camera);
}
