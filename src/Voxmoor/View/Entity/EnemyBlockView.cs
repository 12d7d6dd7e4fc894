/*
 * Swaps an enemy between its humanoid body and a block body, depending on what lies in the helmet
 * slot. WearArmor makes the choice, ChangeBody carries it out, and IsDisguised reads the result
 * back from the current body. While disguised, the overrides hold back rotation, highlight,
 * outline and item light, and the nickname is reported as not visible. The block body is created
 * on first use and then kept until the view is destroyed.
 */
using GameEngine.Injection;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <summary>Another player, who may hide as a block: then nothing may give the player away.</summary>
public class EnemyBlockView(
    [Resource("Entity/Enemy", ScenePath = "Entities/Enemies")] TestableSceneObject obj, IEnemy enemy, IEngineEventService eventService,
    IMaterialResources materialResources, IPlayerBody playerBody, LazyInject<IBlockPlayerBody> playerBlockBody,
    IEntityMovementInterpolator movementInterpolator, IBlockSet blockSet, IItemMeshBuilder itemMeshBuilder)
    : EnemyView(obj, enemy, materialResources, eventService, playerBody, movementInterpolator), IEntityNickname
{
    /// <summary>
    /// Moves the block body half a unit along X and Z and lifts it by 0.01.
    /// </summary>
    private static readonly Vector3 BlockCorner = new(-0.5f, 0.01f, -0.5f);

    /// <summary>
    /// Block id and metadata of the mesh last built. It survives a return to the humanoid body, so
    /// hiding as the same block again needs no new mesh.
    /// </summary>
    private (short Id, short Metadata)? _shownBlock;

    public override bool IsNicknameOverlay => IsDisguised || base.IsNicknameOverlay;

    bool IEntityNickname.IsVisible => !IsDisguised && IsVisible;

    private bool IsDisguised => CurrentPlayerBody.BodyType == PlayerBodyType.Block;

    public override void SetRotation(Vector3 eulerAngles)
    {
        if (!IsDisguised)
            base.SetRotation(eulerAngles);
    }

    public override void SetHighlight(bool state)
    {
        if (!IsDisguised)
            base.SetHighlight(state);
    }

    public override void EnableRenderer(bool isEnabled)
    {
        if (IsDisguised)
            playerBlockBody.Value.EnableRenderer(isEnabled);
        base.EnableRenderer(isEnabled);
    }

    /// <summary>
    /// A friend keeps the friend colour even in disguise; others lose the battle colours, which
    /// would betray a player.
    /// </summary>
    public override Color GetNameColor(long ticksNow) => IsDisguised && !Enemy.IsFriend ? Light : base.GetNameColor(ticksNow);

    public override void OnPutToPool()
    {
        // Comes before the base call, which unsubscribes from the current body: Init subscribed to
        // the humanoid one.
        SetHumanoidBody(true);
        base.OnPutToPool();
    }

    protected override void UpdateOutlineColor()
    {
        if (!IsDisguised)
            base.UpdateOutlineColor();
    }

    protected override void InitArmorLight()
    {
        if (!IsDisguised)
            base.InitArmorLight();
    }

    protected override void InitItemLight()
    {
        if (!IsDisguised)
            base.InitItemLight();
    }

    protected override void WearArmor()
    {
        if (Armor is not { } armor)
            return;
        var worn = armor[ArmorType.Helmet.ToArmorSlot()];
        // An empty slot or real armour means a humanoid; whatever else sits on the head is taken
        // as the block to hide as.
        if (worn.Item.Id == 0 || worn.Item.IsArmor)
            SetHumanoidBody(false);
        else
            SetBlockBody(worn);
        // Called after the swap, because it dresses whichever body is current.
        base.WearArmor();
    }

    protected override void OnDestroy()
    {
        // Asking for Value would create the body, so HasValue is checked first and nothing is
        // built just to be released.
        if (playerBlockBody.HasValue)
            Tasks.NonCancellable.ExecInMain(() => playerBlockBody.Value.Release());
        base.OnDestroy();
    }

    private void SetBlockBody(ItemStack worn)
    {
        // The first read of Value below creates the body, so parent and position are set a single
        // time.
        if (!playerBlockBody.HasValue)
        {
            playerBlockBody.Value.SetParentTransform(Obj.Transform, 1);
            playerBlockBody.Value.SetLocalPosition(BlockCorner);
        }

        var body = playerBlockBody.Value;
        if (_shownBlock != (worn.Item.BlockId, worn.Metadata))
        {
            _shownBlock = (worn.Item.BlockId, worn.Metadata);
            body.SetMesh(itemMeshBuilder.Build(blockSet[worn.Item.BlockId], worn.Metadata, body.BlockMeshRenderer));
        }

        // Already a block: a change of block needs the new mesh and nothing else.
        if (IsDisguised)
            return;
        // Rotation is zeroed before the swap, since SetRotation ignores calls once the disguise is
        // on and the block would keep the player's last angles.
        base.SetRotation(Vector3.Zero);
        this.SetRotation(Quaternion.Identity);
        ChangeBody(body);
        body.EnableRenderer(true);
        Enemy.IsInBlockBody = true;
    }

    private void SetHumanoidBody(bool force)
    {
        // Force is for pooling: it resets the body even without a disguise and leaves out the hand
        // item, which the base class sets again there.
        if (!IsDisguised && !force)
            return;
        ChangeBody(HumanoidPlayerBody);
        Enemy.IsInBlockBody = false;
        // The block body ignored every change of the held item.
        if (!force)
            SetHandItem(Enemy.CurrentItem);
    }

    /// <summary>
    /// Keeps two rules: one body is enabled at a time, and the watched body is the current one.
    /// Passing the body already in use is allowed and ends in the same state.
    /// </summary>
    private void ChangeBody(IPlayerBody body)
    {
        CurrentPlayerBody.Enabled = false;
        // Not before: it has just told that it is out of sight.
        Unwatch(CurrentPlayerBody);
        body.Enabled = true;
        // It missed all changes while it was hidden.
        body.SetLight(Light);
        CurrentPlayerBody = body;
        Watch(body);
    }
}
