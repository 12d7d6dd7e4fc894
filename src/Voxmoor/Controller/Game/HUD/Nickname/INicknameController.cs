using GameEngine.Scene;
using Testables.Interface;

namespace Voxmoor.Controller.Game.HUD.Nickname;

/// <summary>The names over players and creatures.</summary>
public partial interface INicknameController : IReleasable
{
    /// <summary>Names face it.</summary>
    void SetCameraTransform(Transform camera);
}
