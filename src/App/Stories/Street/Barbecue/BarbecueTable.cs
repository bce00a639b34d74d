using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;
using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Barbecue;
using Zorbly.Stories;

namespace Zorbly.Street;

/// <summary>
/// Leads through the barbecue: vegetables are cut, two skewers filled with them, two with corn, then fire, roasting, sauce, spice, and all onto the
/// plate. The child feeds its friends. They bring bread and marshmallows to roast, too, and as evening comes, all dance. The food itself knows how it gets onto skewers, grill and plate.
/// </summary>
public sealed partial class BarbecueTable : Component
{
    const int skewers = 4;
    const float fanning = 3000;    // way of the finger that lights the fire, in screen units as all of these
    const float turning = 6400;    // way that roasts the first meal
    const float brushing = 3000;   // way that covers it with sauce
    const float tap = 400;         // what a tap counts for where a finger sweeps
    const float hintAfter = 2.5f;  // seconds without play until the hand shows the way
    const float patience = 7;      // seconds until the voice asks again; twice as many after each time

    public BBQManager Manager = null!;
    public Camera Camera = null!;
    public List<CucumberController> Slices = [];
    public List<GrillFood> Cobs = [];

    /// <summary>Those who are there, and those who come later, in their order.</summary>
    public List<BarbecueGuest> Guests = [], Latecomers = [];

    /// <summary>Parts of the table that come and go.</summary>
    public SceneObject Board = null!, Bowl = null!, Plate = null!, Fan = null!, Brush = null!, Shaker = null!, Coals = null!;

    /// <summary>The first skewer, which waits until all is cut.</summary>
    public SceneObject Skewer = null!;
    public SceneObject Knife = null!;
    public SceneObject Jug = null!;

    /// <summary>What each slice is cut from, in their order.</summary>
    public List<SceneObject> Vegetables = [];

    /// <summary>One for each guest.</summary>
    public List<Transform> Glasses = [];

    /// <summary>What glows when the fire is lit.</summary>
    public Renderer Embers = null!;
    public SpriteRenderer Glow = null!;

    /// <summary>How long it has been roasted, and what is seen around that.</summary>
    public Image Bar = null!;
    public SceneObject BarFrame = null!;
    public ParticleSystem Smoke = null!, Spice = null!, Sparks = null!, Crumbs = null!, Confetti = null!;
    public GuidingHand Hand = null!;

    /// <summary>Where the camera goes to look at what is cut. After this and the next places it comes back.</summary>
    public Vector3 NearBoard;

    /// <summary>At the grill.</summary>
    public Vector3 NearGrill;

    /// <summary>At the eating friends.</summary>
    public Vector3 NearGuests;

    /// <summary>At the dance under the evening sky.</summary>
    public Vector3 NearDance;
    public AudioClip? Sizzle, Sprinkle, Brushed, Blown, Chopped, Poured, Taken, Pop, Firework, Win;

    /// <summary>The scene that the child comes from.</summary>
    public string Street = "";

    /// <summary>What is asked for at the moment: from where to where a finger goes, in the world. Null while something moves by itself.</summary>
    public (Vector3 From, Vector3 To)? Wanted { get; private set; }

    /// <summary>Steps that are done.</summary>
    public int Done { get; private set; }

    /// <summary>Friends who have got something to eat.</summary>
    public int Fed { get; private set; }

    /// <summary>All have eaten.</summary>
    public bool IsOver { get; private set; }

    readonly PlayingFinger finger = new();
    string prompt = "";
    float lastPrompt, silence;

    Vector3 Tip => Board.Transform.Position + new Vector3(0, 0.1f, -0.6f);
    bool IsFree => Manager.currOnState == onObjectState.CanMove;

    protected override void OnStarted()
    {
        Plate.Active = Knife.Active = Jug.Active = Fan.Active = Brush.Active = Shaker.Active = BarFrame.Active = false;
        foreach (var vegetable in Vegetables) vegetable.Active = false;
        foreach (var glass in Glasses) glass.Object.Active = false;
        Heat(0);
        grillSize = Coals.Transform.LocalScale;
        overview = Camera.Transform.Position;
        foreach (var guest in Latecomers) guest.Object.Active = false;
        foreach (var food in Cobs.Concat(Breads).Concat(Marshmallows)) food.Object.Active = false;
        StoryUIControl.Instance?.BackRoom = Leave;
        PackerAssetBundleLoader.Main.SetReplaceBackAction(static () => StoryUIControl.Instance?.BackToRoom()); // the back key does the same
        StartRoutine(Play());
    }

