namespace Voxmoor.Service.UserInput;

/// <summary>The intents of a device whose buttons say at once what is meant: no gesture has to be guessed.</summary>
public interface IPointerInput
{
    /// <summary>Begins to dig, draw or eat.</summary>
    void Press(Vector2 position);

    /// <summary>In every frame until the release.</summary>
    void Hold(Vector2 position);

    void Lift(Vector2 position);

    /// <summary>Builds, uses or hits.</summary>
    void Click(Vector2 position);
}
