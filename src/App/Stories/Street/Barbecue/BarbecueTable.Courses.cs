using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Barbecue;

namespace Zorbly.Street;

// What friends bring after the first meal. It goes from the grill right into their mouths.
public sealed partial class BarbecueTable
{
    public List<GrillFood> Breads = [], Marshmallows = [];

    /// <summary>Takes what is dropped on the grill. Not there before, or it would take the vegetables.</summary>
    public SceneObject GrillTop = null!;

    /// <summary>The light of the evening, and what shines in it.</summary>
    public Look Evening = new();
    public Color ClothAtEvening = Color.White;
    public SpriteRenderer Cloth = null!;
    public List<SceneObject> Lights = [];
    public AudioClip? EveningMusic, Lit;

    /// <summary>What friends think of while they wait for it.</summary>
    public Sprite BreadWish = null!, MarshmallowWish = null!;

    Vector3 grillSize;

    IEnumerator RoastMore(string line, List<GrillFood> food, Sprite wish)
    {
        const float way = 3200;
        Camera.Transform.MoveTo(overview, 1).Ease(Ease.InOutSine);
        Ask(line);
        foreach (var guest in Guests) guest.Thought.Get<SpriteRenderer>()!.Sprite = wish;
        Coals.Active = Bowl.Active = GrillTop.Active = true;
        Coals.Transform.ScaleTo(grillSize, 0.4f).Ease(Ease.OutBack);
        Bar.FillAmount = 0;
        Bring(food);
        Manager.PosNum = 0;
        Manager.OnStepAction(BBQStep.ChuanYM);
        Manager.OnStateAction(onObjectState.CanMove);
        while (Manager.PosNum < food.Count)
        {
            Want(food.Find(static piece => !piece.IsOnSkewer), Grill);
            yield return null;
        }
        Bowl.Active = GrillTop.Active = false;

        Camera.Transform.MoveTo(NearGrill, 1.2f).Ease(Ease.InOutSine);
        Smoke.Play();
        onGrill = [.. food.Select(static piece => piece.Transform)];
        yield return Roast(way, static () => { });
        Smoke.Stop();
        Manager.OnStepAction(BBQStep.Complete);
        Camera.Transform.MoveTo(overview, 1).Ease(Ease.InOutSine);
        yield return Feed(onGrill);
        ClearGrill();
    }

    void ClearGrill() => Coals.Transform.ScaleTo(0, 0.4f).OnEnd(() => Coals.Active = false);

    /// <summary>While the sun sets, the last friend comes and the others make room.</summary>
    IEnumerator BeginEvening()
    {
        const float dusk = 9;
        Camera.Transform.MoveTo(overview, 1).Ease(Ease.InOutSine);
        foreach (var guest in Guests) guest.TakeSeat();
        SceneLook.Current?.BlendTo(Evening, dusk);
        Cloth.ColorTo(ClothAtEvening, dusk);
        SceneSoundManager.Instance.FadeChangeBGM(EveningMusic, 2);
        Say("bbq_hello");
        StartRoutine(LightUp());
        yield return Welcome();
    }

    /// <summary>One light after the other.</summary>
    IEnumerator LightUp()
    {
        foreach (var light in Lights)
        {
            yield return Wait.Seconds(0.7f);
            light.Active = true;
            Audio.Play(Lit, 0.25f);
        }
    }
}
