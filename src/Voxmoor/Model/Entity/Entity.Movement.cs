/*
 * Moves a body by a wished motion and stops it at solid boxes. MoveEntity slows the motion, holds
 * sneaking bodies at edges, sweeps the box along X, Z and Y, and may then try the same way one
 * step higher. From the difference between the wished and the achieved way it derives the
 * collision flags, grounding and fall distance, in that order. All tries share the bounding box of
 * the entity, so each one leaves it where the body really ends. With collisions disabled the body
 * only drifts and none of these flags change.
 */
namespace Voxmoor.Model.Entity;

// Moving through blocks. The order of the axes, the tolerances and the grid of the boxes decide how walls, edges and steps
// feel, and whether a body gets stuck.
public partial class Entity
{
    /// <summary>Boxes that are this near touch.</summary>
    public const float Precision = 0.01f;

    private const float EdgeStep = 0.05f;

    private delegate float AxisStep(Bounds obstacle, Bounds box, float motion);

    private static readonly AxisStep AlongX = GetFeasibleStepAlongXAxis;
    private static readonly AxisStep AlongY = GetFeasibleStepAlongYAxis;
    private static readonly AxisStep AlongZ = GetFeasibleStepAlongZAxis;

    public virtual void MoveEntity(Vector3 motion)
    {
        // Returns before anything is written, so grounding and collision flags keep their values
        // from the last move.
        if (IsNear(motion.X, 0) && IsNear(motion.Y, 0) && IsNear(motion.Z, 0))
            return;
        if (CollisionsDisabled)
        {
            Drift(motion);
            return;
        }

        // Slowing comes first, so the edge test sees the way that will really be tried. The result
        // is also what the achieved way is compared with; a body slowed by a web hasn't collided.
        motion = StayOnEdge(SlowDown(motion));
        var wasGrounded = IsGrounded;
        var before = BoundingBox;
        var moved = Sweep(motion);
        var stopped = !IsNear(moved.X, motion.X) || !IsNear(moved.Z, motion.Z);
        // A fall of a single tick of gravity is what standing looks like.
        var stands = wasGrounded || !IsNear(moved.Y, motion.Y) && IsNear(motion.Y, GravityAcceleration);
        if (stopped && stands && StepHeight > 0 && CanBeMovedInHorizontalPlane)
            moved = StepUp(motion, moved, before);

        ProcessNextPosition(Feet.X, Feet.Y, Feet.Z);
        IsCollidedHorizontally = !IsNear(moved.X, motion.X) || !IsNear(moved.Z, motion.Z);
        IsCollidedVertically = !IsNear(moved.Y, motion.Y);
        var landed = IsCollidedVertically && motion.Y < 0;
        // Runs while IsGrounded is still false, and only on the move that ends the fall.
        if (landed && !wasGrounded && IsGravity)
            OnGrounded();
        // Has to be set before the next two calls: both read it to tell a landing from a knock
        // against a ceiling.
        IsGrounded = landed;
        CalculateFallDistance(moved.Y, IsInCobweb || IsInHoneyBlock);
        ProcessVerticalCollision();
        UpdateCollisionBlockInfo();
    }

    /// <summary>All boxes of blocks, and of whatever else is solid, that a box overlaps. Use it before the next query.</summary>
    public virtual List<Bounds> GetCollidingBoundingBoxes(Bounds box) => Map.GetCollidingBoundingBoxes(box);

    /// <summary>Told the feet after every move.</summary>
    public virtual void ProcessNextPosition(float x, float y, float z)
    {
    }

    /// <summary>Called when a fall ends.</summary>
    public virtual void Fall(float fallBlockCount)
    {
    }

    public static float GetFeasibleStepAlongXAxis(Bounds obstacle, Bounds box, float motion) =>
        IsOverlappingInZYPlane(obstacle, box)
            ? Clip(obstacle.Min.X, obstacle.Max.X, box.Min.X, box.Max.X, motion)
            : motion;

    public static float GetFeasibleStepAlongYAxis(Bounds obstacle, Bounds box, float motion) =>
        IsOverlappingInXZPlane(obstacle, box)
            ? Clip(obstacle.Min.Y, obstacle.Max.Y, box.Min.Y, box.Max.Y, motion)
            : motion;

    public static float GetFeasibleStepAlongZAxis(Bounds obstacle, Bounds box, float motion) =>
        IsOverlappingInXYPlane(obstacle, box)
            ? Clip(obstacle.Min.Z, obstacle.Max.Z, box.Min.Z, box.Max.Z, motion)
            : motion;

