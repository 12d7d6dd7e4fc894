/*
 * Lets the player choose a chunk by clicking the map, dragging the pin, typing coordinates or
 * picking a spawn zone, and asks the controller to teleport there. These ways meet in
 * SetCoordinatesInputValue, which accepts a position or falls back to _lastCorrectCoordinates.
 * ToPicture and MovePinTo convert between chunks and picture places, using _mapRatio and
 * _zeroCoordinate, which are known only once OnPictureLoaded has run. Until then marks are placed
 * provisionally. Scaling changes ParentTransform, and KeepMarksSize must follow each change.
 */
using System.Globalization;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Timing;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using Testables.Interface;
using Voxmoor.Config;
using Voxmoor.Model.Map;
using Voxmoor.Module.Minimap.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Minimap.View;

public interface IMinimapView : IView
{
    /// <param name="position">The player's chunk, as the server counts.</param>
    void Update(Vector2i position);

    void OnSpawnZoneClicked(pChunkPosition chunkPosition);
}

/// <summary>The whole map, with a pin to choose a chunk. Positions are chunks of the server.</summary>
public sealed class MinimapView : View<MinimapTemplate>, IMinimapView
{
    /// <summary>
    /// Matches what TryParseCoordinates can read: digits, a minus, and a colon or space as
    /// separator.
    /// </summary>
    private const string ValidationSymbols = ": -0123456789";
    private const float DoubleClickSeconds = 0.5f;
    /// <summary>
    /// A pinch of 400 pixels changes the scale by 1.
    /// </summary>
    private const float ZoomPerPixel = 1 / 400f;
    /// <summary>
    /// Far more than any scale in use, so the clamp in ScaleFromPosition turns it into the largest
    /// or smallest one.
    /// </summary>
    private const float FullZoom = 9999;

    private readonly IMinimapController _controller;
    private readonly IFingerGesturesWrapper _fingerGestures;
    private readonly SpawnZonesWidget _spawnZonesWidget;
    /// <summary>
    /// The scale at which the picture is as wide as the scroll panel; the largest allowed scale is
    /// twice this.
    /// </summary>
    private float _minScale = 1;
    /// <summary>
    /// The last position accepted; refused input and refused clicks return to it.
    /// </summary>
    private Vector2i _lastCorrectCoordinates;
    private Vector2i _playerPosition;
    /// <summary>
    /// Chunks per unit of the picture: a map of 2000 chunks on a texture 500 wide gives 4.
    /// </summary>
    private float _mapRatio = 1;
    private float _clickTime;
    private bool _isPinchHeard;

    /// <summary>What may be chosen, as X and −Z; anything while no picture is known.</summary>
    private Rect? _mapRect;
    /// <summary>
    /// Where chunk (0, 0) lies in the picture, in the picture's own units.
    /// </summary>
    private Vector2 _zeroCoordinate;

    public MinimapView(MinimapTemplate template, MinimapController controller, ILocalizationService localizationService,
        IFingerGesturesWrapper fingerGestures, IMap map, IGenericFactory<MinimapListItemView> itemFactory) : base(template, localizationService)
    {
        (_controller, _fingerGestures) = (controller, fingerGestures);
        _spawnZonesWidget = new SpawnZonesWidget(template.SpawnZonesContainer, itemFactory, () => map.SpawnZones, Invalidate);
        template.MapScrollView.Panel.DimensionsChanged = Fit;
        template.Template.BackButton.Clicked += OnEscapePressed;
        template.TeleportButton.Clicked += TeleportButtonOnClicked;
        // Any other symbol becomes '\0' instead of a character.
        template.CoordinatesInput.Validator = static (_, _, symbol) => ValidationSymbols.Contains(symbol) ? symbol : '\0';
        template.CoordinatesInput.SubmitHandlers.Add(CoordinatesInputOnSubmit);
        EventListener.Of(template.MapTexture.SceneObject).Clicked += _ => MapOnClick();
        var pin = EventListener.Of(template.MapPin.SceneObject);
        pin.Dragged += (_, _) => MovePinTo(UiEvents.Current.Position);
        // The first click on the map puts the pin under the pointer, so the second one may hit the
        // pin. Both handlers therefore share the double click's clock.
        pin.Clicked += _ => ScaleByDoubleClick(UiEvents.Current.Position);
    }

