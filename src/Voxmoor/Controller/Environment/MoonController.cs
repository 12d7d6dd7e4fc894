/*
 * Leads the moon through four states, WaitDay, Appear, Show and Disappear, by at most one step a
 * tick. SetStartState picks the state from the clock at construction and whenever the base class
 * is switched on. After that the base's Update calls Move, which compares the time with four
 * periods. Fade sets transparency and size, Place sets the angle, and ChangeState hides the moon
 * by day and moves it to the next phase.
 */
using Testables;
using Voxmoor.Enums.Environment;
using Voxmoor.Service.Tools;
using Voxmoor.View.Environment;

namespace Voxmoor.Controller.Environment;

public interface IMoonController : IEnvironmentComponent
{
    bool IsVisible { get; set; }
}

/// <summary>The moon crosses the sky at night, each night in the next of its eight phases.</summary>
public class MoonController : SkyBodyController, IMoonController
{
    /// <summary>
    /// The fraction of the day at which the angle is 0, on the horizon: about 0.54. A quarter of a
    /// day later the angle is a quarter turn and the moon stands overhead.
    /// </summary>
    private const float MoonZeroAngleTime = 13000f / 24000;

    /// <summary>
    /// The four periods join end to end around the whole day, so SetStartState needs no test for
    /// the last one.
    /// </summary>
    private static readonly TimeDatePeriod DayTimePeriod = Period(5, 0, 19, 30);
    private static readonly TimeDatePeriod MoonAppearsTimePeriod = Period(19, 30, 20, 30);
    private static readonly TimeDatePeriod NightTimePeriod = Period(20, 30, 4, 0);
    private static readonly TimeDatePeriod MoonDisappearsTimePeriod = Period(4, 0, 5, 0);

    private readonly IMoonSceneObject _moon;

    /// <summary>
    /// Eight cells of the texture, four across and two down, each a quarter wide and half high.
    /// </summary>
    private readonly Vector2[] _moonPhasesOffset =
    [
        new(0, 0.5f), new(0.25f, 0.5f), new(0.5f, 0.5f), new(0.75f, 0.5f),
        new(0, 0), new(0.25f, 0), new(0.5f, 0), new(0.75f, 0),
    ];

    private MoonStarsState _currentMoonState;
    private int _moonPhase;

    public MoonController(
        TestableSceneObject obj, IToolsService toolsService, IMoonSceneObject moon, ISkyCameraController skyCameraController)
        : base(obj, toolsService, moon, skyCameraController)
    {
        _moon = moon;
        // Called here and not in the base constructor, since it needs _moon, and SetSize needs the
        // DefaultScale that the base has stored by now.
        SetStartState();
    }

    protected override void Move(TimeDate time)
    {
        switch (_currentMoonState)
        {
            // After a jump in time the states are still walked in order: from WaitDay into the
            // middle of the night, one tick leads to Appear and a second to Show.
            case MoonStarsState.WaitDay when !DayTimePeriod.Contains(time):
                ChangeState(MoonStarsState.Appear);
                break;
            case MoonStarsState.Appear when MoonAppearsTimePeriod.Contains(time):
                Fade(time, MoonAppearsTimePeriod.InverseLerp(time));
                break;
            case MoonStarsState.Appear:
                Fade(time, 1);
                ChangeState(MoonStarsState.Show);
                break;
            case MoonStarsState.Show when NightTimePeriod.Contains(time):
                Place(time);
                break;
            case MoonStarsState.Show:
                ChangeState(MoonStarsState.Disappear);
                break;
            case MoonStarsState.Disappear when MoonDisappearsTimePeriod.Contains(time):
                Fade(time, 1 - MoonDisappearsTimePeriod.InverseLerp(time));
                break;
            case MoonStarsState.Disappear:
                ChangeState(MoonStarsState.WaitDay);
                break;
        }
    }

    protected override void SetStartState()
    {
        NextPhase();
        var now = Now;
        _currentMoonState = DayTimePeriod.Contains(now) ? MoonStarsState.WaitDay
            : MoonAppearsTimePeriod.Contains(now) ? MoonStarsState.Appear
            : NightTimePeriod.Contains(now) ? MoonStarsState.Show
            : MoonStarsState.Disappear;
        _moon.SetActive(_currentMoonState != MoonStarsState.WaitDay);
        Fade(now, 1);
    }

    private void ChangeState(MoonStarsState state)
    {
        _currentMoonState = state;
        _moon.SetActive(state != MoonStarsState.WaitDay);
        if (state == MoonStarsState.WaitDay)
            NextPhase();
    }

    private void NextPhase()
    {
        _moonPhase = (_moonPhase + 1) % _moonPhasesOffset.Length;
        _moon.MeshRenderer.SharedMaterial!.MainTextureOffset = _moonPhasesOffset[_moonPhase];
    }

    /// <param name="shown">0: large and not there yet; 1: as it is at night.</param>
    private void Fade(TimeDate time, float shown)
    {
        var material = _moon.MeshRenderer.SharedMaterial!;
        material.Color = material.Color.WithAlpha(shown);
        // Halfway through appearing, at 20:00, shown is 0.5, which makes the moon half transparent
        // and 1.5 times its usual size.
        SetSize(2 - shown);
        Place(time);
    }

    private void Place(TimeDate time) => PlaceAt((time.Normalized - MoonZeroAngleTime) * MathF.Tau);
}
