/*
 * Describes a slime whose box depends on a size given after construction, so Initialize must run
 * before the box is used.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>A cube in one of three sizes.</summary>
public class SlimeMob(IMap map) : MobEntity(map), ISlimeMob
{
    /// <summary>
    /// The edge in blocks, 0 until Initialize has run.
    /// </summary>
    private float _size;

    public enum Size
    {
        Small = 1,
        Medium = 2,
        Big = 4,
    }

    public override MobType Type => MobType.Slime;
    public override string Name => LangResources.Mobs.Slime;
    public override float Height => _size;
    public override float Width => _size;

    public void Initialize(int size)
    {
        if (!Enum.IsDefined((Size)size))
        {
            Log.Warn($"Unsupported size {size} in {nameof(SlimeMob)}");
            size = (int)Size.Big;
        }

        // Sizes 1, 2 and 4 become edges of 0.5, 1 and 2; a 3 has been turned into 4 above.
        _size = size * 0.5f;
        HalfWidth = _size * 0.5f;
    }
}
