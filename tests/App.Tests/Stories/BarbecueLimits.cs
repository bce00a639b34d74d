using Lumetto.Zorbly.Mellowby;
using Zorbly.Street;

namespace App.Tests.Stories;

/// <summary>What has to hold in every frame of a barbecue, whoever plays.</summary>
sealed class BarbecueLimits
{
    readonly HandLimit hand = new();
    readonly Dictionary<Component, Vector3> homes = [], places = [];

    public void Check()
    {
        if (SceneObject.First<BarbecueTable>() is not { Camera: not null } table) return;
        hand.Check(table.Hand);
        Assert.DoesNotContain(table.Guests, static guest => guest.IsEating && guest.Thought.Active); // of what it wishes for
        foreach (var cob in table.Cobs) Assert.False(cob.IsOnPlate && cob.Get<Renderer>()!.Material.GetFloat("_Degree") < 0.9f, "the corn is still raw");
        foreach (var slice in table.Slices)
            if (!slice.isTrigger) CheckFood(slice, slice.StartPos);
        foreach (var food in table.Cobs.Concat(table.Breads).Concat(table.Marshmallows))
            if (!food.IsOnSkewer) CheckFood(food, homes.GetValueOrDefault(food, food.Transform.Position));
        if (StoryUIControl.Instance is not { IsProgressing: true, GameBackObject.Transform: RectTransform panel }) return;
        var middle = Fingers.PlaceOf(panel) - new Vector2(panel.SizeDelta.X / 2, 0); // it is held by its right side
        foreach (var guest in table.Guests)
        {
            var head = table.Camera.WorldToScreen(guest.MouthPlace);
            var away = Vector2.Abs(new Vector2(head.X, head.Y) - middle);
            Assert.True(away.X > panel.SizeDelta.X / 2 || away.Y > panel.SizeDelta.Y / 2, $"the panel covers the {guest.Name}");
        }
    }

    /// <summary>Without a finger on it, it lies in its place or is on the way there.</summary>
    void CheckFood(Component food, Vector3 home)
    {
        if (!food.Object.ActiveInScene) return;
        homes[food] = home;
        var place = food.Transform.Position;
        bool moves = !places.TryGetValue(food, out var before) || before != place;
        places[food] = place;
        Assert.True(moves || Input.Touches.Count > 0 || Vector3.Distance(home, place) < 0.01f, $"{food.Name} hangs in the air");
    }
}
