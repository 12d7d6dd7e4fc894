/*
 * Turns enchantment levels into readable names and gives the offers of an enchantment table their
 * spell texts. UpdateEnchantmentData lets UpdateSpells choose the current three texts and then
 * builds a result for each offer from them, so that order matters. The texts are kept under a key
 * hashed from the offers' enchantments, and _currentSpellText holds the ones last chosen.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Enchantment;

public class EnchantmentService(IItemStackFactory itemStackFactory) : IEnchantmentService
{
    private const int MaxSpellCount = 3;

    private static readonly string[] EnchantWordList = (
        "THE FORGE EMBER ANVIL HAMMER BELLOWS KINDLE BLESS CURSE LIGHT DARKNESS FIRE AIR EARTH WATER HOT DRY COLD WET IGNITE "
        + "SNUFF ENLARGE TWIST SHORTEN STRETCH WEAVE SHATTER BIND TEMPER QUENCH FREE BOUNDED REACH OF TOWARDS WITHIN RING CUBE "
        + "SELF OTHER ORB DREAM BODY GROW SHRINK SHADE STORM SPIRIT CREATURE SEED BEAST GIANT RUNE FRESH STALE").Split(' ');

    private readonly Dictionary<long, string[]> _enchantmentHashToSpellTextMap = [];
    private string[] _currentSpellText = ["", "", ""];

    public string this[int id] => Enum.GetName((pEnchantment)id) ?? throw new KeyNotFoundException($"Enchantment {id}");

    public string? GetInfo(ItemStack itemStack) => DisplayName(itemStack.Enchantments);

    /// <summary>
    /// The index in the array is the enchantment's id and the byte its level: [0, 0, 3] gives one
    /// line, for id 2 at level III. An array of zeros gives an empty string, not null.
    /// </summary>
    public string? DisplayName(byte[]? enchantments) => enchantments == null ? null : string.Join('\n', enchantments
        .Select((level, id) => (Level: (int)level, Id: id)).Where(entry => entry.Level != 0)
        .Select(entry => $"{Name(entry.Id)} {entry.Level.ToRoman()}"));

    public string Name(int id) => Enum.GetName((pEnchantment)id) is { } key
        ? GetEnchantmentLocalization(key)
        : LangResources.Enchantments.Unknown;

    public static string GetEnchantmentLocalization(string key)
    {
        LangResources.TryGet(out var name, key.ToCamelCase()!, LangResources.Enchantments.SheetTitle, logErrorWhenMissing: false);
        return name.Length > 0 ? name : LangResources.Enchantments.Unknown;
    }

    public List<MixItemsResultData> UpdateEnchantmentData(pMixItemsHintEvent hints)
    {
        UpdateSpells(hints);
        // Offers past the third start over with the texts: the one at index 3 gets text 0.
        return [.. hints.Result.Select((hint, i) => new MixItemsResultData(
            _currentSpellText[i % MaxSpellCount], hint.Ingredients?.Size ?? 0, hint.Price,
            itemStackFactory.CreateItemStack(hint.Result), hint.Id, DisplayName(EnchantmentsOf(hint))))];
    }

    /// <summary>The same offers have the same spells as long as the program runs.</summary>
    private void UpdateSpells(pMixItemsHintEvent hints)
    {
        // A sum ignores the order of the offers. Without an enchanted offer it is 0, and the texts
        // stay as they were.
        var key = hints.Result.Select(EnchantmentsOf).OfType<byte[]>().Sum(enchantments => (long)HashOf(enchantments));
        if (key == 0)
            return;
        if (!_enchantmentHashToSpellTextMap.TryGetValue(key, out var spells))
            _enchantmentHashToSpellTextMap[key] = spells = [.. Enumerable.Range(0, MaxSpellCount).Select(_ => DrawSpell())];
        _currentSpellText = spells;
    }

    private static byte[]? EnchantmentsOf(pMixItemsHint hint) =>
        hint.Result?.Item is { HasEnchantments: true } item ? item.Enchantments.ToByteArray() : null;

    private static int HashOf(byte[] bytes)
    {
        // HashCode is seeded at random for each process, so these keys mustn't be saved or sent.
        var hash = new HashCode();
        hash.AddBytes(bytes);
        return hash.ToHashCode();
    }

    /// <summary>
    /// Twelve draws may repeat a word, so duplicates go before the cut. Next excludes its upper
    /// bound, so 3 or 4 words are asked for.
    /// </summary>
    private static string DrawSpell() =>
        string.Join(' ', Random.Shared.GetItems(EnchantWordList, 12).Distinct().Take(Random.Shared.Next(3, 5)));
}
