namespace Zorbly.Home;

/// <summary>Something in the landscape that answers a touch: it swells, swings or turns, and comes back.</summary>
public sealed class HomeToy : Component, IPointerDown
{
    /// <summary>What is moved; itself unless set.</summary>
    public Transform? Part;

    /// <summary>How far it turns, in degrees.</summary>
    public Vector3 Turn;

    /// <summary>How much it grows, as a share of its size.</summary>
    public float Swell = 0.08f;

    /// <summary>How long it stays so, in seconds.</summary>
    public float Rest;
    public AudioClip? Sound;

    bool isMoving;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isMoving) return;
        Audio.Play(Sound, 0.7f);
        Move();
    }

    /// <summary>The same without a touch and a sound, to be noticed.</summary>
    public void Move()
    {
        if (!isMoving) StartRoutine(Answer());
    }

    IEnumerator Answer()
    {
        isMoving = true;
        var part = Part ?? Transform;
        var size = part.LocalScale;
        part.SpinBy(Turn, 0.35f).Ease(Ease.OutBack);
        yield return part.ScaleTo(size * (1 + Swell), 0.35f).Ease(Ease.OutBack);
        yield return Wait.Seconds(Rest);
        part.SpinBy(-Turn, 0.5f).Ease(Ease.OutBack);
        yield return part.ScaleTo(size, 0.5f).Ease(Ease.OutElastic);
        isMoving = false;
    }
}
