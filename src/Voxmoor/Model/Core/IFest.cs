using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>The seasonal event: while it runs, its blocks in the world are worth coupons.</summary>
public interface IFest
{
    bool IsFestAvailable { get; }
    string? Message { get; }
    string? Name { get; }

    /// <summary>What is left of it.</summary>
    string TimerText { get; }

    pFestType Type { get; }

    /// <summary>Its picture, which also stands for coupons.</summary>
    string GetSpriteName();

    void Update(pFest? fest);

    void ProcessFestBlockDestroyed();

    /// <summary>The player has seen what it brings.</summary>
    void ResetUnread();
}
