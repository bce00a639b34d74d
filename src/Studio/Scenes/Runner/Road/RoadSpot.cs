namespace Studio;

/// <summary>A place along the road and beside it.</summary>
readonly record struct RoadSpot(float At, float Side, float Height = 0, float Turn = 0);
