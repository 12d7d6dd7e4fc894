/*
 * Turns an arrow model on the HUD towards a goal and writes the goal's chunk and distance on a
 * label. OnEngineUpdate takes the angle from the first source at hand: the position from
 * SetPositionWithOffset, else the angles of the last UpdateRotation corrected by the player's
 * turning since, else the compass direction that UpdateTarget found. The label has a position of
 * its own, from SetGlobalTargetPosition, and pushes the arrow one row down while enabled. Show and
 * Disappear scale the arrow through one shared tween. Without a look target, OnEngineUpdate leaves
 * the arrow as it is.
 */
using System.Globalization;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Map;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Map;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Entity;
using Voxmoor.View.UIRootInheritor;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.Survival;

public interface IDirectionArrowWidget : IBaseWidget
{
    event Action? Clicked;
    event Action? Disappeared;

    void Disappear();

    void SetColor(Color32 color);

    /// <summary>In the server's coordinates: what the label tells.</summary>
    void SetGlobalTargetPosition(Vector3? position);

    void SetLookTarget(ILookTarget? lookTarget);

    /// <summary>In the client's coordinates: where the arrow points.</summary>
    void SetPositionWithOffset(Vector3? position);

    void SetTargetAnchors(Transform anchor);

    void UpdateDistance(int distance);

    void UpdateRotation(Vector3 angles);

    /// <summary>Looks for the way out of the spawn zone.</summary>
    void UpdateTarget();
}

/// <summary>An arrow of the world below the upper edge of the screen, which turns as the player looks around.</summary>
public sealed class DirectionArrowWidget : GameWidget, IDirectionArrowWidget
{
    private const int TemplateSize = 50;
    private const int TemplateHalfSize = 25;
    private const float TweenSeconds = 0.5f;

    [Specify("Arrow")] private readonly UIButtonAdv _arrowButton = null!;
    [Specify("Arrow/Ground/Model")] private readonly SceneObject _arrow = null!;
    [Specify("Arrow")] private readonly UIWidget _arrowWidget = null!;
    [Specify("Arrow/Ground/Model")] private readonly MeshRenderer _meshRenderer = null!;
    [Specify("TargetChunkLabel")] private readonly BoxCollider _targetChunkCollider = null!;
    [Specify("TargetChunkLabel")] private readonly Label _targetChunkLabel = null!;

    private readonly IMap _map;
    private readonly ICoordinatesOffsetService _offset;
    private readonly IUIRootInheritor _uiRoot;
    private readonly Vector3 _fullScale;
    private Vector3? _globalPosition;
    private Vector3? _positionWithOffset;
    /// <summary>
    /// The look at the last turn. It is null until the first UpdateRotation and nothing clears it
    /// afterwards, so from then on the compass direction is no longer used.
    /// </summary>
    private Vector3? _lastPlayerRotation;
    private ILookTarget? _lookTarget;
    private Transform? _targetAnchor;
    private CardinalDirections _targetDirection = CardinalDirections.None;
    private Tween? _tween;
    /// <summary>
    /// Kept apart from the transform: with X at 90 degrees, yaw and roll cannot be told apart in
    /// angles read back.
    /// </summary>
    private float _yaw;

