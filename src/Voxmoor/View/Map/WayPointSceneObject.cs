/*
 * Keeps a label with name and distance on the screen over a point of the world. Init stores
 * camera, point and name and runs both updates once; after that the owner has to call
 * UpdateAnchors and UpdateDistance as the camera moves. Both read the stored camera and do nothing
 * once it is gone or the object is back in the pool.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;
using Transform = GameEngine.Scene.Transform;

namespace Voxmoor.View.Map;

public class WayPointSceneObject : RuntimeInstantiatedItem, IWayPointSceneObject
{
    private const int HalfSize = 2;

    private readonly Transform _uiRootTransform;
    private readonly ITransform? _defaultParent;
    private readonly Widget _widget;
    private readonly Label _label;
    private readonly Sprite _sprite;
    private Camera? _camera;
    private string _name = "";
    private Vector3 _position;

    public WayPointSceneObject([Resource("Game/WayPoint", ScenePath = "UIRoot")] TestableSceneObject obj) : base(obj)
    {
        var sceneObject = ((EngineSceneObject)obj).obj;
        _uiRootTransform = UiExtensions.UIRoot.Transform;
        _defaultParent = obj.Transform.Parent;
        _widget = sceneObject.GetComponent<Widget>()!;
        _label = sceneObject.GetComponentInChildren<Label>()!;
        _sprite = sceneObject.GetComponentInChildren<Sprite>()!;
    }

    public void Init(Camera camera, Vector3 point, Color color, string name)
    {
        Enabled = true;
        _camera = camera;
        _position = point + Block.HalfOne;
        _name = name;
        _sprite.Color = color;
        UpdateAnchors();
        UpdateDistance();
    }

    public void UpdateAnchors()
    {
        if (_camera is not { IsAlive: true } camera)
            return;
        var point = camera.WorldToViewportPoint(_position);
        // A negative Z lies behind the camera, where the projected point would still give a place
        // on the screen. Set on each call, so the mark comes back when the point is in front
        // again.
        Enabled = point.Z >= 0;
        if (Enabled)
        {
            // Left and right share one anchor, as do bottom and top, so the widget keeps its size
            // of 4 by 4 about the point: (0.25, 0.5) puts it a quarter across and halfway up.
            _widget.SetUnifiedAnchor(
                _uiRootTransform, [-HalfSize, HalfSize, -HalfSize, HalfSize], [point.X, point.X, point.Y, point.Y]);
        }
    }

    public void UpdateDistance()
    {
        // Rounded to one decimal, so 12.34 reads 12.3.
        if (_camera is { IsAlive: true } camera)
            _label.Text = $"{_name} [73ff53]{MathF.Round(Vector3.Distance(camera.Transform.Position, _position), 1)}";
    }

    public override void OnGetFromPool() => SetLocalScale(1);

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Lets go of the camera, so a pooled mark neither holds on to it nor reacts to late
        // updates.
        _camera = null;
        _name = "";
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
