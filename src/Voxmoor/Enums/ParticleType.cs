/*
 * Numbers the effects from 0 to 18 without gaps. IsStandard counts each one but None and Glyph as
 * standard, so a new member is standard unless it is excluded there.
 */
namespace Voxmoor.Enums;

/// <summary>The particle effects of blocks and items.</summary>
public enum ParticleType
{
    None = 0,
    Torch = 1,
    Furnace = 2,
    Lava = 3,
    BrewingStand = 4,
    Explosion = 5,
    Fertilizer = 6,
    PrivateChest = 7,
    Splash = 8,
    FireBlock = 9,
    RedstoneWire = 10,
    LitRedstoneOre = 11,
    RedstoneTorch = 12,
    Cauldron = 13,
    ExplosionCauldron = 14,
    Glyph = 15,
    Lever = 16,
    Note = 17,
    Honey = 18,
}
