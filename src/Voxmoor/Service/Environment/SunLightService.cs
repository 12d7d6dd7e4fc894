/*
 * Works out how far the light lies below full day from the time of day, the weather or a part of
 * the day that was fixed. While enabled it listens to the clock: each tick computes a target, and
 * LightLevelChanged is raised when that is taken over. A fixed part of the day makes ticks do
 * nothing until it is set to null. Weather is only stored and counts from the next tick on.
 */
using Testables.Interface;
using Voxmoor.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;

namespace Voxmoor.Service.Environment;

public class SunLightService(IToolsService toolsService) : ISunLightService
{
    private const int MaxLightOffset = -11;
    /// <summary>
    /// Light levels per tick of dusk or dawn: −11 is reached after about 3600 ticks.
    /// </summary>
    private const float TicksToMaxOffset = 0.00305f;
    private const int SunsetTick = 12000;

    private static readonly Dictionary<pPartOfDay, float> LightLevelByPartOfDay = new()
    {
        [pPartOfDay.Day] = 0,
        [pPartOfDay.Night] = MaxLightOffset,
        [pPartOfDay.Evening] = -5.5f,
        [pPartOfDay.Morning] = -5.5f,
    };

    private readonly ITimeController _timeController = toolsService.TimeController;
    private bool _nightVision;
    private int _weatherLightOffset;
    private bool _isEnabled;

    public event Action? LightLevelChanged;

    public float LightOffset { get; private set; }

    public bool NightVision
    {
        get => _nightVision;
        set
        {
            _nightVision = value;
            LightLevelChanged?.Invoke();
        }
    }

    public pPartOfDay? PartOfDay { get; private set; }

    public void Enable()
    {
        // A second Enable must not add a second handler, as Disable takes away just one.
        if (!_isEnabled)
            _timeController.Tick += OnTick;
        _isEnabled = true;
        // Applies a part that was fixed while disabled. If there is none, OnTick computes the
        // offset instead.
        FixPartOfDay(PartOfDay);
        OnTick();
    }

    public void Disable()
    {
        _isEnabled = false;
        _timeController.Tick -= OnTick;
        LightOffset = 0;
    }

    public void FixPartOfDay(pPartOfDay? partOfDay)
    {
        // Kept even while disabled, so that Enable can apply it later.
        PartOfDay = partOfDay;
        // Who wants no night has it switched off, and keeps the day.
        if (!_isEnabled || partOfDay is not { } part)
            return;
        LightOffset = LightLevelByPartOfDay.GetValueOrDefault(part);
        LightLevelChanged?.Invoke();
    }

    public void WeatherChanged(pWeatherState weatherState) => _weatherLightOffset = weatherState switch
    {
        pWeatherState.Precipitation => -3,
        pWeatherState.Thunder => -5,
        _ => 0,
    };

    public IList<IReleasable> Release()
    {
        PartOfDay = null;
        LightLevelChanged = null;
        _isEnabled = false;
        _timeController.Tick -= OnTick;
        return [];
    }

    private void OnTick()
    {
        if (PartOfDay != null)
            return;
        var target = TargetOffset();
        // By day and night a difference of up to 1 is ignored; at dusk and dawn the light glides,
        // so small steps count.
        if (MathF.Abs(target - LightOffset) <= 1 && !_timeController.IsSunRise && !_timeController.IsSunSet)
            return;
        LightOffset = target;
        LightLevelChanged?.Invoke();
    }

    private float TargetOffset()
    {
        var tick = _timeController.DayTicks;
        // At dusk and dawn the darker of sun and weather wins, they are not added: at tick 13000
        // the sun gives −3.05, so thunder keeps it at −5; at 14000 the sun's −6.1 wins. At night
        // they add up: −16 in thunder.
        return _timeController.IsDay ? _weatherLightOffset
            : _timeController.IsSunSet ? MathF.Min((SunsetTick - tick) * TicksToMaxOffset, _weatherLightOffset)
            : _timeController.IsSunRise ? MathF.Min((tick - (int)TimeDate.TicksPerDay) * TicksToMaxOffset, _weatherLightOffset)
            : _weatherLightOffset + MaxLightOffset;
    }
}
