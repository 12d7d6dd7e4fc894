namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>A value that can be set apart for single builds.</summary>
public interface ISetting
{
    void ApplyOverride();
}
