/*
 * Shows thrown splash potions and plays a sound when one falls into water. Creation and movement
 * run through the base class; this one replaces the set-up of the view and adds a check of the
 * block material whenever the potion enters another block.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>Potions in flight.</summary>
public sealed class SplashEntityViewManager(
    IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool, IItemStackFactory itemStackFactory,
    IToolsService toolsService)
    : MapEntityViewManagerBase<ISplashEntityView>(environmentController, mapEntityViewPool, itemStackFactory, toolsService),
        ISplashEntityViewManager
{
    protected override void Initialize(ISplashEntityView view, pMapEntity mapEntity)
    {
        // Gravity and server time are set before Initialize, which starts the view with its item
        // and entity.
        view.SetGravityAcceleration(ToolsService.SetupProtocolSettings.GravityAcceleration);
        view.SetServerTimeMilliseconds(ToolsService.TimeController.ServerTimeMilliseconds);
        view.Initialize(ItemStackFactory.CreateItemStack(Ids.SplashItemId, 1, mapEntity.Metadata), mapEntity, MovesInterval, this);
    }

    protected override void MapEntityOnPositionChanged(IMapEntityView view, bool blockChanged)
    {
        // Moves within a block end here, without the base handling, as the material cannot differ.
        if (!blockChanged)
            return;
        base.MapEntityOnPositionChanged(view, true);
        var entity = view.MapEntity;
        var material = entity.Map.GetBlockMaterial(entity.Position3I);
        // Air to water sounds, water to water does not. This relies on LastBlockPosition still
        // being the former block after the base call.
        if (material == BlockMaterial.Water && material != entity.Map.GetBlockMaterial(view.LastBlockPosition))
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.SplashPotionInWater, entity.Position));
    }
}
