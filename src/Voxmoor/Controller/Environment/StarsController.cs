/*
 * Bakes a hundred stars into one mesh and lets the game clock set their brightness and rotation.
 * The constructor picks the state that fits the current time, builds the mesh and turns it. From
 * then on Update takes at most one step per call through the cycle WaitDay, Appear, Show,
 * Disappear and back to WaitDay. ChangeState applies the first fade step and switches the
 * renderer, while SetActive decides whether Update does anything.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Environment;
using Voxmoor.Service.Tools;
using Voxmoor.View.Environment;
using Zorv.Tools;

namespace Voxmoor.Controller.Environment;

public interface IStarsController : IEnvironmentComponent
{
    void SetVisible(bool state);
}

/// <summary>A field of stars that appears at dusk, turns slowly and fades at dawn.</summary>
public class StarsController : EnvironmentComponent, IStarsController
{
    private const int StarsCount = 100;
    private const float StarsRadius = 77;

    /// <summary>
    /// The four periods join end to end and cover the whole day, with the night running over
    /// midnight. SetStartState needs this: its last branch stands for whatever the first three
    /// leave, 4:00 to 5:00.
    /// </summary>
    private static readonly TimeDatePeriod DayTimePeriod = Period(5, 0, 19, 0);
    private static readonly TimeDatePeriod StarsAppearsTimePeriod = Period(19, 0, 20, 0);
    private static readonly TimeDatePeriod NightTimePeriod = Period(20, 0, 4, 0);
    private static readonly TimeDatePeriod StarsDisappearsTimePeriod = Period(4, 0, 5, 0);

    [Specify] private readonly SceneObject _sceneObject = null!;
    [Specify] private readonly MeshRenderer _meshRenderer = null!;

    private readonly IEnvironmentSceneObjectFactory _environmentSceneObjectFactory;
    private readonly Material _starsMaterial;
    private MoonStarsState _currentStarsState;
    private bool _enabled;

    public StarsController(
        [Resource("Environment/Stars", ScenePath = SkyPath.Root)] TestableSceneObject obj, IToolsService toolsService,
        IEnvironmentSceneObjectFactory environmentSceneObjectFactory) : base(obj, toolsService)
    {
        _environmentSceneObjectFactory = environmentSceneObjectFactory;
        _starsMaterial = _meshRenderer.SharedMaterial!;
        // Needs _starsMaterial, because it sets the alpha.
        SetStartState();
        BuildField();
        Turn(Now);
    }

    /// <summary>
    /// No state advances while inactive, so switching on picks the state afresh. At noon the
    /// renderer is enabled here and SetStartState disables it again.
    /// </summary>
    public override void SetActive(bool state)
    {
        _enabled = state;
        _meshRenderer.Enabled = state;
        if (state)
            SetStartState();
    }

    /// <summary>
    /// Hides the object without stopping the cycle, as Update looks only at _enabled.
    /// </summary>
    public void SetVisible(bool state) => _sceneObject.SetActive(state);

    public override void Update()
    {
        if (!_enabled)
            return;
        var time = Time;
        switch (_currentStarsState)
        {
            // A jump of the clock is caught up one state per call: from noon to 23:00 the first
            // Update enters Appear, the next one Show.
            case MoonStarsState.WaitDay when !DayTimePeriod.Contains(time):
                ChangeState(MoonStarsState.Appear);
                break;
            case MoonStarsState.Appear when StarsAppearsTimePeriod.Contains(time):
                Appear(time);
                break;
            case MoonStarsState.Appear:
                // The last fade step may have ended just short of 1, and Show only turns the
                // stars.
                SetAlpha(1);
                ChangeState(MoonStarsState.Show);
                break;
            case MoonStarsState.Show when NightTimePeriod.Contains(time):
                Turn(time);
                break;
            case MoonStarsState.Show:
                ChangeState(MoonStarsState.Disappear);
                break;
            case MoonStarsState.Disappear when StarsDisappearsTimePeriod.Contains(time):
                Disappear(time);
                break;
            case MoonStarsState.Disappear:
                ChangeState(MoonStarsState.WaitDay);
                break;
        }
    }

    public override IList<IReleasable> Release()
    {
        _meshRenderer.Mesh?.Destroy();
        Destroy();
        return [];
    }

    private void SetStartState()
    {
        var now = Now;
        _currentStarsState = DayTimePeriod.Contains(now) ? MoonStarsState.WaitDay
            : StarsAppearsTimePeriod.Contains(now) ? MoonStarsState.Appear
            : NightTimePeriod.Contains(now) ? MoonStarsState.Show
            : MoonStarsState.Disappear;
        _meshRenderer.Enabled = _currentStarsState != MoonStarsState.WaitDay;
        // Clears what an interrupted fade has left; in Appear or Disappear the next Update sets
        // the right alpha.
        SetAlpha(1);
    }

    private void ChangeState(MoonStarsState state)
    {
        _currentStarsState = state;
        // The first fade step comes before the renderer is enabled. After a start at noon the
        // alpha is still 1, and the stars would flash at full brightness.
        if (state == MoonStarsState.Appear)
            Appear(Now);
        else if (state == MoonStarsState.Disappear)
            Disappear(Now);
        _meshRenderer.Enabled = state != MoonStarsState.WaitDay;
    }

    private void Appear(TimeDate time)
    {
        SetAlpha(StarsAppearsTimePeriod.InverseLerp(time));
        Turn(time);
    }

    private void Disappear(TimeDate time)
    {
        // Runs opposite to Appear: at 4:15 a quarter has passed and the alpha is 0.75.
        SetAlpha(1 - StarsDisappearsTimePeriod.InverseLerp(time));
        Turn(time);
    }

    private void SetAlpha(float alpha) => _starsMaterial.Color = _starsMaterial.Color.WithAlpha(alpha);

    /// <summary>
    /// The angle comes from the time alone and isn't added up, so skipped updates cause no drift.
    /// </summary>
    private void Turn(TimeDate time) => _sceneObject.Transform.LocalRotation = Rotations.FromEuler(0, time.ToTime() * 0.01f, 0);

    /// <summary>All stars become one mesh: they are drawn at once and turn together.</summary>
    private void BuildField()
    {
        var random = new Random(RandomUtils.Random(0, 9999));
        var root = _sceneObject.Transform.Position;
        var stars = new (Mesh Mesh, Matrix4x4 Placement)[StarsCount];
        var objects = new IStarSceneObject[StarsCount];
        for (var i = 0; i < StarsCount; i++)
        {
            var (sinA, cosA) = MathF.SinCos(random.Next(200) * Rotations.ToRadians);
            var (sinB, cosB) = MathF.SinCos(random.Next(180) * Rotations.ToRadians);
            var star = objects[i] = _environmentSceneObjectFactory.GetStar();
            // The bracket has length 1 for any two angles, so each star lies StarsRadius from the
            // centre.
            star.LocalPosition = new Vector3(sinA * cosB, sinA * sinB, cosA) * StarsRadius;
            star.LocalScale = new Vector3((float)(random.NextDouble() * 0.3 + 0.2));
            // The placement is baked into a mesh that is itself drawn at the field's position, so
            // that position is taken off first or it would count twice. Only then is zero the
            // centre that LookAt must face.
            star.Transform.Position -= root;
            star.LookAt(Vector3.Zero);
            stars[i] = (star.Mesh, star.Transform.Transform.LocalToWorld);
        }

        _meshRenderer.Mesh ??= new Mesh { Name = "Stars" };
        _meshRenderer.Mesh.Combine(stars);
        // Only after Combine, which reads the meshes of these objects.
        foreach (var star in objects)
            star.Destroy();
    }
}
