/*
 * Describes another player to game and view code: statistics, relation to the local player, held
 * item and the states of movement that are shown. States with a setter are pushed in from outside,
 * while the others can only be read through this contract.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

/// <summary>Another player on the map, friends included.</summary>
public interface IEnemy : ILivingMapEntity
{
    int StatGames { get; set; }
    int StatWins { get; set; }
    int StatKills { get; set; }
    HandGesture CurrentHandGesture { get; set; }
    ItemStack CurrentItem { get; set; }
    /// <summary>
    /// Has no setter here; an EnemyInfo is handed over through Initialize.
    /// </summary>
    EnemyInfo Info { get; }
    bool IsAiming { get; }
    bool IsClanMate { get; }
    bool IsElytraActivated { get; set; }
    bool IsEquipElytra { get; }
    bool IsFlying { get; set; }
    bool IsFriend { get; }
    bool IsNicknameOverlay { get; }
    bool IsHeadInWater { get; }
    bool IsInBattle { get; }

    /// <summary>Disguised as a block.</summary>
    bool IsInBlockBody { get; set; }

    bool IsRidingEntityJumping { get; set; }
    bool IsSprinting { get; set; }
    bool IsSwimming { get; set; }
    string Name { get; }
    /// <summary>
    /// Null is allowed, so check before use.
    /// </summary>
    IRidingEntityView? RidingEntityView { get; set; }
    RidingState RidingState { get; }
    long SkinId { get; set; }

    void Initialize(EnemyInfo info);
}
