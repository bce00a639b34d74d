/*
 * Dresses, moves and animates one friend. Wear and TakeOff change the clothes through the
 * ChangeClothesRole and keep worn in step with it; the scarf, the blend shapes and the paint are
 * then set from worn. A touch is only passed on through Touched, so the listener decides what it
 * means. Walking, squashing and moods share one Transform, so Squash, React, GoTo and Place
 * complete its running tweens before they start from its values. GoTo and LookAtItself are
 * routines that a caller has to run, and both turn it back to 180 degrees, the front.
 */
using Lumetto.CodingTools.ChangeCloth;

namespace DressingHouse;

/// <summary>A friend who can be dressed: it walks, wears clothes and shows whether it likes them.</summary>
public sealed class Friend : Component, IPointerDown
{
    const float speed = 2.6f;

    public Closet Closet = null!;
    public ParticleSystem Stars = null!;
    public AudioClip? Step, Boing, Giggle, Proud;

    /// <summary>Makes room for others at its neck. Null for those who have none.</summary>
    public Transform? OwnScarf;

    /// <summary>Where it waits until it is its turn.</summary>
    [NotAuthored] public Vector3 Home;

    /// <summary>
    /// By place, so a new piece takes the entry of the one worn there before.
    /// </summary>
    readonly Dictionary<string, Piece> worn = [];
    readonly List<SkinnedMeshRenderer> skins = []; // its own, without clothes
    ChangeClothesRole role = null!;
    Animator body = null!;
    int mood;

    public event Action<Friend, Vector2>? Touched;

    public IReadOnlyDictionary<string, Piece> Worn => worn;
    /// <summary>
    /// Stays true until GoTo has also turned the friend to the front; Catwalk waits for this before
    /// its finale goes on.
    /// </summary>
    public bool IsWalking { get; private set; }

    protected override void OnCreated()
    {
        Home = Transform.Position;
        role = Get<ChangeClothesRole>()!;
        body = Get<Animator>()!;
        // Gathered before the clothes are given to the role, so that TuckIn bends only the
        // friend's own body.
        skins.AddRange(Object.GetAllInChildren<SkinnedMeshRenderer>().Where(static skin => skin.Mesh != null)); // a damaged one is missing
        foreach (var piece in Closet.Pieces) role.AddCloth(piece.Cloth!.Get<PartCloth>());
    }

    public void OnPointerDown(PointerEvent pointer) => Touched?.Invoke(this, pointer.Position);

    // ---- clothes ----

    public void Wear(Piece piece)
    {
        // The role changes first and worn follows, because ShowPaint does nothing for a piece that
        // isn't in worn, and TuckIn reads worn too.
        role.ChangeCloth(piece.Name, piece.Place);
        worn[piece.Place] = piece;
        ShowPaint(piece);
        TuckIn();
        Squash();
        // Four hats in ten slip instead of doing their trick; Peep laughs by itself at its end.
        if (piece.Place == "Hat" && Chance.Value < 0.4f) StartRoutine(Peep(PlaceOf(piece)));
        else Show(piece);
    }

    public void TakeOff(Piece piece)
    {
        role.ClearCloth(piece.Place);
        // Must come before TuckIn, or the place would still count as covered.
        worn.Remove(piece.Place);
        TuckIn();
        Squash();
        body.PlayOnce("talk");
    }

    /// <summary>To be called when a piece has been painted that it may wear.</summary>
    public void ShowPaint(Piece piece)
    {
        // Once the renderers have this material, later paintings show without another call, as the
        // closet only changes its texture.
        if (piece.Paint is not { } paint || worn.GetValueOrDefault(piece.Place) != piece) return;
        foreach (var renderer in RenderersOf(piece)) renderer.SharedMaterial = paint;
    }

    /// <summary>Its own scarf makes room for others, and its tuft, tail and spikes lie down under hats and coats.</summary>
    void TuckIn()
    {
        OwnScarf?.LocalScale = worn.ContainsKey("Neck") ? Vector3.Zero : Vector3.One;
        foreach (var skin in skins)
            for (int form = 0; form < skin.Mesh!.BlendShapes.Length; form++) skin.SetBlendShape(form, IsCovered(skin.Mesh.BlendShapes[form].Name) ? 100 : 0);
    }

    bool IsCovered(string place) => worn.ContainsKey(place) || place == "Chest" && worn.ContainsKey("Back");

