using System.Reflection;
using System.Text.RegularExpressions;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.DamageSource;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Localization;

public sealed class TextsTests
{
    // How many values each text is given; all others are shown as they are.
    private static readonly Dictionary<string, int> Arguments = new()
    {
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
        ["ChunkRent/ChangesWillExpire"] = 1,
        ["ChunkRent/ChunksCount"] = 1,
        ["ChunkRent/ChunksPrice"] = 1,
        ["ChunkRent/TeleportToChunk"] = 1,
        ["ChunkRent/RemoveExpiredChunks"] = 2,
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
        ["Game/DeathChunk"] = 1,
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
    };

    [Fact]
    public void EveryTextThatTheGameAsksForExistsInEnglish()
    {
        using var log = new LogCapture();
        foreach (var sheet in typeof(LangResources).GetNestedTypes())
        {
            foreach (var property in sheet.GetProperties(BindingFlags.Public | BindingFlags.Static))
                Assert.NotEqual("", property.GetValue(null));
            if (sheet.Name is "Blocks" or "Items" or "Potions")
                foreach (var key in sheet.GetFields())
                    LangResources.Get((string)key.GetRawConstantValue()!, sheet.Name);
        }
        foreach (var (sheet, keys) in ComputedKeys())
            foreach (var key in keys)
                LangResources.Get(key, sheet);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void OthersReadWhatKilledAPlayerAndHeReadsWho()
    {
        var library = new DamageSourceLibrary();
        Assert.Equal("Anna burned to death", library.GetDeathMessage("Anna", pDamageType.Fire, DeathTarget.Enemy));
        Assert.Contains("Anna", library.GetDeathMessage("Anna", pDamageType.Fire, DeathTarget.Player));
    }

    [Fact]
    public void EveryTextTakesTheValuesThatItIsGiven()
    {
        // Other tests add texts for events.
        Assert.All(LanguageWrapper.Table.Terms.Where(term => !term.Term.StartsWith("Event/", StringComparison.Ordinal)), term =>
        {
            var asked = Marks(term.Languages[0]!);
            if (!term.Term.StartsWith("DamageType/", StringComparison.Ordinal))
                Assert.Equal(Enumerable.Range(0, Arguments.GetValueOrDefault(term.Term)).Select(i => $"{{{i}}}"), asked);
            Assert.All(term.Languages.OfType<string>(), text =>
            {
                Assert.Equal(text.Trim(), text);
                Assert.Equal(asked, Marks(text));
                string.Format(text, 1, 2, 3);
            });
        });

        // Values, colours and line breaks.
        static IEnumerable<string> Marks(string text) =>
            Regex.Matches(text, @"\{\d\}|\[[^\]]*\]|\n").Select(m => m.Value).Distinct().Order();
    }

    private static IEnumerable<(string Sheet, IEnumerable<string> Keys)> ComputedKeys()
    {
        yield return ("MainMenu", Enum.GetNames<GlobalGameType>().Skip(1).SelectMany(n => (string[])[n, n + "Description"]));
        yield return ("Messages", Enum.GetNames<ReportType>());
        yield return ("Game", Enum.GetNames<EntityInteractionType>().Concat(Enum.GetNames<InventoryItemGroup>()).Where(n => n != "None"));
        yield return ("Clans", Enum.GetNames<ClanRole>());
        yield return ("Biomes", Enum.GetNames<BiomeType>());
        yield return ("Tutorial", Enum.GetNames<TutorialType>().Skip(1).SelectMany(n => (string[])[n, n + "_0"]));
        yield return ("Tips", Enum.GetNames<TipType>().Skip(1).SelectMany(n => (string[])[n, n + "_0"]));
        yield return ("Common", ((int[])[1, 3, 5, 7, 14]).Select(day => $"ScheduledNotification_{day}"));
        yield return ("Options", Enum.GetNames<Model.Persistence.InfoButtonOnPlayersState>());
        yield return ("Store", Enum.GetNames<pPayableTaskType>().Skip(1));
    }
}
