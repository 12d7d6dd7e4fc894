/*
 * Checks the scene: placement and rotation, the life of objects and components, routines and the
 * handling of exceptions. Probe writes down the callbacks it receives, so a test can compare their
 * order after some calls to GameLoop.Step. Destroying takes effect for lookups at once, but its
 * callbacks come during a step. Scene roots and engine systems are static, which is why each test
 * starts and ends with a reset.
 */
using System.Collections;
using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Scene;

public sealed class SceneTests : IDisposable
{
    public SceneTests() => EngineSystems.Reset();

    public void Dispose() => EngineSystems.Reset();

    [Fact]
    public void TheWorldIsLeftHandedAndYawTurnsForwardToTheRight()
    {
        var obj = new SceneObject("o");
        obj.Transform.LocalEulerAngles = new Vector3(0, 90, 0);
        // Forward is +z without rotation; a quarter turn about y brings it to +x.
        Near(Vector3.UnitX, obj.Transform.Forward);
        obj.Transform.LocalEulerAngles = new Vector3(30, 0, 0);
        Assert.True(obj.Transform.Forward.Y < 0, "positive pitch looks down");
        // A turn about z, then x, then y has this total angle.
        Assert.Equal(56.42f, Rotations.Angle(Quaternion.Identity, Rotations.FromEuler(5, 15, 55)), 0.01f);
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 200, 100)]
    [InlineData(0, 0, 350)]
    [InlineData(90, 45, 0)]
    public void EulerAnglesReadBackTheSameRotation(float x, float y, float z)
    {
        var rotation = Rotations.FromEuler(x, y, z);
        var euler = Rotations.ToEuler(rotation);
        // Compares the rotations and not the numbers, since different angles can describe the same
        // rotation. At a pitch of 90 degrees, yaw and roll even turn about the same axis.
        Assert.InRange(Rotations.Angle(rotation, Rotations.FromEuler(euler)), 0, 0.1f);
        Assert.True(euler.X is >= 0 and < 360 && euler.Y is >= 0 and < 360 && euler.Z is >= 0 and < 360);
    }

    [Fact]
    public void WorldPlacementFollowsParents()
    {
        var parent = new SceneObject("p") { Transform = { LocalPosition = new Vector3(10, 0, 0), LocalScale = new Vector3(2) } };
        parent.Transform.LocalEulerAngles = new Vector3(0, 90, 0);
        var child = new SceneObject("c", parent) { Transform = { LocalPosition = new Vector3(0, 0, 1) } };
        // The child's (0, 0, 1) is doubled to (0, 0, 2), turned to (2, 0, 0) and moved by 10,
        // which makes 12.
        Near(new Vector3(12, 0, 0), child.Transform.Position);
        // The child has been read already, so a placement remembered from then would show up here.
        parent.Transform.LocalPosition = Vector3.Zero;
        Near(new Vector3(2, 0, 0), child.Transform.Position);
        Near(Vector3.UnitX, child.Transform.Forward);
    }

    [Fact]
    public void DestroyedMeansMissingAtOnceAndCleanedUpAtTheFramesEnd()
    {
        var root = new SceneObject("root");
        var child = new SceneObject("child", root);
        var probe = child.AddComponent<Probe>();
        root.Destroy();
        Assert.False(child.Exists());
        Assert.False(probe.Exists());
        Assert.Null(SceneRoots.Find("root"));
        Assert.DoesNotContain("destroyed", probe.Calls);
        GameLoop.Step();
        // No start or update appears, because the object was destroyed before its first step.
        Assert.Equal(["created", "enabled", "disabled", "destroyed"], probe.Calls);
        Assert.Empty(SceneRoots.All);
    }

    [Fact]
    public void AssembledTreesSeeTheirFieldsBeforeCreatedAndInjectionBeforeEnabled()
    {
        Probe? probe = null;
        SceneBuilder.Build(() =>
        {
            var root = new SceneObject("window");
            // Inactive from the beginning, so that enabling waits until the test switches the
            // object on.
            root.SetActive(false);
            probe = root.AddComponent<Probe>();
            // Set after AddComponent, yet "created set" is expected: within Build the created
            // callback waits until the tree is assembled.
            probe.Field = "set";
            return root;
        }, root => root.GetComponent<Probe>()!.Calls.Add("injected"));
        Assert.Equal(["created set", "injected"], probe!.Calls);
        probe.SceneObject.SetActive(true);
        GameLoop.Step();
        Assert.Equal(["created set", "injected", "enabled", "start", "update"], probe.Calls);
    }

    [Fact]
    public void RoutinesWaitAndDieWithTheirObjectsActivity()
    {
        var obj = new SceneObject("o");
        var probe = obj.AddComponent<Probe>();
        probe.StartRoutine(Steps(probe));
        GameLoop.Step(0.1f);
        Assert.DoesNotContain("second", probe.Calls);
        GameLoop.Step(0.1f);
        // After 0.1 and 0.1 the wait of 0.3 seconds is not over; this step carries it past the
        // end.
        GameLoop.Step(0.5f);
        Assert.Contains("second", probe.Calls);
        // Ends the routine for good. Five seconds pass inactive and five active, far more than the
        // one second it was waiting for, and it does not resume.
        obj.SetActive(false);
        GameLoop.Step(5);
        obj.SetActive(true);
        GameLoop.Step(5);
        Assert.DoesNotContain("third", probe.Calls);

        static IEnumerator Steps(Probe p)
        {
            yield return null;
            yield return Wait.Seconds(0.3f);
            p.Calls.Add("second");
            yield return Wait.Seconds(1);
            p.Calls.Add("third");
        }
    }

    [Fact]
    public void WhatFailsIsNamedAndStopsNobody()
    {
        var messages = new List<string>();
        void Listen(string text, string trace, ConsoleMessageKind kind) => messages.Add(text);
        var output = EngineConsole.Output;
        // Keeps the expected errors out of the test output; the listener still receives them.
        EngineConsole.Output = null;
        EngineConsole.MessageReceived += Listen;
        try
        {
            // Three places can fail here: an update, the drawing of a widget and a handler of
            // Destroyed. Each has a healthy neighbour or successor that must still get its turn.
            new SceneObject("bad").AddComponent<Failing>();
            new SceneObject("Root").AddComponent<UiRoot>().SceneObject.AddComponent<Panel>();
            new SceneObject("picture", SceneRoots.Find("Root")).AddComponent<FailingWidget>();
            var gone = new SceneObject("gone");
            gone.Destroyed += _ => throw new InvalidOperationException("on purpose");
            gone.Destroy();
            // Destroyed after the failing object, so its own callback shows that the clean-up went
            // on.
            var last = new SceneObject("last").AddComponent<Probe>();
            last.SceneObject.Destroy();
            var probe = new SceneObject("good").AddComponent<Probe>();
            GameLoop.Step();
            Assert.Contains("update", probe.Calls);
            Assert.Contains("destroyed", last.Calls);
            // Each failure is reported exactly once, in a message that begins with the name of its
            // object.
            Assert.All(["bad", "picture", "gone"], name => Assert.Single(messages, text => text.StartsWith(name) && text.Contains("on purpose")));
        }
        finally
        {
            // Console listener and output are static, so they are put back even when an assertion
            // fails.
            EngineConsole.MessageReceived -= Listen;
            EngineConsole.Output = output;
        }
    }

    /// <summary>
    /// Rotations leave small rounding errors, so positions are compared by distance and not for
    /// equality.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");

    private sealed class Probe : Component
    {
        /// <summary>
        /// Null unless a test sets it. The created entry includes its value, which tells whether it
        /// was set before that callback ran.
        /// </summary>
        public string? Field;
        public readonly List<string> Calls = [];

        protected override void OnCreated() => Calls.Add(Field == null ? "created" : $"created {Field}");
        protected override void OnEnabled() => Calls.Add("enabled");
        protected override void OnStart() => Calls.Add("start");
        protected override void OnUpdate() => Calls.Add("update");
        protected override void OnDisabled() => Calls.Add("disabled");
        protected override void OnDestroyed() => Calls.Add("destroyed");
    }

    private sealed class FailingWidget : Widget
    {
        /// <summary>
        /// Called when the widget's geometry is built, so it fails during drawing and not during an
        /// update.
        /// </summary>
        protected override void Fill(UiGeometry geometry) => throw new InvalidOperationException("on purpose");
    }

    private sealed class Failing : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("on purpose");
    }
}
