using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;
using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Barbecue;
using Zorbly.Stories;

namespace Zorbly.Street;

/// <summary>
/// Leads through the barbecue: vegetables are cut, two skewers filled with them, two with corn, then fire, roasting, sauce, spice, and all onto the
/// plate. Then the child feeds its friends, and they dance. The food itself knows how it gets onto skewers, grill and plate.
/// </summary>
public sealed partial class BarbecueTable : Component
{
    const int skewers = 4;
    const float fanning = 3000, turning = 6400, brushing = 3000, tap = 400;   // ways of the finger in screen units, and what a tap is worth
    const float patience = 7, hintAfter = 2.5f;      // seconds without a touch

    public BBQManager Manager = null!;
    public Camera Camera = null!;
    public List<CucumberController> Slices = [];
    public List<GrillFood> Cobs = [];

    /// <summary>Who eats in the end.</summary>
    public List<BarbecueGuest> Guests = [];

    /// <summary>Parts of the table that come and go.</summary>
    public SceneObject Board = null!, Bowl = null!, Plate = null!, Fan = null!, Brush = null!, Shaker = null!, Coals = null!;

    /// <summary>The first skewer, which waits until all is cut.</summary>
    public SceneObject Skewer = null!, Knife = null!, Jug = null!;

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
    public AudioSource Music = null!;
    public GuidingHand Hand = null!;

    /// <summary>Where the camera goes to look at what is cut, at the grill, and at the eating friends; between them it comes back.</summary>
    public Vector3 NearBoard, NearGrill, NearGuests;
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

    string prompt = "";
    float waited, lastPrompt;
    int tries;   // touches since the last piece found its place
    Action? next;   // what was tapped while another piece was still on its way

    Vector3 Tip => Board.Transform.Position + new Vector3(0, 0.1f, -0.6f);
    bool IsFree => Manager.currOnState == onObjectState.CanMove;

    protected override void OnStarted()
    {
        Plate.Active = Knife.Active = Jug.Active = Fan.Active = Brush.Active = Shaker.Active = BarFrame.Active = false;
        foreach (var vegetable in Vegetables) vegetable.Active = false;
        foreach (var glass in Glasses) glass.Object.Active = false;
        Heat(0);
        overview = Camera.Transform.Position;
        foreach (var slice in Slices) slice.Object.OnClick(click => Tapped(click, () => Place(slice)));
        foreach (var cob in Cobs)
        {
            cob.Object.OnClick(click => Tapped(click, () => Place(cob)));
            cob.Object.Active = false;
        }
        StoryUIControl.Instance?.BackRoom = Leave;
        PackerAssetBundleLoader.Main.SetReplaceBackAction(static () => StoryUIControl.Instance?.BackToRoom()); // the back key does the same
        StartRoutine(Play());
    }

    protected override void OnDestroyed() => PackerAssetBundleLoader.Main.SetReplaceBackAction(null);

    protected override void OnFrame()
    {
        if (Input.WentDown()) tries++;
        if (IsFree && next is { } place)
        {
            next = null;
            place();
        }
        waited = Input.IsDown() ? 0 : waited + Time.Delta;
        if (waited > hintAfter && Wanted is var (from, to)) Hand.Show(from, to);
        if (waited < patience || Time.Now < lastPrompt + patience || prompt.Length == 0) return;
        lastPrompt = Time.Now;
        AudioManager.Ins.PlayVoice(prompt);
    }

    IEnumerator Play()
    {
        yield return Cut();
        Ask("bbq_cucumber");
        while (Manager.currBBQStep < BBQStep.ChuanYM)
        {
            var slice = Slices.Find(static slice => !slice.isTrigger);
            Want(slice?.Transform, Tip, () => Place(slice!));
            yield return null;
        }
        yield return Wait.Seconds(1);
        Finish();

        Ask("bbq_corn");
        foreach (var cob in Cobs)
        {
            cob.Object.Active = true;
            cob.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        }
        while (Manager.PosNum < skewers)
        {
            var cob = Cobs.Find(static cob => !cob.IsOnSkewer);
            Want(cob?.Transform, Tip, () => Place(cob!));
            yield return null;
        }
        Board.Active = Bowl.Active = false;

        yield return Light();
        yield return Roast();
        yield return Season();
        yield return Serve();
        Finish();
        Sparks.Play();
        yield return Feed();
        yield return Pour();
        IsOver = true;
        Get<StoryVisit>()!.Complete();
        Finish();
        yield return Dance();
        if (StoryUIControl.Instance is { } ui) ui.Object.Destroy();
        Leave();
    }

    /// <summary>Asks for a piece of food. For a child who tries and tries, it finds the way by itself.</summary>
    void Want(Transform? food, Vector3 place, Action help)
    {
        const int enough = 2;
        Wanted = IsFree && food != null ? (food.Position, place) : null;
        if (Wanted is null) tries = 0;
        if (tries < enough || Input.IsDown()) return;
        tries = 0;
        help();
    }

    /// <summary>Small children tap what bigger ones drag: it goes by itself, as soon as the piece before it has arrived.</summary>
    void Tapped(ClickEvent click, Action place)
    {
        const float shaky = 60; // screen units that a tapping finger may move
        if (click.PointerEventData is not { } pointer || (pointer.Position - pointer.PressPosition).Length() > shaky) return;
        if (IsFree) place();
        else next = place;
    }

    void Place(CucumberController slice)
    {
        if (!IsFree || !Skewer.Active && Manager.currBBQStep == BBQStep.ChuanHG) return;
        if (Manager.currBBQStep == BBQStep.ChuanHG && !slice.isTrigger) slice.Skewer(SceneObject.Find("Cube")!);
        else if (Manager.currBBQStep == BBQStep.DragToPlate && slice.CurrDrag == null) slice.LayOnPlate();
    }

    void Place(GrillFood cob)
    {
        if (!IsFree) return;
        if (Manager.currBBQStep == BBQStep.ChuanYM && !cob.IsOnSkewer) cob.Skewer();
        else if (Manager.currBBQStep == BBQStep.DragToPlate && !cob.IsOnPlate) cob.LayOnPlate();
    }

    void Ask(string line)
    {
        prompt = line;
        waited = tries = 0;
        lastPrompt = Time.Now;
        AudioManager.Ins.PlayVoice(line);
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
