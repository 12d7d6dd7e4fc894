/*
 * Moves the sun over the sky and derives its size, colour and glow from the time of day.
 * SetStartState picks the state for the current time, and Move then takes one step per call
 * through Sleep, Rise, Walk and Set. Rise and Set publish GlowColor and Ratio while they run;
 * ChangeState resets Ratio to −1 afterwards. IsSunRise tells which of the two a Ratio belongs to.
 */
using Testables;
using Voxmoor.Enums.Environment;
using Voxmoor.Service.Tools;
using Voxmoor.View.Environment;

namespace Voxmoor.Controller.Environment;

public interface ISunController : IEnvironmentComponent
{
    /// <summary>What a low sun colours the sky with.</summary>
    Color32 GlowColor { get; }

    bool IsSunRise { get; }

    bool IsVisible { get; set; }

    Vector3 LocalPosition { get; }

    /// <summary>How far it has risen or set; −1 at other times.</summary>
    float Ratio { get; }
}

/// <summary>The sun rises large and red, walks over the sky and sets.</summary>
public class SunController : SkyBodyController, ISunController
{
    /// <summary>
    /// The four periods leave no gap in the day, so SetStartState can take Set for whatever the
    /// first three don't contain.
    /// </summary>
    private static readonly TimeDatePeriod NightTimePeriod = Period(19, 30, 4, 30);
    private static readonly TimeDatePeriod SunAppearsTimePeriod = Period(4, 30, 6, 0);
    private static readonly TimeDatePeriod DayTimePeriod = Period(6, 0, 18, 0);
    private static readonly TimeDatePeriod SunDisappearsTimePeriod = Period(18, 0, 19, 30);

    private static readonly Color32 GlowOrangeColor = new(255, 165, 55);
    private static readonly Color32 GlowRedColor = new(190, 0, 0);
    private static readonly Color32 SunRedColor = new(255, 165, 0);

    private readonly ISunSceneObject _sun;
    private SunState _currentSunState;

    public SunController(
        TestableSceneObject obj, IToolsService toolsService, ISunSceneObject sun, ISkyCameraController skyCameraController)
        : base(obj, toolsService, sun, skyCameraController)
    {
        _sun = sun;
        // Must follow the assignment of _sun, which it uses at once.
        SetStartState();
    }

    public Color32 GlowColor { get; private set; }

    public bool IsSunRise { get; private set; }

    public Vector3 LocalPosition => _sun.LocalPosition;

    public float Ratio { get; private set; } = -1;

    public override void SetActive(bool state)
    {
        base.SetActive(state);
        // Otherwise a sunrise or sunset cut off here would leave its last Ratio standing for
        // readers.
        if (!state)
            Ratio = -1;
    }

    protected override void Move(TimeDate time)
    {
        switch (_currentSunState)
        {
            case SunState.Sleep when !NightTimePeriod.Contains(time):
                ChangeState(SunState.Rise);
                break;
            case SunState.Rise when IsUnderWay(SunAppearsTimePeriod, time):
                Rise(time);
                break;
            case SunState.Rise:
                ChangeState(SunState.Walk);
                break;
            case SunState.Walk:
                // Places the sun before testing the period, so the call that ends the day still
                // moves it.
                Place(time);
                if (!DayTimePeriod.Contains(time))
                    ChangeState(SunState.Set);
                break;
            case SunState.Set when IsUnderWay(SunDisappearsTimePeriod, time):
                Set(time);
                break;
            case SunState.Set:
                ChangeState(SunState.Sleep);
                break;
        }
    }

    protected override void SetStartState()
    {
        var now = Now;
        _currentSunState = NightTimePeriod.Contains(now) ? SunState.Sleep
            : SunAppearsTimePeriod.Contains(now) ? SunState.Rise
            : DayTimePeriod.Contains(now) ? SunState.Walk
            : SunState.Set;
        _sun.SetActive(_currentSunState != SunState.Sleep);
        IsSunRise = _currentSunState == SunState.Rise;
        // Resets what an interrupted sunrise or sunset has changed.
        Ratio = -1;
        SetSize(1);
        _sun.SetColor(Color32.White);
        Place(now);
    }

    private void ChangeState(SunState state)
    {
        _currentSunState = state;
        _sun.SetActive(state != SunState.Sleep);
        switch (state)
        {
            case SunState.Sleep:
                // Size and colour can stay as the sunset left them: the sun is hidden now, and
                // Rise sets both again.
                Ratio = -1;
                break;
            case SunState.Rise:
                IsSunRise = true;
                break;
            case SunState.Walk:
                SetSize(1);
                _sun.SetColor(Color32.White);
                Ratio = -1;
                // Stays false through the sunset, which is how it differs from a sunrise with the
                // same Ratio.
                IsSunRise = false;
                break;
        }
    }

    private void Rise(TimeDate time)
    {
        var progress = Ratio = SunAppearsTimePeriod.InverseLerp(time);
        // Reaches 0 at half of the sunrise, 5:15, and 1 at 6:00, so the colours change in the
        // second half. Before that it is negative: the mixing counts on MathU.Lerp holding its end
        // values, or the byte casts in Mix would overflow.
        var late = 2 * progress - 1;
        GlowColor = Mix(GlowRedColor, GlowOrangeColor, late, FadeInAndOut(progress, 150));
        // Shrinks from double to normal size, 1.75 after a quarter. Set grows it back the same
        // way, so the sizes meet at 1 by day.
        SetSize(2 - MathU.Clamp01(progress));
        // The alpha is full after a tenth of the period, nine minutes, at 4:39.
        _sun.SetColor(Mix(SunRedColor, Color32.White, late, MathU.Lerp(0, 255, 10 * progress)));
        Place(time);
    }

    private void Set(TimeDate time)
    {
        var progress = Ratio = SunDisappearsTimePeriod.InverseLerp(time);
        GlowColor = Mix(GlowOrangeColor, GlowRedColor, 2 * progress - 1, FadeInAndOut(progress, 200));
        SetSize(1 + MathU.Clamp01(progress));
        // Turns red by 18:45, half of the sunset, and keeps full alpha until the last tenth begins
        // at 19:21.
        _sun.SetColor(Mix(Color32.White, SunRedColor, 2 * progress, MathU.Lerp(255, 0, 10 * progress - 9)));
        Place(time);
    }

    private void Place(TimeDate time)
    {
        var day = time.Normalized;
        if (day > 0.75f)
            day--;
        PlaceAt((day + 0.041666668f) * 308.6f * Rotations.ToRadians);
    }

    /// <summary>
    /// Climbs to most in the first tenth, holds it, and falls to 0 in the last tenth. With most at
    /// 150, both 0.05 and 0.95 give 75.
    /// </summary>
    private static float FadeInAndOut(float progress, float most) =>
        progress <= 0.9f ? MathU.Lerp(0, most, 10 * progress) : MathU.Lerp(most, 0, 10 * progress - 9);

    /// <summary>
    /// The alphas of a and b are ignored; the result takes the one given, which must fit a byte.
    /// </summary>
    private static Color32 Mix(Color32 a, Color32 b, float part, float alpha) => new(
        (byte)MathU.Lerp(a.R, b.R, part), (byte)MathU.Lerp(a.G, b.G, part), (byte)MathU.Lerp(a.B, b.B, part), (byte)alpha);
}
