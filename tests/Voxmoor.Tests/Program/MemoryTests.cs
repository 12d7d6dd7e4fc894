/*
 * Runs the whole game and checks that what it loads is let go again: a mob's sound after its map
 * is left, a loaded sound once memory is low, and scene objects and graphics memory after windows
 * are closed. Each test starts its own WholeGame and drives it through the robot, through signals
 * or through a replaced measuring function. The sounds are watched through weak references made in
 * small helper methods, so that the tests themselves keep no clip alive.
 */
using System.Runtime.CompilerServices;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Controller;
using Voxmoor.Enums;
using Voxmoor.Model.Audio;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class MemoryTests
{
    [Fact]
    public void LeavingAMapFreesTheMobsSounds()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var sound = HearZombie(game);
        game.Robot.Press(Key.Escape);
        game.Robot.Click("QuitButton");
        game.ToMenu();
        // The reference dies at the first garbage collection after the last strong one is gone, so
        // the end is awaited and not asserted at once.
        game.Until(() => !sound.IsAlive, "the sound's end");
    }

    [Fact]
    public void LowMemoryIsAnsweredOnceAndCriticalMemoryEachTime()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var sound = LoadSound();
        // The falls to 50 let the load rise anew: the two rises to 99 must give two critical
        // entries, while the warning stays at one.
        foreach (var used in new[] { 91, 50, 99, 50, 99 })
        {
            var isMeasured = false;
            // The flag is set inside the measuring itself, so the loop goes on only when this
            // round's load has really been read.
            game.Get<MemoryWatch>().Measure = () =>
            {
                isMeasured = true;
                return new MemoryLoad(used, 90, 100);
            };
            game.Until(() => isMeasured, "the next look at the memory");
            // This holds from the first round on, so a load of 91 must already have freed the
            // sound.
            Assert.False(sound.IsAlive);
        }

        Assert.Equal((1, 2), (Count("Low Memory warning"), Count("ApplicationMemoryUsage.Critical")));

        int Count(string text)
        {
            // The list is counted under its own lock, so that no line added under the same lock
            // disturbs the count.
            lock (game.Lines)
                return game.Lines.Count(line => line.Text.Contains(text));
        }
    }

    /// <summary>A look at the shop photographs bodies; a login closes it, and questions that nobody has answered.</summary>
    [Fact]
    public void WindowsThatAreGoneHoldNothing()
    {
        using var game = new WholeGame();
        game.ToMenu();
        using var window = new Window("Test", Screen.Width, Screen.Height, visible: false);
        var signals = game.Get<MySignals>();
        var held = new List<(int Objects, long Bytes)>();
        // The first round may fill caches that stay, so the second and third are compared.
        for (var look = 0; look < 3; look++)
        {
            signals.Publish(new ShowShopSignal());
            game.Robot.PlaceOf("ShowContentButton");
            game.Robot.Wait(1);
            signals.Publish(new ShowDialogSignal("Sure?"));
            signals.Publish(new ShowInputDialogSignal("Your name?").OnOk());
            game.Until(() => game.Reads("Your name?"), "the questions");
            game.Get<IViewControllerManager>().CloseOtherViewsUntilMainMenuIsVisible();
            game.Robot.Frames(10);
            // Finalizers run after a collection has found their objects, so both steps and two
            // more frames come before the measuring.
            GC.Collect();
            GC.WaitForPendingFinalizers();
            game.Robot.Frames(2);
            held.Add((SceneRoots.All.Sum(root => root.GetComponentsInChildren<Transform>(true).Count), Rendering.MemoryBytes));
        }

        Assert.Equal(held[1].Objects, held[2].Objects);
        // The lower bound of 1 shows that something was measured at all; the upper one leaves
        // 100,000 bytes for small variations.
        Assert.InRange(held[2].Bytes, 1, held[1].Bytes + 100_000);
    }

    /// <summary>
    /// Inlined, the clip could stay in a stack slot of the calling test and keep the weak reference
    /// alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference HearZombie(WholeGame game) => new(game.Get<IAudio>().GetAttackSound(MobType.Zombie)!.AudioClip!);

    /// <summary>
    /// A missing clip has to throw here: a weak reference to null counts as dead, and the test
    /// would take it for a freed sound.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference LoadSound() => new(ResourceLibrary.Load<AudioClip>("Audio/Zombie/Attack/ZombieAttack1") ?? throw new FileNotFoundException());
}