    private static MapViewConfig? MapConfig => SharedLoggedInContext.Instance.CurrentRoom.Config?.MapView;

    public void Update(Vector2i position)
    {
        // Each opening starts with the pin on the player.
        _playerPosition = _lastCorrectCoordinates = position;
        Fit();
        PlaceMarks();
        LoadPicture();
    }

    public void OnSpawnZoneClicked(pChunkPosition chunkPosition)
    {
        SetPinPosition(new Vector2i(chunkPosition.X, chunkPosition.Z));
        UpdateSpawnZonesWidget();
    }

    public void Zoom(Vector2 position, float delta) => ScaleFromPosition(delta * ZoomPerPixel, position);

    protected override void OnVisible()
    {
        base.OnVisible();
        LoadPicture();
        UpdateSpawnZonesWidget();
    }

    protected override void OnHidden()
    {
        // A click from this showing must not count as the first half of a double click in the next
        // one.
        _clickTime = 0;
        ListenToPinch(false);
        // Lets go of the picture while hidden; OnVisible loads it again.
        Template.MapTexture.MainTexture = null;
        base.OnHidden();
    }

    private void LoadPicture()
    {
        // A room without a configured map loads nothing, and the marks stay as they were placed.
        if (MapConfig is { Map: { } map } config)
            map.LoadAssetAsync(texture => OnPictureLoaded(texture, config)).Forget();
    }

    private void PlaceMarks()
    {
        SetPinPosition(_lastCorrectCoordinates);
        Template.MapPinHidden.Transform.LocalPosition = ToPicture(_playerPosition);
    }

    private void OnPictureLoaded(Texture2D? texture, MapViewConfig config)
    {
        // Loading may end after the window was closed. Going on would show the picture and listen
        // to pinches in a hidden window.
        if (!IsShown || texture == null)
            return;
        Template.MapTexture.MainTexture = texture;
        _mapRatio = config.MapSize.X / Template.MapTexture.Width;
        _zeroCoordinate = config.ZeroCoordinate;
        // The picture's edges turned into chunks, with Z negated. With a map of 2000 by 1000, a
        // ratio of 4 and zero at (10, 5), X starts at -(1000 + 40) = -1040 and the other side at
        // 20 - 500 = -480. That allows X from -1040 to 959 and Z from -520 to 479.
        var rect = new Rect(-MathF.Ceiling(config.MapSize.X * 0.5f + config.ZeroCoordinate.X * _mapRatio),
            MathF.Ceiling(_mapRatio * config.ZeroCoordinate.Y - MathF.Abs(config.MapSize.Y * 0.5f)), config.MapSize.X, config.MapSize.Y);
        // Widened so that the player's own chunk can be chosen even if it lies off the picture.
        _mapRect = Including(rect, _playerPosition.X, -_playerPosition.Z);
        ListenToPinch(true);
        // Fits again, since the size of the picture was unknown before, and perhaps that of the window, too.
        Fit();
        // Ratio and zero have just changed, so places computed before are out of date.
        PlaceMarks();
    }

    /// <summary>The map gets as wide as its place, unless the player has made it larger.</summary>
    private void Fit()
    {
        // Compared with the old minimum, so this must be read before the next line. The one
        // percent keeps rounding from passing as a zoom by the player.
        var isLarger = Template.ParentTransform.LocalScale.X > _minScale * 1.01f;
        // The floor keeps the scale above zero while the panel has no size yet, since
        // KeepMarksSize divides by it.
        _minScale = Math.Max(0.01f, Template.MapScrollView.Panel.LocalSize.X / Template.MapTexture.Width);
        if (!isLarger)
            Template.ParentTransform.LocalScale = new Vector3(_minScale, _minScale, 1);
        KeepMarksSize();
    }

