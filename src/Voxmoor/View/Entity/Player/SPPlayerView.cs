/*
 * Adapts the third-person player view to the front camera. It passes its dependencies to the base
 * and overrides only the directions that are read from the camera container, since that one faces
 * against the player.
 */
using GameEngine.Injection;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Tools;
using Zorv.Signal;

namespace Voxmoor.View.Entity.Player;

/// <summary>The whole body, seen from the front: the player walks towards the camera.</summary>
public class SPPlayerView(
    IPlayer player, IPlayerEntityView playerEntityView, IEngineEventService engineEventService,
    SPCameraView playerCameraView, IAnimationView playerRendererView, IPlayerBody playerBody,
    IToolsService toolsService, IWaterPush waterPush, MySignals signals, LazyInject<IBlockPlayerBody> playerBlockBody,
    IItemSet itemSet, IBlockSet blockSet, IItemMeshBuilder itemMeshBuilder)
    : TPPlayerView(
        player, playerEntityView, engineEventService, playerCameraView, playerRendererView, playerBody, toolsService,
        waterPush, signals, playerBlockBody, itemSet, blockSet, itemMeshBuilder)
{
    public override Vector3 GetForwardMotion => Rotations.ToEuler(CameraContainer.Rotation.InverseYaw());

    /// <summary>
    /// All three components are negated, so the vertical part is reversed along with the heading.
    /// </summary>
    public override Vector3 LookVector => -CameraContainer.Forward;

    /// <summary>
    /// Uses the same reversed rotation as GetForwardMotion, which keeps the two in step.
    /// </summary>
    protected override float GetSmoothYaw(float time) => SmoothYaw(CameraContainer.Rotation.InverseYaw(), time);
}
