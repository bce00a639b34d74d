namespace Zorbly.Home;

/// <summary>
/// The lawn at home as a stage: for each game that isn't there yet, the finch and its friends play a little show.
/// </summary>
public sealed class HomeStage : Component
{
    public HomeFinch? Finch;
    public CanvasGroup? Choices;

    /// <summary>One for each game, in their order.</summary>
    public HomeShow[] Shows = [];
    public ParticleSystem? Confetti;
    public AudioClip? Cheer;

    public bool IsPlaying { get; private set; }

    protected override void OnStarted() => Object.Add<BedtimeCall>().IsBusy = () => IsPlaying;

    /// <param name="game">Whose show.</param>
    /// <param name="ended">Called when the choices are back.</param>
    public void StandInFor(HomeGame game, Action? ended = null)
    {
        if (IsPlaying) ended?.Invoke(); // two hands pressed two buttons
        else StartRoutine(Play(Shows[(int)game], ended));
    }

    IEnumerator Play(HomeShow show, Action? ended)
    {
        IsPlaying = Finch!.IsOnStage = true;
        var choices = (RectTransform)Choices!.Transform;
        Choices.IsInteractable = false;
        yield return Wait.Seconds(0.25f); // for the pressed one to spring back
        yield return choices.AnchorYTo(-560, 0.45f).Ease(Ease.InBack);

        yield return show.Play(Finch);
        Confetti?.Play();
        Audio.Play(Cheer);
        yield return Finch.BeHappy();

        yield return choices.AnchorYTo(0, 0.5f).Ease(Ease.OutBack);
        Choices.IsInteractable = true;
        IsPlaying = Finch.IsOnStage = false;
        ended?.Invoke();
    }
}