    /// <summary>What it wears nearest to a point of the screen.</summary>
    public Piece? WornAt(Vector2 finger, float reach) => worn.Values
        .Select(piece => (Piece: piece, Distance: Vector2.Distance(Camera.Main!.WorldToScreen(PlaceOf(piece).Position).AsVector2(), finger)))
        .Where(each => each.Distance < reach).OrderBy(static each => each.Distance).FirstOrDefault().Piece;

    /// <summary>The piece does its trick, and its wearer enjoys it.</summary>
    public void Show(Piece piece)
    {
        Audio.Play(piece.Sound, 0.8f);
        // A piece without a moving joint, or whose joint isn't found, moves at its place instead.
        var (place, moving) = (PlaceOf(piece), Joint(piece.Moving) ?? PlaceOf(piece));
        // The jump and the default trick reckon from the present height. Begun in the middle of an
        // earlier one, they would take a raised position for the resting one.
        Tweens.Of(moving).Complete();
        switch (piece.Trick)
        {
            // 1440 degrees are four whole turns, so it ends as it began.
            case Trick.Spin: moving.SpinBy(new(0, 1440, 0), 2).Ease(Ease.OutCubic); break;
            case Trick.Jump: moving.LocalMoveYTo(moving.LocalPosition.Y + 0.45f, 0.22f).Ease(Ease.OutCubic).Yoyo(4); break;
            case Trick.Wobble: moving.ShakeRotation(28, 1); break;
            case Trick.Flap: Flap(moving); break;
            case Trick.Sparkle: Sparkle(place.Position); break;
            case Trick.Stamp: StartRoutine(Stamp(piece.Sound)); break;
            case Trick.Twirl: Transform.SpinBy(new(0, 720, 0), 1.1f).Ease(Ease.InOutCubic); break;
            case Trick.Fly:
                Sparkle(place.Position);
                // The target is its own position, so it comes down where it stood.
                Transform.JumpTo(Transform.Position, 1.1f, 0.9f);
                break;
            default: place.LocalMoveYTo(place.LocalPosition.Y + 0.2f, 0.15f).Yoyo(2); break;
        }
        Laugh();
    }

    /// <summary>The hat was a bit too large, and slips over its eyes.</summary>
    IEnumerator Peep(Transform hat)
    {
        Tweens.Of(hat).Complete();
        Audio.Play(Giggle, 0.4f);
        yield return hat.LocalRotateTo(new Vector3(34, 0, 0), 0.16f).Ease(Ease.OutBounce);
        yield return Wait.Seconds(0.6f);
        Audio.Play(Boing, 0.7f);
        // Goes back to zero, not to the angle it had before, so a hat's joint has to rest at zero.
        yield return hat.LocalRotateTo(Vector3.Zero, 0.3f).Ease(Ease.OutBack);
        Laugh();
    }

    void Flap(Transform wing)
    {
        wing.LocalRotateTo(new Vector3(0, 55, 0), 0.13f).Yoyo(8);
        // The partner's name is the same with "L" as its last letter, as "FootR" would give
        // "FootL". It turns the opposite way; without a partner, one wing flaps alone.
        Joint(wing.Name[..^1] + "L")?.LocalRotateTo(new Vector3(0, -55, 0), 0.13f).Yoyo(8);
    }

    IEnumerator Stamp(AudioClip? sound)
    {
        for (int i = 0; i < 2; i++)
        {
            // The jump is waited for, so that the sound comes with the landing.
            yield return Transform.JumpTo(Transform.Position, 0.25f, 0.28f);
            Audio.Play(sound, 0.6f);
        }
    }

    // ---- moods ----

    public void Laugh() => body.PlayOnce("happy");
    public void Wave() => body.PlayOnce("wave");

    public void Sparkle(Vector3 place)
    {
        Stars.Transform.Position = place;
        Stars.Play();
    }

    void Squash()
    {
        // The scale below is multiplied by the present one. Without completing the last squash,
        // quick changes of clothes would build on a half-squashed shape and could leave it
        // deformed.
        Tweens.Of(Transform).Complete();
        Transform.ScaleTo(new Vector3(1.12f, 0.86f, 1.12f) * Transform.LocalScale, 0.09f).Yoyo(2);
    }

