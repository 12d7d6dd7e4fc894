/*
 * Holds the limits, recipes and block lists that arrive in a protocol settings message. Until
 * Initialize runs, gravity, the movement interval and the nickname lengths have usable values,
 * while the other settings are zero or empty. Initialize then replaces them all, turning seconds
 * into milliseconds and putting fallbacks or bounds in place of some received values. It also
 * passes the block list to ChunkContent and the market address to Constants, both static, so its
 * effect reaches beyond this object.
 */
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Options;

public sealed class SetupProtocolSettings : IInitializableSetupProtocolSettings
{
    /// <summary>
    /// Upper bound for both hitting and interacting, whatever the message asks for: 35 becomes 20.
    /// </summary>
    private const float LongestReach = 20;

    // The jump is derived from gravity, and movement from its interval: neither works with a missing value.
    private const float DefaultGravityAcceleration = -0.08f;
    private const int DefaultEntityMovesInterval = 200;

    public IReadOnlyList<pCraftingRecipe> CraftRecipes { get; private set; } = [];
    public float EatingTime { get; private set; }
    public IReadOnlyList<pFurnaceRecipe> FurnaceRecipes { get; private set; } = [];
    public float GravityAcceleration { get; private set; } = DefaultGravityAcceleration;
    public float InteractionDistance { get; private set; }
    public long KeepAliveTimeoutInMilliseconds { get; private set; }
    public IReadOnlyList<pMapTemplate> MapTemplateIds { get; private set; } = [];
    public int MaxChatMessageLength { get; private set; }
    public int MaxChunkRentDays { get; private set; }
    public int MaxChunksPerRentAction { get; private set; }
    public float MaxHitDistance { get; private set; }
    public long MaxIdleTimeInMilliseconds { get; private set; }
    public int MaxNicknameLength { get; private set; } = 32;
    public int MinNicknameLength { get; private set; } = 5;
    public int MinTicksBetweenHits { get; private set; }
    public int EntityMovesIntervalMilliseconds { get; private set; } = DefaultEntityMovesInterval;
    public string FacebookAppId { get; private set; } = "";
    public int MaxSubscribedChunk { get; private set; }
    public int PlayerDeathPointRespawnDelayMillisecond { get; private set; }
    public float SafeHeightToFall { get; private set; }
    public float PickUpRadius { get; private set; }
    /// <summary>
    /// Lets a squared distance be compared without taking a root: a radius of 2 gives 4.
    /// </summary>
    public float PickUpRadiusSqr => PickUpRadius * PickUpRadius;
    public long PingIntervalInMilliseconds { get; private set; }
    public IReadOnlyList<int> ValidItemTypes { get; private set; } = [];
    public IReadOnlyList<BlockProps> ValidBlocks { get; private set; } = [];
    public int FreeNicknameChangeDays { get; private set; }

    public void Initialize(pProtocolSettings settings)
    {
        KeepAliveTimeoutInMilliseconds = Milliseconds(settings.KeepAliveTimeoutSec);
        MaxIdleTimeInMilliseconds = Milliseconds(settings.IdleTimeoutSec);
        PingIntervalInMilliseconds = Milliseconds(settings.PingIntervalSec);
        MaxChatMessageLength = settings.MaxChatMessageLength;
        MinNicknameLength = settings.MinNicknameLength;
        MaxNicknameLength = settings.MaxNicknameLength;
        MinTicksBetweenHits = settings.MinTicksBetweenHits;
        // Zero and negative intervals both become 200, since movement can't work with them.
        EntityMovesIntervalMilliseconds =
            settings.EntityMovesIntervalMs < 1 ? DefaultEntityMovesInterval : settings.EntityMovesIntervalMs;
        FreeNicknameChangeDays = settings.FreeNicknameChangeDays;
        // The fallback comes before the bound: 0 becomes 3 and stays 3, while 50 is cut to 20.
        MaxHitDistance = Math.Min(OrDefault(settings.MaxHitDistance, 3), LongestReach);
        InteractionDistance = Math.Min(OrDefault(settings.MaxPutBlockDistance, 10), LongestReach);
        PickUpRadius = OrDefault(settings.PickUpRadius, 2);
        SafeHeightToFall = OrDefault(settings.SafeHeightToFall, 3);
        PlayerDeathPointRespawnDelayMillisecond = settings.PlayerDeathPointRespawnSeconds * 1000;
        MaxSubscribedChunk = settings.MaxSubscribedChunks;
        FacebookAppId = settings.FacebookAppId;
        // A fixed value that doesn't come from the message; it is 0 until this line has run.
        EatingTime = 2;
        CraftRecipes = settings.CraftRecipes;
        FurnaceRecipes = settings.FurnaceRecipes;
        ValidItemTypes = settings.ValidItemTypes;
        // Only an exact 0 counts as not given, here and in the next setting.
        MaxChunkRentDays = settings.MaxChunkRentDays == 0 ? 30 : settings.MaxChunkRentDays;
        MaxChunksPerRentAction = settings.MaxChunksPerRentAction == 0 ? 10_000 : settings.MaxChunksPerRentAction;
        // Gravity has to point down, so zero or a positive value gives -0.08. Negative values are
        // kept between -1 and -0.001: -5 becomes -1 and -0.0001 becomes -0.001.
        GravityAcceleration =
            settings.GravityAcceleration < 0 ? Math.Clamp(settings.GravityAcceleration, -1, -0.001f) : DefaultGravityAcceleration;
        MapTemplateIds = settings.OwnedRoomTemplates;
        // ToArray builds the BlockProps once. Without it, each pass over the list would make new
        // ones, and ChunkContent, which gets the same list below, would see other instances.
        ValidBlocks = settings.ValidBlocks.Select(block => new BlockProps(block)).ToArray();
        ChunkContent.ValidBlockTypes = ValidBlocks;
        Constants.SetMarketURLFromProtocolSettings(settings.HasMarketUrl ? settings.MarketUrl : null);
    }

    /// <summary>
    /// The long factor avoids int overflow: 3,000,000 seconds give 3,000,000,000, which an int
    /// can't hold.
    /// </summary>
    private static long Milliseconds(int seconds) => seconds * 1000L;

    /// <summary>
    /// Treats a value within a millionth of zero as not given.
    /// </summary>
    private static float OrDefault(float value, float otherwise) =>
        Math.Abs(value) < 0.000001f ? otherwise : value;
}
