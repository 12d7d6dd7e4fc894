/*
 * Groups loggers for level rules, which compare a member's name as text, not its number.
 */
namespace Zorv.Logger;

public enum ZorvLogGroup
{
    Default = 0,
    Shop = 1,
    GUI = 2,
    Signal = 3,
}
