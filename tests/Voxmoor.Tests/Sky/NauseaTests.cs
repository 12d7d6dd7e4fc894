/*
 * Checks that the nausea distortion swells, holds and fades according to the server ticks passed
 * to ProcessImage.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Entity;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Module.Map.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Sky;

public class NauseaTests
{
    [Fact]
    public void TheWorldBeginsToSwayAndCalmsDownByTheServersClock()
    {
        const long start = 7_000_000;
        var tools = Substitute.For<IToolsService>();
        tools.TimeController.ServerTicks.Returns(start);
        tools.TimeController.Ticks.Returns(6000);
        var player = Substitute.For<IPlayer>();
        player.Get(pStatusEffectType.Nausea).Returns(new StatusEffect(0, 400, pStatusEffectType.Nausea, start));
        var bus = new SignalBus();
        bus.Initialize(new AtOnce());
        using var nausea = new NauseaStatusEffectView(new Material("Unlit/Texture"), tools, player, new MySignals(bus));
        bus.Publish(new StatusEffectsUpdatedSignal());

        // The sway rises by 0.09 per 20 ticks up to 0.18 at 40, and falls likewise over the last
        // 40 of the effect's 400 ticks, hence 0.09 again at 380.
        foreach (var (ticks, sway) in new[] { (0, 0), (20, 0.09f), (40, 0.18f), (360, 0.18f), (380, 0.09f), (400, 0) })
        {
            nausea.ProcessImage(start + ticks);
            Assert.Equal(sway, nausea.Distortion, 0.001f);
        }
    }
}
