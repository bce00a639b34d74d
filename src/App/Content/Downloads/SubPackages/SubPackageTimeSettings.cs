/*
 * Apart from Now, the numbers themselves are stored as timestamps.
 */
namespace Lumetto.Product;

public enum SubPackageTimeSettings
{
    Now = -1000,
    NotDeletable = -1,
    NeverPlayed = 0,
}
