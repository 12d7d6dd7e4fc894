namespace Voxmoor.Service.UserInput;

/// <summary>How long a finger has dug: engine time − <see cref="TimeDigStart"/> − <see cref="DigTimeDelay"/>, in seconds.</summary>
public readonly record struct DigEventArgs(float TimeDigStart, float DigTimeDelay);
