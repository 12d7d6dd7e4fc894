namespace GameEngine.Platform;

/// <summary>Collects what players use. Called on the main thread.</summary>
public interface IAnalytics
{
    void StartSession();

    void SendDesignEvent(string name, float? value);
}
