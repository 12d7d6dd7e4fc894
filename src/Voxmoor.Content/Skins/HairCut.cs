/*
 * Names the cuts that Hairdresser.Cut turns into lengths; None leaves the head bare.
 */
namespace Voxmoor.Content.Skins;

public enum HairCut
{
    None,
    Short,
    Bob,
    Long,
    Curls,
    PonyTail,
    Beard,
}
