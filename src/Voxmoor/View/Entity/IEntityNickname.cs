namespace Voxmoor.View.Entity;

/// <summary>A body with its name above it.</summary>
public interface IEntityNickname
{
    bool NickCanBeShown { get; }

    /// <summary>The name shines through walls.</summary>
    bool IsNicknameOverlay { get; }

    bool IsVisible { get; }
    string Name { get; }

    /// <summary>Where the name hangs.</summary>
    Vector3 WorldPosition { get; }

    Color GetNameColor(long ticksNow);
}
