using Voxmoor.Data;
using Voxmoor.Data.Entities;

namespace Voxmoor.Enums;

/// <summary>Values of play and of the options.</summary>
public static class GameConstants
{
    public const float DefaultMaxJumpHeight = 1;
    public const int TileEntityInteractionDelayInTicks = 20;
    public const float EpsilonFloat = 0.001f;
    public const float LODCoefficient = 0.5f;
    public const int MaxChunkletRadiusValue = 10;
    public const int MinChunkletRadiusValue = 2;
    public const float MaxEntityRadius = 2;
    public const int MinChunkRentPeriod = 1;
    public const float PlayerHeight = BodySizes.PlayerHeight;
    public const float ResizeIndexForStandalone = Constants.ResizeIndexForStandalone;

    // Slots that windows add after the 36 of the inventory.
    public const int InputToolButtonIndex = 36;
    public const int IngredientToolButtonIndex = 37;
    public const int ResultToolButtonIndex = 38;
    public const int SlotIndexWithoutItem = -1;

    public const int HotBarSize = 9;

    /// <summary>Four pieces and the shield.</summary>
    public const int ArmorInventorySize = Limits.EquipmentSlots;

    /// <summary>Seconds to break a block in creative mode.</summary>
    public const float DefaultDigSpeed = 2.2f;

    public const float TemperatureStep = 1 / 600f;

    /// <summary>Stands between the parts of composed sort keys.</summary>
    public const string Placeholder = "&";

    public const float CameraFarClipPlane = 300;
    public const float CameraMaxPitch = 89;
    public const int MinFieldOfView = 30;
    public const int MaxFieldOfView = 95;
    public const int MinSensitivityValue = 20;
    public const int MaxSensitivityValue = 200;
    public const int MinClanNameLength = Limits.MinClanNameLength;
    public const int MaxClanNameLength = Limits.MaxClanNameLength;
    public const int ClanTagLength = Limits.ClanTagLength;
    public const int MaxClanDescriptionLength = Limits.MaxClanDescriptionLength;
    public const int DaysOfflineToLoseLeaderRole = Limits.DaysOfflineToLoseLeaderRole;
    public const int MinChunkTitleLength = Limits.MinChunkTitleLength;
    public const int MaxChunkTitleLength = Limits.MaxChunkTitleLength;
    public const int MinRoomNameLength = Limits.MinRoomNameLength;
    public const int MaxRoomNameLength = Limits.MaxRoomNameLength;
    public const float ThirdPersonInteractionAngle = 160;
    public const float ThirdPersonMaxHeadAngle = 60;

    public static readonly Color OutlineColor = new(0, 1, 0);
    public static readonly Color DefaultHUDColor = new(1, 1, 1);
    public static readonly Color RentedByCurrentPlayerColor = new(115 / 255f, 1, 83 / 255f);
    public static readonly Color RentedByOtherPlayerColor = new(247 / 255f, 99 / 255f, 105 / 255f);
    public static readonly Color SpawnZoneColor = RentedByOtherPlayerColor;

    private static IndexedDictionary<string, string>? _sensitivityDict;

    public static int MaxChunkletRadius => MaxRadius(DeviceInfo.HardwareLevel, SeesFar);
    public static int MinChunkletRadius => MinRadius(DeviceInfo.HardwareLevel, SeesFar);

    public static IndexedDictionary<int, string> AutoHideRentedChunksOptionValues
    {
        get
        {
            var values = new IndexedDictionary<int, string>();
            for (var seconds = 10; seconds <= 30; seconds += 5)
                values.Add(seconds, $"{seconds} {LangResources.ChunkRent.Seconds}");
            values.Add(int.MaxValue, LangResources.ChunkRent.Unlimited);
            return values;
        }
    }

    private static bool SeesFar => DeviceInfo.IsEditor || DeviceInfo.IsDebugBuild;

    public static IndexedDictionary<string, string> SensitivityValues()
    {
        if (_sensitivityDict is { } known)
            return known;
        var values = new IndexedDictionary<string, string>();
        for (var value = MinSensitivityValue; value <= MaxSensitivityValue; value++)
            values.Add(value.ToString(), $"{value} %");
        return _sensitivityDict = values;
    }

    internal static int MaxRadius(HardwareLevel level, bool seesFar) =>
        seesFar || level == HardwareLevel.Powerful3Tier ? MaxChunkletRadiusValue
        : level == HardwareLevel.Powerful2Tier ? 6
        : 4;

    internal static int MinRadius(HardwareLevel level, bool seesFar) =>
        !seesFar && level >= HardwareLevel.Powerful2Tier ? 3 : MinChunkletRadiusValue;
}
