namespace Voxmoor.Model.Map.Block.Data;

/// <summary>What of a banner is drawn.</summary>
public enum BannerPartType
{
    Banner = 0,
    Crossbar = 1,
    Column = 2,
}
