namespace Voxmoor.Service.UserInput;

/// <summary>Tells hitting from digging. Points are pixels of the screen.</summary>
public interface IMouseTarget
{
    /// <summary>Whether a click there is a blow at somebody.</summary>
    bool IsSomebodyAt(Vector2 point);

    /// <summary>Swings the arm when there is neither somebody nor a block in reach.</summary>
    void SwingAtNothing(Vector2 point);
}
