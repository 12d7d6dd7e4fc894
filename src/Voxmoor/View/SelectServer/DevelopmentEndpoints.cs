namespace Voxmoor.View.SelectServer;

/// <summary>Short forms for addresses that developers type often. All of them are on this machine.</summary>
internal static class DevelopmentEndpoints
{
    private static readonly Couple<string, int> Development = new("localhost", 7443);
    private static readonly Couple<string, int> SurvivalTest = new("localhost", 443);
    private static readonly Couple<string, int> ByAddress = new("127.0.0.1", 443);
    private static readonly Couple<string, int> LocalNetwork = new("127.0.0.1", 4443);

    /// <returns>None for what is no short form for this kind of game.</returns>
    public static Couple<string, int>? Find(string text, GlobalGameType type, Couple<string, int> defaultAddress)
    {
        var isMain = type is GlobalGameType.Survival or GlobalGameType.CreativeRentable;
        return text switch
        {
            "" => defaultAddress,
            "dev" => type == GlobalGameType.CreativeRenewable ? defaultAddress : Development,
            "w" or "win" when isMain => Development,
            "test" when type == GlobalGameType.Survival => SurvivalTest,
            "1" when isMain => ByAddress,
            "9" => LocalNetwork,
            _ => null,
        };
    }
}
