/*
 * Adds to a map entity's view the walking animation and an outline highlight, whose state can be
 * read back through Highlighted.
 */
using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

public interface ILivingMapEntityView : IMapEntityView
{
    bool CanBeHighlighted { get; }
    bool Highlighted { get; }
    ILivingMapEntity LivingEntity { get; }

    void EnableAnimator(bool isEnabled);

    void PlayWalkAnimation(bool isWalk);

    void SetHighlight(bool state);

    void UpdateOutlineWidth(float width);
}
