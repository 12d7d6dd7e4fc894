namespace Voxmoor.Service.UserInput;

/// <summary>Tells the buttons what they meet. Points are pixels of the screen.</summary>
public interface IMouseTarget
{
    /// <summary>Whether a click there is a blow at somebody.</summary>
    bool IsSomebodyAt(Vector2 point);

    /// <summary>Swings the arm when there is neither somebody nor a block in reach.</summary>
    void SwingAtNothing(Vector2 point);

    MouseUse UseAt(Vector2 point);

    /// <summary>Whether a click shoots, whoever stands in the way.</summary>
    bool HasLoadedWeapon { get; }
}
