/*
 * Keeps the three texts of a form together with the errors found in them. Initialize overwrites
 * all four values at once, so nothing of an earlier use remains, and a null text stays null. The
 * properties can also be set singly; changing a text leaves Errors as it was.
 */
using Voxmoor.Controller.MultipleInputWindow;

namespace Voxmoor.Model.View.Windows;

public interface IMultipleInputWindowViewModel
{
    MultipleInputWindowControllerErrors Errors { get; set; }
    string? FirstInputText { get; set; }
    string? SecondInputText { get; set; }
    string? ThirdInputText { get; set; }

    void Initialize(string? inputText, string? secondInputText, string? thirdInputText, MultipleInputWindowControllerErrors errors);
}

/// <summary>What was typed into a form, and what was wrong with it.</summary>
public sealed class MultipleInputWindowViewModel : IMultipleInputWindowViewModel
{
    public MultipleInputWindowControllerErrors Errors { get; set; }
    public string? FirstInputText { get; set; }
    public string? SecondInputText { get; set; }
    public string? ThirdInputText { get; set; }

    public void Initialize(string? inputText, string? secondInputText, string? thirdInputText, MultipleInputWindowControllerErrors errors) =>
        (FirstInputText, SecondInputText, ThirdInputText, Errors) = (inputText, secondInputText, thirdInputText, errors);
}
