/*
 * Holds the table of texts against the code that uses it, in both directions. One test empties the
 * English texts, asks for each text the game can ask for, and reads the keys back from the logged
 * errors. Those requests come from three sources: sheet properties found by searching the client's
 * source, keys that ComputedKeys builds from enums and data, and the names of blocks, items and
 * causes of death. Another test compares the placeholders and other marks of each translation with
 * the English text and with the counts in Arguments. The table is shared and static, so whatever a
 * test empties it must restore.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using GameEngine.Localization;
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.Enums;
using Voxmoor.Enums.OwnedRooms;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.View.Clans;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums;
using Voxmoor.Tools;
using Voxmoor.Tools.Extensions;
using Xunit;

namespace Voxmoor.Tests.Localization;

public sealed class TextsTests
{
    // How many values each text is given; all others are shown as they are.
    private static readonly Dictionary<string, int> Arguments = new(ItemArmor.SkinTypes.Values
        .SelectMany(skins => skins.Skip(1)).Select(skin => KeyValuePair.Create($"Items/{skin}", 1)))
    {
        // These entries are added to those that the constructor took from the skins, where the
        // first skin of each list is skipped and the others get one value each. A text missing
        // from both must have no placeholder, so a text that gains a value needs an entry here.
        ["Clans/Day"] = 1,
        ["Clans/Hours"] = 1,
        ["Clans/Minutes"] = 1,
        ["Achievements/category_reward_message"] = 1,
        ["Achievements/MustCompleteCategory"] = 1,
        ["Achievements/ClaimAchievementConfirmation"] = 1,
        ["Achievements/YouGotSkin"] = 1,
        ["Achievements/TaskStateComplete"] = 2,
        ["ActionErrors/InvalidInputTextLength"] = 2,
        ["ActionErrors/InvalidUsername"] = 2,
        ["ActionErrors/UsernameNotUnique"] = 1,
        ["ChunkRent/ChunksCount"] = 1,
        ["ChunkRent/ChunksPrice"] = 1,
        ["ChunkRent/TeleportToChunk"] = 1,
        ["ChunkRent/RemoveExpiredChunks"] = 2,
        ["Common/RespawnIn"] = 1,
        ["Enchantment/NotEnoughIngredientToEnchant"] = 2,
        ["Errors/ErrorInputTextIllegalSymbol"] = 1,
        ["Errors/IncorrectSymbolInMessage"] = 1,
        ["Errors/NoBrowser"] = 1,
        ["Friendship/PermissionsChangeRequested"] = 1,
        ["Friendship/FriendshipRequestSendPermissions"] = 1,
        ["Friendship/FriendshipRequestRecievedPermissions"] = 1,
        ["Friendship/UserInvited"] = 1,
        ["Friendship/UserDoesNotAllowTeleports"] = 1,
        ["Friendship/RentedChunkChangeFriendPermissionsMessage"] = 1,
        ["Friendship/FriendshipRequested"] = 1,
        ["Friendship/UserAcceptedFriendship"] = 1,
        ["Friendship/UserDeniedFriendship"] = 1,
        ["Friendship/FriendIsOnline"] = 1,
        ["Friendship/FriendshipCancelled"] = 1,
        ["Friendship/FriendshipRequestWithMessage"] = 2,
        ["Friendship/FriendshipRequestWithMessageRecievedPermissions"] = 2,
        ["Game/BrokeFestBlock"] = 1,
        ["Game/CloseDirectionArrowWithTarget"] = 1,
        ["Game/DistanceToTargetChunk"] = 2,
        ["Game/TTLDaysHours"] = 2,
        ["Game/TTLHoursMinutes"] = 2,
        ["Game/TTLMinutesSeconds"] = 2,
        ["Game/TTLHoursMinutesSeconds"] = 3,
        ["Items/SPAWN_EGG"] = 1,
        ["MainMenu/NicknameCorrected"] = 2,
        ["Messages/FutureBonusWithDay"] = 2,
        ["Messages/FutureBonusWithoutDay"] = 1,
        ["Messages/ReducingChunkLoadRadius"] = 2,
        ["Messages/Respawn"] = 1,
        ["Messages/UserReportNotification"] = 2,
        ["Messages/FreeInDays"] = 1,
        ["Messages/NicknameChangeDescription"] = 2,
        ["Messages/TheWinnerIs"] = 1,
        ["ParentalControl/ParentalControlEnabled"] = 1,
        ["ParentalControl/PasswordIsShort"] = 2,
        ["Store/NotEnoughInventorySpace"] = 1,
        ["Store/RewardIn"] = 1,
        ["Store/RewardSucceededCoins"] = 1,
        ["Store/RewardSucceededGems"] = 1,
        ["Store/TwitterPostText"] = 2,
        ["Store/PackItemsContains"] = 1,
        ["Survival/BuyAllPrivateChestSlots"] = 1,
        ["Survival/BuyPrivateChestSlots"] = 1,
        ["Survival/HitPlayer"] = 1,
        ["Trading/PlayerInvitesToTradeNotification"] = 1,
        ["Tutorial/Inventory_0"] = 1,
        ["Tutorial/Moving_0"] = 4,
    };

    /// <summary>A missing text would show as its key, and one that nobody asks for would be translated for nothing.</summary>
    [Fact]
    public void TheGameAsksForEachTextAndForNoOther()
    {
        using var things = new Menagerie();
        var blocks = things.Container.Resolve<IBlockSet>();
        // Asking for an id that no kind has makes the set create a placeholder, so NameThings asks
        // for the name of an unknown block too.
        _ = blocks[short.MaxValue];
        // Made into an array before the texts are emptied and the log is captured, because
        // building the keys itself looks into the table through LanguageWrapper.Exist.
        var computed = ComputedKeys().SelectMany(asked => asked.Keys.Select(key => (asked.Sheet, key))).ToArray();
        // Keeps the English texts for the restoration below. Terms of the three sheets named here
        // are neither emptied nor counted, so they can't be reported as unused.
        var texts = Terms.Where(term => SheetOf(term) is not ("Server" or "Goals" or "Festivals")).ToDictionary(term => term, term => term.Languages[0]);
        using var log = new LogCapture();
        try
        {
            // While all texts are missing, the log tells which are asked for.
            foreach (var term in texts.Keys)
                term.Languages[0] = "";
            // Only the getter's side effect matters: reading an empty text logs its key.
            foreach (var property in UsedProperties())
                property.GetValue(null);
            foreach (var (sheet, key) in computed)
                LangResources.Get(key, sheet);
            // The value -1 lies outside the enum, so what the library answers for an unknown cause
            // is checked as well. Joining the two messages is merely a way to read both.
            foreach (var cause in Enum.GetValues<pDamageType>().Append((pDamageType)(-1)).Select(type => new DamageSourceLibrary()[type]))
                _ = cause.DeathMessage + cause.PlayerDeadMessage;
            NameThings();
        }
        finally
        {
            // Runs even if a request throws, since other tests read the same table.
            foreach (var (term, text) in texts)
                term.Languages[0] = text;
            // Blocks and items were told to update while the texts were empty, so they have to
            // update again now that the texts are back.
            NameThings();
        }
        // A line such as "Missing Translation [Clans/Day]" gives "Clans/Day". An error of another
        // kind doesn't match and gives an empty key, which no term has, so it fails the test as
        // well.
        var asked = log.Errors.Select(line => Regex.Match(line, @"Missing Translation \[(.*)\]").Groups[1].Value).ToHashSet();
        var terms = texts.Keys.Select(term => term.Term).ToHashSet();
        Assert.True(terms.SetEquals(asked), $"unused: {string.Join(' ', terms.Except(asked))}; missing: {string.Join(' ', asked.Except(terms))}");

        void NameThings()
        {
            blocks.UpdateLocalization();
            foreach (var item in ItemSet.Items)
            {
                item.UpdateLocalization();
                // Items name themselves by metadata, so each value up to the last potion is tried,
                // and those that the item does not accept are passed over.
                for (short metadata = 0; metadata <= PotionHelper.InvisibilityPlus; metadata++)
                {
                    if (item.IsValidInventoryMetadata(metadata))
                        item.GetName(metadata);
                }
            }
        }
    }

    [Fact]
    public void OthersReadWhatKilledAPlayerAndHeReadsWho()
    {
        // The expected sentence is English, so this test relies on English being the language in
        // force.
        var library = new DamageSourceLibrary();
        Assert.Equal("Anna burned to death", library.GetDeathMessage("Anna", pDamageType.Fire, DeathTarget.Enemy));
        Assert.Contains("Anna", library.GetDeathMessage("Anna", pDamageType.Fire, DeathTarget.Player));
    }

    [Fact]
    public void EveryTextTakesTheValuesThatItIsGiven()
    {
        Assert.All(Terms, term =>
        {
            // The English text sets the pattern that all translations of the term have to follow.
            var asked = Marks(term.Languages[0]!);
            // The marks must be exactly {0} up to one less than the count: Game/TTLDaysHours, with
            // 2, needs {0} and {1}. Bracketed marks and line breaks are marks too, so here they
            // would fail. The two sheets left out are only compared between languages.
            if (SheetOf(term) is not ("DamageType" or "Server"))
                Assert.Equal(Enumerable.Range(0, Arguments.GetValueOrDefault(term.Term)).Select(i => $"{{{i}}}"), asked);
            // OfType drops nulls, so a language that lacks the text is no failure here.
            Assert.All(term.Languages.OfType<string>(), text =>
            {
                Assert.Equal(text.Trim(), text);
                // Marks come distinct and sorted, so a translation may reorder or repeat values
                // but not drop or add one.
                Assert.Equal(asked, Marks(text));
                // Throws on a stray brace or an index above 3. Four values are enough, as the
                // largest count in Arguments is 4.
                string.Format(text, 1, 2, 3, 4);
            });
        });

        // Values, colours and line breaks.
        static IEnumerable<string> Marks(string text) =>
            Regex.Matches(text, @"\{\d\}|\[[^\]]*\]|\n").Select(m => m.Value).Distinct().Order();
    }

    /// <summary>The properties of sheets that stand somewhere in the client's code.</summary>
    private static IEnumerable<PropertyInfo> UsedProperties([CallerFilePath] string thisFile = "")
    {
        // The path is the one this source had when it was compiled, so the client's source must
        // still lie beside it. The second word is only looked at, not consumed, so that chains
        // give overlapping pairs: LangResources.MainMenu.Quit yields (LangResources, MainMenu) and
        // (MainMenu, Quit).
        var code = Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(thisFile)!, "../../../src/Voxmoor"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\b(\w+)\.(?=(\w+))"))
            .Select(match => (match.Groups[1].Value, match.Groups[2].Value)).ToHashSet();
        // A property counts as used when its sheet's name or the word "Texts" stands before it.
        // The latter doesn't tell the sheet, so it marks that property in every sheet that has one
        // of the same name.
        return from sheet in typeof(LangResources).GetNestedTypes()
               from property in sheet.GetProperties()
               where code.Contains((sheet.Name, property.Name)) || code.Contains(("Texts", property.Name))
               select property;
    }

    /// <summary>All but those that other tests add.</summary>
    private static IEnumerable<TermData> Terms => LanguageWrapper.Table.Terms.Where(term => SheetOf(term) != "Event");

    /// <summary>
    /// "Clans/Day" gives "Clans".
    /// </summary>
    private static string SheetOf(TermData term) => term.Term.Split('/')[0];

    /// <summary>
    /// Keys that are put together at run time, which a search for properties can't find. Each line
    /// has to build its keys just as the game does: a key too many is reported as missing, one too
    /// few leaves its text unused.
    /// </summary>
    private static IEnumerable<(string Sheet, IEnumerable<string> Keys)> ComputedKeys()
    {
        // GetNames sorts by value, so Skip(1) drops the name with the lowest one. Each remaining
        // name asks for itself and for its description.
        yield return ("MainMenu", Enum.GetNames<GlobalGameType>().Skip(1).SelectMany(n => (string[])[n, n + "Description"]));
        yield return ("Messages", Enum.GetNames<ReportType>());
        yield return ("Game", Enum.GetNames<EntityInteractionType>().Concat(Enum.GetNames<InventoryItemGroup>()).Where(n => n != "None"));
        yield return ("Clans", Enum.GetNames<ClanRole>());
        yield return ("Biomes", Enum.GetNames<BiomeType>());
        // Pages gives the title and page 0 even if they don't exist, so their absence is reported.
        // Later pages end at the first gap: with _1, _2 and _4 present, _4 is not asked for and
        // shows up as unused.
        yield return ("Tutorial", Enum.GetNames<TutorialType>().Skip(1).SelectMany(n => Pages("Tutorial", n)));
        yield return ("Tips", Enum.GetNames<TipType>().Skip(1).SelectMany(n => Pages("Tips", n)));
        yield return ("Common", ((int[])[1, 3, 5, 7, 14]).Select(day => $"ScheduledNotification_{day}"));
        yield return ("Options", Enum.GetNames<Model.Persistence.InfoButtonOnPlayersState>());
        yield return ("Store", Enum.GetNames<pPayableTaskType>().Skip(1));
        // The view model names its own rows, so it is filled with blank statistics and its keys
        // are read from the result.
        var stats = new UserStatsListViewModel();
        stats.Initialize(new pUserStats());
        yield return ("Clans", stats.Items.Select(item => item.First));
        yield return ("StoreProducts", new Shops().Catalogue.Shops.SelectMany(shop => NamesOf(shop.Items)).Distinct());
        yield return ("Achievements", Goals.Groups.Select(group => group.Id).Concat(["root", "bosses", "survival"]).Select(id => $"{id.ToCamelCase()}Group"));
        yield return ("Enchantment", Enum.GetNames<pEnchantment>().Select(name => name.ToCamelCase()!));
        yield return ("StatusEffects", Enum.GetNames<pStatusEffectType>().Select(name => name.FromCamelCaseToUpperSnakeCase()));
        yield return ("OwnedRooms", Enum.GetNames<DifficultyType>().Concat(Enum.GetNames<FixedPartOfDay>())
            .Concat(["PVP_ENABLED", "FRIENDLY_FIRE", "PVP_DISABLED", "MOBS_ENABLED", "PASSIVE_ONLY", "MOBS_DISABLED"]));
        // Several recipes may give the same key; that does no harm, as the keys end up in a set.
        yield return ("Recipes", SmeltingRecipes.All.Select(recipe => $"FurnaceRecipe_{recipe.Result.ItemId}"));
        // The local server has no recipe for a compass, but others may.
        var made = CraftingRecipes.All.Select(static recipe => recipe.Result.ItemId).Append(Ids.CompassId)
            .Select(static id => ItemStack.Of(new pItemStack { Item = new pItem { Type = id }, Size = 1 })).ToArray();
        yield return ("Recipes", made.Select(CraftRecipeFactory.KeyOf));
        // Counts recipes, not different items. A group with a single entry asks for no text of its
        // own.
        yield return ("Recipes", made.CountBy(stack => stack.Item.ItemGroup).Where(group => group.Value > 1).Select(group => $"{group.Key}"));
    }

    /// <summary>A topic's title, and its texts as far as there are any.</summary>
    private static IEnumerable<string> Pages(string sheet, string topic) =>
        [topic, $"{topic}_0", .. Enumerable.Range(1, 9).Select(page => $"{topic}_{page}").TakeWhile(page => LanguageWrapper.Exist(page, sheet))];

    /// <summary>
    /// Goes down through the offers inside an offer. One without a name is left out, but the names
    /// of its subitems are kept.
    /// </summary>
    private static IEnumerable<string> NamesOf(IEnumerable<pShopItem> offers) =>
        offers.SelectMany(offer => NamesOf(offer.Subitems).Append(offer.Name)).Where(name => name.Length > 0);
}
