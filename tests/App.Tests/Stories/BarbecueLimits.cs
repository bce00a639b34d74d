using Lumetto.Zorbly.Mellowby;
using Zorbly.Street;

namespace App.Tests.Stories;

/// <summary>What has to hold in every frame of a barbecue, whoever plays.</summary>
sealed class BarbecueLimits
{
    const float settled = 1.2f;   // seconds in which food that was let go is back

    readonly HandLimit hand = new();
    readonly Dictionary<GrillFood, Vector3> places = [];
    float untouched;

    public void Check()
    {
        if (SceneObject.First<BarbecueTable>() is not { Camera: not null } table) return;
        hand.Check(table.Hand);
        untouched = Input.Touches.Count == 0 ? untouched + Time.Delta : 0;
        foreach (var slice in table.Slices)
            Assert.True(untouched < settled || slice.isTrigger || !slice.Object.ActiveInScene || Vector3.Distance(slice.StartPos, slice.Transform.Position) < 0.01f, "food hangs in the air");
        foreach (var food in table.Cobs.Concat(table.Breads).Concat(table.Marshmallows))
        {
            if (!food.Object.ActiveInScene || food.IsOnSkewer) continue;
            places.TryAdd(food, food.Transform.Position);
            Assert.True(untouched < settled || Vector3.Distance(places[food], food.Transform.Position) < 0.01f, $"{food.Name} hangs in the air");
        }
        if (StoryUIControl.Instance is not { IsProgressing: true, GameBackObject.Transform: RectTransform panel }) return;
        var middle = Fingers.PlaceOf(panel) - new Vector2(panel.SizeDelta.X / 2, 0); // it is held by its right side
        foreach (var guest in table.Guests)
        {
            var head = table.Camera.WorldToScreen(guest.MouthPlace);
            var away = Vector2.Abs(new Vector2(head.X, head.Y) - middle);
            Assert.True(away.X > panel.SizeDelta.X / 2 || away.Y > panel.SizeDelta.Y / 2, $"the panel covers the {guest.Name}");
        }
    }
}
