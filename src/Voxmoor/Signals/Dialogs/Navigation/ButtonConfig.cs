using Voxmoor.Model.Core.Sales;

namespace Voxmoor.Signals.Dialogs.Navigation;

/// <summary>One button of a dialog. Only a button that shows a price can be switched off.</summary>
public sealed record ButtonConfig(
    string Label, Action? OnClick, Money? Money = null, bool IsButtonEnabled = false, bool IsEscapeButton = false);
