using Testables;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;

namespace Voxmoor.Controller.Environment;

/// <summary>A part of the sky that follows the time of day.</summary>
public interface IEnvironmentComponent : IReleasable
{
    void FixPartOfDay(pPartOfDay? partOfDay);

    /// <summary>Switching it on starts it anew from the clock.</summary>
    void SetActive(bool state);

    /// <summary>Once a tick.</summary>
    void Update();
}

public abstract class EnvironmentComponent(TestableSceneObject obj, IToolsService toolsService) : TestableComponent(obj), IEnvironmentComponent
{
    private pPartOfDay? _partOfDay;

    protected IToolsService ToolsService { get; } = toolsService;

    protected TimeDate Now => ToolsService.TimeController.Now;

    /// <summary>The time that it shows.</summary>
    protected TimeDate Time => _partOfDay switch
    {
        null => Now,
        pPartOfDay.Evening => new TimeDate(12900u),
        pPartOfDay.Night => new TimeDate(15600u),
        pPartOfDay.Morning => new TimeDate(23101u),
        _ => new TimeDate(0u),
    };

    public virtual void FixPartOfDay(pPartOfDay? partOfDay) => _partOfDay = partOfDay;

    public abstract void SetActive(bool state);

    public abstract void Update();

    public abstract IList<IReleasable> Release();

    /// <summary>A time of day that returns every day, from hour and minute to hour and minute.</summary>
    protected static TimeDatePeriod Period(int fromHour, int fromMinute, int toHour, int toMinute) =>
        new(new TimeDate(fromHour, fromMinute, 0), new TimeDate(toHour, toMinute, 0), ignoreDate: true);

    /// <summary>Whether a span still runs. One that has run to its very end is over, even if the time stands still there.</summary>
    protected static bool IsUnderWay(TimeDatePeriod period, TimeDate time) => period.Contains(time) && period.InverseLerp(time) < 1;
}
