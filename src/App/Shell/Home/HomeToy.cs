namespace Zorbly.Home;

/// <summary>Something in the landscape that answers each touch: it swells, swings or turns, and comes back.</summary>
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

    Vector3 size;
    Quaternion stand;

    /// <summary>How much of its motion it has done: 0 at rest, 1 at the end.</summary>
    float moved;
    Routine? answer;

    public void OnPointerDown(PointerEvent pointer)
    {
        Audio.Play(Sound, 0.7f);
        Move();
    }

    /// <summary>The same without a sound, to be noticed.</summary>
    public void Move()
    {
        answer?.Stop();
        var part = Part ?? Transform;
        if (moved == 0)
        {
            size = part.LocalScale;
            stand = part.LocalRotation;
        }
        answer = StartRoutine(Answer(part));
    }

    IEnumerator Answer(Transform part)
    {
        const float back = 0.45f; // from where a quick finger's next touch can be seen
        if (moved > back) yield return Go(part, back, 0.08f, Ease.OutSine);
        yield return Go(part, 1, 0.35f, Ease.OutBack);
        yield return Wait.Seconds(Rest);
        yield return Go(part, 0, 0.5f, Ease.OutBack);
    }

    IEnumerator Go(Transform part, float to, float seconds, Ease ease)
    {
        float from = moved;
        for (float time = 0; time < seconds;)
        {
            yield return null;
            time += Time.Delta;
            moved = time < seconds ? from + (to - from) * ease.At(time / seconds) : to;
            part.LocalScale = size * (1 + Swell * moved);
            part.LocalRotation = stand * Quaternion.FromEuler(Turn * moved);
        }
    }
}
