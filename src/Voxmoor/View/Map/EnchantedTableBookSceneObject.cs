/*
 * Animates a pooled book over a block from the engine's Update event, to which it listens only
 * between leaving the pool and returning or being released. Initialize places it and starts the
 * bobbing, and Enable merely records a wish to open or close. The next update while enabled
 * carries that out, starting tweens for the covers and, on opening, for the turn to the camera.
 * Each kind of tween has its own target, this object, the book or the left cover, so that one can
 * be stopped without the others.
 */
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

/// <summary>Spins while it is closed; opens and turns to a player who comes near.</summary>
public class EnchantedTableBookSceneObject : RuntimeInstantiatedItem, IEnchantedTableBookSceneObject
{
    private const float DegreesPerSecond = 25;
    private const float TurnSeconds = 0.3f;
    private const float Height = 0.75f;
    private const float Bob = 0.05f;
    private const float BobSeconds = 1.2f;
    private const float OpenAngle = 65;

    private readonly IEngineEventService _engineEventService;
    private readonly ITransform? _defaultParent;
    private readonly Transform _book;
    private readonly Transform _leftCover;
    private readonly Transform _rightCover;
    private readonly LookAtCamera _lookAtCamera;
    private EnchantedBookSceneObjectState _currentState = EnchantedBookSceneObjectState.Closed;
    private Transform? _mainCameraTransform;
    private float _openness;

    public EnchantedTableBookSceneObject(
        [Resource("Game/EnchantedBook")] TestableSceneObject obj, IEngineEventService engineEventService) : base(obj)
    {
        _engineEventService = engineEventService;
        _defaultParent = obj.Transform.Parent;
        _book = ((EngineSceneObject)obj).obj.Transform;
        _leftCover = _book.Find("LeftCover")!;
        _rightCover = _book.Find("RightCover")!;
        _lookAtCamera = _book.SceneObject.GetComponent<LookAtCamera>()!;
    }

    public void Initialize(Vector3i position, Transform? cameraTransform)
    {
        var low = (Vector3)position + new Vector3(0.5f, Height, 0.5f);
        _book.Position = low;
        _mainCameraTransform = cameraTransform;
        // Moves between 0.75 and 0.8 above the block's base, 1.2 seconds each way. It has no end
        // of its own, so StopTweens has to kill it.
        Tweens.To(() => _book.Position, value => _book.Position = value, low + new Vector3(0, Bob, 0), BobSeconds)
            .SetEase(Ease.InOutSine).SetLoops(-1, backAndForth: true).SetTarget(this);
    }

    public void Enable(bool enable, EnchantedBookSceneObjectState state)
    {
        Enabled = enable;
        // Only a real change is taken: asking an Opened book for Opening compares true with true
        // and is ignored, so repeated calls don't restart the animation. Closing differs and is
        // taken.
        if (enable && (state == EnchantedBookSceneObjectState.Opening) != IsOpen)
            _currentState = state;
    }

    public void SetCameraTransform(Transform? transform) => _mainCameraTransform = transform;

    public override void OnGetFromPool()
    {
        base.OnGetFromPool();
        _lookAtCamera.Enabled = false;
        // A book may come back half open, since its tweens were stopped wherever they were.
        SetOpenness(0);
        _currentState = EnchantedBookSceneObjectState.Closed;
        _engineEventService.Update += EngineEventServiceOnUpdate;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _engineEventService.Update -= EngineEventServiceOnUpdate;
        _mainCameraTransform = null;
        StopTweens();
    }

    public override IList<IReleasable> Release()
    {
        // Covers a release straight from use; after a return to the pool, removing the handler
        // again does nothing.
        _engineEventService.Update -= EngineEventServiceOnUpdate;
        StopTweens();
        return base.Release();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    private bool IsOpen => _currentState is EnchantedBookSceneObjectState.Opening or EnchantedBookSceneObjectState.Opened;

    private void EngineEventServiceOnUpdate()
    {
        if (!Enabled)
            return;
        switch (_currentState)
        {
            case EnchantedBookSceneObjectState.Closing:
                // Switched off first, so that it doesn't compete with the spinning that starts
                // again in the next update.
                _lookAtCamera.Enabled = false;
                Turn(0);
                // Set at once, so the book already spins while its covers are still folding.
                _currentState = EnchantedBookSceneObjectState.Closed;
                break;
            case EnchantedBookSceneObjectState.Closed:
                // Scaled by the frame's time: a frame of 0.02 seconds turns it by 0.5 degrees.
                _book.EulerAngles += new Vector3(0, DegreesPerSecond * FrameTime.DeltaTime, 0);
                break;
            // Without a living camera the state stays Opening, and each update tries again.
            case EnchantedBookSceneObjectState.Opening when _mainCameraTransform is { IsAlive: true } camera:
                _currentState = EnchantedBookSceneObjectState.Opened;
                // Faces against the camera's view: a camera yaw of 30 gives -150. The other two
                // angles stay.
                var towards = Rotations.FromEuler(_book.EulerAngles with { Y = camera.EulerAngles.Y - 180 });
                // The book may have been told to close during the turn, so the end asks IsOpen
                // before it starts following the camera.
                Tweens.To(() => _book.Rotation, value => _book.Rotation = value, towards, TurnSeconds).IgnoreTimeScale()
                    .SetTarget(_book).OnComplete(() => _lookAtCamera.Enabled = IsOpen);
                Turn(1);
                break;
        }
    }

    private void Turn(float openness)
    {
        // The left cover serves as the target for both covers. Killing the old tween lets a
        // reversal start from the present openness, such as 0.4, without a jump.
        Tweens.Kill(_leftCover);
        Tweens.To(() => _openness, SetOpenness, openness, TurnSeconds).SetTarget(_leftCover);
    }

    private void StopTweens()
    {
        Tweens.Kill(this);
        Tweens.Kill(_book);
        Tweens.Kill(_leftCover);
    }

    private void SetOpenness(float openness)
    {
        // Kept because the next tween starts from it. The covers mirror each other: 0.5 gives 32.5
        // and -32.5 degrees.
        _openness = openness;
        _leftCover.LocalRotation = Rotations.FromEuler(0, OpenAngle * openness, 0);
        _rightCover.LocalRotation = Rotations.FromEuler(0, -OpenAngle * openness, 0);
    }
}
