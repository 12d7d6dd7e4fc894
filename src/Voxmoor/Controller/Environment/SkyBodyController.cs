using Testables;
using Testables.Interface;
using Voxmoor.Service.Tools;
using Voxmoor.View.Environment;

namespace Voxmoor.Controller.Environment;

/// <summary>The sun or the moon: it goes round the middle of the sky, where the camera is, and faces it.</summary>
public abstract class SkyBodyController : EnvironmentComponent
{
    private const float Radius = 75;

    private readonly ISkyBodySceneObject _body;
    private ISkyCameraController? _skyCameraController;
    private bool _enabled;

    protected SkyBodyController(
        TestableSceneObject obj, IToolsService toolsService, ISkyBodySceneObject body, ISkyCameraController skyCameraController)
        : base(obj, toolsService)
    {
        _body = body;
        _skyCameraController = skyCameraController;
        DefaultScale = body.LocalScale;
    }

    public bool IsVisible
    {
        get => _body.MeshRenderer.Enabled;
        set => _body.MeshRenderer.Enabled = value;
    }

    protected Vector3 DefaultScale { get; }

    public override void SetActive(bool state)
    {
        _enabled = state;
        _body.SetActive(state);
        if (state)
            SetStartState();
    }

    public override void Update()
    {
        if (_enabled)
            Move(Time);
    }

    public override IList<IReleasable> Release()
    {
        _skyCameraController = null;
        Destroy();
        return [_body];
    }

    /// <summary>Begins anew from the clock.</summary>
    protected abstract void SetStartState();

    /// <summary>Once a tick.</summary>
    protected abstract void Move(TimeDate time);

    /// <param name="size">1 is the usual one.</param>
    protected void SetSize(float size) => _body.LocalScale = size * DefaultScale;

    /// <param name="angle">Above the eastern horizon, in radians.</param>
    protected void PlaceAt(float angle)
    {
        _body.LocalPosition = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * Radius;
        if (_skyCameraController != null)
            _body.LookAt(_skyCameraController.Position);
    }
}
