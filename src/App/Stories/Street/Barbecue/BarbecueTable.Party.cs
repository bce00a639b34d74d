using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Barbecue;

namespace Zorbly.Street;

// The child feeds its friends, has a bite itself, and all dance.
public sealed partial class BarbecueTable
{
    const float grasp = 250;   // screen units around a finger in which it takes food or finds a friend
    const float party = 17;    // seconds

    /// <summary>Comes down from the sky to the dance.</summary>
    public SceneObject Star = null!;

    /// <summary>Food goes to whom the child brings it, and to whoever asks for it when it is only tapped.</summary>
    /// <param name="food">What is left stays in it.</param>
    IEnumerator Feed(List<Transform> food)
    {
        Ask("bbq_feed");
        List<BarbecueGuest> hungry = [.. Guests];
        Transform? held = null;
        while (hungry.Count > 0)
        {
            hungry[0].Wish();
            Wanted = (food[0].Position, hungry[0].MouthPlace);
            if (finger.WentDown)
            {
                held = food.Where(piece => IsNear(piece.Position)).MinBy(piece => Away(piece.Position));
                if (held != null) Audio.Play(Taken, 0.7f);
                else if (hungry.Find(guest => IsNear(guest.MouthPlace)) is { } touched) Give(food[0], touched);
            }
            else if (held != null && finger.IsDown) Lead(held, finger.Position);
            else if (held != null)
            {
                Give(held, hungry.Where(guest => IsNear(guest.MouthPlace)).MinBy(guest => Away(guest.MouthPlace)) ?? hungry[0]);
                held = null;
            }
            yield return null;

            float Away(Vector3 place) => Vector2.Distance(finger.Position, Camera.WorldToScreen(place).AsVector2());
            bool IsNear(Vector3 place) => Away(place) < grasp;
        }
        Wanted = null;
        while (Guests.Exists(static guest => guest.IsEating)) yield return null;

        void Give(Transform piece, BarbecueGuest guest)
        {
            Fed++;
            food.Remove(piece);
            hungry.Remove(guest);
            StartRoutine(guest.Eat(piece));
        }
    }

    /// <summary>It stays as far from the eye as it was.</summary>
    void Lead(Transform food, Vector2 place)
    {
        var (origin, direction) = Camera.ScreenRay(place);
        var forward = Camera.Transform.Forward;
        var goal = origin + direction * (Vector3.Dot(food.Position - origin, forward) / Vector3.Dot(direction, forward));
        food.Position = Vector3.Lerp(food.Position, goal, MathF.Min(1, Time.Delta * 14));
    }

    /// <summary>The last piece comes before the child's own mouth, and each touch bites something off.</summary>
    IEnumerator TakeABite(Transform food)
    {
        const int bites = 4;
        const float near = 3.4f;      // from the eye
        const float larger = 1.25f;   // than on the plate
        Ask("bbq_you");
        var eye = Camera.Transform;
        var place = eye.Position + eye.Forward * near - eye.Up * 0.15f;
        var across = Quaternion.FromEuler(0, 90, 12);
        food.RotateTo(across, 0.6f);
        food.ScaleTo(food.LocalScale * larger, 0.6f);
        yield return food.JumpTo(place - BarbecueGuest.MiddleOf(food, across, larger), 0.6f, 0.6f);
        for (int left = bites; left > 0; left--)
        {
            Wanted = (place, place);
            while (!finger.WentDown) yield return null;
            Audio.Play(Guests[0].Bite);
            Crumbs.Transform.Position = place;
            Crumbs.Play();
            var size = food.LocalScale * (left == 1 ? 0.01f : 0.74f);
            food.MoveTo(place - BarbecueGuest.MiddleOf(food, across, left == 1 ? 0.01f : 0.74f), 0.15f);
            yield return food.ScaleTo(size, 0.15f);
        }
        Wanted = null;
        food.Object.Active = false;
        Audio.Play(Guests[0].Swallowed, 0.7f);
        Say("bbq_yum");
        yield return Wait.Seconds(2.2f);
    }

    /// <summary>Wherever the child touches, it sparkles. The fireworks come faster and faster, and the star from the sky dances, too.</summary>
    IEnumerator Dance()
    {
        const float slow = 1.4f;     // seconds between the first fireworks
        const float fast = 0.3f;     // seconds between the last ones
        const float lookUp = 6;      // seconds until the camera rises: the panel lies on the cloth before
        const float starComes = 7;   // seconds until the star is there
        prompt = "";
        Say("bbq_party");
        Camera.Transform.MoveTo(NearDance, 1.5f).Ease(Ease.InOutSine).After(lookUp);
        Audio.Play(Win, 0.6f);
        var music = SceneSoundManager.Instance;
        music.BackToLastBGM();
        music.Get<AudioSource>()!.Pitch = 1.12f;
        Confetti.Play();
        for (int i = 0; i < Guests.Count; i++) Guests[i].Dance(i * 0.35f);
        float end = Time.Now + party, next = Time.Now + slow;
        while (Time.Now < end)
        {
            if (finger.WentDown) Sparkle(finger.Position, Pop);
            if (Time.Now > next)
            {
                next += float.Lerp(fast, slow, (end - Time.Now) / party);
                Sparkle(new(Chance.Range(0.15f, 0.85f) * Screen.Width, Chance.Range(0.7f, 0.9f) * Screen.Height), Firework);
            }
            if (!Star.Active && Time.Now > end - party + starComes)
            {
                Star.Active = true;
                var place = Star.Transform.LocalPosition;
                Star.Transform.LocalPosition = place + new Vector3(3, 4, 0);
                Star.Transform.LocalMoveTo(place, 1.2f).Ease(Ease.OutBack);
                Star.Get<Animator>()!.CrossFade("happy", 0.2f);
                Audio.Play(Lit);
            }
            yield return null;
        }

        void Sparkle(Vector2 where, AudioClip? sound)
        {
            const float far = 6;
            var (origin, direction) = Camera.ScreenRay(where);
            Sparks.Transform.Position = origin + direction * far;
            Sparks.Emit(16);
            Audio.Play(sound, 0.5f);
        }
    }
}
