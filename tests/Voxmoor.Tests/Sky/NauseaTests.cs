using GameEngine.Graphics;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Module.Map.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Xunit;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Tests.Sky;

public class NauseaTests
{
    [Fact]
    public void TheWorldBeginsToSwayAndCalmsDownByTheServersClock()
    {
        const long start = 7_000_000, timeOfDay = 6000;
        var effect = new StatusEffect(0, 400, pStatusEffectType.Nausea, start);
        var time = Fake.Of<ITimeController>((method, _) => method.Name switch { "get_ServerTicks" => start, "get_Ticks" => timeOfDay, _ => (object?)null });
        var bus = new SignalBus();
        bus.Initialize(Fake.Of<IMainThreadExecutor>((_, arguments) =>
        {
            if (arguments is [Action action, ..])
                action();
            return null;
        }));
        using var nausea = new NauseaStatusEffectView(
            new Material("Unlit/Texture"), Fake.Of<IToolsService>((method, _) => method.Name == "get_TimeController" ? time : null),
            Fake.Of<IPlayer>((method, _) => method.Name == "Get" ? effect : null), new MySignals(bus));
        bus.Publish(new StatusEffectsUpdatedSignal());

        foreach (var (ticks, sway) in new[] { (0, 0), (20, 0.09f), (40, 0.18f), (360, 0.18f), (380, 0.09f), (400, 0) })
        {
            nausea.ProcessImage(start + ticks);
            Assert.Equal(sway, nausea.Distortion, 0.001f);
        }
    }
}