    /// <summary>
    /// The margin of 1 is needed because one border on each axis is open: with a right edge of
    /// exactly 120, X = 120 would be refused, with 121 it passes.
    /// </summary>
    private static Rect Including(Rect rect, float x, float y)
    {
        var (left, bottom) = (Math.Min(rect.X, x - 1), Math.Min(rect.Y, y - 1));
        var (right, top) = (Math.Max(rect.X + rect.Width, x + 1), Math.Max(rect.Y + rect.Height, y + 1));
        return new Rect(left, bottom, right - left, top - bottom);
    }

    /// <summary>
    /// MovePinTo does the reverse. With a ratio of 4 and zero at (10, 5), chunk (40, -20) lands at
    /// (20, 0).
    /// </summary>
    private Vector3 ToPicture(Vector2i position) => new(position.X / _mapRatio + _zeroCoordinate.X, position.Z / _mapRatio + _zeroCoordinate.Y, 0);

    private void SetPinPosition(Vector2i position)
    {
        SetCoordinatesInputValue(position);
        // Uses the accepted position and not the argument, so a refused one leaves the pin at the
        // last good place.
        Template.MapPin.Transform.LocalPosition = ToPicture(_lastCorrectCoordinates);
        var view = Template.MapScrollView;
        // Half of two opposite corners each makes the panel's centre; the map is moved by the
        // distance from the pin to it.
        view.MoveAbsolute(view.Panel.WorldCorners[0] / 2 + view.Panel.WorldCorners[2] / 2 - Template.MapPin.Transform.Position);
        // Near the map's edge, centring would pull empty space into the window, so the bounds are
        // applied afterwards.
        view.RestrictWithinBounds(true);
    }

    /// <summary>
    /// Returns whether the position was accepted. The text is rewritten either way, so wrong input
    /// is replaced by the last good position.
    /// </summary>
    private bool SetCoordinatesInputValue(Vector2i position)
    {
        // Upside down, the open border is the lower one.
        var isInside = _mapRect is not { } rect
            || position.X >= rect.X && position.X < rect.X + rect.Width && -position.Z > rect.Y && -position.Z <= rect.Y + rect.Height;
        if (isInside)
            _lastCorrectCoordinates = position;
        Template.CoordinatesInput.Value = $"{_lastCorrectCoordinates.X}:{_lastCorrectCoordinates.Z}";
        return isInside;
    }

    private void MapOnClick()
    {
        MovePinTo(UiEvents.Current.Position);
        ScaleByDoubleClick(UiEvents.Current.Position);
    }

    private void MovePinTo(Vector2 screenPoint)
    {
        var pin = Template.MapPin.Transform;
        pin.Position = UiRoot.Active!.ScreenToWorld(screenPoint) with { Z = pin.Position.Z };
        // A free place is chosen now, so the chosen spawn zone is not any more.
        _spawnZonesWidget.Update();
        var at = pin.LocalPosition;
        // Down to the chunk's corner, also west and south of the origin.
        var chunk = new Vector2i((int)MathF.Floor((at.X - _zeroCoordinate.X) * _mapRatio), (int)MathF.Floor((at.Y - _zeroCoordinate.Y) * _mapRatio));
        // An accepted pin stays right under the pointer; only a refused one jumps back.
        if (!SetCoordinatesInputValue(chunk))
            pin.LocalPosition = ToPicture(_lastCorrectCoordinates);
    }

    private void ScaleByDoubleClick(Vector2 screenPoint)
    {
        var now = FrameTime.Time;
        // At the smallest scale a double click zooms in fully, at any larger one it zooms out
        // fully.
        if (now - _clickTime < DoubleClickSeconds)
            ScaleFromPosition(Template.ParentTransform.LocalScale.X <= _minScale ? FullZoom : -FullZoom, screenPoint);
        _clickTime = now;
    }

