using Testables.Interface;

namespace Voxmoor.Tools;

/// <summary>The camera that draws the sky behind the world.</summary>
public interface ISkyCameraController : IReleasable
{
    Color32 BackgroundColor { get; set; }

    /// <summary>Whether it draws.</summary>
    bool Enabled { get; set; }

    /// <summary>The middle of the sky.</summary>
    Vector3 Position { get; }

    /// <summary>Shows the sky box, or else the background colour.</summary>
    void SetActiveSkybox(bool state);

    /// <param name="value">From the lower to the upper edge, in degrees.</param>
    void SetFieldOfView(int value);

    /// <summary>The camera whose rotation is copied after every frame.</summary>
    void SetFollowCamera(ITransform transform);
}
