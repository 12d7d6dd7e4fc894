namespace Voxmoor;

/// <summary>Measures the frame rate while a game runs and writes averages into the log.</summary>
public interface IAverageFPS
{
    float GetAverageFPS();

    void Reset();

    void Show();

    void StartRecord();

    void StopRecord();
}