    public static bool IsOverlappingInZYPlane(Bounds a, Bounds b) => Overlap(a, b, 1, 0) && Overlap(a, b, 2, 0);

    public static bool IsOverlappingInXYPlane(Bounds a, Bounds b) => Overlap(a, b, 0, 0) && Overlap(a, b, 1, 0);

    /// <summary>Standing on something takes more than touching it.</summary>
    public static bool IsOverlappingInXZPlane(Bounds a, Bounds b) =>
        Overlap(a, b, 0, MathU.Epsilon) && Overlap(a, b, 2, MathU.Epsilon);

    /// <summary>Moves a value towards 0.</summary>
    public static float LimitMotion(float motion, float offset) =>
        motion >= -offset && motion < offset ? 0 : motion - MathU.Sign(motion) * offset;

    /// <summary>
    /// Sums up the ways down and reports them on landing. Moves of −0.5 and −0.7 make 1.2, which
    /// Fall receives once before the sum returns to 0. Ways up don't reduce it.
    /// </summary>
    public void CalculateFallDistance(float motionY, bool resetFallDistance)
    {
        if (this is IRidingMob { HasPassenger: true })
        {
            _lastFallDistance = FallDistance = 0;
            return;
        }

        if (motionY < 0)
            FallDistance -= motionY;
        if (!IsGrounded)
        {
            // In a web or honey a sum of 10 drops to 2 with the first move down that doesn't land.
            if (motionY < 0 && resetFallDistance)
                FallDistance = MathU.Clamp(FallDistance, 0, 2);
            return;
        }

        if (FallDistance <= 0)
            return;
        _lastFallDistance = FallDistance;
        Fall(FallDistance);
        FallDistance = 0;
    }

    /// <summary>Slime throws back, everything else stops the body.</summary>
    public void ProcessVerticalCollision()
    {
        if (!IsCollidedVertically)
            return;
        var bounces = IsGrounded && !IsSneaking && IsOnSlimeBlock;
        // With a gravity of −0.1, a fall at −1 turns into 0.95 upwards. Below a ceiling IsGrounded
        // is false, so the speed becomes 0.
        Motion = Motion with { Y = bounces ? GravityAcceleration * 0.5f - Motion.Y : 0 };
    }

    private static bool IsNear(float a, float b) => MathU.Approximately(a, b, MathU.Epsilon);

    /// <summary>
    /// The overlap is measured from both sides and must exceed the limit on each. With a limit of
    /// 0, boxes that just touch don't overlap.
    /// </summary>
    private static bool Overlap(Bounds a, Bounds b, int axis, float least) =>
        a.Max[axis] - b.Min[axis] > least && b.Max[axis] - a.Min[axis] > least;

    // A body that is in an obstacle already by more than the tolerance may leave it on any side.
    private static float Clip(float obstacleMin, float obstacleMax, float min, float max, float motion)
    {
        // The tolerance also catches a body that is slightly inside the obstacle; it is stopped
        // instead of passing through.
        if (motion > 0 && (max < obstacleMin || MathU.Approximately(max, obstacleMin, Precision)))
            return Nearer(obstacleMin - max);
        if (motion < 0 && (min > obstacleMax || MathU.Approximately(min, obstacleMax, Precision)))
            return Nearer(obstacleMax - min);
        return motion;

        float Nearer(float gap)
        {
            // With a gap of 0.5, a motion of 0.3 stays and one of 0.8 becomes 0.5. A gap of −0.005
            // gives 0, so a body slightly inside isn't pushed back.
            if (MathU.Abs(gap) >= MathU.Abs(motion) && gap * motion > 0)
                return motion;
            return MathU.Abs(gap) < Precision ? 0 : gap;
        }
    }

    private static float CalcMotion(List<Bounds> obstacles, AxisStep step, Bounds box, float motion)
    {
        // Each obstacle gets the way that the ones before it have left: 0.8 may become 0.5 and
        // then 0.2.
        foreach (var obstacle in obstacles)
            motion = step(obstacle, box, motion);
        return motion;
    }

    private void Drift(Vector3 motion)
    {
        // The shift by 4 rounds down, so cell −1 belongs to chunk −1 and not to 0. If the map
        // refuses the chunk, the body stays and its feet aren't reported.
        var cell = Vector3i.Engine2MapPosition(BoundingBox.Center);
        if (!Map.IsCorrectChunkPosition(new Vector2i(cell.X >> 4, cell.Z >> 4), true))
            return;
        ShiftBounds(motion.X, motion.Y, motion.Z);
        ProcessNextPosition(Feet.X, Feet.Y, Feet.Z);
    }

