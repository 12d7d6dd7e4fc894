/*
 * Owns the sky camera, clouds, sun, moon, stars and weather, and switches them on and off
 * together. EnableAndSetCameraContainer creates them once through the factory, then subscribes to
 * the clock and the sun light service; from there ticks move the sky and light changes recolour
 * it. Disable ends those subscriptions but keeps the parts for the next enabling, while Release
 * gives them up. Before the first enabling the parts are null, and methods called that early skip
 * them. The fog and light code share _currentEnvironment, _isVisibleSky and the parts with this
 * code.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Zorv.Signal;

namespace Voxmoor.Controller.Environment;

/// <summary>
/// Drives everything around the land: daylight and its light map, the colours of sky and fog, sun, moon, stars, clouds and
/// weather, and how the world looks from within water and lava.
/// </summary>
public abstract partial class EnvironmentController : TestableComponent, IEnvironmentController
{
    /// <summary>
    /// In chunks of look radius; below it OnTick turns the skybox off.
    /// </summary>
    private const int MinSkyVisibleDistance = 3;

    [Specify("Light")] private readonly DirectionalLight _directionalLight = null!;

    private readonly IEnvironmentControllersFactory _environmentControllersFactory;
    private readonly IMap _map;
    private readonly IRender _render;
    private readonly ITimeController _timeController;
    private readonly ITextureMapService _textureMapService;
    private readonly MySignals _signals;

    private ITransform? _cameraTransform;
    private ICloudsController? _cloudsController;
    private ISkyCameraController? _skyCameraController;
    private EnvironmentType _currentEnvironment = EnvironmentType.Unknown;
    /// <summary>
    /// The preference as last applied, so that UpdateSettings acts only on a change; the next field
    /// does the same for fancy graphics.
    /// </summary>
    private bool _currentCloudsEnableValue;
    private bool _currentFancyGraphicsValue;
    /// <summary>
    /// Keeps a second enabling from subscribing to Tick and LightLevelChanged twice.
    /// </summary>
    private bool _enabled;
    private bool _isVisibleSky;
    private bool _isWeatherEnabled;
    private bool _waterBreathing;
    /// <summary>
    /// Stored because the height may arrive before the clouds exist; enabling hands it on.
    /// </summary>
    private int _chunkHeight;

    protected EnvironmentController(
        TestableSceneObject obj, IEnvironmentControllersFactory environmentControllersFactory, IMap map, IRender render,
        IToolsService toolsService, ITextureMapService textureMapService, ISunLightService sunLightService, IPlayer player,
        MySignals signals) : base(obj)
    {
        _environmentControllersFactory = environmentControllersFactory;
        _map = map;
        _render = render;
        _timeController = toolsService.TimeController;
        _textureMapService = textureMapService;
        _signals = signals;
        SunLightService = sunLightService;
        Obj.Transform.LocalPosition = Vector3.Zero;
        ReadPreferences();
        ShaderGlobals.SetFloat("_ShadowSpaceNear", DirectionalLight.ShadowNearPlane);
        ShaderGlobals.SetFloat("_ShadowSpaceFar", DirectionalLight.ShadowDistance);
        ShaderGlobals.SetFloat("_ShadowFadeDistance", 1.5f / DirectionalLight.ShadowDistance);
        // The object stays off until EnableAndSetCameraContainer, though status effects are
        // followed from construction on.
        Obj.SetActive(false);
        _render.EnableFog();
        _signals.Subscribe<StatusEffectsUpdatedSignal>(_ =>
        {
            SetFogDistancesUnderWater(player.HasStatusEffect(pStatusEffectType.WaterBreathing));
            SunLightService.NightVision = player.HasStatusEffect(pStatusEffectType.NightVision);
        });
    }

    public event Action? SkyLightLevelChanged;

    public Color32 SkyBackgroundColor
    {
        // Before the first enabling and after release there is no sky camera: reading gives Clear,
        // and a written colour is dropped.
        get => _skyCameraController?.BackgroundColor ?? Color32.Clear;
        set
        {
            if (_skyCameraController != null)
                _skyCameraController.BackgroundColor = value;
        }
    }

    /// <summary>It is always day.</summary>
    protected bool IsDisableNight { get; set; }

    protected IMoonController? MoonController { get; private set; }

    protected IStarsController? StarsController { get; private set; }

    protected ISunController? SunController { get; private set; }

    protected ISunLightService SunLightService { get; }

    protected IWeatherController? WeatherController { get; private set; }

    public virtual void EnableAndSetCameraContainer(ITransform cameraContainer)
    {
        if (_enabled)
            return;
        // Read anew, since preferences may have changed while disabled and UpdateSettings compares
        // against these copies.
        ReadPreferences();
        Obj.SetActive(true);
        _skyCameraController ??= _environmentControllersFactory.CreateSkyCameraController();
        // Comes after the sky camera is created, so that it follows too, and before
        // ChangeEnvironment, which returns at once without a camera transform.
        SetFollowCamera(cameraContainer);
        _skyCameraController.Enabled = true;
        _cloudsController ??= _environmentControllersFactory.CreateCloudsController();
        _cloudsController.UpdateChunkHeight(_chunkHeight);
        _cloudsController.SetActive(_currentCloudsEnableValue);
        _cloudsController.BuildClouds(_currentFancyGraphicsValue);
        SunController ??= _environmentControllersFactory.CreateSunController();
        StarsController ??= _environmentControllersFactory.CreateStarsController();
        MoonController ??= _environmentControllersFactory.CreateMoonController();
        if (WeatherController == null)
        {
            WeatherController = _environmentControllersFactory.CreateWeatherController();
            // Subscribed only on creation, because the weather controller outlives Disable; a
            // subscription at each enabling would pile up.
            WeatherController.WeatherChanged += SunLightService.WeatherChanged;
        }

        WeatherController.SetActive(true);
        // Unknown differs from each result of the block lookup, so the unforced call below runs
        // SetEnvironment even if the camera is in the same surroundings as before.
        _currentEnvironment = EnvironmentType.Unknown;
        ChangeEnvironment(false);
        _timeController.Tick += OnTick;
        SunLightService.LightLevelChanged += OnLightLevelChanged;
        // Needs the clouds and the sky camera from above to colour them, and must set the light
        // values before listeners are told.
        UpdateLight();
        _directionalLight.Enabled = Prefs.Shadows.Value;
        SkyLightLevelChanged?.Invoke();
        _enabled = true;
    }

    /// <summary>
    /// Works without a prior enabling, as Release needs: removing an absent handler does nothing in
    /// C#, and missing parts are skipped.
    /// </summary>
    public virtual void Disable()
    {
        _isNeedToUpdateFogDistance = false;
        _fogDistanceTweener?.Kill();
        _fogDistanceTweener = null;
        _timeController.Tick -= OnTick;
        SunLightService.LightLevelChanged -= OnLightLevelChanged;
        Obj.SetActive(false);
        SetSkyCameraEnabled(false);
        _cloudsController?.SetActive(false);
        SetSkyBodiesActive(false);
        WeatherController?.SetActive(false);
        SunLightService.Disable();
        _enabled = false;
    }

    public void ToggleWeatherState(pWeatherState weatherState)
    {
        WeatherController?.SetWorldWeatherState(weatherState);
        // Set before the next call, because SetSkyBodiesActive reads it: in any weather but clear
        // its true becomes false, and clear weather brings the bodies back unless night is
        // disabled.
        _isWeatherEnabled = weatherState != pWeatherState.Clear;
        SetSkyBodiesActive(true);
    }

    public void FixPartOfDay(pPartOfDay? partOfDay)
    {
        SunLightService.FixPartOfDay(partOfDay);
        SunController?.FixPartOfDay(partOfDay);
        MoonController?.FixPartOfDay(partOfDay);
        StarsController?.FixPartOfDay(partOfDay);
    }

    public void SetFollowCamera(ITransform camera)
    {
        _cameraTransform = camera;
        _skyCameraController?.SetFollowCamera(camera);
    }

    public void SetShadows(bool isEnabled) => _directionalLight.Enabled = isEnabled;

    public void SetSkyCameraEnabled(bool isEnabled)
    {
        if (_skyCameraController != null)
            _skyCameraController.Enabled = isEnabled;
    }

    public void SetSkyCameraFieldOfView(int degrees) => _skyCameraController?.SetFieldOfView(degrees);

    public void UpdateChunkHeight(int chunkHeight)
    {
        _chunkHeight = chunkHeight;
        _cloudsController?.UpdateChunkHeight(chunkHeight);
    }

    public virtual void UpdateSettings()
    {
        if (_currentCloudsEnableValue != Prefs.EnableClouds.Value)
        {
            _currentCloudsEnableValue = Prefs.EnableClouds.Value;
            // Under water or in lava the clouds stay off even when the preference is switched on;
            // SetEnvironment reads it again on the way back to air.
            _cloudsController?.SetActive(_currentCloudsEnableValue && _currentEnvironment == EnvironmentType.Air);
            if (_currentCloudsEnableValue && _cloudsController != null)
                _cloudsController.Color = GetCloudsColor();
        }

        if (_currentFancyGraphicsValue == Prefs.FancyGraphics.Value)
            return;
        _currentFancyGraphicsValue = Prefs.FancyGraphics.Value;
        _cloudsController?.BuildClouds(_currentFancyGraphicsValue);
    }

    public virtual IList<IReleasable> Release()
    {
        // Cleared before Disable, so that no listener is called while the parts are switched off.
        SkyLightLevelChanged = null;
        Disable();
        if (WeatherController != null)
            WeatherController.WeatherChanged -= SunLightService.WeatherChanged;
        Destroy();
        // Collected before the fields are emptied, or the list would hold nothing but the light
        // service; parts that were never created are left out of the result.
        IReleasable?[] parts =
        [
            SunLightService, SunController, MoonController, _skyCameraController, StarsController, WeatherController, _cloudsController,
        ];
        (SunController, MoonController, StarsController, WeatherController) = (null, null, null, null);
        (_skyCameraController, _cloudsController, _cameraTransform) = (null, null, null);
        _signals.Dispose();
        return [.. parts.OfType<IReleasable>()];
    }

    /// <param name="state">True shows them only in clear weather, and where night falls.</param>
    protected void SetSkyBodiesActive(bool state)
    {
        // A request to switch off always passes; a request to switch on becomes off during weather
        // or while night is disabled. Bodies that are switched on start anew from the clock.
        state &= !_isWeatherEnabled && !IsDisableNight;
        SunController?.SetActive(state);
        MoonController?.SetActive(state);
        StarsController?.SetActive(state);
    }

    /// <summary>
    /// A C# event can be raised only inside the class that declares it, so subclasses go through
    /// here.
    /// </summary>
    protected void RaiseSkyLightLevelChanged() => SkyLightLevelChanged?.Invoke();

    private void ReadPreferences()
    {
        _currentCloudsEnableValue = Prefs.EnableClouds.Value;
        _currentFancyGraphicsValue = Prefs.FancyGraphics.Value;
        IsDisableNight = Prefs.DisableNight.Value;
    }
}
