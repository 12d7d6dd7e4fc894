/*
 * Builds a set of icons as distance functions by joining, cutting and turning the primitives of
 * Shapes. Nothing is painted here: a field is only a delegate, which Shapes.At can enlarge and put
 * in place. Some signs derive from others, and static fields are initialised in the order of the
 * text. So Heart, Up, Sprint and Sword must stand above the signs made from them; otherwise those
 * would capture null and throw when first sampled.
 */
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Drawing;

/// <summary>
/// Plain signs with one meaning each, round the origin and one unit in radius (y downward). Potions, effects and
/// buttons share them, so that a sign learnt in one place is known in all.
/// </summary>
internal static class Signs
{
    public static readonly Shape Heart = Disc(-0.48f, -0.35f, 0.52f).Or(Disc(0.48f, -0.35f, 0.52f), Poly(-0.96f, -0.16f, 0, -0.3f, 0.96f, -0.16f, 0, 0.92f));
    public static readonly Shape Plus = Box(-0.3f, -0.9f, 0.6f, 1.8f).Or(Box(-0.9f, -0.3f, 1.8f, 0.6f));
    public static readonly Shape Flame = Poly(0.1f, -1, 0.35f, -0.45f, 0.6f, -0.6f, 0.85f, 0.15f, 0.55f, 0.8f, 0, 0.98f, -0.55f, 0.8f, -0.85f, 0.15f,
        -0.5f, -0.35f, -0.3f, -0.1f, -0.2f, -0.6f);
    public static readonly Shape Drop = Disc(0, 0.3f, 0.65f).Or(Poly(0, -1, 0.6f, 0.1f, -0.6f, 0.1f));
    /// <summary>
    /// The last box runs to y = 0.95, past the jaw's edge at 0.9, so the gap between the teeth is
    /// open below.
    /// </summary>
    public static readonly Shape Skull = Disc(0, -0.2f, 0.75f).Or(Box(-0.45f, 0.2f, 0.9f, 0.7f))
        .Without(Disc(-0.32f, -0.1f, 0.24f), Disc(0.32f, -0.1f, 0.24f), Box(-0.09f, 0.55f, 0.18f, 0.4f));
    public static readonly Shape Clover = Disc(-0.42f, -0.42f, 0.45f)
        .Or(Disc(0.42f, -0.42f, 0.45f), Disc(-0.42f, 0.38f, 0.45f), Disc(0.42f, 0.38f, 0.45f), Rod(0, 0, 0.4f, 1, 0.14f));
    /// <summary>
    /// Two large discs overlap in a lens. The inner Without makes a ring from 0.2 to 0.42, and
    /// cutting that ring out leaves the pupil standing in the middle.
    /// </summary>
    public static readonly Shape Eye = Disc(0, 0.75f, 1.2f).And(Disc(0, -0.75f, 1.2f)).Without(Disc(0, 0, 0.42f).Without(Disc(0, 0, 0.2f)));
    public static readonly Shape Up = Poly(0, -0.95f, 0.85f, -0.05f, 0.35f, -0.05f, 0.35f, 0.95f, -0.35f, 0.95f, -0.35f, -0.05f, -0.85f, -0.05f);
    public static readonly Shape Down = Up.Turned(180, 0, 0);
    /// <summary>
    /// Positive degrees turn anticlockwise on the screen, so -90 brings the tip from the top to the
    /// right.
    /// </summary>
    public static readonly Shape Right = Up.Turned(-90, 0, 0);
    public static readonly Shape Left = Up.Turned(90, 0, 0);
    public static readonly Shape Sprint = Poly(-0.9f, -0.75f, -0.4f, -0.75f, 0.15f, 0, -0.4f, 0.75f, -0.9f, 0.75f, -0.35f, 0)
        .Or(Poly(0, -0.75f, 0.45f, -0.75f, 1, 0, 0.45f, 0.75f, 0, 0.75f, 0.5f, 0));
    public static readonly Shape Leap = Sprint.Turned(90, 0, 0);
    /// <summary>
    /// Blade, guard and grip are drawn upright and turned together at the end, which takes the tip
    /// to about (0.64, -0.77).
    /// </summary>
    public static readonly Shape Sword = Poly(0, -1, 0.2f, -0.7f, 0.2f, 0.25f, -0.2f, 0.25f, -0.2f, -0.7f)
        .Or(Box(-0.55f, 0.25f, 1.1f, 0.2f), Box(-0.12f, 0.4f, 0.24f, 0.55f)).Turned(-40, 0, 0);
    /// <summary>
    /// The cut is given in the turned sword's coordinates, so it must follow if the angle of Sword
    /// changes.
    /// </summary>
    public static readonly Shape BrokenSword = Sword.Without(Rod(-0.2f, -0.55f, 0.65f, -0.05f, 0.14f));
    /// <summary>
    /// From 0 to 360 the arc has no ends: a full ring, 0.35 to 0.65 from its centre.
    /// </summary>
    public static readonly Shape Snail = Arc(0.1f, -0.05f, 0.5f, 0.3f, 0, 360)
        .Or(Rod(-0.8f, 0.7f, 0.8f, 0.7f, 0.16f), Rod(-0.8f, 0.7f, -0.85f, -0.1f, 0.13f), Disc(0.1f, -0.05f, 0.16f));
    /// <summary>
    /// Each rod starts where the one before ends, so the crack runs unbroken from top to tip.
    /// </summary>
    public static readonly Shape Cracked = Heart.Without(
        Rod(0.1f, -0.8f, -0.15f, -0.2f, 0.13f),
        Rod(-0.15f, -0.2f, 0.2f, 0.1f, 0.13f),
        Rod(0.2f, 0.1f, 0, 0.9f, 0.13f));
    public static readonly Shape Bubbles = Disc(-0.3f, 0.35f, 0.55f).Without(Disc(-0.3f, 0.35f, 0.25f)).Or(Disc(0.5f, -0.2f, 0.32f), Disc(0, -0.75f, 0.22f));
    public static readonly Shape Ghost = Disc(0, -0.25f, 0.72f)
        .Or(Poly(-0.72f, -0.25f, 0.72f, -0.25f, 0.72f, 0.95f, 0.36f, 0.6f, 0, 0.95f, -0.36f, 0.6f, -0.72f, 0.95f))
        .Without(Disc(-0.27f, -0.25f, 0.17f), Disc(0.27f, -0.25f, 0.17f));
    public static readonly Shape Shield = Poly(0, -0.95f, 0.8f, -0.65f, 0.8f, 0.1f, 0.45f, 0.6f, 0, 0.98f, -0.45f, 0.6f, -0.8f, 0.1f, -0.8f, -0.65f);
    public static readonly Shape Spiral = Arc(0, 0, 0.8f, 0.26f, -60, 200).Or(Arc(0.12f, 0, 0.42f, 0.26f, 20, 300), Rod(-0.75f, 0.25f, -0.3f, 0.85f, 0.13f));
    public static readonly Shape Pulse = Rod(-1, 0.05f, -0.5f, 0.05f, 0.13f)
        .Or(
            Rod(-0.5f, 0.05f, -0.2f, -0.65f, 0.13f),
            Rod(-0.2f, -0.65f, 0.15f, 0.65f, 0.13f),
            Rod(0.15f, 0.65f, 0.4f, 0.05f, 0.13f),
            Rod(0.4f, 0.05f, 1, 0.05f, 0.13f));
    public static readonly Shape Lock = Box(-0.7f, -0.1f, 1.4f, 1.05f, 0.15f).Or(Arc(0, -0.1f, 0.45f, 0.26f, 0, 180))
        .Without(Disc(0, 0.3f, 0.17f), Box(-0.07f, 0.3f, 0.14f, 0.4f));
    /// <summary>
    /// As Lock, but the shackle is moved right: its left foot, at x = 0.25, still meets the body,
    /// while the right one, at 1.15, hangs free beyond the edge at 0.7.
    /// </summary>
    public static readonly Shape OpenLock = Box(-0.7f, -0.1f, 1.4f, 1.05f, 0.15f).Or(Arc(0.7f, -0.15f, 0.45f, 0.26f, 0, 180))
        .Without(Disc(0, 0.3f, 0.17f), Box(-0.07f, 0.3f, 0.14f, 0.4f));
    public static readonly Shape Question = Arc(0, -0.4f, 0.42f, 0.28f, -60, 190).Or(Rod(0.18f, -0.05f, 0, 0.3f, 0.15f), Disc(0, 0.78f, 0.2f));
    public static readonly Shape Exclamation = Rod(0, -0.8f, 0, 0.15f, 0.24f, 0.14f).Or(Disc(0, 0.72f, 0.22f));
    public static readonly Shape Leg = Disc(0.25f, -0.25f, 0.6f).Or(Rod(0, 0, -0.65f, 0.65f, 0.17f), Disc(-0.75f, 0.5f, 0.2f), Disc(-0.5f, 0.78f, 0.2f));
    public static readonly Shape Star5 = Star(0, 0.05f, 1, 0.45f, 5);
    public static readonly Shape Cross = Rod(-0.65f, -0.65f, 0.65f, 0.65f, 0.22f).Or(Rod(0.65f, -0.65f, -0.65f, 0.65f, 0.22f));
    public static readonly Shape Check = Rod(-0.75f, 0.05f, -0.2f, 0.6f, 0.22f).Or(Rod(-0.2f, 0.6f, 0.8f, -0.55f, 0.22f));
    /// <summary>
    /// The box keeps only the upper part of the large disc as shoulders; uncut, it would reach down
    /// to y = 1.75.
    /// </summary>
    public static readonly Shape Person = Disc(0, -0.45f, 0.42f).Or(Disc(0, 0.95f, 0.8f).And(Box(-1, 0.05f, 2, 0.9f)));
    public static readonly Shape House = Poly(0, -0.9f, 1, 0, 0.7f, 0, 0.7f, 0.85f, -0.7f, 0.85f, -0.7f, 0, -1, 0).Without(Box(-0.2f, 0.25f, 0.4f, 0.7f));
    public static readonly Shape Bubble = Box(-0.95f, -0.8f, 1.9f, 1.25f, 0.3f).Or(Poly(-0.5f, 0.3f, 0.1f, 0.3f, -0.55f, 0.95f));
    public static readonly Shape Hourglass = Poly(-0.7f, -0.95f, 0.7f, -0.95f, 0.7f, -0.7f, 0.15f, 0, 0.7f, 0.7f, 0.7f, 0.95f, -0.7f, 0.95f, -0.7f,
        0.7f, -0.15f, 0, -0.7f, -0.7f);
    public static readonly Shape Funnel = Poly(-0.95f, -0.8f, 0.95f, -0.8f, 0.22f, 0.1f, 0.22f, 0.9f, -0.22f, 0.6f, -0.22f, 0.1f);
    public static readonly Shape Bag = Box(-0.75f, -0.35f, 1.5f, 1.25f, 0.3f).Or(Arc(0, -0.35f, 0.4f, 0.2f, 0, 180));
}
