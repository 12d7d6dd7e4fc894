/*
 * Opens an empty sign for the position in the signal, breaks lines while the player types, and
 * sends the text when the view leaves the stack. A text with a bad word is replaced by an empty
 * one, and a popup tells the player.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Data;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.Module.Map.Sign;

public sealed class SignViewController(IBlockInteractionController blockInteractionController) : ViewController<SignView>
{
    /// <summary>With the break, which the last line doesn't have.</summary>
    private const int LineLength = 16;
    private const int CharacterLimit = Limits.MaxSignLength - 1;
    /// <summary>
    /// For a limit of 63 this would be 63 / 16 = 3 breaks: three lines of 16 with their break and a
    /// last one of 15.
    /// </summary>
    private const int Breaks = CharacterLimit / LineLength;

    private Vector3i _position;
    /// <summary>
    /// Length at the previous change, by which BreakLine tells typing from deleting.
    /// </summary>
    private int _length;

    protected override void OnLeftStack()
    {
        var text = View.ProcessedText;
        if (BadWordFilter.ContainsBadWord(text))
        {
            Publish(new ShowPopupSignal(LangResources.Errors.BadWord));
            text = "";
        }

        // Even when blank: the server hasn't heard of the sign yet.
        blockInteractionController.PutBlockText(text, _position);
    }

    protected override void Init(SignView view)
    {
        base.Init(view);
        view.Input.CharacterLimit = CharacterLimit;
        view.Input.ChangeHandlers.Clear();
        view.Input.ChangeHandlers.Add(BreakLine);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowSignViewSignal>(signal =>
        {
            _position = signal.Position;
            View.Input.Value = "";
            ShowView();
        });
    }

    private void BreakLine()
    {
        var (text, before) = (View.Input.Value, _length);
        _length = text.Length;
        // Without a break LastIndexOf gives -1, so the first end is 15 and the break goes in after
        // 15 characters. It then sits at index 15, which makes the next end 31.
        var end = text.LastIndexOf('\n') + LineLength;
        // While deleting, no break is added, or it could never be deleted.
        if (text.Length <= before || text.Length < end || text.AsSpan().Count('\n') >= Breaks)
            return;
        // Read before the text changes; a cursor in the middle isn't sent to the end.
        var isAtEnd = View.Input.CursorPosition == text.Length;
        View.Input.Value = text.Insert(end, "\n");
        if (isAtEnd)
            View.Input.CursorPosition = View.Input.Value.Length;
    }
}
