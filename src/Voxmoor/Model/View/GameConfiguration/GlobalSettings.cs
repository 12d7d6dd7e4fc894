/*
 * Holds tunable values, each with a coded default that stands when the document has no element for
 * it. After reading, GameConfiguration goes through All and lets each listed setting apply its
 * override. All collects the settings anew on each read, so it has the objects that the serializer
 * put in place of the defaults. A new setting has to be added by hand to All to take overrides,
 * and to ToString to appear in the log.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>Knobs that the operators turn without a new build.</summary>
public class GlobalSettings
{
    /// <summary>How full the inventory is, in percent, when its protection is offered.</summary>
    [XmlElement("fillInventoryThresholdInPercent")]
    public Setting<int> FillInventoryThresholdInPercent { get; set; } = new(25);

    /// <summary>
    /// A float, unlike the whole numbers around it, so the document can give fractions such as the
    /// default 0.2.
    /// </summary>
    [XmlElement("lockToolButtonTime")]
    public Setting<float> LockToolButtonTime { get; set; } = new(0.2f);

    [XmlElement("gamesWithoutDeathForShowRateUs")]
    public Setting<int> GamesWithoutDeathForShowRateUs { get; set; } = new(2);

    [XmlElement("healthInPercentToShowBuyInvPrPotionDialog")]
    public Setting<int> HealthInPercentToShowBuyInvPrPotionDialog { get; set; } = new(34);

    /// <summary>
    /// Stands on its own beside the limit since startup: nothing here compares the two, so a
    /// document can change either one alone.
    /// </summary>
    [XmlElement("maxNumberOfDisplayBuyInvPrPotionWindow")]
    public Setting<int> MaxNumberOfDisplayBuyInvPrPotionWindow { get; set; } = new(3);

    [XmlElement("maxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup")]
    public Setting<int> MaxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup { get; set; } = new(1);

    [XmlElement("nextTimeRateUsPeriod")]
    public Setting<int> NextTimeRateUsPeriod { get; set; } = new(10);

    /// <summary>A new room takes the name of its template.</summary>
    [XmlElement("ownedRoomsTemplateNameAsDefault")]
    public Setting<bool> OwnedRoomsTemplateNameAsDefault { get; set; } = new(false);

    [XmlElement("minFogDistanceInMeters")]
    public Setting<int> MinFogDistanceInMeters { get; set; } = new(3);

    [XmlElement("maxDistanceInChunksToShowTeleportButton")]
    public Setting<int> MaxDistanceInChunksToShowTeleportButton { get; set; } = new(50);

    /// <summary>The settings that take overrides: the distance of the teleport button isn't among them.</summary>
    [XmlIgnore]
    public IEnumerable<ISetting> All =>
    [
        FillInventoryThresholdInPercent, LockToolButtonTime, GamesWithoutDeathForShowRateUs,
        HealthInPercentToShowBuyInvPrPotionDialog, MaxNumberOfDisplayBuyInvPrPotionWindow,
        MaxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup, NextTimeRateUsPeriod, OwnedRoomsTemplateNameAsDefault,
        MinFogDistanceInMeters
    ];

    /// <summary>
    /// Written by hand in an order of its own. LockToolButtonTime and
    /// OwnedRoomsTemplateNameAsDefault aren't printed, so the log doesn't tell their values; the
    /// teleport distance is printed although it isn't in All.
    /// </summary>
    public override string ToString() => "GlobalSettings\r\n" +
        $"FillInventoryThresholdInPercent={FillInventoryThresholdInPercent};" +
        $"GamesWithoutDeathForShowRateUs={GamesWithoutDeathForShowRateUs};" +
        $"MaxNumberOfDisplayBuyInvPrPotionWindow={MaxNumberOfDisplayBuyInvPrPotionWindow};" +
        $"NextTimeRateUsPeriod={NextTimeRateUsPeriod};" +
        $"HealthInPercentToShowBuyInvPrPotionDialog={HealthInPercentToShowBuyInvPrPotionDialog};" +
        $"MaxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup={MaxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup};" +
        $"MinFogDistanceInMeters={MinFogDistanceInMeters};" +
        $"MaxDistanceInChunksToShowTeleportButton={MaxDistanceInChunksToShowTeleportButton};";
}
