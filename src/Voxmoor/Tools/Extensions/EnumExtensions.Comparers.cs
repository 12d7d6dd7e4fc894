using System.Runtime.CompilerServices;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums;

namespace Voxmoor.Tools.Extensions;

// Comparers for dictionaries whose keys are enumeration values: they compare and hash plain numbers.
public static partial class EnumExtensions
{
    public abstract class IntEnumComparer<T> : IEqualityComparer<T> where T : struct, Enum
    {
        public bool Equals(T x, T y) => GetHashCode(x) == GetHashCode(y);

        public int GetHashCode(T obj) => Unsafe.As<T, int>(ref obj);
    }

    public sealed class ArmorTypeComparer : IntEnumComparer<ArmorType>;

    public sealed class BiomeTypeComparer : IntEnumComparer<BiomeType>;

    public sealed class DamageTypeComparer : IntEnumComparer<pDamageType>;

    public sealed class ItemCategoryComparer : IntEnumComparer<ItemGroup>;

    public sealed class StatusEffectsTypeComparer : IntEnumComparer<pStatusEffectType>;

    public sealed class TexturePackComparer : IntEnumComparer<TexturePack>;
}
