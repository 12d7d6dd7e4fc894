/*
 * Holds what the health bar shows of the current boss. Initialize takes a mob and listens to its
 * HealthChanged event; each change runs Update, which works out the values anew and publishes
 * BossHealthBarUpdatedSignal. Clear ends the listening, and must run before the model accepts a
 * boss with another Id.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Zorv.Model;

namespace Voxmoor.Module.BossHealthBar.Model;

public interface IBossHealthBar
{
    /// <summary>0 to 1.</summary>
    float HealthBarValue { get; }
    string Name { get; }
    string IconPath { get; }
    Color32 Color { get; }

    void Initialize(IMobEntity mob);

    void Update();

    void Clear();
}

/// <summary>The boss of the map; there is one at a time.</summary>
public sealed class BossHealthBar : BaseModel, IBossHealthBar
{
    private readonly Color32 _lotHealthColor = new(111, 199, 8);
    private readonly Color32 _halfHealthColor = new(255, 126, 0);
    private readonly Color32 _lowHealthColor = new(223, 37, 19);
    private IMobEntity? _boss;

    public float HealthBarValue { get; private set; }
    public string Name { get; private set; } = "";
    public string IconPath { get; private set; } = "";
    public Color32 Color { get; private set; }

    public void Initialize(IMobEntity mob)
    {
        // A second boss is reported and ignored, and the bar stays with the first. The same object
        // again skips both branches, so Update is not attached twice.
        if (_boss is { } held && held.Id != mob.Id)
        {
            Log.Error($"There should not be more than 1 boss on the map at the same time. Current boss id: {held.Id} new boss id: {mob.Id}");
        }
        else if (_boss != mob)
        {
            // Also when the same boss comes back into sight as a new object.
            Clear();
            _boss = mob;
            mob.HealthChanged += Update;
        }

        Update();
    }

    public void Update()
    {
        if (_boss is not { } boss)
            return;
        HealthBarValue = (float)boss.Health / boss.MaxHealth;
        Name = boss.Name;
        IconPath = $"HUD/BossHealthBar/{boss.Type}Icon";
        // Exactly half counts as the middle colour and exactly a quarter as the low one: 50 of 100
        // gives _halfHealthColor, 25 of 100 _lowHealthColor.
        Color = HealthBarValue > 0.5f ? _lotHealthColor : HealthBarValue > 0.25f ? _halfHealthColor : _lowHealthColor;
        // Published last, so listeners read finished values. Health below 1 means killed.
        Publish(new BossHealthBarUpdatedSignal(boss.Health < 1));
    }

    public void Clear()
    {
        if (_boss is not { } boss)
            return;
        // Detaches from the mob, which would otherwise go on calling this model. The displayed
        // values stay as they were.
        boss.HealthChanged -= Update;
        _boss = null;
    }
}
