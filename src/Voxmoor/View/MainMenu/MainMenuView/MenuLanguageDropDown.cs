using Testables;
using Voxmoor.View.Shared.DropDown;

namespace Voxmoor.View.MainMenu.MainMenuView;

/// <summary>Its items lie close together, so that all languages fit above the button on the lowest screen.</summary>
public sealed class MenuLanguageDropDown(TestableSceneObject obj) : LegacyColorDropDown<string>(obj)
{
    protected override int TopBottomIndents => 14;

    protected override int IndentsBetweenItemsInPixels => 2;
}