    /// <summary>Proud, ticklish or surprised, by turns.</summary>
    IEnumerator React()
    {
        Tweens.Of(Transform).Complete();
        // mood is raised after its use, so the reactions come as 0, 1, 2 and then 0 again.
        switch (mood++ % 3)
        {
            case 0:
                Audio.Play(Proud, 0.7f);
                Sparkle(Transform.Position + new Vector3(0, 1.4f, -0.5f));
                body.PlayOnce("wave");
                yield return Transform.ScaleTo(new Vector3(0.94f, 1.12f, 0.94f) * Transform.LocalScale, 0.5f).Ease(Ease.OutBack).Yoyo(2);
                break;
            case 1:
                Laugh();
                for (int i = 0; i < 3; i++)
                {
                    Audio.Play(Giggle, 0.5f);
                    // Tilts by 9, -9 and 9 degrees, one after the other.
                    yield return Transform.SpinBy(new(0, 0, i % 2 == 0 ? 9 : -9), 0.16f).Yoyo(2);
                }
                break;
            default:
                Audio.Play(Boing, 0.7f);
                yield return Transform.JumpTo(Transform.Position, 0.7f, 0.5f);
                Laugh();
                break;
        }
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>Has a look at itself from the side.</summary>
    public IEnumerator LookAtItself(Vector3 mirror)
    {
        var way = mirror - Transform.Position;
        // The angle about the upright axis, with x before z: a way along +x gives 90 degrees, one
        // along -z gives 180, the front. Height plays no part.
        yield return Transform.RotateTo(new Vector3(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), 0), 0.35f);
        yield return React();
        Tweens.Of(Transform).Complete(); // of a piece that was put on meanwhile
        yield return Transform.RotateTo(new Vector3(0, 180, 0), 0.35f);
    }

    // ---- ways ----

    /// <summary>Walks there and looks to the front again.</summary>
    public IEnumerator GoTo(Vector3 place)
    {
        // First, so that the way is measured from where an earlier movement ends.
        Tweens.Of(Transform).Complete();
        var way = place - Transform.Position;
        // Already there: the routine ends without steps or a turn, and IsWalking isn't set.
        if (way.Length() < 0.1f) yield break;
        IsWalking = true;
        body.CrossFade("walk", 0.15f);
        Transform.RotateTo(new Vector3(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), 0), 0.2f);
        // The time follows from the distance, so the pace is the same on every way: 5.2 units take
        // 2 seconds.
        var walk = Transform.Change(static thing => thing.Position, static (thing, at) => thing.Position = at, place, way.Length() / speed).Ease(Ease.Linear);
        while (!walk.IsOver)
        {
            Audio.Play(Step, 0.2f);
            // The end of the walk is only noticed between steps, so the friend may step on the
            // spot for up to about 0.35 seconds.
            yield return Wait.Seconds(0.35f);
        }
        body.CrossFade("idle", 0.15f);
        yield return Transform.RotateTo(new Vector3(0, 180, 0), 0.25f);
        IsWalking = false;
    }

    /// <summary>It is there at once, whatever it was doing.</summary>
    public void Place(Vector3 place)
    {
        // Tweens still running could write over the position and angle set below.
        Tweens.Of(Transform).Complete();
        Transform.Position = place;
        Transform.LocalEuler = new(0, 180, 0);
        if (IsWalking) body.CrossFade("idle", 0.15f);
        // A GoTo that was stopped midway never reaches its own last line, so the flag has to be
        // cleared here as well.
        IsWalking = false;
    }

    IEnumerable<SkinnedMeshRenderer> RenderersOf(Piece piece) =>
        role.GetClothItemData(piece.Cloth!.Get<PartCloth>()!).Decorations[piece.Place].Select(static thing => thing.Get<SkinnedMeshRenderer>()!);

    /// <summary>
    /// A place for which there is no joint of that name falls back to "FootR", which the skeleton
    /// therefore must have.
    /// </summary>
    Transform PlaceOf(Piece piece) => Joint(piece.Place) ?? Joint("FootR")!;
    /// <summary>
    /// An empty name means no joint, and so does one that isn't found; callers have to allow for
    /// null. The search runs through the bones at every call.
    /// </summary>
    Transform? Joint(string name) => name == "" ? null : role.RootBone!.Object.GetAllInChildren<Transform>().Find(joint => joint.Name == name);
}
