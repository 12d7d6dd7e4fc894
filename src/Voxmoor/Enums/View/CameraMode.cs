namespace Voxmoor.Enums.View;

/// <summary>From where the player sees the world.</summary>
public enum CameraMode
{
    FirstPerson = 0,
    ThirdPerson = 1,
    SecondPerson = 2,
}
