using System.Numerics;

namespace GameEngine.Input;

/// <summary>What a gesture callback tells.</summary>
/// <param name="FingerIndex">0 for the first finger and for the mouse.</param>
/// <param name="Position">Pixels from the lower left corner; between the fingers for a pinch.</param>
/// <param name="DeltaPosition">Movement since the last frame.</param>
/// <param name="ActionTime">Seconds since the finger came down.</param>
/// <param name="DeltaPinch">How much farther apart two fingers are than in the last frame.</param>
public readonly record struct Gesture(int FingerIndex, Vector2 Position, Vector2 DeltaPosition, float ActionTime, float DeltaPinch = 0);
