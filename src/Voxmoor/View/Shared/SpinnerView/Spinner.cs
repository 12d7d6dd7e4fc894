/*
 * Animates a waiting sign by giving its sprite one atlas picture after another. The constructor
 * sets up the built-in atlas at once and replaces it when the configured one has loaded. Start
 * enables the sprite, the engine's update then advances the picture after each delay, and Stop or
 * disabling the object ends it.
 */
using GameEngine.Timing;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Config;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Shared.SpinnerView;

/// <summary>A small moving picture that says "wait".</summary>
public interface ISpinner : ITestableComponent
{
    void Start();

    void Stop();
}

/// <summary>Steps through all pictures of the spinner atlas while its sprite is enabled.</summary>
public sealed class Spinner : TestableComponent, ISpinner
{
    private const float BuiltInDelay = 0.125f;
    private const float EditionDelay = 0.025f;

    [Specify] private readonly Sprite _sprite = null!;
    private IReadOnlyList<AtlasSprite>? _loaderSprites;
    private float _animationDelay = BuiltInDelay;
    private int _currentSpriteIndex;
    private float _time;

    public Spinner(TestableSceneObject obj, ITestableSceneObjectEventService objectEvents, IEngineEventService engineEvents) : base(obj)
    {
        objectEvents.SetTestableSceneObject(obj);
        objectEvents.Disabled += Stop;
        engineEvents.Update += OnUpdate;
        ((EngineSceneObject)obj).onDestroy += () => engineEvents.Update -= OnUpdate;
        Use(AtlasResources.SpinnerAtlas, GlobalConfig.Instance.DefaultColor.Get(PlatformDependentConstants.AppType), BuiltInDelay);
        _sprite.Enabled = false;
        // Without a configured reference nothing is loaded and the built-in atlas stays.
        _ = GlobalConfig.Instance.Spinner.GetAssetReference()?.LoadAssetAsync(atlas => Use(atlas, Color32.White, EditionDelay));
    }

    public bool IsReady() => _loaderSprites is { Count: > 0 };

    /// <summary>
    /// Does nothing while the sprite already runs or the object is inactive, so SpinnerView can
    /// call it both when it is given parameters and when it becomes visible.
    /// </summary>
    public void Start()
    {
        if (!IsReady())
            return;
        if (_sprite.Enabled || !Obj.activeInHierarchy)
        {
            Loggers.GUI.Info(() => $"Spinner is Already Enabled: {_sprite.Enabled} Or Object Is Inactive: {!Obj.activeInHierarchy} for: {this.GetPath()}");
            return;
        }

        _time = FrameTime.Time;
        Show();
        _sprite.Enabled = true;
    }

    public void Stop() => _sprite.Enabled = false;

    /// <summary>
    /// Starts again at picture 0, as the new atlas may hold fewer than the old index. The sprite's
    /// enabled state is untouched, so a running spinner goes on with the new pictures.
    /// </summary>
    private void Use(Atlas atlas, Color32 color, float animationDelay)
    {
        // The window may be gone before the edition's atlas arrives.
        if (!_sprite.IsAlive)
            return;
        (_sprite.Atlas, _sprite.Color) = (atlas, color);
        (_loaderSprites, _animationDelay, _currentSpriteIndex) = (atlas.Sprites, animationDelay, 0);
        if (IsReady())
            Show();
    }

    private void OnUpdate()
    {
        if (!_sprite.Enabled || !IsReady() || FrameTime.Time - _time <= _animationDelay)
            return;
        // Counts from now and not from when the picture was due, so a slow frame delays the
        // sequence but skips nothing.
        _time = FrameTime.Time;
        Show();
    }

    /// <summary>
    /// Needs a list that is not empty. With 8 pictures, index 7 is followed by 0.
    /// </summary>
    private void Show()
    {
        _sprite.SpriteName = _loaderSprites![_currentSpriteIndex].Name;
        _currentSpriteIndex = (_currentSpriteIndex + 1) % _loaderSprites.Count;
    }
}
