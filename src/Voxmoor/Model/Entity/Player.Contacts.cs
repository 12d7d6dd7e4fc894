using Voxmoor.Data;

namespace Voxmoor.Model.Entity;

// What the body is in, as the server wants to know it: the odd bits tell what is so, the even bit below each that it changed.
public partial class Player
{
    private const int InLava = 1 << 1;
    private const int InWater = 1 << 3;
    private const int InFire = 1 << 5;
    private const int HeadInWater = 1 << 7;
    private const int TouchesCactus = 1 << 9;
    private const int Walled = 1 << 11;
    private const int Changes = 0x555;

    private int _bodyContacts;
    private int _lastSentBodyContacts;

    public event Action? WalledUpdated;

    public override bool IsInLava => (_bodyContacts & InLava) != 0;
    public override bool IsInWater => (_bodyContacts & InWater) != 0;
    public bool IsHeadInWater => (_bodyContacts & HeadInWater) != 0;
    public bool IsWalled => (_bodyContacts & Walled) != 0;
    public bool IsBodyContactsChanged => (Encoded & Changes) != 0;

    private int Encoded => _bodyContacts | (_lastSentBodyContacts >> 1 ^ _bodyContacts >> 1);

    /// <summary>Reading them counts as sending them.</summary>
    public ushort EncodeCurrentBodyContactsData()
    {
        var encoded = Encoded;
        _lastSentBodyContacts = _bodyContacts;
        return (ushort)encoded;
    }

    /// <summary>Has everything told anew, also what the body touches no more.</summary>
    public void ResetBodyContacts()
    {
        // A player who waits for the land around him doesn't look anew, and where he died there may have been lava.
        CollisionInfos.Clear();
        UpdateCollisionBlockInfo();
        UpdateBodyContactsData();
        _lastSentBodyContacts = _bodyContacts ^ Changes << 1;
    }

    public void UpdateBodyContactsData()
    {
        _bodyContacts = 0;
        var head = HeadPosition3I;
        for (var i = 0; i < CollisionInfos.Count; i++)
        {
            var cell = CollisionInfos[i];
            var isHead = cell.BlockPosition == head;
            if (cell.Material == BlockMaterial.Lava)
                _bodyContacts |= InLava | InFire;
            else if (cell.Material == BlockMaterial.Water)
                _bodyContacts |= isHead ? InWater | HeadInWater : InWater;
            else if (cell.Material == BlockMaterial.Fire)
                _bodyContacts |= InFire;
            else if (cell.Material == BlockMaterial.Cactus)
                _bodyContacts |= TouchesCactus;
            else if (cell is { BlockId: Ids.CauldronId, Metadata: not 0 })
                _bodyContacts |= InWater;
            if (!isHead || !cell.CollisionBBHit || !Map.GetBlock(cell.BlockId).IsFullyOpaque)
                continue;
            _bodyContacts |= Walled;
            WalledUpdated?.Invoke();
        }
    }
}
