/*
 * Looks up the cameras and the HUD on first use and keeps them, searching again when OrNull yields
 * nothing.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui;

namespace Voxmoor.View.UIRootInheritor;

public class UIRootInheritor : UiRoot, IUIRootInheritor
{
    private const string HudPath = "GameView/Game/HUD";

    private Camera? _camera;
    private UiCamera? _uiCamera;
    private SceneObject? _hudSceneObject;

    public Camera? Camera => _camera = _camera.OrNull() ?? SceneObject.GetComponentInChildren<Camera>(true);

    public UiCamera? UICamera => _uiCamera = _uiCamera.OrNull() ?? SceneObject.GetComponentInChildren<UiCamera>(true);

    /// <summary>
    /// A failed search isn't remembered, so the next read tries again.
    /// </summary>
    public SceneObject? NonControlsHUD => _hudSceneObject = _hudSceneObject.OrNull() ?? SceneObject.Find(HudPath);

    public UIRootTemplate Template { get; private set; } = null!;

    /// <summary>
    /// Forces a new search, so the HUD of the map just left isn't handed out.
    /// </summary>
    public void OnLeaveMap() => _hudSceneObject = null;

    protected override void OnCreated()
    {
        Template = GetComponent<UIRootTemplate>()!;
        base.OnCreated();
    }
}
