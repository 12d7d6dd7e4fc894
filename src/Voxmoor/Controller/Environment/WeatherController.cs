using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;
using Voxmoor.View.Environment;
using Zorv.Controller;

namespace Voxmoor.Controller.Environment;

public interface IWeatherController : IReleasable
{
    /// <summary>The weather that the player is in, which can differ from the world's.</summary>
    event Action<pWeatherState>? WeatherChanged;

    void SetActive(bool state);

    void SetWorldWeatherState(pWeatherState weatherState);
}

/// <summary>
/// The server has one weather for the whole world; here it rains, snows or stays dry column by column, and only the nearest
/// columns are drawn. Every tick asks for the weather where the player is: the world's, or none where it never gets wet.
/// </summary>
public partial class WeatherController : BaseController, IWeatherController
{
    private readonly IBlocksProcessService _blocksProcessService;
    private readonly IMap _map;
    private readonly IPlayerController _playerController;
    private readonly IToolsService _toolsService;
    private readonly IWeatherSettings _weatherSettings;
    private readonly IWeatherView _weatherView;
    private readonly bool _isDrawn = DeviceInfo.HardwareLevel > HardwareLevel.Weak;

    private pWeatherState _worldWeatherState = pWeatherState.Clear;
    private pWeatherState _weatherHere = pWeatherState.Clear;

    public WeatherController(
        IBlocksProcessService blocksProcessService, IMap map, IPlayerController playerController, IToolsService toolsService,
        IWeatherSettings weatherSettings, IWeatherView weatherView)
    {
        _blocksProcessService = blocksProcessService;
        _map = map;
        _playerController = playerController;
        _toolsService = toolsService;
        _weatherSettings = weatherSettings;
        _weatherView = weatherView;
        _toolsService.TimeController.Tick += OnTick;
        if (_isDrawn)
            _blocksProcessService.PrecipitationHeightMapChanged += OnHeightChanged;
        _playerController.TransformChanged += OnPlayerMoved;
    }

    public event Action<pWeatherState>? WeatherChanged;

    /// <summary>Rain is over only when it has faded.</summary>
    public pWeatherState CurrentWeatherState { get; private set; } = pWeatherState.Clear;

    private Vector3i PlayerBlock => _playerController.Position3I;

    private IChunk ChunkHere => _map.GetChunk(PlayerBlock.X >> Chunk.SIZE_X_BITS, PlayerBlock.Z >> Chunk.SIZE_Z_BITS);

    private bool CanPrecipitateHere => ChunkHere.CanPrecipitate;

    public void SetActive(bool state) => _weatherView.SetActive(state);

    public void SetWorldWeatherState(pWeatherState weatherState) => _worldWeatherState = weatherState;

    public override IList<IReleasable> Release()
    {
        WeatherChanged = null;
        if (_isDrawn)
            _blocksProcessService.PrecipitationHeightMapChanged -= OnHeightChanged;
        _playerController.TransformChanged -= OnPlayerMoved;
        _toolsService.TimeController.Tick -= OnTick;
        DestroyMeshes();
        return [.. base.Release(), _weatherView];
    }

    private void OnTick()
    {
        var weather = CanPrecipitateHere ? _worldWeatherState : pWeatherState.Clear;
        // Land that is missing, as after a teleport, may be wet or dry.
        if (weather == _weatherHere || ChunkHere.IsStub)
            return;
        _weatherHere = weather;
        if (weather != pWeatherState.Clear)
            ShowWeather();
        else if (_isDrawn)
            _weatherView.FadeOut(EndWeather);
        else
            EndWeather();
    }

    private void ShowWeather()
    {
        CurrentWeatherState = _weatherHere;
        WeatherChanged?.Invoke(_weatherHere);
        if (!_isDrawn)
            return;
        _weatherView.FadeIn();
        Refresh();
        _weatherView.SetWeatherState(_weatherHere);
    }

    private void EndWeather()
    {
        CurrentWeatherState = pWeatherState.Clear;
        _weatherView.SetWeatherState(pWeatherState.Clear);
        WeatherChanged?.Invoke(pWeatherState.Clear);
        Publish(new StopPlayerSoundSignal(PlayerAudioType.Rain));
    }

    private void OnPlayerMoved(PlayerMove move)
    {
        if (_isDrawn && _playerController.Enabled && move.ChangedBlock)
            Refresh();
    }

    /// <remarks>May come from any thread.</remarks>
    private void OnHeightChanged(Vector2i column)
    {
        var (x, z) = (PlayerBlock.X - column.X, PlayerBlock.Z - column.Z);
        if (CurrentWeatherState != pWeatherState.Clear && x * x + z * z < PrecipitationRadiusSqr)
            Tasks.Map.ExecInMain(Refresh);
    }

    private void Refresh()
    {
        // Rain that he has left for a dry place fades where it fell.
        if (!CanPrecipitateHere)
            return;
        UpdatePrecipitationMeshes();
        if (_weatherHere != pWeatherState.Clear)
            PlayRainSound(_weatherHere);
    }
}
