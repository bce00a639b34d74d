/*
 * Runs two scenes as coroutines: slicing vegetables into a bowl, and filling glasses that the
 * guests then drink. Cut and Pour follow the finger frame by frame, keep Wanted on the spot to
 * touch, and set it to null when the touching is over. Each cut starts HopIntoBowl beside the
 * loop; Pour hands its full glasses to Drink, and both set the juice through Fill. Slices are
 * matched with Vegetables by index, and Glasses with Guests, so the second list must be at least
 * as long.
 */
using Lumetto.Zorbly.Mellowby.Barbecue;

namespace Zorbly.Street;

// What is cut before the barbecue, and poured after it.
public sealed partial class BarbecueTable
{
    /// <summary>Each touch cuts a slice off, and that hops into the bowl.</summary>
    IEnumerator Cut()
    {
        const float rest = 0.28f; // seconds that a cut takes
        Skewer.Active = false;
        foreach (var slice in Slices) slice.Object.Active = false;
        Camera.Transform.MoveTo(NearBoard, 1).Ease(Ease.InOutSine);
        Ask("bbq_cut");
        Knife.Active = true;
        foreach (var vegetable in Vegetables.Distinct())
        {
            vegetable.Active = true;
            var body = vegetable.Transform;
            // Measured once, before the growing starts and before cuts shorten the body; the
            // cutting places below are reckoned from this length.
            float length = vegetable.GetAllInChildren<Renderer>(includeInactive: true)[0].Bounds.Size.X;
            body.ScaleFrom(0, 0.3f).Ease(Ease.OutBack);
            CucumberController[] slices = [.. Slices.Where((_, i) => Vegetables[i] == vegetable)];
            for (int left = slices.Length; left > 0; left--)
            {
                // The middle of the outermost slice still left, counted from the body's position,
                // which has to be its low X end. With length 2 and four slices the offsets are
                // 1.75, 1.25, 0.75 and 0.25.
                var end = body.Position + new Vector3(length * (left - 0.5f) / slices.Length, 0.3f, 0);
                var above = end + new Vector3(0, 0.75f, 0);
                Knife.Transform.MoveTo(above, 0.15f);
                Wanted = (end, end);
                while (!finger.WentDown) yield return null;
                Tweens.Of(Knife.Transform).Kill();
                Knife.Transform.Position = above;
                Knife.Transform.MoveTo(end - new Vector3(0, 0.2f, 0), rest / 3).Yoyo(2);
                Audio.Play(Chopped, 0.8f);
                // A touch can come while the vegetable is still growing. Its scale is read below,
                // so the growing must be finished first, or the rest would be sized from a
                // half-grown body.
                Tweens.Of(body).Complete();
                StartRoutine(HopIntoBowl(slices[left - 1], end));
                // Of four slices, the factors 3/4, 2/3 and 1/2 leave 0.75, 0.5 and 0.25 of the
                // length. The last cut hides the body instead of scaling it to zero.
                var size = body.LocalScale;
                if (left == 1) vegetable.Active = false;
                else body.LocalScale = size with { X = size.X * (left - 1) / left };
                yield return Wait.Seconds(rest);
            }
        }
        Wanted = null;
        Knife.Active = false;
        yield return Wait.Seconds(0.4f);
        Camera.Transform.MoveTo(overview, 0.8f).Ease(Ease.InOutSine);
        Skewer.Active = true;
    }

    /// <summary>It starts to live here, but belongs into the bowl.</summary>
    IEnumerator HopIntoBowl(CucumberController slice, Vector3 from)
    {
        // Read before the slice is moved to the cut, or the place to land on would be lost.
        var home = slice.Transform.Position;
        slice.Transform.Position = from;
        slice.Object.Active = true;
        yield return null;
        slice.StartPos = home;
        slice.Transform.JumpTo(home, 0.9f, 0.45f);
    }

    /// <summary>A finger that stays down pours; each tap pours a little.</summary>
    IEnumerator Pour()
    {
        const float seconds = 1.3f;   // that fill a glass
        const float drop = 0.2f;      // part of a glass that a tap pours
        const float gulp = 0.35f;     // seconds between two sounds
        Ask("bbq_drink");
        Jug.Active = true;
        foreach (var glass in Glasses)
        {
            glass.Object.Active = true;
            Fill(glass, 0);
            glass.ScaleFrom(0, 0.3f).Ease(Ease.OutBack);
        }
        var pour = Jug.Transform;
        for (int i = 0; i < Glasses.Count; i++)
        {
            var glass = Glasses[i];
            var mouth = glass.Position + new Vector3(0.75f, 1.35f, 0);
            pour.MoveTo(mouth, 0.35f).Ease(Ease.InOutSine);
            float full = 0, tilt = 0, untilSound = 0;
            while (full < 1)
            {
                Wanted = (glass.Position + new Vector3(0, 0.4f, 0), glass.Position + new Vector3(0, 0.4f, 0));
                bool pours = finger.IsDown;
                if (pours)
                {
                    // A press adds its 0.2 at once, so one long press fills a glass in about 1.04
                    // seconds instead of 1.3, and five quick taps are enough.
                    full += Time.Delta / seconds + (finger.WentDown ? drop : 0);
                    finger.Idle.Restart(); // a finger that holds still is at play here
                }
                tilt = float.Lerp(tilt, pours ? 62 : 0, MathF.Min(1, Time.Delta * 10));
                pour.LocalEuler = new(0, 0, tilt);
                Fill(glass, MathF.Min(1, full));
                if (pours && (untilSound -= Time.Delta) < 0)
                {
                    untilSound = gulp;
                    Audio.Play(Poured, 0.5f);
                }
                yield return null;
            }
            Fed++;
            Audio.Play(Taken);
            Guests[i].Enjoy();
            pour.LocalRotateTo(Vector3.Zero, 0.2f);
        }
        Wanted = null;
        Jug.Active = false;
        Say("bbq_juice");
        // All drinks take equally long, so waiting for the first glass covers the others, which
        // run beside it. There has to be at least one glass.
        for (int i = 1; i < Glasses.Count; i++) StartRoutine(Drink(Glasses[i], Guests[i]));
        yield return Drink(Glasses[0], Guests[0]);
        yield return Wait.Seconds(0.6f);
    }

    /// <summary>The glass goes to the mouth, and is empty.</summary>
    IEnumerator Drink(Transform glass, BarbecueGuest guest)
    {
        const float seconds = 1.2f;
        yield return glass.JumpTo(guest.MouthPlace - new Vector3(0, 0.55f, 0.2f), 0.6f, 0.6f);
        for (float left = seconds; left > 0; left -= Time.Delta)
        {
            Fill(glass, left / seconds);
            yield return null;
        }
        Audio.Play(guest.Swallowed, 0.5f);
        guest.Enjoy();
        yield return glass.ScaleTo(0, 0.25f);
        glass.Object.Active = false;
    }

    /// <summary>The juice is a glass's last part, and grows from its bottom.</summary>
    static void Fill(Transform glass, float share) => glass[glass.ChildCount - 1].LocalScale = new(1, MathF.Max(0.01f, share), 1);
}
