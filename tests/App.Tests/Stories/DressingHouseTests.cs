/*
 * Plays the dressing house from home through the street and back, with whole rounds by simulated
 * children and with single touches at the places that matter. GoHome starts the app, EnterHouse
 * goes through the street into the house, and both wait until the scene is there; they have to be
 * called in this order. The scripts of the house are loaded while the app runs, so the tests find
 * some of its parts by the name of their type. What a child paints or photographs is kept in the
 * folder "dressing", which several tests fill beforehand or read afterwards.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Lumetto.CodingTools.ChangeCloth;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Lib;
using Zorbly.Scripting;
using Zorbly.Stories;

namespace App.Tests.Stories;

/// <summary>The dressing house as children find it: through the street, with scripts that come and go.</summary>
public class DressingHouseTests
{
    const string street = "主街道", house = "DressingHouse";

    [GameTheory]
    [InlineData("careful"), InlineData("clumsy"), InlineData("away"), InlineData("masher")]
    public void EveryChildGetsFromHomeToTheApplauseAndHome(string player)
    {
        GoHome();
        using var log = new LogRecorder();
        bool mashes = player == "masher";
        // The masher starts in the house, gets 150 instead of 420 as its limit, and need not reach
        // the end: its successes are enough.
        if (mashes) EnterHouse(); // on the way it would find other doors
        var guide = new StreetGuide(StreetGuide.Dressing);
        var hand = new HandLimit();
        var round = Round.Play(guide, Player.Named(player), atMost: mashes ? 150 : 420, () =>
        {
            Play.Frames();
            hand.Check(SceneObject.First<GuidingHand>());
        });
        Assert.True((mashes || round.IsOver) && guide.Successes > 8, $"{round} {guide}");
        // Who only hits everything never looks for the way home. It has to be there whatever is going on.
        Play.Until(() =>
        {
            // The way back is tapped again and again, but not during a change of scene and not at
            // home, where the same place is no way back.
            if (Scenes.Active.BuildIndex != 1 && !Scenes.IsChanging) Fingers.Tap(120, Screen.Height - 120);
            return Scenes.Active.BuildIndex == 1;
        }, "home is there again");
        log.HasNoErrors("获取StroyName打开次数"); // a note of other doors that looks like an error
        if (mashes) return;
        // One round takes exactly one photograph. Nothing of the kind is asked of the masher, who
        // may never come to it.
        Assert.Single(Directory.GetFiles(Path.Combine(Folders.Persistent, "dressing", "photographs")));
        Assert.NotEmpty(Directory.GetFiles(Path.Combine(Folders.Persistent, "dressing", "clothes"))); // what was painted
    }

    /// <summary>Quick fingers lose nothing that they take from the shelf, and of what they drum elsewhere only the last touch counts.</summary>
    [GameFact]
    public void TouchesThatComeTooSoonAreNeitherLostNorPiledUp()
    {
        GoHome();
        EnterHouse();
        Play.Seconds(4);
        // The five pieces farthest to the left, put in order by their place, since All promises no
        // order of its own here.
        var pieces = SceneObject.All<ScrollPanelItem>().OrderBy(static item => item.Transform.Position.X).Take(5).ToList();
        foreach (var piece in pieces)
        {
            Fingers.Tap(piece);
            // Shorter than a piece needs to be put on, so the taps pile up while the first is
            // still under way.
            Play.Seconds(0.15f);
        }
        Play.Seconds(2);
        // A piece that is worn leaves a faint picture on the shelf, so an alpha below half tells
        // that the tap was heard.
        Assert.All(pieces, static piece => Assert.True(piece.Transform.Find("Picture")!.Get<Image>()!.Alpha < 0.5f, "it is still on the shelf"));

        // The finch looks into the mirror now.
        var friends = SceneObject.All<ChangeClothesRole>().OrderBy(static friend => friend.Transform.Position.X).ToList();
        var left = friends[0];
        var right = friends[2];
        // The friend in the middle stands on the carpet at first. Her place is noted now, before
        // the others come to it.
        var carpet = friends[1].Transform.Position;
        // Eight touches in turn, the last on the right friend. If they were queued, the left one
        // would come to the carpet as well.
        for (int i = 0; i < 4; i++)
        {
            Touch(left);
            Touch(right);
        }
        bool hasLeftCome = false;
        // Looks ten times a second for ten seconds, so that even a short visit of the left friend
        // is noticed.
        for (int i = 0; i < 100; i++)
        {
            Play.Seconds(0.1f);
            hasLeftCome |= Stands(left, carpet);
        }
        Assert.True(Stands(right, carpet) && !hasLeftCome, "only the friend who was touched last comes");
    }

    /// <summary>What was painted is put on, also when nothing can be written, as on a full disk. Else it is stored before the next frame: the program may end there.</summary>
    [GameTheory, InlineData(true), InlineData(false)]
    public void TheArrowLeadsFromTheTableIntoTheRoomWhereAllIsWornAndThenIntoTheStreet(bool isDiskFull)
    {
        GoHome();
        string kept = Path.Combine(Folders.Persistent, "dressing");
        // A file with the name of the folder makes it impossible to create the folder, so every
        // attempt to store fails.
        if (isDiskFull) File.WriteAllText(kept, "no folder");
        EnterHouse();
        Play.Seconds(4);
        var pieces = SceneObject.All<ScrollPanelItem>().OrderBy(static item => item.Transform.Position.X).Take(2).ToList();
        // The second piece is put on, then the first, and the third tap takes the first off again.
        foreach (int piece in (int[])[1, 0, 0]) // the first one is taken off again, and painted
        {
            Fingers.Tap(pieces[piece]);
            Play.Seconds(2);
        }
        var room = Camera.Main!.Transform.Position;
        // The type belongs to the scripts of the house, which this project does not know when it
        // is built, so its name is compared.
        Touch(SceneObject.All<Component>().First(static part => part.GetType().Name == "PaintTable"), height: 0.9f);
        Play.Seconds(2);
        Assert.True(Vector3.Distance(Camera.Main.Transform.Position, room) > 0.1f, "the child is at the table");
        var pots = SceneObject.All<Button>().FindAll(static button => button is { Name: "ToolPot", Object.ActiveInScene: true });
        Fingers.Tap(pots[2]);
        Play.Seconds(0.3f);
        // The chosen pot is the one drawn largest.
        Assert.Equal(pots[2], pots.MaxBy(static pot => pot.Transform.LocalScale.X));
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        // Finger 0 stays down during the whole stroke, and finger 1 must paint nevertheless.
        InputFeed.Touch(0, TouchPhase.Began, middle with { Y = 30 }); // a thumb rests on the screen
        Fingers.Drag(middle - new Vector2(60, 0), middle + new Vector2(60, 0), finger: 1);
        // Asked right after the stroke, with the thumb still down and no further frame played:
        // what was painted must be stored already. Below a file there can be no folder, so on the
        // full disk it is missing.
        Assert.Equal(!isDiskFull, Directory.Exists(Path.Combine(kept, "clothes")));
        InputFeed.Touch(0, TouchPhase.Ended, middle with { Y = 30 });
        Play.Frames();
        var inPot = pots[^1].Transform.Find("Picture")!.Get<Image>()!;
        var ownColours = inPot.Sprite;
        Fingers.Tap(pots[^1]);
        Assert.NotEqual(ownColours, inPot.Sprite); // the paint is there now
        // The first tap leads from the table into the room. The second must not be taken as the
        // way on into the street.
        for (int taps = 0; taps < 2; taps++) Fingers.Tap(120, Screen.Height - 120); // children tap twice
        Play.Seconds(3);
        // Both rooms belong to the same scene, so the place of the camera tells which one the
        // child is in.
        Assert.True(Scenes.Active.Name == ScriptProjects.FirstScene && Vector3.Distance(Camera.Main.Transform.Position, room) < 0.01f, "the child is in the room");
        // The painted piece had been taken off before, so leaving the table must have put it on
        // again.
        Assert.All(pieces, static piece => Assert.True(piece.Transform.Find("Picture")!.Get<Image>()!.Alpha < 0.5f, "it is back on the shelf"));
        Fingers.Tap(120, Screen.Height - 120);
        Play.Until(static () => Scenes.Active.Name == street, "the street is there");
    }

    /// <summary>Also past a tool that the child has found before it was its turn.</summary>
    [GameFact]
    public void AtThePaintTableTheHandLeadsOnToTheTick()
    {
        GoHome();
        EnterHouse();
        Play.Seconds(4);
        Touch(SceneObject.All<Component>().First(static part => part.GetType().Name == "PaintTable"), height: 0.9f);
        Play.Seconds(2);
        var pots = SceneObject.All<Button>().FindAll(static button => button is { Name: "ToolPot", Object.ActiveInScene: true });
        // Pot 5 is used before the hand has pointed to it; the hints that follow must not get
        // stuck there.
        Fingers.Tap(pots[5]); // the star
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        for (int strokes = 0; strokes < 7; strokes++) Fingers.Drag(middle - new Vector2(60, 0), middle + new Vector2(60, 0));
        // Does what the hand shows, at most twelve times. The pot is no longer active once the
        // child has left the table, which ends the loop early.
        for (int hints = 0; pots[5].Object.ActiveInScene && hints < 12; hints++)
        {
            Play.Until(static () => SceneObject.First<GuidingHand>()?.Way is not null, "the hand shows something");
            var (from, to) = SceneObject.First<GuidingHand>()!.Way!.Value;
            // A way that ends where it begins stands for a tap, any other for a drag.
            if (from == to) Fingers.Tap(from.X, from.Y);
            else Fingers.Drag(from, to);
            Play.Seconds(1);
        }
        Assert.False(pots[5].Object.ActiveInScene, "the child is still at the table");
    }

    /// <summary>The last piece that is seen is cut in half.</summary>
    [GameFact]
    public void TheShelfShowsThatMoreFollows()
    {
        GoHome();
        EnterHouse();
        var shelf = SceneObject.First<ScrollPanel>()!;
        // From nearly square to very wide: at a height of 1080 the ratios go from 1.1 to 2.4.
        foreach (int width in (int[])[1188, 1440, 1920, 2592])
        {
            Screen.Resize(width, 1080);
            Play.Frames(3);
            // The remainder is the part of the last piece that is seen: with room for 4.5 pieces,
            // 4.5 % 1 is 0.5.
            Assert.Equal(0.5f, shelf.ViewportSize / shelf.ItemSize % 1, 0.01f);
        }
    }

    [GameFact]
    public void APieceThatIsCarriedLeavesTheShelfWhereItIs()
    {
        GoHome();
        EnterHouse();
        Play.Seconds(4);
        var shelf = SceneObject.First<ScrollPanel>()!;
        var piece = SceneObject.All<ScrollPanelItem>().OrderBy(static item => item.Transform.Position.X).ElementAt(3);
        float before = shelf.CurrentScrollVal;
        var from = Fingers.PlaceOf(piece);
        // The way goes 300 sideways, enough to move the shelf if it were taken for a swipe, but
        // also 250 along the other axis, off the shelf.
        Fingers.Drag(from, from + new Vector2(-300, 250));
        Play.Seconds(1);
        Assert.Equal(before, shelf.CurrentScrollVal);
        Assert.True(piece.Transform.Find("Picture")!.Get<Image>()!.Alpha < 0.5f, "it is worn");
    }

    [GameFact]
    public void ADamagedPictureHidesNoOther()
    {
        GoHome();
        string photographs = Path.Combine(Folders.Persistent, "dressing", "photographs"), clothes = Path.Combine(Folders.Persistent, "dressing", "clothes");
        Directory.CreateDirectory(photographs);
        Directory.CreateDirectory(clothes);
        byte[] picture = new Texture2D(8, 8).ToPng();
        foreach (string file in (string[])["00001.png", "00003.png"]) File.WriteAllBytes(Path.Combine(photographs, file), picture);
        // Twenty bytes hold the signature and the header as far as the width, so it looks like a
        // picture at first and then breaks off.
        File.WriteAllBytes(Path.Combine(photographs, "00002.png"), picture[..20]);
        // A painted piece can also be left as an empty file. Its piece must then appear with the
        // picture that it has from the house.
        File.WriteAllBytes(Path.Combine(clothes, "PropellerCap.png"), []);
        File.WriteAllBytes(Path.Combine(clothes, "StarGlasses.png"), picture);
        EnterHouse();
        // Three files, one of them damaged: the two whole ones hang on the wall.
        Assert.Equal(2, SceneObject.All<MeshRenderer>().Count(static frame => frame.Name == "Photo" && frame.Object.ActiveInScene));
        var shelf = SceneObject.All<ScrollPanelItem>().OrderBy(static item => item.Transform.Position.X).Select(static item => item.Transform.Find("Picture")!.Get<Image>()!.Sprite!.Source);
        Assert.Equal([false, true, false], shelf.Take(3).Select(static source => source == ""));
    }

    /// <summary>
    /// Aims above the place of the thing, 1.2 by default and lower for the table, so that the tap
    /// meets its body and not its foot.
    /// </summary>
    static void Touch(Component thing, float height = 1.2f)
    {
        var place = Camera.Main!.WorldToScreen(thing.Transform.Position + new Vector3(0, height, 0));
        Fingers.Tap(place.X, place.Y);
    }

    static bool Stands(Component friend, Vector3 place) => Vector3.Distance(friend.Transform.Position, place) < 0.3f;

    /// <summary>Each visit paints a piece, and finds what the ones before have painted.</summary>
    [GameFact]
    public void TenVisitsLeaveNeitherScriptsNorTexturesBehind()
    {
        GoHome();
        using var log = new LogRecorder();
        // Weak references, as a plain list would itself keep alive what the test wants to see go.
        var left = new List<WeakReference>();
        for (int visit = 0; visit < 10; visit++)
        {
            EnterHouse();
            Round.Play(new StreetGuide(StreetGuide.Dressing), Player.Careful, atMost: 24);
            // Noted while the house is still there; after the change of scene its parts could not
            // be found any more.
            Note(left);
            Scenes.Load(street);
            Play.Seconds(4);
        }
        // Other threads may hold something for a moment longer.
        for (int i = 0; i < 3 || i < 30 && IsHeld(left); i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Play.Seconds(2);
        }
        log.HasNoErrors();
        // More than six for each visit. With an almost empty list the checks below would pass
        // without having shown anything.
        Assert.True(left.Count > 60);
        object[] kept = Kept(left);
        // A single assembly that is held would mean that the scripts of a visit were never
        // unloaded.
        Assert.DoesNotContain(kept, static one => one is System.Reflection.Assembly);
        Assert.True(kept.Length <= 1, $"{kept.Length} of {left.Count} textures are left"); // the last one drawn may be known still
    }

    /// <summary>In a method of its own: what the question finds would stay on the asking method's stack, and never go.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static bool IsHeld(List<WeakReference> left) => Kept(left) is not ([] or [Texture]);

    /// <summary>
    /// Kept apart for the same reason: the targets are strong references while it runs. A destroyed
    /// texture counts as gone even before it is collected, and one that several visits have noted
    /// counts once.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static object[] Kept(List<WeakReference> left) =>
        [.. left.Select(static one => one.Target).OfType<object>().Where(static one => one is not Texture { IsDestroyed: true }).Distinct()];

    static void GoHome()
    {
        WholeApp.Start();
        Play.Until(static () => Scenes.Active.BuildIndex == 1, "home is there");
    }

    static void EnterHouse()
    {
        // Loaded only if no bundle is set, and before the scene is asked for. On later visits the
        // street is already active, and its load is skipped too.
        SubpackageLoading.SceneAssetBundle ??= AssetBundleManager.Ins!.LoadAssetBundle("street");
        if (Scenes.Active.Name != street) Scenes.Load(street);
        Play.Until(static () => Scenes.Active.Name == street, "the street is there");
        ScriptProjects.Enter(house);
        Play.Until(static () => Scenes.Active.Name == ScriptProjects.FirstScene, "the house is there");
        // A few frames for the objects of the house to start, as the tests look for them at once.
        Play.Frames(3);
    }

    /// <summary>The library, and all textures that the house has loaded or made.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void Note(List<WeakReference> left)
    {
        // Any component whose namespace is that of the house leads to the library of this visit.
        // First throws if there is none, so a house without scripts is noticed here.
        left.Add(new(SceneObject.All<Component>().First(static part => part.GetType().Namespace == house).GetType().Assembly));
        var made = SceneObject.All<Renderer>().Where(static renderer => renderer is MeshRenderer or SkinnedMeshRenderer).Select(static renderer => renderer.SharedMaterial.MainTexture);
        var loaded = SceneObject.All<Image>().Select(static image => image.Sprite).Where(static sprite => sprite?.Source.StartsWith("dressing:", StringComparison.Ordinal) == true).Select(static sprite => sprite!.Texture);
        // OfType drops materials and pictures without a texture, and Distinct those that are
        // shared within one visit.
        foreach (var texture in made.Concat(loaded).OfType<Texture>().Distinct()) left.Add(new(texture));
    }
}
