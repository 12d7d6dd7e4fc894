using GameEngine.Injection;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Service.Localization;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View;

/// <summary>
/// A window. It stands in a container with a panel of its own, whose depth the view stack sets; everything inside keeps its
/// own depth, 0 to 99, on top of that. It starts hidden.
/// </summary>
public abstract class View : UIElement, IView
{
    // Room for bodies that stand in front of the windows below.
    private const float ForegroundZ = -150;
    private const int MaxChildDepth = Zorv.View.ViewStack.MaxChildDepth;

    /// <summary>What lies over the eyes is up to so far below the band, behind all else in the window.</summary>
    private const int BelowBand = 10;

    protected readonly BaseVxmrTemplate? BaseTemplate;

    private readonly EngineSceneObject _panelContainer;
    private readonly Panel _panel;
    private readonly List<(Delegate Action, object? Signal, Action CatchUp)> _missed = [];
    private bool _isOpen;

    protected View(BaseVxmrTemplate template, ILocalizationService? localizationService)
        : this(new EngineSceneObject(template.SceneObject), localizationService, template)
    {
    }

    /// <summary>For windows whose object was built apart from its template component.</summary>
    protected View(TestableSceneObject obj, ILocalizationService? localizationService, BaseVxmrTemplate? template = null)
        : base(obj, localizationService)
    {
        BaseTemplate = template;
        var container = new SceneObject(GetType().Name);
        container.Transform.SetParent(_transform!.Parent);
        container.Transform.LocalScale = Vector3.One;
        container.Layer = Layers.Ui;
        _panelContainer = new EngineSceneObject(container);
        _panel = container.AddComponent<Panel>();
        _transform.SetParent(container.Transform);
        _transform.LocalScale = AlignmentScale;
        Obj.SetActive(true);
        _panelContainer.SetActive(false);
        CheckDepths();
    }

    public event Action? EscapePressed;
    public event Action? LeftStack;

    public SceneObject RootSceneObject => _panelContainer.obj;

    public SceneObject MainSceneObject => _panelContainer.obj;

    public override bool IsShown => _panelContainer.activeInHierarchy;

    public float Opacity
    {
        get => _panel.Alpha;
        set => _panel.Alpha = value;
    }

    public int Depth
    {
        get => _panel.Depth;
        set
        {
            _panel.Depth = value;
            Invalidate();
        }
    }

    public virtual bool SupportsBanner => true;

    protected virtual bool IsFullScreen => true;

    public virtual bool ShowsGameCamera() => false;

    public virtual bool EnablesGameInput() => false;

    /// <summary>
    /// Moves everything inside into the window's band of depths, and gives it the language's font. Call it after adding panels or widgets.
    /// </summary>
    public void Invalidate()
    {
        var band = _panel.Depth;
        foreach (var panel in Inside<Panel>())
            panel.Depth = band + InBand(panel.Depth);
        foreach (var widget in Inside<Widget>())
            widget.Depth = band + InBand(widget.Depth);
        // The older form would also colour what has its own colours by now.
        if (!HasLegacyAlignment)
            ChangeFonts();
    }

    public override void Miss<TSignal>(Action<TSignal> action, TSignal signal)
    {
        if (!_isOpen)
            return;
        _missed.RemoveAll(missed => missed.Action == (Delegate)action && Equals(missed.Signal, signal));
        _missed.Add((action, signal, () => action(signal)));
    }

    /// <summary>Anchors the window to the screen.</summary>
    [Inject]
    public virtual void Init(IUIRootInheritor uiRoot)
    {
        var content = BaseTemplate != null ? BaseTemplate.GetFullscreenBackground() : GetLegacyContentWidget();
        var safeArea = BaseTemplate != null ? BaseTemplate.GetSafeArea() : GetLegacySafeArea();
        // A small dialog without a template lies around the middle of the screen: its ground is all that has edges to anchor.
        if (safeArea == null && (content == null || IsFullScreen))
        {
            Log.ErrOrWarn(content == null && IsFullScreen,
                $"Potential anchoring issue in {GetType().Name} HasLegacyAlignment:{HasLegacyAlignment} " +
                $"templateNull:{BaseTemplate == null} contentWidgetNull:{content == null} safeAreaNull:{safeArea == null} isFullscreen: {IsFullScreen}");
        }

        content?.SetAnchor(uiRoot.Template.ViewMainAnchor.Transform, 0, 0, 0, 0);
        safeArea?.SetAnchor(uiRoot.Template.SafeArea.Transform, 0, 0, 0, 0);
    }

    public override IList<IReleasable> Release()
    {
        _panelContainer.Destroy();
        EscapePressed = null;
        return base.Release();
    }

    public override void Dispose()
    {
        base.Dispose();
        EscapePressed = null;
        _panelContainer.Destroy();
    }

    // For windows without a typed template.

    protected virtual Widget? GetLegacyContentWidget() => null;

    protected virtual Widget? GetLegacySafeArea() => null;

    // Hooks for subclasses; the view stack's calls below lead to them.

    protected virtual void OnEscapePressed() => EscapePressed?.Invoke();

    protected virtual void OnReturnPressed()
    {
    }

    protected virtual void OnHidden()
    {
    }

    protected virtual void OnVisible()
    {
    }

    protected virtual void OnEngineLateUpdate()
    {
    }

    protected virtual void OnEngineUpdate()
    {
    }

    void Zorv.View.IView.OnVisible()
    {
        UpdateLocalizationIfNeeded();
        MoveTo(ForegroundZ);
        _isOpen = true;
        OnVisible();
    }

    void Zorv.View.IView.OnUncovered()
    {
        if (!IsShown)
            return;
        var missed = _missed.ToArray();
        _missed.Clear();
        foreach (var (_, _, catchUp) in missed)
            catchUp();
    }

    void Zorv.View.IView.OnHidden()
    {
        MoveTo(0);
        OnHidden();
    }

    void Zorv.View.IView.OnLeftStack()
    {
        _isOpen = false;
        _missed.Clear();
        LeftStack?.Invoke();
    }

    void Zorv.View.IView.OnForegrounded() => MoveTo(ForegroundZ);

    void Zorv.View.IView.OnBackgrounded() => MoveTo(0);

    void Zorv.View.IView.OnEngineUpdate() => OnEngineUpdate();

    void Zorv.View.IView.OnEngineLateUpdate() => OnEngineLateUpdate();

    bool Zorv.View.IView.IsFullScreen() => IsFullScreen;

    void Zorv.View.IView.OnBackButtonClicked() => OnEscapePressed();

    private void MoveTo(float z) => RootSceneObject.Transform.LocalPosition = new Vector3(0, 0, z);

    private List<T> Inside<T>() where T : class => RootSceneObject.GetComponentsInChildren<T>(true);

    private static int InBand(int depth) => (depth + BelowBand) % MaxChildDepth - BelowBand;

    private void CheckDepths()
    {
        foreach (var panel in Inside<Panel>())
        {
            if (panel.Depth is < 0 or >= MaxChildDepth)
                Log.Error($"{GetType().Name} Invalid panel depth detected {panel.Depth} at {panel.Transform.GetPath()}");
        }

        foreach (var widget in Inside<Widget>())
        {
            if (widget.Depth is < 0 or >= MaxChildDepth)
                Log.Error($"{GetType().Name} Invalid widget depth detected {widget.Depth} at {widget.Transform.GetPath()}");
        }
    }
}
