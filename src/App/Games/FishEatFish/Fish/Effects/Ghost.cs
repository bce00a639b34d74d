namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What is left of an eaten fish: it rises and sways away.</summary>
public sealed class Ghost : Component
{
    /// <summary>Canvas units a second.</summary>
    public float flyVerticalSpeed = 90;

    /// <summary>How far it sways to each side, in canvas units a second.</summary>
    public float flyHoriozntalSpeed = 120;

    /// <summary>How fast it sways, in radians a second.</summary>
    public float flyOnceDuration = 4;

    /// <summary>Seconds until it is gone.</summary>
    public float flyDuration = 1.6f;

    float timer;

    public void Show(Vector3 playerWorldPosition)
    {
        Transform.LocalPosition = FishTools.WorldToUIPoint(UIController.Instance!.canvas, playerWorldPosition, 0);
        timer = 0;
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        if (timer > flyDuration)
        {
            Hide();
            return;
        }
        Transform.LocalPosition += new Vector3(flyHoriozntalSpeed * MathF.Cos(timer * flyOnceDuration), flyVerticalSpeed, 0) * Time.Delta;
        timer += Time.Delta;
    }
}
