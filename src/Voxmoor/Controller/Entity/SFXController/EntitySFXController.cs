/*
 * Keeps the particle effects of creatures and the player in line with their ActiveParticles flags.
 * Both events end in Update, which compares the flags with the effects stored for that provider,
 * returns the ended ones to the factory's cache and creates the missing ones. _particlesView is
 * the only memory of what is showing, so an effect must be entered there when created and taken
 * out when returned.
 */
using Testables.Interface;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Particles;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Particles;

namespace Voxmoor.Controller.Entity.SFXController;

/// <remarks>An effect that stays active is neither started anew nor moved.</remarks>
public class EntitySFXController : IEntitySFXController
{
    /// <summary>
    /// Sizes the slot arrays. Slot i belongs to flag 1 &lt;&lt; i, so n names cover the bits 0 to n
    /// - 1; a flag on a higher bit would have no slot and never be shown.
    /// </summary>
    private static readonly int EntityParticleTypesCount = Enum.GetNames<EntityParticleType>().Length;

    /// <summary>By provider, then by the kind's bit.</summary>
    private readonly Dictionary<long, IEntityParticles?[]> _particlesView = [];
    private readonly IEntityViewService _entityViewService;
    private readonly IPlayerController _playerController;
    private readonly IParticleFactory _particleFactory;
    private readonly IPlayer _player;

    public EntitySFXController(
        IEntityViewService entityViewService, IPlayerController playerController, IParticleFactory particleFactory, IPlayer player)
    {
        _entityViewService = entityViewService;
        _playerController = playerController;
        _particleFactory = particleFactory;
        _player = player;
        entityViewService.ActiveParticlesUpdated += EntityViewServiceOnActiveParticlesUpdated;
        playerController.ActiveParticlesUpdated += PlayerControllerOnActiveParticlesUpdated;
    }

    public IList<IReleasable> Release()
    {
        _particlesView.Clear();
        _entityViewService.ActiveParticlesUpdated -= EntityViewServiceOnActiveParticlesUpdated;
        _playerController.ActiveParticlesUpdated -= PlayerControllerOnActiveParticlesUpdated;
        return [];
    }

    private void EntityViewServiceOnActiveParticlesUpdated(ILivingMapEntityView view) => Update(view.LivingEntity, view.Obj.Transform);

    /// <summary>
    /// Without a body there is nothing to attach effects to, so the update is skipped until the
    /// event comes again.
    /// </summary>
    private void PlayerControllerOnActiveParticlesUpdated()
    {
        if (_player.BodyTransform is { } body)
            Update(_player, body);
    }

    private void Update(IEntityParticleProvider provider, ITransform target)
    {
        var active = provider.ActiveParticles;
        if (!_particlesView.TryGetValue(provider.ProviderId, out var effects))
        {
            // Providers that have never shown an effect get no array, which keeps the dictionary
            // small. An existing array stays and is reused after its effects end.
            if (active == EntityParticleType.None)
                return;
            _particlesView[provider.ProviderId] = effects = new IEntityParticles?[EntityParticleTypesCount];
        }

        // Ended effects go back before new ones are created. Slots whose flag is still set are
        // left alone, and empty slots are skipped.
        for (var i = 0; i < effects.Length; i++)
        {
            if (effects[i] is { } effect && !active.HasFlag(effect.Type))
            {
                effects[i] = null;
                _particleFactory.PutEntityParticleToCache(effect);
            }
        }

        // The lowest bit stands for no effect.
        for (var i = 1; i < effects.Length; i++)
        {
            // Slot 2, for example, stands for flag 4; it is filled only if that flag is set and
            // the slot is empty.
            var type = (EntityParticleType)(1 << i);
            if (effects[i] != null || !active.HasFlag(type))
                continue;
            effects[i] = _particleFactory.CreateEntityParticle(type);
            effects[i]!.Initialize(provider, target);
        }
    }
}
