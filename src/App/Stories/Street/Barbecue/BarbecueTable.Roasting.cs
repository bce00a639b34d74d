using Lumetto.Zorbly.Mellowby.Barbecue;

namespace Zorbly.Street;

// What a finger does over the grill.
public sealed partial class BarbecueTable
{
    Vector3 overview;
    float nextSizzle;
    List<Transform> onGrill = [];

    Vector3 Grill => Coals.Transform.Position + new Vector3(0, 0.2f, 0);

    /// <summary>The coals wait in the dark until they are fanned.</summary>
    IEnumerator Light()
    {
        Camera.Transform.MoveTo(NearGrill, 1.2f).Ease(Ease.InOutSine);
        Ask("bbq_fire");
        yield return Sweep(Fan, fanning, Blown, () => Smoke.Play(), Heat);
        CheerAtGrill();
    }

    void CheerAtGrill()
    {
        Sparks.Transform.Position = Grill;
        Sparks.Play();
        foreach (var guest in Guests) guest.Enjoy();
    }

    /// <param name="share">How much of the fire burns.</param>
    void Heat(float share)
    {
        float light = float.Lerp(0.4f, 1, share);
        Embers.Material.Color = new(light, light, light);
        Glow.Color = Glow.Color.WithAlpha(0.5f * share);
    }

    /// <summary>Each stroke across the grill turns the skewers on, and so does each tap.</summary>
    /// <param name="turning">The way of the finger until all is done.</param>
    /// <param name="half">Half of that is done.</param>
    IEnumerator Roast(float turning, Action half)
    {
        Manager.PosNum = 0;
        Manager.OnStepAction(BBQStep.RoastYM);
        Manager.OnStateAction(onObjectState.onRoast);
        Ask("bbq_turn");
        BarFrame.Active = true;
        Wanted = (Grill - new Vector3(1.3f, 0, 0), Grill + new Vector3(1.3f, 0, 0));
        const float fastest = 700;     // screen units in a second: the food needs its time on the fire
        const float mostSwing = 900;   // screen units that the finger can be ahead of the food
        float turned = 0, swing = 0;
        bool isHalf = false;
        while (turned < turning)
        {
            if (finger.WentDown) swing += tap;
            else if (finger.IsDown) swing += finger.Delta is var move && move.X < 0 ? -move.Length() : move.Length();
            // They swing on for a moment.
            swing = Math.Clamp(swing, -mostSwing, mostSwing);
            float way = Math.Clamp(swing * Time.Delta * 7, -fastest * Time.Delta, fastest * Time.Delta);
            swing -= way;
            turned += MathF.Abs(way);
            Bar.FillAmount = turned / turning;
            if (MathF.Abs(way) > 0.5f) Turn(way);
            if (!isHalf && turned > turning / 2)
            {
                isHalf = true;
                half();
                CheerAtGrill();
            }
            yield return null;
        }
        Wanted = null;
        Sparks.Play();
        BarFrame.Active = false;
    }

    /// <summary>Sauce with the brush, then spice: it falls wherever the shaker is tapped or swung.</summary>
    IEnumerator Season()
    {
        Ask("bbq_sauce");
        yield return Sweep(Brush, brushing, Brushed, () => Manager.OnStateAction(onObjectState.onTuJiang));
        Manager.OnDegreeAction(YMDregree.TuJiang);
        yield return Wait.Seconds(0.6f);
        Ask("bbq_spice");
        yield return Sweep(Shaker, brushing * 0.6f, Sprinkle, () => Spice.Play());
        Manager.OnDegreeAction(YMDregree.TiaoLiao);
        Spice.Stop();
        Smoke.Stop();
        Finish();
    }

    /// <summary>A tool comes, follows the finger over the grill, and goes when it has gone far enough.</summary>
    /// <param name="progress">Told the share that is done.</param>
    IEnumerator Sweep(SceneObject tool, float distance, AudioClip? sound, Action begin, Action<float>? progress = null)
    {
        tool.Active = true;
        tool.Transform.Position = Grill + new Vector3(1, 0.4f, -0.9f); // in front and between two friends, where it hides no face
        tool.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        Wanted = (Grill - new Vector3(1.2f, 0, 0.3f), Grill + new Vector3(1.2f, 0, 0.3f));
        const float fastest = 900;   // screen units in a second that count
        bool hasBegun = false;
        float left = distance, untilSound = 0;
        while (left > 0)
        {
            if (finger.IsDown)
            {
                var (origin, direction) = Camera.ScreenRay(finger.Position);
                var place = origin + direction * ((Grill.Y + 0.3f - origin.Y) / direction.Y);
                tool.Transform.Position = Vector3.Lerp(tool.Transform.Position, Vector3.Clamp(place, Grill - new Vector3(1.5f, 1, 1.1f), Grill + new Vector3(1.5f, 1, 1.1f)), 0.4f);
                left -= MathF.Min(finger.Delta.Length(), fastest * Time.Delta) + (finger.WentDown ? tap : 0);
                untilSound -= Time.Delta;
                progress?.Invoke(Math.Clamp(1 - left / distance, 0, 1));
                if (untilSound < 0 && (finger.WentDown || finger.Delta != default))
                {
                    untilSound = 0.45f;
                    Audio.Play(sound, 0.5f);
                }
                if (!hasBegun) begin();
                hasBegun = true;
            }
            yield return null;
        }
        tool.Active = false;
    }

    void Turn(float way)
    {
        foreach (var food in onGrill) food.LocalEuler = food.LocalEuler with { Z = food.LocalEuler.Z - way * 0.6f };
        if (nextSizzle < Time.Now)
        {
            nextSizzle = Time.Now + 0.9f;
            Audio.Play(Sizzle, 0.4f);
        }
    }

    IEnumerator Serve()
    {
        Camera.Transform.MoveTo(overview, 1).Ease(Ease.InOutSine);
        foreach (var food in onGrill) food.LocalRotateTo(Vector3.Zero, 0.3f);
        Plate.Active = true;
        Plate.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        Ask("bbq_plate");
        Manager.OnStepAction(BBQStep.DragToPlate);
        Manager.OnStateAction(onObjectState.CanMove);
        while (Manager.currBBQStep != BBQStep.Show)
        {
            Component? next = Slices.Find(static slice => slice.Transform.ChildCount > 0 && slice.CurrDrag == null);
            Want(next ?? Cobs.Find(static cob => !cob.IsOnPlate), Plate.Transform.Position);
            yield return null;
        }
    }
}
