/*
 * Shows a player's body in a window, animated, swinging and clickable, and lets it be reused
 * through a pool. The constructor hangs the body under the model, gives it the icon's own material
 * and starts an endless swing. Rotate stops that swing, and SetAnimationState(true) starts it
 * again. OnPutToPool strips skin, animation, colour and click handlers, so Initialize has to be
 * called before the icon is used again.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Events;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Common;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.PlayerIcon;

public interface IPlayerIcon : IPoolable, ITestableComponent, IReleasable
{
    event Action? Clicked;

    /// <summary>Only its outline is seen.</summary>
    bool Blackened { set; }

    IPlayerBody PlayerBody { get; }

    void EnablePlayerRenderer(bool state);

    void Initialize(Texture? texture);

    /// <summary>Turns the figure and ends its own swinging.</summary>
    void Rotate(float angle);

    void SetAnimationState(bool state);

    void SetColor(Color color);

    void SetSkin(Texture? texture);
}

/// <summary>The figure of a player in a window, which walks on the spot and swings to and fro.</summary>
public class PlayerIcon : RuntimeInstantiatedItem, IPlayerIcon
{
    private const string DefaultShader = "Entity/Transparent";
    private const float SwingSeconds = 3;

    [Specify("Model/Model")] private readonly SceneObject _modelGO = null!;
    [Specify("Model")] private readonly SceneObject _model = null!;
    private readonly ITransform? _defaultParent;
    private readonly Material _material = new(DefaultShader);
    /// <summary>
    /// Holds the side of the current swing. StartSwinging flips the sign first, so the first swing
    /// goes to 20.
    /// </summary>
    private int _angle = -20;
    private Color _color = Color.White;
    private bool _isRotating;
    private Tween? _swing;
    /// <summary>
    /// Collected at the first change of colour and then kept; renderers added to the model later
    /// are not coloured.
    /// </summary>
    private List<Renderer>? _renderers;

    public PlayerIcon([Resource("View/Shared/PlayerIcon")] TestableSceneObject obj, IPlayerBody playerBody) : base(obj)
    {
        PlayerBody = playerBody;
        _defaultParent = obj.Transform.Parent;
        playerBody.SetParent(_modelGO);
        playerBody.SetLocalPosition(Vector3.Zero);
        playerBody.SetLayer(Layers.Ui);
        playerBody.Animator.Speed = 0.35f;
        playerBody.SetBodyRendererMaterial(_material);
        EventListener.Of(_model.Transform.Parent!.SceneObject).Clicked += _ => OnClicked();
        StartSwinging();
    }

    public event Action? Clicked;

    public bool Blackened
    {
        set => SetColor(value ? Color.Black : Color.White);
    }

    public IPlayerBody PlayerBody { get; }

    public virtual void Initialize(Texture? texture)
    {
        SetSkin(texture);
        SetAnimationState(true);
        SetColor(Color.White);
    }

    public virtual void SetSkin(Texture? texture) => PlayerBody.SetPlayerModelSkin(texture);

    /// <summary>
    /// Switching off stops only the animator, and a running swing goes on. Switching on also
    /// resumes a swing that Rotate has ended.
    /// </summary>
    public virtual void SetAnimationState(bool state)
    {
        PlayerBody.Animator.Enabled = state;
        if (!state)
            return;
        if (PlayerBody.Animator.IsActiveAndEnabled)
            PlayerBody.Animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, 1);
        if (!_isRotating)
            StartSwinging();
    }

    public virtual void SetColor(Color color)
    {
        // Nothing is done for the colour already set. The field starts as white, so a first call
        // with white does not even collect the renderers.
        if (_color == color)
            return;
        _color = color;
        _renderers ??= _model.GetComponentsInChildren<Renderer>(true);
        foreach (var renderer in _renderers)
            renderer.SetColor(color);
    }

    public virtual void EnablePlayerRenderer(bool state) => PlayerBody.BodyRenderer.SceneObject.SetActive(state);

    public virtual void Rotate(float angle)
    {
        _isRotating = false;
        // The swing writes the rotation as it runs and would overwrite the turn made below. The
        // angle is added to the present rotation.
        _swing?.Kill();
        _model.Transform.LocalRotation *= Rotations.FromEuler(0, angle, 0);
    }

    public virtual void OnClicked() => Clicked?.Invoke();

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        SetSkin(null);
        SetAnimationState(false);
        SetColor(Color.Black);
        // Otherwise the next user of the icon would pass its clicks to the previous one.
        Clicked = null;
    }

    public override IList<IReleasable> Release()
    {
        // The swing restarts itself on completion, so it has to be ended before the model goes.
        _swing?.Kill();
        return base.Release();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    /// <summary>
    /// Each swing starts the next when it completes: to 20 degrees, to -20, to 20 and so on, three
    /// seconds each. The tilt around X and Z stays as it is, and a paused time scale does not stop
    /// it.
    /// </summary>
    private void StartSwinging()
    {
        _isRotating = true;
        _angle = -_angle;
        var transform = _model.Transform;
        var turned = transform.LocalEulerAngles;
        _swing = Tweens.To(() => transform.LocalRotation, rotation => transform.LocalRotation = rotation,
            Rotations.FromEuler(turned.X, _angle, turned.Z), SwingSeconds).IgnoreTimeScale().OnComplete(StartSwinging);
    }
}
