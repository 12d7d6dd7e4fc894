namespace Voxmoor.Service.Rewards;

/// <summary>Works by signals alone.</summary>
public interface IRewardService;
