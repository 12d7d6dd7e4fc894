namespace Voxmoor.Controller;

/// <summary>What the player and the log hear of a refusal.</summary>
/// <param name="PopupMessage">Asked when the refusal comes, so that the text is in the language of that moment; none for no popup.</param>
/// <param name="ShouldEnqueuePopup">The popup waits its turn instead of replacing the one on the screen.</param>
/// <param name="LogError">Whether the refusal is an error of the program.</param>
public sealed record ActionErrorHandler(Func<string>? PopupMessage, bool ShouldEnqueuePopup, bool LogError);
