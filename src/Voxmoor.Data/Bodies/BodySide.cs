namespace Voxmoor.Data.Bodies;

/// <summary>The sides of a box as the body sees itself: it looks forward, and its right hand is at +x.</summary>
public enum BodySide
{
    Front,
    Back,
    Right,
    Left,
    Top,
    Bottom,
}
