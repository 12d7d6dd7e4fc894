/*
 * Computes points on a curve that runs from p0 to p2 and bends towards p1; both GetCurve forms
 * sample it through GetPoint.
 */
namespace Voxmoor.Tools;

/// <summary>Quadratic Bézier curves.</summary>
public static class BezierCurve
{
    public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t)
    {
        var rest = 1 - t;
        // The weights sum to 1; at t = 0.5 they are 0.25, 0.5 and 0.25.
        return rest * rest * p0 + 2 * rest * t * p1 + t * t * p2;
    }

    /// <summary>Fills the array with points at even steps from p0 to p2.</summary>
    public static Vector3[] GetCurve(Vector3 p0, Vector3 p1, Vector3 p2, Vector3[] points)
    {
        var t = 0f;
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = GetPoint(p0, p1, p2, t);
            // Five points give steps of 0.25. A single point is p0, as the infinite step is added
            // only after it is stored.
            t += 1f / (points.Length - 1);
        }

        return points;
    }

    public static Vector3[] GetCurve(Vector3 p0, Vector3 p1, Vector3 p2, int pointsCount) =>
        GetCurve(p0, p1, p2, new Vector3[pointsCount]);
}
