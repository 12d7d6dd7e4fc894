/*
 * Pairs a key with its value, as an entry in the list that OneOfAsset searches.
 */
namespace Voxmoor.Config;

public sealed record ObjectByKey<TKey, TValue>(TKey Key, TValue Value);
