using Testables;
using Testables.Interface;
using Voxmoor.Service.Localization;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.View;

/// <summary>Base of everything that the game shows in its interface.</summary>
public abstract class UIElement : BaseView, IUIElement
{
    /// <summary>Typed templates are drawn for a screen 2048 units wide instead of 640.</summary>
    protected static readonly Vector3 Ipad2048Scale = new(0.3125f);
    protected static readonly Vector3 LegacyAlignmentScale = Vector3.One;

    protected readonly ILocalizationService? LocalizationService;

    private string? _currentLanguageCode;

    protected UIElement(TestableSceneObject obj, ILocalizationService? localizationService) : base(obj)
    {
        LocalizationService = localizationService;
        if (_transform != null)
            _transform.LocalScale = AlignmentScale;
        ChangeFonts();
        Obj.SetActive(false);
    }

    /// <summary>Whether the template is drawn in plain interface units. Asked by the constructor: answer a constant.</summary>
    protected virtual bool HasLegacyAlignment => true;

    public virtual bool IsShown => Obj.activeSelf;

    public GameEngine.Scene.Transform? SafeAreaTransform => _transform?.Parent;

    protected Vector3 AlignmentScale => HasLegacyAlignment ? LegacyAlignmentScale : Ipad2048Scale;

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<LanguageChangedSignal>(_ => OnLanguageChanged(), false);
    }

    /// <param name="whenViewShownOnly">Passes over signals that come while the element is hidden.</param>
    protected void Subscribe<TSignal>(Action<TSignal> action, bool whenViewShownOnly) where TSignal : IModelUpdatedSignal => Subscribe<TSignal>(signal =>
    {
        if (!whenViewShownOnly || IsShown)
            action(signal);
        else
            Miss(action, signal);
    });

    public virtual void Miss<TSignal>(Action<TSignal> action, TSignal signal)
    {
    }

    /// <summary>Refreshes the texts when the language has changed since the last time.</summary>
    protected void UpdateLocalizationIfNeeded()
    {
        if (_currentLanguageCode == LangResources.CurrentLanguage)
            return;
        _currentLanguageCode = LangResources.CurrentLanguage;
        UpdateLocalization();
    }

    protected virtual void UpdateLocalization()
    {
    }

    public override IList<IReleasable> Release()
    {
        Obj.Destroy();
        return base.Release();
    }

    public override void Dispose()
    {
        base.Dispose();
        Obj.Destroy();
    }

    private void OnLanguageChanged()
    {
        if (LocalizationService == null)
            return;
        ChangeFonts(isNew: false);
        UpdateLocalization();
    }

    protected void ChangeFonts(bool isNew = true)
    {
        if (LocalizationService == null || _transform == null)
            return;
        if (HasLegacyAlignment)
            _transform.ChangeLabelFont(LocalizationService.LabelFont, isNew);
        else
            _transform.ChangeFont(LocalizationService.LabelFont);
    }
}
