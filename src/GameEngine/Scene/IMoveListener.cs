namespace GameEngine.Scene;

/// <summary>Hears when an object that it watches moves, or leaves its parent.</summary>
internal interface IMoveListener
{
    void OnMoved(SceneObject obj);
}
