/*
 * Numbers the looks from 0, the default, to 16 without gaps, so a new one can take 17 without
 * moving another.
 */
namespace Voxmoor.Enums;

/// <summary>The looks of a sword.</summary>
public enum SwordSkinType
{
    Default = 0,
    Gleam = 1,
    SilentWhisper = 2,
    EclipseRequiem = 3,
    Rift = 4,
    NightsEdge = 5,
    StormWraith = 6,
    Cleave = 7,
    CrimsonSwift = 8,
    CelestialVanguard = 9,
    Blaze = 10,
    RoyalGuard = 11,
    InfernalGenesis = 12,
    Spark = 13,
    EchoStrike = 14,
    PhantomDevastator = 15,
    BeeQueen = 16,
}
