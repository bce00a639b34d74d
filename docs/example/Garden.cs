namespace Example;

/// <summary>Builds a pond with a frog and lets it live for as long as the frog stays.</summary>
public static class Garden
{
    public static void Play(TextWriter story)
    {
        var pond = new SceneObject("pond").Transform;
        var frog = new SceneObject("frog", pond).Add<Frog>();
        frog.Story = story;
        foreach (var (name, x) in new[] { ("small leaf", 1), ("big leaf", 3), ("shore", 4) })
        {
            var leaf = new SceneObject(name, pond).Transform;
            leaf.Position = new(x, 0, 0);
            frog.Leaves.Add(leaf);
        }

        // What the desktop does sixty times a second, as fast as the machine allows.
        while (frog != null) Game.Step();
        story.WriteLine($"The end, with {pond.ChildCount} things left in the pond");
    }
}
