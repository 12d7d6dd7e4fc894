/*
 * Registers the sky, weather, sounds and entity particles in the main container, and starts the
 * audio service and the background music. The helpers only hand work to Phase, which queues it for
 * the main thread, or runs it on the spot in test mode, so a return from these methods doesn't
 * mean that the bindings exist. Phases keep the order of the calls. StartSounds builds its objects
 * in their phases, so what they need has to be bound by earlier ones.
 */
using Testables;
using Voxmoor.Controller.Environment;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Environment;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Environment;
using Voxmoor.View.Audio;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Environment;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>The sky and the weather, all sounds and the music, and what creatures give off.</summary>
    private void BindSurroundings()
    {
        Single<IRender, Render>();
        Single<ICloudTextureGenerator, CloudTextureGenerator>();
        Single<IEnvironmentSceneObjectFactory, EnvironmentSceneObjectFactory>();
        Single<IEnvironmentControllersFactory, EnvironmentControllersFactory>();
        Single<ISunLightService, SunLightService>();
        Transient<ICloudSceneObject, CloudSceneObject>();
        Transient<ISunSceneObject, SunSceneObject>();
        Transient<IStarSceneObject, StarSceneObject>();
        Transient<IMoonSceneObject, MoonSceneObject>();
        Single<IWeatherView, WeatherView>();
        Single<IWeatherController, WeatherController>();
        Single<ICloudsController, CloudsController>();
        Transient<ISunController, SunController>();
        Transient<IMoonController, MoonController>();
        Transient<IStarsController, StarsController>();
        Under<IEnvironmentController, CreativeEnvironmentController>(GameType.Creative);
        // Under makes a separate phase and a separate cached binding for each mode, so this call
        // queues seven. A mode that is in neither list gets no controller from here.
        Under<IEnvironmentController, SurvivalEnvironmentController>(
            GameType.Survival, GameType.HideAndSeek, GameType.Spleef, GameType.HungerGames, GameType.TntRun, GameType.SkyWars,
            GameType.BossBeeQueen);

        Single<IGuiAudio, GuiAudio>();
        Single<IMiniGamesAudio, MiniGamesAudio>();
        Single<IPlayerAudio, PlayerAudio>();
        Single<IMobAttackAudio, MobAttackAudio>();
        Single<IMobDieAudio, MobDieAudio>();
        Single<IMobHurtAudio, MobHurtAudio>();
        Single<IMobIdleAudio, MobIdleAudio>();
        Single<IMobSpecificAudio, MobSpecificAudio>();
        Single<IAudio, Audio>();
        Transient<ISoundSourceView, SoundSourceView>();
        Single<IAudioListenerService, AudioListenerService>();

        Transient<IEntityFoodParticles, EntityFoodParticles>();
        // Types that aren't standard are passed over, so asking for IEntityParticles with such an
        // id finds nothing bound here.
        foreach (var type in Enum.GetValues<EntityParticleType>())
            if (type.IsStandard())
                BindEntityParticle(type);
    }

    /// <summary>
    /// The enum value itself is the id, so a request has to name the same EntityParticleType. The
    /// type also gives the template path and the object's name, its text followed by "Particle".
    /// EntityParticles is built by hand because its constructor takes the finished scene object and
    /// the type.
    /// </summary>
    private void BindEntityParticle(EntityParticleType type) => Phase(container => container.Bind<IEntityParticles>().Id(type)
        .ToMethod(context => new EntityParticles(
            container.CreateEngineSceneObject(EntityParticles.PathOf(type), $"{type}Particle", "Entities/Particles", context), type)));

    private void StartSounds()
    {
        // AtOnce binds and resolves in one phase. The text is only the label under which the phase
        // is measured.
        AtOnce<AudioService>("AudioService");
        AtOnce<BgMusic>("bg music");
    }
}
