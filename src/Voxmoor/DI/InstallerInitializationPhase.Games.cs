using GameEngine.Injection;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Particles;
using Voxmoor.Protocol;
using Voxmoor.View.Particle;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Who conducts a map, by its mode, and what glows on it.</summary>
    private void BindGames()
    {
        Transient<GameProcessServices>();
        Transient<SurvivalServices>();
        Named<IGameProcessController, CreativeGameProcessController>(GameType.Creative);
        Named<IGameProcessController, SurvivalGameProcessController>(
            GameType.Survival, GameType.HungerGames, GameType.SkyWars, GameType.BossBeeQueen);
        Named<IGameProcessController, MiniGameProcessController>(GameType.HideAndSeek, GameType.Spleef, GameType.TntRun);
        Phase(BindParticles, "particles");
    }

    /// <summary>All cells share one emitter of each kind.</summary>
    private static void BindParticles(Container container)
    {
        foreach (var type in Enum.GetValues<ParticleType>().Where(type => type.IsStandard()))
            container.Bind<IParticle>().Id(type).Cached().ToMethod(context =>
                new Particle(container.CreateEngineSceneObject($"Particles/{type}", $"{type}", "Particles", context)));
    }
}
