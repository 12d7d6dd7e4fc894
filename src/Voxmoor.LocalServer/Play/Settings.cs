/*
 * Holds limits and distances as constants and packs them, with the tables of blocks and recipes,
 * into one pProtocolSettings message. Build runs once, when the class is initialised, and All
 * keeps the result, so the tables are read only then. Stack and Item turn the ingredients of both
 * recipe tables into protocol items. All is one mutable message that its readers share, so a
 * change made to it through one of them shows for the others.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>The rules that every client gets at the start, made from the tables that client and server share.</summary>
internal static class Settings
{
    public const int ProtocolVersion = 164;
    public const int ChatLength = 128;
    public const int MinNickname = 5, MaxNickname = 32;
    public const int FreeNicknameChangeDays = 7;

    public const int MaxChunkRentDays = 30, MaxChunksPerRentAction = 100;
    public const int MaxSubscribedChunks = 441;

    /// <summary>Hits are measured from the middle of one body to the middle of the other: what is hit looks a step nearer than this.</summary>
    public const float HitDistance = 4;

    public const float PutDistance = 10, PickUpRadius = 2;
    public const int SafeFall = 3;
    public const int EntityMovesMs = 200;
    public const float Gravity = -0.08f;
    public const int TicksBetweenHits = 10;

    /// <summary>
    /// Build reads only constants of this class, so the place of this field is free. Static fields
    /// are set in the order of the text: one that Build came to need would have to stand above this
    /// line.
    /// </summary>
    public static readonly pProtocolSettings All = Build();

    private static pProtocolSettings Build()
    {
        var settings = new pProtocolSettings
        {
            PingIntervalSec = 5,
            KeepAliveTimeoutSec = 30,
            IdleTimeoutSec = 0,
            MaxChatMessageLength = ChatLength,
            MinNicknameLength = MinNickname,
            MaxNicknameLength = MaxNickname,
            FreeNicknameChangeDays = FreeNicknameChangeDays,
            PlayerDeathPointRespawnSeconds = 30,
            MaxSubscribedChunks = MaxSubscribedChunks,
            MaxPutBlockDistance = PutDistance,
            MaxHitDistance = HitDistance,
            SafeHeightToFall = SafeFall,
            PickUpRadius = PickUpRadius,
            MaxChunkRentDays = MaxChunkRentDays,
            MaxChunksPerRentAction = MaxChunksPerRentAction,
            EntityMovesIntervalMs = EntityMovesMs,
            GravityAcceleration = Gravity,
            MinTicksBetweenHits = TicksBetweenHits,
            ValidItemTypes = { BlockItems.AllItemIds.Select(id => (int)id).Distinct() },
            OwnedRoomTemplates = { new pMapTemplate { Id = 1, Name = "Flat" }, new pMapTemplate { Id = 2, Name = "Hills" } },
        };
        // A kind whose hardness is null goes out as 0, the same as one whose hardness is 0.
        foreach (var kind in BlockKinds.All)
            settings.ValidBlocks.Add(new pBlockProps { Type = kind.Id, MaxData = kind.MaxMetadata, Hardness = kind.Hardness ?? 0 });
        foreach (var recipe in CraftingRecipes.All)
        {
            // The category is carried over by its number, so the numbers in the recipe table must
            // match those of pCraftingRecipeCategory.
            settings.CraftRecipes.Add(new pCraftingRecipe
            {
                Id = recipe.Id,
                Category = (pCraftingRecipeCategory)recipe.Category,
                RequiresWorkbench = recipe.RequiresWorkbench,
                Result = Stack(recipe.Result),
                Ingredients = { recipe.Ingredients.Select(Stack) },
            });
        }
        foreach (var recipe in SmeltingRecipes.All)
            settings.FurnaceRecipes.Add(new pFurnaceRecipe { Ingredient = Item(recipe.Input), Result = Item(recipe.Result) });
        return settings;
    }

    private static pItemStack Stack(Ingredient ingredient) => new() { Size = ingredient.Count, Item = Item(ingredient) };

    /// <summary>
    /// Drops the count: Stack adds it as Size, while furnace recipes go out without one.
    /// </summary>
    private static pItem Item(Ingredient ingredient)
    {
        var item = new pItem { Type = ingredient.ItemId };
        if (ingredient.Metadata is { } metadata)
            item.Metadata = metadata;
        return item;
    }
}
