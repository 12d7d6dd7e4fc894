/*
 * Turns the sky camera the same way as a followed camera and passes background, skybox and field
 * of view settings on to it. SetFollowCamera only stores a transform; the handler of the
 * pre-render event then copies its rotation before drawing. The constructor subscribes to that
 * event, and Release must be called to end the subscription.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.Tools;

public class SkyCameraController : TestableComponent, ISkyCameraController
{
    [Specify] private readonly Camera _camera = null!;

    private readonly IEngineEventService _eventService;
    private ITransform? _followCameraTransform;

    public SkyCameraController(
        [Resource("Environment/SkyCamera", ScenePath = "SkyRoot")] TestableSceneObject obj, IEngineEventService eventService) : base(obj)
    {
        _eventService = eventService;
        _eventService.PreRender += EventServiceOnPreRender;
    }

    public virtual Color32 BackgroundColor
    {
        get => (Color32)_camera.BackgroundColor;
        set => _camera.BackgroundColor = value;
    }

    public Vector3 Position => Obj.Transform.Position;

    public virtual void SetActiveSkybox(bool state) => _camera.Clear = state ? CameraClear.SkyBox : CameraClear.SolidColor;

    public virtual void SetFieldOfView(int value) => _camera.FieldOfView = value;

    public virtual void SetFollowCamera(ITransform transform) => _followCameraTransform = transform;

    public virtual IList<IReleasable> Release()
    {
        enabled = false;
        // Without this the event service would keep a reference to this object and go on calling
        // it after its destruction.
        _eventService.PreRender -= EventServiceOnPreRender;
        Destroy();
        return new List<IReleasable>();
    }

    /// <summary>The player's camera turns in the late update.</summary>
    private void EventServiceOnPreRender()
    {
        // Only the rotation is copied, so the sky camera stays in place however far the followed
        // one moves.
        if (enabled && _followCameraTransform != null)
            Obj.Transform.Rotation = _followCameraTransform.Rotation;
    }
}