    /// <summary>The point under the finger stays where it is.</summary>
    private void ScaleFromPosition(float delta, Vector2 screenPoint)
    {
        var parent = Template.ParentTransform;
        // With a minimum of 1.2, a huge positive delta ends at 2.4 and a huge negative one at 1.2.
        var scale = Math.Clamp(parent.LocalScale.X + delta, _minScale, 2 * _minScale);
        if (MathF.Abs(scale - parent.LocalScale.X) < 1e-5f)
            return;
        var fixedPoint = UiRoot.Active!.ScreenToWorld(screenPoint) with { Z = parent.Position.Z };
        // Taken before the scale changes. Afterwards the same inner point lies elsewhere, and the
        // map is moved back by that difference.
        var inside = parent.InverseTransformPoint(fixedPoint);
        parent.LocalScale = new Vector3(scale, scale, 1);
        parent.Position += fixedPoint - parent.TransformPoint(inside);
        KeepMarksSize();
        Template.MapScrollView.RestrictWithinBounds(true);
    }

    /// <summary>
    /// The marks grow with their parent, so they get the inverse scale: 0.5 when the map is at 2.
    /// </summary>
    private void KeepMarksSize() =>
        Template.MapPin.Transform.LocalScale = Template.MapPinHidden.Transform.LocalScale = new Vector3(1 / Template.ParentTransform.LocalScale.X);

    private void UpdateSpawnZonesWidget()
    {
        _spawnZonesWidget.Update();
        Template.SpawnZonesScrollView.ResetUpdateDelayed(2);
    }

    private void TeleportButtonOnClicked()
    {
        // Teleports only to what the pin shows. If the text was changed but not submitted, this
        // press just moves the pin there, and a second press is needed to go.
        if (TryParseCoordinates(Template.CoordinatesInput.Value, out var position) && position == _lastCorrectCoordinates)
            _controller.OnTeleportClicked(position);
        else
            CoordinatesInputOnSubmit();
    }

    private void CoordinatesInputOnSubmit() =>
        SetPinPosition(TryParseCoordinates(Template.CoordinatesInput.Value, out var position) ? position : _lastCorrectCoordinates);

    /// <summary>
    /// Reads "12:-7" and "12 -7". "12: -7" fails, since colon and space split it into three parts,
    /// and so does a number too large for an int.
    /// </summary>
    private static bool TryParseCoordinates(string text, out Vector2i position)
    {
        position = default;
        var parts = text.Trim().Split(' ', ':');
        if (parts.Length != 2 || !int.TryParse(parts[0], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var x) ||
            !int.TryParse(parts[1], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var z))
        {
            return false;
        }

        position = new Vector2i(x, z);
        return true;
    }

    private void ListenToPinch(bool listen)
    {
        // Keeps the handlers from being added twice when the picture is loaded more than once.
        if (_isPinchHeard == listen)
            return;
        _isPinchHeard = listen;
        if (listen)
        {
            _fingerGestures.PinchBegin += FingerGesturesOnPinchBegin;
            _fingerGestures.PinchMove += Zoom;
            _fingerGestures.PinchEnd += FingerGesturesOnPinchEnd;
            return;
        }

        _fingerGestures.PinchBegin -= FingerGesturesOnPinchBegin;
        _fingerGestures.PinchMove -= Zoom;
        _fingerGestures.PinchEnd -= FingerGesturesOnPinchEnd;
        // The window may close in the middle of a pinch, whose end is then not heard, so the
        // pointers are switched on again here.
        EnablePointers(true);
    }

    /// <summary>The fingers of a pinch neither scroll nor move the pin, also not when they lift.</summary>
    private void FingerGesturesOnPinchBegin()
    {
        EnablePointers(false);
        UiEvents.CancelFingers();
    }

    private void FingerGesturesOnPinchEnd()
    {
        EnablePointers(true);
        Template.MapScrollView.UpdateScrollBars();
    }

    private void EnablePointers(bool enabled)
    {
        Template.MapPin.GetComponent<BoxCollider>()!.Enabled = enabled;
        Template.MapTexture.GetComponent<BoxCollider>()!.Enabled = enabled;
        Template.MapScrollView.Enabled = enabled;
    }
}
