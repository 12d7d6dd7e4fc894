namespace Voxmoor.Model.Map.Block;

/// <summary>
/// One cell of the world: its kind, the kind's state in it, and the light that reaches it. One 32-bit word, so that
/// threads which read it while another writes it see the old or the new cell, never a mix.
/// </summary>
public struct BlockData : IEquatable<BlockData>
{
    /// <summary>The light of a cell that was made and not stored yet: block light 1, sky light 1.</summary>
    public const byte DefaultLight = 0x11;

    private int _value;

    /// <param name="value">Metadata in bits 0 to 7, light in 8 to 15, id in 16 to 31.</param>
    public BlockData(int value) => _value = value;

    public BlockData(short id, byte data, byte skyLight, byte blockLight)
        : this(Pack(id, data, (byte)(skyLight | (blockLight << 4))))
    {
    }

    public BlockData(Block block, byte data) : this(block, data, DefaultLight)
    {
    }

    public BlockData(Block block, byte data, byte light) : this(Pack(block.Id, data, light))
    {
    }

    public byte Data
    {
        readonly get => (byte)_value;
        set => _value = (_value & ~0xFF) | value;
    }

    public readonly byte Metadata => Data;

    public byte Light
    {
        readonly get => (byte)(_value >> 8);
        set => _value = (_value & ~0xFF00) | (value << 8);
    }

    public readonly short Id => (short)(_value >> 16);

    public byte BlockLight
    {
        readonly get => (byte)(Light >> 4);
        set => Light = (byte)((value << 4) | (Light & 0x0F));
    }

    public byte SkyLight
    {
        readonly get => (byte)(Light & 0x0F);
        set => Light = (byte)((Light & 0xF0) | (value & 0x0F));
    }

    public readonly bool IsEmpty => (uint)_value < 0x10000;

    /// <summary>Nothing is known about this position.</summary>
    public readonly bool IsStub => Id == BlockFactory.StubBlockId;

    public readonly bool IsFluid => Id is >= BlockFactory.WaterId and <= BlockFactory.StillLavaId;

    public readonly bool IsIndestructible => Id == BlockFactory.BedrockId;

    /// <summary>Whether a player can aim at it.</summary>
    public readonly bool IsDestroyable =>
        !IsEmpty && !IsFluid && Id is not (BlockFactory.NetherPortalId or BlockFactory.StubBlockId);

    /// <summary>Half of the cell lets light through.</summary>
    public readonly bool IsPartlyTransparent =>
        Id is BlockFactory.SlabId or BlockFactory.WoodSlabId or BlockFactory.RedSandstoneSlabId;

    public readonly int ToInt32() => _value;

    public static bool operator ==(BlockData a, BlockData b) => a._value == b._value;

    public static bool operator !=(BlockData a, BlockData b) => a._value != b._value;

    public readonly bool Equals(BlockData other) => _value == other._value;

    public override readonly bool Equals(object? obj) => obj is BlockData other && Equals(other);

    public override readonly int GetHashCode() => _value;

    public override readonly string ToString() => $"{Id}:{Data} light {BlockLight}/{SkyLight}";

    private static int Pack(short id, byte data, byte light) => (id << 16) | (light << 8) | data;
}
