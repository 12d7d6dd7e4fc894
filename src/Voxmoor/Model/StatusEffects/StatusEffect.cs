/*
 * Keeps one effect's level, type and remaining ticks, and prepares its name and time for display.
 * The constructor records what was received; after that only TicksLeft changes, by one for each
 * call of Tick, while Duration keeps the starting value. Sorting goes by the ticks left.
 */
using System.Globalization;
using Voxmoor.Controller;
using Voxmoor.Protocol;

namespace Voxmoor.Model.StatusEffects;

/// <summary>An effect on the local player, as the server told it last. It counts down by itself in between.</summary>
public class StatusEffect : IComparable<StatusEffect>
{
    /// <summary>
    /// A type that isn't listed counts as positive, so a new harmful type has to be added here.
    /// </summary>
    public static readonly List<pStatusEffectType> NegativeStatusEffects =
    [
        pStatusEffectType.Hunger, pStatusEffectType.Nausea, pStatusEffectType.Poison, pStatusEffectType.Slowness,
        pStatusEffectType.Weakness,
    ];

    public StatusEffect(int level, int ticksLeft, pStatusEffectType type, long ticks)
    {
        Level = level;
        Duration = TicksLeft = ticksLeft;
        Type = type;
        StartActivateTime = ticks;
        Positive = !NegativeStatusEffects.Contains(type);
    }

    /// <summary>0 is the first level.</summary>
    public int Level { get; }

    public bool Positive { get; }

    /// <summary>The server's tick when the news came.</summary>
    public long StartActivateTime { get; }

    /// <summary>Ticks left when the news came.</summary>
    public int Duration { get; }

    public int TicksLeft { get; private set; }
    public pStatusEffectType Type { get; }

    /// <summary>
    /// The first level shows no numeral; level 1 shows "II", because levels count from 0.
    /// </summary>
    public string DisplayName =>
        $"{LanguageWrapper.Get(Type.ToString().FromCamelCaseToUpperSnakeCase(), "StatusEffects")} {(Level < 1 ? "" : (Level + 1).ToRoman())}";

    public string Time
    {
        get
        {
            var seconds = TicksLeft / TimeController.TickPerSecond;
            // Shows the two largest useful units. 93784 seconds are 1 day, 2 hours and some
            // minutes, shown as "1" and "02"; 3725 give "01" and "02"; 65 give "1" and "5".
            var (days, hours, minutes) = (seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60);
            return days > 0 ? Format(LangResources.Game.TTLDaysHours, $"{days}", $"{hours:00}") :
                hours < 1 ? Format(LangResources.Game.TTLMinutesSeconds, $"{minutes}", $"{seconds % 60}") :
                Format(LangResources.Game.TTLHoursMinutes, $"{hours:00}", $"{minutes:00}");
        }
    }

    /// <summary>
    /// Doesn't stop at zero; ending the effect is up to the caller.
    /// </summary>
    public void Tick() => TicksLeft--;

    /// <summary>
    /// Effects that end sooner sort first. Two different effects with equal ticks compare as 0, so
    /// a sorted set would keep just one.
    /// </summary>
    public int CompareTo(StatusEffect? other) => other == null ? 1 : TicksLeft.CompareTo(other.TicksLeft);

    public override string ToString() =>
        $"StatusEffect [type:{Type}, duration: {Duration}, ticks_left: {TicksLeft}, level: {Level}, StartTime: {StartActivateTime}]";

    private static string Format(string text, string first, string second) =>
        string.Format(CultureInfo.InvariantCulture, text, first, second);
}
