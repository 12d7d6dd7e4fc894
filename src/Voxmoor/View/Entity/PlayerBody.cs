/*
 * Wraps the scene object of a humanoid player model and lets callers pose, tint, re-skin and layer
 * it. Its parts are read from the template given to the constructor, so that template must stay
 * alive as long as the body does. The root object's layer is the reference for the rest: the
 * public SetLayer writes it and Show copies it to whatever becomes visible. Running tweens are
 * kept in fields so that KillTween can stop them, and Release does so before it destroys the
 * object.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

public partial class PlayerBody : TestableComponent, IPlayerBody
{
    public const float DefaultScale = 1;

    private const float FlashSeconds = 0.25f;

    private readonly PlayerBodyTemplate _template;
    private readonly IToolMeshFactory _toolMeshFactory;
    private Sequence? _damageTween;
    private Material? _ownMaterial;

    public PlayerBody(PlayerBodyTemplate template, IToolMeshFactory toolMeshFactory)
        : base(new EngineSceneObject(template.SceneObject))
    {
        _template = template;
        _toolMeshFactory = toolMeshFactory;
        template.Transform.LocalPosition = Vector3.Zero;
        PlayerModel = template.Animator.SceneObject;
    }

    public AnimationEventHandler AnimationEventHandler => _template.AnimationEventHandler;
    public Animator Animator => _template.Animator;
    public Renderer BodyRenderer => _template.BodyRenderer;
    public PlayerBodyType BodyType => PlayerBodyType.Humanoid;
    public Renderer ElytraRenderer => _template.ElytraRenderer;
    public Transform Head => _template.Head;
    public ArmorModelTemplate HeadItem => _template.HeadItem;
    public ArmorModelTemplate Helmet => _template.Helmet;
    public SceneObject PlayerModel { get; }
    public Transform ToolEndPoint => ToolSceneObject.Transform;
    public MeshRenderer ToolRenderer => _template.ToolRenderer;
    public SceneObject ToolSceneObject => _template.ToolSceneObject;
    public VisibilityChecker VisibilityChecker => _template.VisibilityChecker;

    private int Layer => _template.SceneObject.Layer;

    protected override bool SpecifyInitialization => false;

    /// <summary>
    /// A gesture set while the animator is inactive or disabled is dropped, not kept for later, so
    /// it has to be set again once the animator runs.
    /// </summary>
    public void SetHandAnimation(HandGesture handGesture)
    {
        if (Animator.IsActiveAndEnabled)
            Animator.SetInt(AnimatorParams.HandGesture, (int)handGesture);
    }

    /// <summary>
    /// Tilts the model and moves it so that it turns about a point other than its origin. At 90
    /// degrees the shift is a full player height along -Z with Y at 0; at 180 it is a full height
    /// along Y with Z at 0. Y stays 0 while the cosine is positive, and X is kept.
    /// </summary>
    public void SetBodyPitch(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Rotations.ToRadians);
        var model = _template.ModelTransform;
        model.LocalRotation = Rotations.FromEuler(angle, 0, 0);
        model.LocalPosition = model.LocalPosition with
        {
            Y = MathF.Abs(MathU.Clamp(cos, -1, 0)) * GameConstants.PlayerHeight,
            Z = -GameConstants.PlayerHeight * sin
        };
    }

    public void SetPlayerModelLocalRotation(Quaternion rotation) => PlayerModel.Transform.LocalRotation = rotation;

    public void SetPlayerModelSkin(Texture? texture)
    {
        // SetBodyRendererMaterial may have put a shared material on the renderer since the last
        // skin. A new own material is then made, because writing the texture to the shared one
        // would change everything else that uses it.
        if (_ownMaterial == null || BodyRenderer.SharedMaterial != _ownMaterial)
            _ownMaterial = BodyRenderer.MakeOwnMaterial();
        _ownMaterial.MainTexture = texture;
    }

    public void SetBodyRendererMaterial(Material material) => BodyRenderer.SharedMaterial = material;

    /// <summary>What is hidden takes the layer when it's shown again.</summary>
    public void SetLayer(int newLayer)
    {
        // The root is set directly, since the recursion below starts at PlayerModel and Show reads
        // the root's layer later.
        _template.SceneObject.Layer = newLayer;
        SetLayer(PlayerModel, newLayer);
    }

    public void SetLight(Color lightColor)
    {
        BodyRenderer.SetColor(lightColor);
        ToolRenderer.SetColor(lightColor);
        ElytraRenderer.SetColor(lightColor);
        HeadItem.SetLight(lightColor);
        foreach (var models in ArmorModels.Values)
        {
            foreach (var model in models)
                model.SetLight(lightColor);
        }
    }

    /// <summary>
    /// Goes to red and then to the given color, a quarter of a second each. A call during a running
    /// flash is ignored along with its color, so repeated hits don't restart it.
    /// </summary>
    public void VisualizeDamage(Color color)
    {
        if (_damageTween is { IsPlaying: true })
            return;
        _damageTween = Tweens.Sequence().Append(Fade(Color.Red)).Append(Fade(color));
    }

    public void KillTween()
    {
        _damageTween?.Kill();
        _elytraTween?.Kill();
        _damageTween = null;
        _elytraTween = null;
    }

    public IList<IReleasable> Release()
    {
        // The tweens write to the renderer through their setters, so they must end before the
        // object is destroyed.
        KillTween();
        Destroy();
        return [];
    }

    private static void SetLayer(SceneObject obj, int layer)
    {
        // A hidden object ends the descent, so its children keep their old layer too, even those
        // that are active themselves.
        if (!obj.ActiveSelf)
            return;
        obj.Layer = layer;
        foreach (var child in obj.Transform.Children)
            SetLayer(child.SceneObject, layer);
    }

    private void Show(SceneObject obj, bool isShown)
    {
        // Activation comes first because SetLayer skips inactive objects.
        obj.SetActive(isShown);
        if (isShown)
            SetLayer(obj, Layer);
    }

    private Tween Fade(Color color)
    {
        var renderer = BodyRenderer;
        return Tweens.To(
            () => renderer.GetColor().ToVector4(), value => renderer.SetColor(Color.FromVector4(value)), color.ToVector4(), FlashSeconds);
    }
}
