namespace Voxmoor.View.Entity;

/// <summary>Something that flies on a way of its own. Times are ticks since the shot.</summary>
public interface IProjectileEntityView : IMapEntityView
{
    float ElapsedTicks { get; }

    /// <summary>The last stretch of its way hasn't been tested for hits yet.</summary>
    bool NeedsCollisionCheck { get; }

    /// <summary>Who was pierced already.</summary>
    HashSet<long> PiercingIds { get; }

    int PiercingLevel { get; }

    /// <summary>Is never hit.</summary>
    long ShooterId { get; }

    /// <summary>Up to when its way is tested.</summary>
    float TicksSinceShot { get; }

    Vector3 CalculatePosition(float elapsedTime);

    void SetGravityAcceleration(float value);

    /// <param name="shouldBeHidden">It ends in a body.</param>
    void SetHitTime(float hitTime, bool shouldBeHidden);

    void SetServerTimeMilliseconds(long value);

    /// <summary>Nothing was hit so far.</summary>
    void UpdateServerPositionAndTicksSinceShot();
}