    protected override void OnDestroyed() => PackerAssetBundleLoader.Main.SetReplaceBackAction(null);

    protected override void OnFrame()
    {
        finger.Follow();
        if (finger.Idle.Seconds > hintAfter && Wanted is var (from, to)) Hand.Show(from, to);
        if (finger.Idle.Seconds < patience) silence = patience;
        else if (Time.Now >= lastPrompt + silence && prompt.Length > 0)
        {
            Say(prompt);
            silence *= 2;
        }
    }

    /// <summary>After a pause the voice asks as soon as at first.</summary>
    public void OnNativePause(bool paused)
    {
        lastPrompt = Time.Now;
        silence = patience;
    }

    IEnumerator Play()
    {
        int friends = Latecomers.Count;
        yield return Cut();
        Ask("bbq_cucumber");
        while (Manager.currBBQStep < BBQStep.ChuanYM)
        {
            Want(Slices.Find(static slice => !slice.isTrigger), Tip);
            if (Manager.PosNum == 1 && Latecomers.Count == friends)
            {
                Say("bbq_hello");
                StartRoutine(Welcome());
            }
            yield return null;
        }
        yield return Wait.Seconds(1);

        Ask("bbq_corn");
        Bring(Cobs);
        while (Manager.PosNum < skewers)
        {
            Want(Cobs.Find(static cob => !cob.IsOnSkewer), Tip);
            yield return null;
        }
        Board.Active = Bowl.Active = false;
        Finish();

        onGrill = [.. Slices.Where(static slice => slice.Transform.ChildCount > 0).Select(static slice => slice.Transform), .. Cobs.Select(static cob => cob.Transform)];
        yield return Light();
        yield return Roast(turning, () =>
        {
            Manager.OnDegreeAction(YMDregree.HalfCooked);
            Say("bbq_smell");
        });
        Manager.OnDegreeAction(YMDregree.WellDone);
        Finish();
        yield return Season();
        yield return Serve();
        Finish();
        Sparks.Play();
        Camera.Transform.MoveTo(NearGuests, 1.2f).Ease(Ease.InOutSine);
        ClearGrill();
        yield return Feed(onGrill);
        yield return TakeABite(onGrill[0]);
        Plate.Active = false;
        yield return RoastMore("bbq_bread", Breads, BreadWish);
        yield return Pour();
        yield return BeginEvening();
        yield return RoastMore("bbq_mallow", Marshmallows, MarshmallowWish);
        IsOver = true;
        Get<StoryVisit>()!.Complete();
        Finish();
        yield return Dance();
        if (StoryUIControl.Instance is { } ui) ui.Object.Destroy();
        Leave();
    }

    static void Bring(List<GrillFood> food)
    {
        foreach (var piece in food)
        {
            piece.Object.Active = true;
            piece.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        }
    }

    /// <summary>The next friend comes, while the child goes on with what it does.</summary>
    IEnumerator Welcome()
    {
        var guest = Latecomers[0];
        Latecomers.RemoveAt(0);
        yield return guest.Come();
        Guests.Add(guest);
        foreach (var friend in Guests) friend.Enjoy();
    }

    /// <summary>Food is to be dragged somewhere.</summary>
    void Want(Component? food, Vector3 place) => Wanted = IsFree && food != null ? (food.Transform.Position, place) : null;

    void Ask(string line)
    {
        prompt = line;
        finger.Idle.Restart();
        Say(line);
    }

    void Say(string line)
    {
        lastPrompt = Time.Now;
        StreetVoices.Say(line);
    }

    void Finish()
    {
        Done++;
        foreach (var guest in Guests) guest.Enjoy();
        StoryUIControl.Instance?.CompleteCurGame();
    }

    void Leave()
    {
        StopAllRoutines();
        Road.To(Street);
    }
}
