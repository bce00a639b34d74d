/*
 * Checks that a nested number list and a list of transforms survive both copying an object and
 * writing and reading it as a scene.
 */
namespace App.Tests.Core;

public class SceneListTests
{
    public class Route : Component
    {
        public IntArray2D Numbers = [];
        public TransformArray Stops = [];
    }

    [GameFact]
    public void ListsOfListsAreSavedAndCopied()
    {
        var route = new SceneObject("route").Add<Route>();
        route.Numbers.Add([1, 2]);
        route.Numbers.Add([3]);
        route.Stops.Add(route.Transform);

        var copy = route.Object.Copy().Get<Route>()!;
        var read = SceneReader.Read(SceneWriter.Write(route.Object))[0].Get<Route>()!;
        // A 9 showing up in the others would mean that they share the inner list.
        route.Numbers[0][0] = 9;
        foreach (var other in new[] { copy, read })
        {
            Assert.Equal(["1,2", "3"], other.Numbers.Select(static row => string.Join(',', row)));
            // The reference points at the new object's own transform, not at the source's.
            Assert.Same(other.Transform, other.Stops[0]);
        }
    }
}
