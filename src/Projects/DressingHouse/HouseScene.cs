using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.zorblyV2;
using Zorbly.Home;

namespace DressingHouse;

/// <summary>
/// A visit: dressing before the mirror, painting, washing, and the catwalk, in whatever order the child likes. Only one
/// thing happens at a time.
/// </summary>
[SceneEntrance("InitScene")]
public sealed partial class HouseScene : SScene<HouseParts>
{
    const string street = "主街道";

    /// <summary>Screen units around a finger in which it finds a worn piece.</summary>
    const float reach = 120;

    /// <summary>So many pieces further along the shelf, each friend finds one for each part of the body.</summary>
    const int rack = 6;

    /// <summary>Seconds in which the friend waits for another piece, before it may look into the mirror.</summary>
    const float calm = 0.8f;

    Friend star = null!;
    Piece? last;
    bool isBusy, isDressing;

    /// <summary>On its way from the shelf to the friend.</summary>
    Piece? flying;

    /// <summary>What the child has touched last while something else went on. It begins as soon as that is over.</summary>
    Action? waiting;

    /// <summary>What the child has done on this visit, and how often.</summary>
    int painted, washed;
    bool hasLooked, hasShown;

    public override void Assemble()
    {
        PackerAssetBundleLoader.Main.SetReplaceBackAction(Leave);
        star = Parts.Friends[0];
        foreach (var friend in Parts.Friends) friend.Touched += Touch;
        Parts.Shelf.Taken += Take;
        Parts.Shelf.Fill(piece => star.Worn.GetValueOrDefault(piece.Place) == piece);
        Open(Parts.Table.Object, () => Paint(last ?? Parts.Closet.Pieces[0]));
        Parts.Table.Done += piece => Do(Return(piece, () => painted++));
        Parts.Finished.Clicked.Listen(Parts.Table.Finish);
        Open(Parts.Tub.Object, () => Wash(Parts.Closet.Get(Parts.Muddy[washed % Parts.Muddy.Count])));
        Parts.Tub.Done += piece => Do(Return(piece, () => washed++));
        Open(Parts.Curtain, Show);
        Parts.Mirror.OnClick(Admire);
        Parts.Hand.Appeared += SayHint;
        Parts.Object.Add<BedtimeCall>().IsBusy = () => isBusy;
        StartRoutine(Guide());
        Do(Welcome());
    }

    protected override void OnDispose()
    {
        PackerAssetBundleLoader.Main.SetReplaceBackAction(null);
        ShowWayBack(false);
        base.OnDispose();
    }

