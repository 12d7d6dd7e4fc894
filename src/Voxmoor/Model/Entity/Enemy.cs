/*
 * Represents another player on the map. Identity, held item, armour and battle state are read from
 * the EnemyInfo of the network client, while movement flags, gesture and mount are kept here.
 * Initialize binds the two and has to run first, as Info is null until then; just the Id getter
 * and CurrentItem allow for that. Running it again binds the object to another player.
 */
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

public class Enemy(IMap map) : LivingMapEntity(map), IEnemy
{
    private const float DisguiseSize = 1.1f;

    public int StatGames { get; set; }
    public int StatWins { get; set; }
    public int StatKills { get; set; }
    public HandGesture CurrentHandGesture { get; set; } = HandGesture.NoGesture;

    /// <summary>What the network client knows about the player.</summary>
    public EnemyInfo Info { get; private set; } = null!;

    public bool IsElytraActivated { get; set; }
    public bool IsFlying { get; set; }
    public bool IsInBlockBody { get; set; }
    public bool IsRidingEntityJumping { get; set; }
    public bool IsSprinting { get; set; }
    public bool IsSwimming { get; set; }
    public IRidingEntityView? RidingEntityView { get; set; }

    public override long Id
    {
        get => Info?.Id ?? 0;
        set => Info.Id = value;
    }

    public override ItemStack CurrentItem
    {
        get => Info?.Item ?? ItemStack.Empty;
        set
        {
            // The base class sets it before there is a player.
            if (Info is { } info)
                info.Item = value;
        }
    }

    public string Name => Info.Name;

    public long SkinId
    {
        get => Info.SkinId;
        set => Info.SkinId = value;
    }

    public bool IsClanMate => Info.IsClanMate;
    public bool IsFriend => Info.IsFriend;
    /// <summary>
    /// The tick isn't compared with the present one, so a battle lasts here until Info holds 0 or
    /// less.
    /// </summary>
    public bool IsInBattle => Info.InBattleTillTick > 0;
    public bool IsAiming => CurrentHandGesture == HandGesture.StartAiming;

    /// <summary>
    /// The list may be too short to have the chest slot, so its length is tested before the slot is
    /// read.
    /// </summary>
    public bool IsEquipElytra => Info.Armor is { } armor && armor.Count > ArmorType.ChestPlate.ToArmorSlot() &&
        armor[ArmorType.ChestPlate.ToArmorSlot()].Item.Id == Ids.ElytraId;

    public bool IsNicknameOverlay => IsFriend || Prefs.LastGameType.Value.IsSupportOverlayNicknames();
    public bool IsHeadInWater => Map.GetBlockMaterial(Position3I + Vector3i.Up) == BlockMaterial.Water;

    /// <summary>Friends are outlined where people fight.</summary>
    public override bool CanBeHighlighted =>
        !Dead && (IsFriend || IsClanMate) && Map.GetChunk(ServerChunkPosition).PermitsPvp;

    /// <summary>
    /// The order of the cases matters: someone else's mount is uncontrolled whether it is a boat or
    /// a mob, so the driver is compared before the kind.
    /// </summary>
    public RidingState RidingState => RidingEntityView switch
    {
        null => RidingState.None,
        { RidingEntity: var mount } when mount.DriverId != Id => RidingState.UncontrolledRiding,
        IBoatEntityView => RidingState.ControlledBoat,
        _ => RidingState.ControlledRidingMob,
    };

    public void Initialize(EnemyInfo info)
    {
        Info = info;
        IsElytraActivated = IsFlying = IsRidingEntityJumping = IsSprinting = IsSwimming = false;
        CurrentHandGesture = HandGesture.NoGesture;
        // The box gets the converted position and the server position the raw one, so both start
        // at the same place.
        SetPositionAndBounds(new MapPosition(info.MpPosition).WorldPosition);
        SetServerPosition(info.MpPosition);
        Dead = !info.Alive;
    }

    public override void GetHitBoxInto(ref Bounds box)
    {
        // A player in a block's shape is hit as a cube around the middle of that block. At a
        // height of 10 it reaches from 9.95 to 11.05, which is 0.05 beyond the block at either
        // end.
        if (IsInBlockBody)
            box = Bounds.FromCenterSize(Position + new Vector3(0, 0.5f, 0), new Vector3(DisguiseSize));
        else
            base.GetHitBoxInto(ref box);
    }

    public override EntityInteractionType GetInteractionType(short itemId, short metadata)
    {
        // Comes before the setting, so neither a hidden player nor anyone in this game type shows
        // a button. The held item plays no part.
        if (IsInBlockBody || Prefs.LastGameType.Value == GameType.HungerGames)
            return EntityInteractionType.None;
        var state = Prefs.InfoButtonOnPlayersState.Value;
        switch (state)
        {
            case InfoButtonOnPlayersState.EnabledForAll:
                return EntityInteractionType.Info;
            case InfoButtonOnPlayersState.EnabledOnlyForStrangers:
                return IsFriend ? EntityInteractionType.None : EntityInteractionType.Info;
            case InfoButtonOnPlayersState.Disabled:
                return EntityInteractionType.None;
            // A value that the enum doesn't define is logged and treated as Disabled.
            default:
                Log.Error("GetInteractionType", new ArgumentOutOfRangeException($"Unknown EntityInteractionType {state}"));
                return EntityInteractionType.None;
        }
    }
}
