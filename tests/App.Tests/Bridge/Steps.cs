using Lumetto.Yiro;

namespace App.Tests.Bridge;

/// <summary>Steps that every start-up within these tests finds and runs.</summary>
static class Steps
{
    public static readonly List<string> Run = [];

    /// <summary>Whether the routine that takes frames may end.</summary>
    public static bool MayEnd = true;

    public class Plain : IAppInitializer
    {
        public void Initialize() => Run.Add("plain");
    }

    /// <summary>Its base's order isn't its own.</summary>
    public class Heir : Early;

    [YiroExecutionOrder(-995)]
    public class Early : IAppInitializer
    {
        public void Initialize() => Run.Add(GetType().Name + (SceneObject.Find("{ThreadHelper}") is null ? " before" : " after"));
    }

    [YiroExecutionOrder(-2000)]
    public class Broken : IAppInitializer
    {
        public void Initialize()
        {
            Run.Add("broken");
            throw new InvalidOperationException("A step fails.");
        }
    }

    public class Slow : IAppAsyncInitializer
    {
        public bool Done => MayEnd;
        public void Initialize() => Run.Add("slow");
    }
}
