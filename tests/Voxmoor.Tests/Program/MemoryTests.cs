using System.Runtime.CompilerServices;
using GameEngine.Audio;
using GameEngine.Input;
using GameEngine.Platform;
using GameEngine.Resources;
using Voxmoor.Enums;
using Voxmoor.Model.Audio;
using Xunit;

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
        game.Until(() => !sound.IsAlive, "the sound's end");
    }

    [Fact]
    public void LowMemoryIsAnsweredOnceAndCriticalMemoryEachTime()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var sound = LoadSound();
        foreach (var used in new[] { 91, 50, 99, 50, 99 })
        {
            var isMeasured = false;
            game.Get<MemoryWatch>().Measure = () =>
            {
                isMeasured = true;
                return new MemoryLoad(used, 90, 100);
            };
            game.Until(() => isMeasured, "the next look at the memory");
            Assert.False(sound.IsAlive);
        }

        Assert.Equal((1, 2), (Count("Low Memory warning"), Count("ApplicationMemoryUsage.Critical")));

        int Count(string text)
        {
            lock (game.Lines)
                return game.Lines.Count(line => line.Text.Contains(text));
        }
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference HearZombie(WholeGame game) => new(game.Get<IAudio>().GetAttackSound(MobType.Zombie)!.AudioClip!);

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference LoadSound() => new(ResourceLibrary.Load<AudioClip>("Audio/Zombie/Attack/ZombieAttack1") ?? throw new FileNotFoundException());
}
