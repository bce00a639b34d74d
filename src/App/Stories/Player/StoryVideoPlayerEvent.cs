namespace Lumetto.CodingTools;

/// <summary>What happens in a story, told to all listeners. It ends with the story's scene.</summary>
/// <remarks>
/// The four masks are different: with a listener, they take the place of the usual transition. A listener that takes a closing one
/// has to call what it is given as soon as the screen is covered.
/// </remarks>
public class StoryVideoPlayerEvent : BehaviourSingleton<StoryVideoPlayerEvent>
{
    public Action? PlayEvent { get; set; }
    public Action? PauseEvent { get; set; }

    /// <summary>Gets the clip's index.</summary>
    public Action<int>? VideoStartPlayEvent { get; set; }

    /// <summary>Gets the seconds into the clip, ten times a second.</summary>
    public Action<double>? VideoPlayProgressEvent { get; set; }

    /// <summary>Also raised at each pass of an idle clip.</summary>
    public Action<int>? LoopPointReachedEvent { get; set; }

    // A game within the story, by its name.
    public Action<string>? EnterBigInteractiveEvent { get; set; }
    public Action<int>? EnterSmallInteractiveEvent { get; set; }
    public Action<string>? BigInteractiveBackEvent { get; set; }
    public Action<string>? BigInteractiveCompleteEvent { get; set; }
    public Action<string>? BigInteractiveExitEvent { get; set; }

    public Action<Action>? EnterMaskShrinkEvent { get; set; }
    public Action<ContentHandle<SceneInstance>>? EnterMaskExpandEvent { get; set; }
    public Action<Action>? ExitMaskShrinkEvent { get; set; }
    public Action? ExitMaskExpandEvent { get; set; }
}
