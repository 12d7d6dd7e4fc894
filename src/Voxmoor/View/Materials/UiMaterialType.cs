/*
 * Tells transparent UI materials from opaque ones, as a 16-bit number.
 */
namespace Voxmoor.View.Materials;

public enum UiMaterialType : short
{
    Transparent = 0,
    Opaque = 1,
}
