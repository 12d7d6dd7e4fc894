using GameEngine.Text;

namespace Voxmoor.Service.Localization;

public partial interface ILocalizationService
{
    /// <summary>The font that labels must use in the current language.</summary>
    Font LabelFont { get; }
}
