using Voxmoor.Protocol;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>What both kinds of signs share.</summary>
internal static class SignTexts
{
    /// <summary>Puts the cell again, with its text for everybody.</summary>
    public static void Write(IMap map, BlockData sign, Vector3i position, string text)
    {
        var entity = string.IsNullOrWhiteSpace(text)
            ? null
            : new pBlockEntity { Type = pBlockEntityType.Sign, Sign = new pSign { Title = text } };
        map.PutBlockData(sign.Id, sign.Metadata, position, sendEvent: true, notifyNeighbour: true, entity);
    }

    public static bool CanHold(Block support) =>
        support is { IsEmpty: false, IsSolid: true } and not ISignBlock;
}
