/*
 * Picks a short text to show when a click, a placement or an approach to an animal or boat has no
 * effect. ExplainFailure tries the causes in order: land that may not be changed, a cell that
 * can't take the item, the clicked block itself, and last the item in hand. Methods that return a
 * nullable string use null for "nothing to say", and their switches stop at the first match, so
 * the order of the arms matters. Hints sent through ShowHint share one clock, _toldUnusedAt, while
 * direct calls of ShowWarning don't pass that clock.
 */
using GameEngine.Timing;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game;

// Why a click or a key did nothing, where that isn't plain to see.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Starts one full interval in the past, so that a hint at time 0 already passes: 0 -
    /// (-SecondsBetweenHints) is not below SecondsBetweenHints.
    /// </summary>
    private float _toldUnusedAt = -SecondsBetweenHints;

    /// <summary>Whether holding on eats or drinks what is in hand.</summary>
    protected virtual bool CanEat => false;

    /// <summary>
    /// The Creative arm must stay above the next one, which names the same two blocks without a
    /// condition and would win otherwise. The "when" covers both ids before it. Several blocks
    /// borrow the recipe text of a related item, so an iron trapdoor gets the text of the iron door
    /// item.
    /// </summary>
    private string? WhyNothingComesOf(short clickedId) => clickedId switch
    {
        BlockFactory.LuckyBlockId or BlockFactory.FestId when Map.GameMode == pGameMode.Creative => LangResources.Messages.OpensOnlyInSurvival,
        BlockFactory.TvBlockId or BlockFactory.LuckyBlockId or BlockFactory.FestId => LangResources.Messages.DigToOpen,
        BlockFactory.BeaconId or BlockFactory.JukeboxId => LangResources.Messages.OnlyForShow,
        BlockFactory.IronDoorId or BlockFactory.IronTrapDoorId => CraftRecipeFactory.DescriptionOf(BlockFactory.IronDoorItemId),
        BlockFactory.RedstoneLampOffId or BlockFactory.RedstoneLampOnId => CraftRecipeFactory.DescriptionOf(BlockFactory.RedstoneLampOffId),
        BlockFactory.BeehiveId or BlockFactory.BeeNestId => CraftRecipeFactory.DescriptionOf(BlockFactory.BeehiveId),
        BlockFactory.CauldronId => CraftRecipeFactory.DescriptionOf(BlockFactory.CauldronItemId),
        BlockFactory.TNTId => CraftRecipeFactory.DescriptionOf(BlockFactory.TNTId),
        _ => null,
    };

    /// <summary>
    /// Tells whether using the item would alter the map, which is when the rights to the land
    /// matter. A full bucket always counts, but an empty one counts just on a fluid, where it would
    /// take something away: on stone it gives false, on water true.
    /// </summary>
    private static bool ChangesLand(Item item, BlockData clicked) => item.CanBePlaced
        || item is ItemHomePoint or ItemBoat or ItemHoe or ItemFlintAndSteel
        || item is ItemBucket bucket && (!bucket.IsEmpty || clicked.IsFluid);

    /// <summary>Says why the thing in hand can't stand there. Tools and empty hands just tap.</summary>
    private void ExplainFailure(Vector3i position, RaycastBlockInfo clicked)
    {
        // An empty hand skips the first two branches below and can still get the sign, block or
        // cake explanations.
        var stack = Player.CurrentItem;
        var item = stack.Item;
        var cell = Map.GetBlockData(clicked.BlockPosition);
        var clickedId = cell.Id;
        var rights = Services.BlockInteractionController.GetChunkRentStatus(clicked, out var renterId);
        // Land without an owner's limits and the player's own chunk both count as allowed. This
        // also gates the sign message further down, so on refused land a sign falls through to the
        // later branches.
        var isAllowed = rights is InteractionResult.Success or InteractionResult.SuccessInMyChunk;
        // Missing rights come before any talk of the cell, since a better spot in the same chunk
        // wouldn't help. Failed is let through because ShowRefusal has no case for it, and the
        // click would end without an explanation.
        if (!stack.IsEmpty && ChangesLand(item, cell) && !isAllowed && rights != InteractionResult.Failed)
            ShowRefusal(rights, renterId);
        else if (!stack.IsEmpty && (item.CanBePlaced || item.Id is BlockFactory.HomePointId or BlockFactory.BoatId))
            ShowWarning(WhyNotAt(position, item));
        else if (clickedId is BlockFactory.SignId or BlockFactory.WallSignId && isAllowed)
            ShowWarning(LangResources.Messages.SignIsWrittenOnce);
        else if (WhyNothingComesOf(clickedId) is { } reason)
            ShowWarning(reason);
        else
            ExplainUnusedItem(item.IsFood || clickedId == BlockFactory.CakeId);
    }

    /// <summary>
    /// True for a flower pot that is still empty while the held item can't go into it. A pot
    /// without an entry in FlowerPotsContent counts as empty, because the lookup falls back to
    /// ItemStack.Empty.
    /// </summary>
    private bool IsUnfitForPot(Vector3i clicked) =>
        Map.GetBlockData(clicked).Id == BlockFactory.FlowerPotId
        && Services.ChunkletsController.FlowerPotsContent.GetValueOrDefault(clicked, ItemStack.Empty).IsEmpty
        && !FlowerPotBlock.CanContainBlock(Player.CurrentItem.Item.Id, Player.CurrentItem.Metadata);

    /// <summary>
    /// Narrows the cause step by step, so each check relies on the ones above having failed. The
    /// last text, about the ground below, is what remains when the cell is free and no special case
    /// fits.
    /// </summary>
    private string WhyNotAt(Vector3i position, Item item)
    {
        // An occupied cell explains the failure for whatever item is held, so it is ruled out
        // first.
        if (!IsFree(position))
            return LangResources.ActionErrors.InvalidBlockIndex;
        // The bed's own cell is known to be free here, which leaves the second place it needs.
        if (item is ItemBed)
            return LangResources.ActionErrors.BedNeedsTwoPlaces;
        if (item.Id == BlockFactory.NetherWartItemId)
            return CraftRecipeFactory.DescriptionOf(item.Id);
        // Crops and stems share one text, the one for pumpkin seeds, whichever seed is in hand.
        if (Map.GetBlock(item.BlockId) is CropsBlock or StemBlock)
            return CraftRecipeFactory.DescriptionOf(BlockFactory.PumpkinSeedsId);
        if (Map.GetBlock(item.BlockId) is SugarCaneBlock)
            return LangResources.ActionErrors.NeedsShore;
        // The space above matters for doors and double plants alone. A door with a free cell but
        // stone above it gets NeedsTwoPlacesUpwards; with both cells free the cause must be the
        // ground, so it gets IllegalBasement.
        return item is ItemDoor or ItemBlock { Block: DoublePlantBlock } && !IsFree(position + Vector3i.Up)
            ? LangResources.ActionErrors.NeedsTwoPlacesUpwards
            : LangResources.ActionErrors.IllegalBasement;

        // The block found in the cell decides for itself whether it gives way, so a cell needn't
        // be air to count as free.
        bool IsFree(Vector3i cell) => Map.GetBlock(cell).IsReplaceable(cell);
    }

    /// <summary>Buckets, bottles and some tools count as used, even where nothing comes of it.</summary>
    /// <param name="before">The cell before the clicked side. Clicks go through what flows.</param>
    private string? WhyUseIsVain(BlockData clicked, BlockData before) => Player.CurrentItem.Item switch
    {
        ItemBucket { IsEmpty: true } or ItemGlassBottle when before is { IsFluid: true, Metadata: not 0 } && !clicked.IsFluid =>
            LangResources.Messages.TakenOnlyAtItsSource,
        ItemGlassBottle when clicked.Id is BlockFactory.BeehiveId or BlockFactory.BeeNestId && !clicked.IsFilledBeehive() =>
            WhyNothingComesOf(clicked.Id),
        ItemBucket { IsEmpty: true } or ItemGlassBottle when !clicked.IsFluid && clicked.Id != BlockFactory.CauldronId
            && !clicked.IsFilledBeehive() => CraftRecipeFactory.DescriptionOf(Player.CurrentItem.Item.Id),
        ItemAxe or ItemHoe or ItemShovel => WhyNothingComesOf(clicked.Id),
        _ => null,
    };

    /// <summary>The player clicked, and nothing came of it.</summary>
    /// <param name="isFood">Whether he clicked with food in his hand, or on a cake.</param>
    private void ExplainUnusedItem(bool isFood)
    {
        var stack = Player.CurrentItem;
        // Items that work on something other than the clicked block, and whose recipe text
        // therefore helps. "&&" binds tighter than "||", so the metadata test belongs to dyes
        // alone, and bone meal is left out.
        var isUsedOtherwise = stack.Item is ItemHorseArmor or ItemShears || stack.Item is ItemDye && stack.Metadata != (short)DyeMetadata.BoneMeal
            || stack.Item.Id is BlockFactory.FireworkRocketId or BlockFactory.SaddleId or BlockFactory.LeadItemId
                or BlockFactory.NameTagId or BlockFactory.CompassId or BlockFactory.BucketEmptyId or BlockFactory.GlassBottleId;
        // The first match wins. Food in the hand of a player who isn't hungry gives NotHungry, but
        // where CanEat is true HoldToEat comes before it.
        var reason = CanEat ? LangResources.Messages.HoldToEat
            : isFood && !Player.IsHungry ? LangResources.Messages.NotHungry
            : isUsedOtherwise ? CraftRecipeFactory.DescriptionOf(stack.Item.Id)
            : null;
        if (reason != null)
            ShowHint(reason);
    }

    /// <summary>Not every time: whoever tries again and again has read it.</summary>
    protected void ShowHint(string reason)
    {
        // The limit is shared by all hints, so a different reason within the interval is dropped
        // too. Dropped hints leave the clock alone, so steady clicking can't put off the next one
        // for ever.
        if (FrameTime.Time - _toldUnusedAt < SecondsBetweenHints)
            return;
        _toldUnusedAt = FrameTime.Time;
        ShowWarning(reason);
    }

    /// <summary>Why the animal or boat in front of the player offers him nothing.</summary>
    private string? ExplainStubbornness()
    {
        // 0.5 on both axes is the middle of the view, so the hint concerns what the player faces
        // and not what a finger touches.
        var aim = Player.ViewportToScreenPoint(new Vector2(0.5f));
        var held = Player.CurrentItem.Item.Id;
        // Arms run from the firmest obstacle to mere advice. An owner's claim comes before the
        // saddle and feeding hints, and a pig that is full and offered a carrot gets AnimalIsFull
        // before the saddle recipe is considered. The saddle condition covers all three
        // alternatives of its arm. Hitting no entity gives null, like an entity without a matching
        // arm.
        return Services.EntityInteractionService.IsEntityHit(aim, out var animal, out _) ? animal switch
        {
            IBoatEntity { HasPassenger: true } => LangResources.Messages.BoatIsTaken,
            ITamableMobEntity { TamingState: TamingState.TamedByFriendOrClanMate or TamingState.TamedByOtherPlayer } =>
                LangResources.Messages.ObeysOnlyItsOwner,
            FoalMob or DonkeyBabyMob or IBreedableMobEntity and not IRidingMob when held == BlockFactory.SaddleId =>
                LangResources.Messages.OnlyMountsWearSaddles,
            WolfMob or OcelotMob => LangResources.Messages.HowToTame,
            BreedableMobEntity { IsHungry: false } full when full.CanBreedUsingItem(held) || full is PigMob && held == BlockFactory.CarrotId =>
                LangResources.Messages.AnimalIsFull,
            PigMob { Saddled: false } =>
                $"{LangResources.Get(LangResources.Items.Saddle, "Items")}: {CraftRecipeFactory.DescriptionOf(BlockFactory.SaddleId)}",
            _ => null,
        } : null;
    }
}