    /// <summary>
    /// The first match alone counts, so a web on slime uses the factors of the web.
    /// </summary>
    private Vector3 SlowDown(Vector3 motion) =>
        IsInCobweb ? motion * new Vector3(0.25f, 0.05f, 0.25f) :
        IsOnSlimeBlock || IsInPortal ? motion * new Vector3(0.25f, 1, 0.25f) :
        IsInHoneyBlock ? motion * new Vector3(0.4f, 0.15f, 0.4f) :
        motion;

    /// <summary>Those who sneak don't leave what they stand on.</summary>
    private Vector3 StayOnEdge(Vector3 motion)
    {
        if (!IsGrounded || !IsSneaking)
            return motion;
        var (x, z) = (motion.X, motion.Z);
        // Shortens the way until a box one block lower, reaching 0.05 farther, meets something.
        // Over empty space 0.12 becomes 0.07, 0.02 and then 0.
        while (MathU.Abs(x) > MathU.Epsilon && IsFree(Reach(x), 0))
            x = LimitMotion(x, EdgeStep);
        while (MathU.Abs(z) > MathU.Epsilon && IsFree(0, Reach(z)))
            z = LimitMotion(z, EdgeStep);
        // Each axis alone may have ground where the two together lead past a corner, so the
        // diagonal needs its own test.
        while (MathU.Abs(x) > MathU.Epsilon && MathU.Abs(z) > MathU.Epsilon && IsFree(Reach(x), Reach(z)))
            (x, z) = (LimitMotion(x, EdgeStep), LimitMotion(z, EdgeStep));
        return new Vector3(x, motion.Y, z);

        static float Reach(float way) => way + EdgeStep * MathU.Sign(way);
        bool IsFree(float byX, float byZ) => !Map.CollidedWithBlocks(BoundingBox.GetOffsetBoundingBox(byX, -1, byZ));
    }

    private Vector3 Sweep(Vector3 motion)
    {
        // One query covers the whole way. The box is shifted after each axis, so the next is
        // tested from where the last one ended; Y comes last, so X and Z are tested at the old
        // height.
        var obstacles = GetCollidingBoundingBoxes(BoundingBox.Inflate(motion));
        var x = CalcMotion(obstacles, AlongX, BoundingBox, motion.X);
        ShiftBounds(x, 0, 0);
        var z = CalcMotion(obstacles, AlongZ, BoundingBox, motion.Z);
        ShiftBounds(0, 0, z);
        var y = CalcMotion(obstacles, AlongY, BoundingBox, motion.Y);
        ShiftBounds(0, y, 0);
        return new Vector3(x, y, z);
    }

    /// <summary>Tries the same way one step higher, and keeps what leads farther.</summary>
    private Vector3 StepUp(Vector3 motion, Vector3 moved, Bounds before)
    {
        // Kept because the body returns to it when the step gains nothing.
        var swept = BoundingBox;
        SetBounds(before);
        var way = motion with { Y = 0 };
        var obstacles = GetCollidingBoundingBoxes(before.Inflate(motion with { Y = StepHeight }));
        // A ceiling over the whole way counts in the first try, one over the body alone in the second.
        var low = Climb(before.Inflate(way));
        var high = Climb(before);
        // Squares suffice to compare lengths. On a tie the second try is taken.
        var (rise, x, z, box) = Square(low.X, low.Z) > Square(high.X, high.Z) ? low : high;
        // A sweep of 0.1 against a step of 0.3 compares 0.01 with 0.09, so the step wins.
        if (Square(moved.X, moved.Z) >= Square(x, z))
        {
            SetBounds(swept);
            return moved;
        }

        SetBounds(box);
        // Sets the body down again by at most what it rose: after a rise of 0.6 onto a ledge of
        // 0.5, Y is −0.1. The result holds this way down, not the net height.
        var y = CalcMotion(obstacles, AlongY, BoundingBox, -rise);
        ShiftBounds(0, y, 0);
        return new Vector3(x, y, z);

        static float Square(float a, float b) => a * a + b * b;

        (float Rise, float X, float Z, Bounds Box) Climb(Bounds room)
        {
            // The given room decides only how far the body can rise; the way itself starts from
            // the box before the sweep. Just local boxes move, so one try doesn't disturb the
            // other.
            var up = CalcMotion(obstacles, AlongY, room, StepHeight);
            var at = before.Offset(0, up, 0);
            var alongX = CalcMotion(obstacles, AlongX, at, motion.X);
            at = at.Offset(alongX, 0, 0);
            var alongZ = CalcMotion(obstacles, AlongZ, at, motion.Z);
            return (up, alongX, alongZ, at.Offset(0, 0, alongZ));
        }
    }
}
