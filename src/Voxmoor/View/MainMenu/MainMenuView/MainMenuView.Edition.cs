using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.View.MainMenu.MainMenuView;

// What differs with the edition, and with the links that a build has.
public sealed partial class MainMenuView
{
    private void FitEdition()
    {
        var places = new[] { _questionMarkButton, _forumButton, _discordButton, _changeServerButton }
            .Select(static button => button.Background!.GetAnchorsAdvanced()).ToList();
        _questionMarkButton.Enabled = !Constants.IsFarreachBuild;
        _knowledgeBaseButton.Enabled = !Constants.IsAlternativeDesign;
        if (Constants.IsFarreachBuild)
            ShowOnlyIcon(_knowledgeBaseButton);

        // The small buttons close up. The one for developers comes last, as it may appear at any time.
        var help = Constants.IsFarreachBuild ? _knowledgeBaseButton : _questionMarkButton;
        var shown = new[] { help, _forumButton, _discordButton }.Where(static button => button.Enabled).Append(_changeServerButton);
        foreach (var (button, place) in shown.Zip(places))
            button.Background!.SetAnchorAdvanced(place);

        if (Constants.IsAlternativeDesign)
            ChangeInterfaceDesign();
    }

    private static void ShowOnlyIcon(UIButtonAdv button)
    {
        button.Label!.SceneObject.SetActive(false);
        button.SceneObject.Find("Icon")!.GetComponent<Sprite>()!.SetAnchor(button.Transform, 9, -9, 8, -6);
    }

    /// <summary>Brown texts on light buttons. Money keeps its colour.</summary>
    private void ChangeInterfaceDesign()
    {
        foreach (var label in RootSceneObject.GetComponentsInChildren<Label>(true))
        {
            if (label.SceneObject.Name == "Label" && label.Transform.Parent?.SceneObject.Name is not ("MoreCoins" or "MoreGems"))
                label.Color = Constants.BrownLabel;
        }
        // Brown can't be read on the usual slate.
        var buttons = _safeArea.SceneObject.GetComponentsInChildren<Button>(true);
        AlternativeDesign.UpdateButtonColors(buttons.Where(static button => button.SceneObject.Name != "MoreButton"));
    }
}
