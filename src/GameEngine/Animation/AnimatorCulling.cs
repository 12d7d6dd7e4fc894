namespace GameEngine.Animation;

public enum AnimatorCulling
{
    AlwaysAnimate,

    /// <summary>Time stands still while no camera sees a renderer of the body.</summary>
    WhileVisible,
}