    public DirectionArrowWidget([Resource("View/Game/HUD/DirectionArrow", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService, IUIRootInheritor uiRoot, IMap map, ICoordinatesOffsetService offset) : base(obj, localizationService)
    {
        (_uiRoot, _map, _offset) = (uiRoot, map, offset);
        _fullScale = _arrow.Transform.LocalScale;
        _arrowButton.Clicked += OnClicked;
    }

    public event Action? Clicked;
    public event Action? Disappeared;

    private Vector3 LookRotation => _lookTarget is { } target ? Rotations.ToEuler(target.LookTargetRotation) : Vector3.Zero;

    public void OnClicked() => Clicked?.Invoke();

    public void OnDisappeared() => Disappeared?.Invoke();

    public override void Show()
    {
        UpdateAnchors();
        _arrow.Transform.LocalScale = Vector3.Zero;
        ScaleTo(_fullScale);
        base.Show();
    }

    /// <summary>
    /// Raises Disappeared once the arrow has shrunk; hiding the widget is not done here.
    /// </summary>
    public void Disappear()
    {
        EnableLabel(false);
        ScaleTo(Vector3.Zero).OnComplete(() =>
        {
            OnDisappeared();
            // A listener may have released the widget, so the arrow can be gone by now.
            if (_arrow.Exists())
                _arrow.Transform.LocalScale = _fullScale;
        });
    }

    public void SetColor(Color32 color)
    {
        _meshRenderer.SetColor((Color)color);
        _targetChunkLabel.Color = (Color)color;
    }

    /// <summary>
    /// Null switches the label off and empties it. EnableLabel goes before UpdateAnchors, which
    /// arranges label and arrow by the label's state.
    /// </summary>
    public void SetGlobalTargetPosition(Vector3? position)
    {
        _globalPosition = position;
        EnableLabel(position != null);
        _targetChunkLabel.Text = TargetChunkText();
        UpdateAnchors();
    }

    public void SetLookTarget(ILookTarget? lookTarget) => _lookTarget = lookTarget;

    public void SetPositionWithOffset(Vector3? position) => _positionWithOffset = position;

    public void SetTargetAnchors(Transform anchor) => _targetAnchor = anchor;

    /// <summary>
    /// The localized format gets the chunk as {0} and the distance as {1}. SetGlobalTargetPosition
    /// writes the chunk alone, so the distance is back only after the next call here.
    /// </summary>
    public void UpdateDistance(int distance)
    {
        if (_targetChunkLabel.Enabled)
            _targetChunkLabel.Text = string.Format(CultureInfo.InvariantCulture, LangResources.Game.DistanceToTargetChunk, TargetChunkText(), distance);
    }

    public void UpdateRotation(Vector3 angles)
    {
        Turn(angles);
        _lastPlayerRotation = LookRotation;
    }

    public void UpdateTarget()
    {
        if (_lookTarget is not { } target)
            return;
        var block = Vector3i.Engine2MapPosition(target.LookTargetPosition);
        var chunk = Chunk.ToChunkPosition(block);
        // The fold of the land decides if no chunk is found or if the nearest one is the chunk the
        // player is in, which gives no direction.
        _targetDirection = _map.FindNearestNonSpawnChunkPosition(block, chunk) is { } nearest && nearest != chunk
            ? Towards(chunk - nearest)
            : OutOfTemplate(_offset.RemoveOffset(chunk));
    }

    public override void OnEngineUpdate()
    {
        if (!IsShown || _lookTarget is not { } target)
            return;
        var look = LookRotation;
        if (_positionWithOffset is { } position)
        {
            var way = new Vector2(target.LookTargetPosition.X - position.X, target.LookTargetPosition.Z - position.Z);
            Turn(way.GetRotationByDirection(look));
        }
        else if (_lastPlayerRotation is { } last)
        {
            // A yaw of 30 and a look that goes from 10 to 25 give 30 - 15 = 15; the new look is
            // then the base for the next frame.
            _lastPlayerRotation = look;
            Turn(new Vector3(90, _yaw - (look.Y - last.Y), 0));
        }
        else
        {
            // The switch binds tighter than the plus. At a look of 0, north gives 90 and east 180;
            // a turn to 90 brings east back to 90. None is drawn like north.
            Turn(new Vector3(90, 90 - look.Y + _targetDirection switch
            {
                CardinalDirections.South => 180,
                CardinalDirections.East => 90,
                CardinalDirections.West => -90,
                _ => 0,
            }, 0));
        }
    }

    public override IList<IReleasable> Release()
    {
        // A tween left running would go on writing to the arrow after its release.
        _tween?.Kill();
        _arrowButton.Clicked -= OnClicked;
        (Clicked, Disappeared) = (null, null);
        return base.Release();
    }

    private void Turn(Vector3 angles)
    {
        _yaw = angles.Y;
        _arrow.Transform.LocalEulerAngles = angles;
    }

    private Tween ScaleTo(Vector3 scale)
    {
        _tween?.Kill();
        var transform = _arrow.Transform;
        return _tween = Tweens.To(() => transform.LocalScale, value => transform.LocalScale = value, scale, TweenSeconds);
    }

    private void EnableLabel(bool enabled) => _targetChunkLabel.Enabled = _targetChunkCollider.Enabled = enabled;

    private string TargetChunkText()
    {
        if (_globalPosition is not { } position)
            return "";
        var chunk = Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(position));
        return $"[{chunk.X}:{chunk.Z}]";
    }

    private void UpdateAnchors()
    {
        if (_targetAnchor is not { } anchor)
            return;
        var root = _uiRoot.Transform;
        if (!_targetChunkLabel.Enabled)
        {
            Hang(_arrowWidget, root, anchor, 45);
            return;
        }

        Hang(_targetChunkLabel, root, anchor, 140);
        Hang(_arrowWidget, _targetChunkLabel.Transform, _targetChunkLabel.Transform, 45);
    }

    /// <summary>
    /// The widget hangs from the lower edge of "above" and reaches 46 down; it extends by halfWidth
    /// to each side of the centre of "middle", so 45 makes it 90 wide.
    /// </summary>
    private static void Hang(UIWidget widget, Transform middle, Transform above, int halfWidth) => widget.SetAnchorAdvanced(
        new AnchorAdvanced(middle, middle, above, above, [-halfWidth, halfWidth, -46, 0], [0.5f, 0.5f, 0, 0]));

    /// <summary>
    /// The way is the own chunk minus the goal, and X goes first: from (3, 5) to (4, 5) it is (-1,
    /// 0), so east.
    /// </summary>
    private static CardinalDirections Towards(Vector2i way) =>
        way.X < 0 ? CardinalDirections.East : way.X > 0 ? CardinalDirections.West : way.Z < 0 ? CardinalDirections.North : CardinalDirections.South;

    /// <summary>The land repeats its towns; the shortest way leads to the nearer edge of this one.</summary>
    /// <param name="chunk">In the server's coordinates.</param>
    private static CardinalDirections OutOfTemplate(Vector2i chunk)
    {
        // The longer folded distance wins, as its edge is nearer: (10, 3) leads east, (-4, -9)
        // south. On a tie a v above zero leads north, (5, -5) east, (-5, -5) and (0, 0) south.
        var (u, v) = (Fold(chunk.X), Fold(chunk.Z));
        if (Math.Abs(u) > Math.Abs(v))
            return u > 0 ? CardinalDirections.East : CardinalDirections.West;
        if (v > 0)
            return CardinalDirections.North;
        return u + v == 0 && u > v ? CardinalDirections.East : CardinalDirections.South;
    }

    /// <summary>
    /// Brings a coordinate into -25 to 25 around the nearest multiple of 50: 30 becomes 30 - 50 =
    /// -20, -30 becomes 20, and 25 stays. The remainder has the sign of the value, hence Math.Sign.
    /// </summary>
    private static int Fold(int value)
    {
        var rest = value % TemplateSize;
        return Math.Abs(rest) > TemplateHalfSize ? rest - TemplateSize * Math.Sign(rest) : rest;
    }
}
