/*
 * Plays the barbecue by turning the move that the table wants next into a drag on the screen, and
 * ends when the main street is there.
 */
using Zorbly.Street;

namespace App.Tests.Stories;

/// <summary>Puts everything where the barbecue asks for it.</summary>
sealed class BarbecueGuide : IGuide
{
    static BarbecueTable? Table => SceneObject.First<BarbecueTable>();

    /// <summary>
    /// Finished steps weigh ten, so progress within a step adds to them: 2 steps, 3 slices and a
    /// PosNum of 1 give 24. Without a table it is 0.
    /// </summary>
    public int Successes => Table is { } table ? table.Done * 10 + table.Slices.Count(static slice => slice.isTrigger) + table.Manager.PosNum : 0;
    public int News => Successes;
    public bool IsOver => Scenes.Active.Name == "主街道";

    public Gesture? Next() => Table?.Wanted is { } way ? new(OnScreen(way.From), OnScreen(way.To), 0.7f) : null;

    static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place) is var seen ? new(seen.X, seen.Y) : default;
}