    static void ShowWayBack(bool isShown) => NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, isShown);

    /// <summary>From wherever the child is in the house.</summary>
    void Leave()
    {
        Parts.Table.Save();
        Road.To(street);
    }

    static void Say(string line) => AudioManager.Ins.PlayVoice(line, AudioPlayMode.Interrupt);

    /// <summary>Lets a touch of a thing begin something. The thing answers also while it can't.</summary>
    void Open(SceneObject thing, Func<IEnumerator> steps) => thing.OnClick(() =>
    {
        Audio.Play(Parts.Pop, 0.5f);
        Tweens.Of(thing.Transform).Complete();
        thing.Transform.ScaleTo(thing.Transform.LocalScale * 1.07f, 0.1f).Yoyo(2);
        if (isBusy) waiting = () => Do(steps());
        else Do(steps());
    });

    /// <summary>Begins something, unless another thing is going on.</summary>
    void Do(IEnumerator steps)
    {
        if (!isBusy && !IsAtBench) StartRoutine(Alone(steps));
    }

    bool IsAtBench => Parts.Table.IsOpen || Parts.Tub.IsOpen;

    IEnumerator Alone(IEnumerator steps)
    {
        isBusy = true;
        yield return steps;
        isBusy = false;
        var next = waiting;
        waiting = null;
        next?.Invoke();
    }

    IEnumerator Welcome()
    {
        ShowWayBack(true); // it goes with each change of scenes, which isn't complete before
        yield return star.GoTo(Parts.Carpet.Position);
        star.Wave();
        Say("house_hello");
    }

    // ---- dressing ----

    void Touch(Friend friend, Vector2 finger)
    {
        if (isBusy && !(isDressing && friend == star) || IsAtBench || friend.IsWalking)
        {
            Audio.Play(friend.Giggle, 0.7f);
            if (Parts.Stage.IsWaiting) Parts.Stage.Touch();
            else if (isBusy && friend != star) waiting = () => Touch(friend, finger);
        }
        else if (friend != star) Do(Swap(friend));
        else if (star.WornAt(finger, reach) is { } piece)
        {
            star.TakeOff(piece);
            Audio.Play(Parts.Pop);
            Parts.Shelf.Refresh();
        }
        else
        {
            Audio.Play(star.Giggle, 0.7f);
            star.Laugh();
        }
    }

    IEnumerator Swap(Friend next)
    {
        var before = star;
        star = next;
        Parts.Camera.StartRoutine(before.GoTo(before.Home));
        Parts.Shelf.ShowFrom(Parts.Friends.IndexOf(next) * rack);
        yield return next.GoTo(Parts.Carpet.Position);
        next.Wave();
        Parts.Shelf.Refresh();
    }

    /// <summary>Let go over the table or the tub, a piece is worked on there; anywhere else it is put on.</summary>
    void Take(Piece piece, Vector2 finger)
    {
        if (isDressing && !IsOver(Parts.Table, finger) && !IsOver(Parts.Tub, finger)) StartRoutine(Hop(piece, finger));
        else if (isBusy) waiting = () => Take(piece, finger);
        else if (IsOver(Parts.Table, finger)) Do(Paint(piece));
        else if (IsOver(Parts.Tub, finger)) Do(Wash(piece));
        else Do(Dress(piece, finger));
    }

    static bool IsOver(Component place, Vector2 finger) => Pointers.Cast(finger).Object is { } hit && hit.Transform.IsBelow(place.Transform);

    /// <summary>More pieces may follow at once, also while the friend looks into the mirror.</summary>
    IEnumerator Dress(Piece piece, Vector2 from)
    {
        isDressing = true;
        int before = star.Worn.Count;
        yield return Hop(piece, from);
        for (float waited = 0; (waited < calm || flying is not null) && waiting is null; waited += Time.Delta) yield return null;
        if (waiting is null && star.Worn.Count / 3 > before / 3) yield return star.LookAtItself(Parts.Mirror.Transform.Position);
        while (flying is not null) yield return null;
        isDressing = false;
    }

    IEnumerator Hop(Piece piece, Vector2 from)
    {
        Land(); // the one before, if the child is quicker
        flying = piece;
        Audio.Play(Parts.Whoosh, 0.5f);
        var picture = Parts.Shelf.Carried;
        picture.Object.Active = true;
        picture.Sprite = piece.Picture;
        picture.Transform.Position = new(from, 0);
        var goal = Parts.Camera.WorldToScreen(star.Transform.Position + new Vector3(0, 1.3f, 0)).AsVector2();
        yield return picture.Transform.JumpTo(new(goal, 0), 160, 0.35f);
        if (flying == piece) Land();
    }

    void Land()
    {
        if (flying is not { } piece) return;
        flying = null;
        Tweens.Of(Parts.Shelf.Carried.Transform).Kill();
        Parts.Shelf.Carried.Object.Active = false;
        last = piece;
        star.Wear(piece);
        Parts.Shelf.Refresh();
    }

    void Admire()
    {
        if (isBusy) return;
        hasLooked = true;
        Do(star.LookAtItself(Parts.Mirror.Transform.Position));
    }

    // ---- painting and washing ----

    IEnumerator Paint(Piece piece)
    {
        last = piece;
        Say("house_paint");
        yield return Approach(Parts.Table);
        Parts.Table.Open(piece);
    }

    IEnumerator Wash(Piece piece)
    {
        Audio.Play(Parts.Splash);
        Say("house_wash");
        yield return Approach(Parts.Tub);
        Parts.Tub.Open(piece);
    }

    IEnumerator Approach(Bench bench)
    {
        Parts.Shelf.Slide(isIn: false);
        yield return Look(bench.View);
    }

    /// <summary>What was worked on is worn at once.</summary>
    IEnumerator Return(Piece piece, Action done)
    {
        done();
        Parts.Shelf.Slide(isIn: true);
        yield return Look(Parts.View);
        star.Wear(piece);
        star.Sparkle(star.Transform.Position + new Vector3(0, 1.2f, -0.5f));
        last = piece;
        Say("house_lovely");
        Parts.Shelf.Refresh();
        waiting = null; // of a finger that was still rubbing
    }

    Tween Look(Transform view, float seconds = 0.8f)
    {
        Parts.Camera.Transform.RotateTo(view.Rotation, seconds).Ease(Ease.InOutSine);
        return Parts.Camera.Transform.MoveTo(view.Position, seconds).Ease(Ease.InOutSine);
    }

    // ---- the show ----

    IEnumerator Show()
    {
        List<Friend> cast = [star, .. Parts.Friends.Where(friend => friend != star && friend.Worn.Count > 0)];
        Parts.Shelf.Slide(isIn: false);
        Parts.Music.Pause();
        yield return Parts.Drapes.Close();
        Place(Parts.Stage.View, isOnStage: true);
        Parts.Stage.Gather(cast);
        Say("house_stage");
        yield return Parts.Drapes.Open();
        yield return Parts.Stage.Play(cast);
        yield return Parts.Drapes.Close();
        Place(Parts.View, isOnStage: false);
        foreach (var friend in cast) friend.Transform.Position = friend == star ? Parts.Carpet.Position : friend.Home;
        Parts.Music.Play();
        yield return Parts.Drapes.Open();
        hasShown = true;
        yield return Look(Parts.Album.View);
        Parts.Album.ShowNewest();
        Say("house_photo");
        yield return Wait.Seconds(3);
        yield return Look(Parts.View);
        Parts.Shelf.Slide(isIn: true);
        waiting = null; // of fingers that touched the curtain twice
        yield return Swap(Parts.Friends[(Parts.Friends.IndexOf(star) + 1) % Parts.Friends.Count]); // by turns
    }

    void Place(Transform view, bool isOnStage)
    {
        Parts.Stage.Lights.Active = isOnStage;
        Parts.Camera.Transform.Position = view.Position;
        Parts.Camera.Transform.Rotation = view.Rotation;
    }
}
