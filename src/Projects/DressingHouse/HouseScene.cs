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
    const float fingerReach = 120;

    /// <summary>The shelf lies in sets with a piece for each part of the body. Each friend finds another set first.</summary>
    const int piecesOfSet = 6;

    /// <summary>After so many more pieces a friend looks into the mirror.</summary>
    const int piecesBetweenLooks = 3;

    /// <summary>Seconds in which the friend waits for another piece, before it may look into the mirror.</summary>
    const float pauseBeforeLook = 0.8f;

    Friend star = null!;
    Piece? last;
    bool isBusy, isDressing;

    /// <summary>The child sees the table, the tub, the stage or the album, or is on its way there or back.</summary>
    bool isAway;
    bool isReturning;

    /// <summary>From when the drapes begin to close until they have opened on the room again.</summary>
    bool isShowing;

    /// <summary>What goes on.</summary>
    Routine? doing;

    /// <summary>On its way from the shelf to the friend.</summary>
    Piece? flying;

    /// <summary>What the child has touched last while something else went on. It begins as soon as that is over.</summary>
    Action? waiting;

    int painted;   // pieces that the child has painted on this visit
    int washed;    // and washed
    bool hasLooked, hasShown;

    public override void Assemble()
    {
        PackerAssetBundleLoader.Main.SetReplaceBackAction(GoBack);
        star = Parts.Friends[0];
        foreach (var friend in Parts.Friends) friend.Touched += Touch;
        Parts.Shelf.Taken += Take;
        Parts.Shelf.Fill(IsWorn);
        Open(Parts.Table.Object, () => GoPainting(last ?? Parts.Closet.Pieces[0]));
        Parts.Table.Done += piece => Do(BringPainted(piece));
        Parts.Finished.Clicked.Listen(Parts.Table.Close);
        Open(Parts.Tub.Object, () => GoWashing(Parts.Closet.Get(Parts.Muddy[washed % Parts.Muddy.Count])));
        Parts.Tub.Done += piece => Do(BringWashed(piece));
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

    /// <summary>From the table, the tub and the stage into the room, where all keep on what they wear. From there into the street.</summary>
    void GoBack()
    {
        if (!isAway)
        {
            Road.To(street);
            return;
        }
        ShowWayBack(true); // it goes when it is touched
        if (isReturning && doing is { IsOver: false }) return; // the second of two quick taps
        if (Parts.Table.IsOpen) Parts.Table.Close();
        else if (Parts.Tub.IsOpen) Parts.Tub.Close();
        else
        {
            doing?.Stop();
            isBusy = false;
            Do(Return());
        }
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
        if (!isBusy && !IsAtBench) doing = Parts.StartRoutine(Alone(steps));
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
        while (Scenes.IsChanging) yield return null;
        yield return null;
        ShowWayBack(true); // it goes with each change of scenes
        yield return star.GoTo(Parts.Carpet.Position);
        star.Wave();
        Say("house_hello");
    }

    // ---- dressing ----

    bool IsWorn(Piece piece) => star.Worn.GetValueOrDefault(piece.Place) == piece;

    void Touch(Friend friend, Vector2 finger)
    {
        if (isBusy && !(isDressing && friend == star) || IsAtBench || friend.IsWalking)
        {
            Audio.Play(friend.Giggle, 0.7f);
            if (Parts.Stage.IsOpen) Parts.Stage.Touch();
            else if (isBusy && friend != star) waiting = () => Touch(friend, finger);
        }
        else if (friend != star) Do(Swap(friend));
        else if (star.WornAt(finger, fingerReach) is { } piece) TakeOff(piece);
        else
        {
            Audio.Play(star.Giggle, 0.7f);
            star.Laugh();
        }
    }

    void TakeOff(Piece piece)
    {
        star.TakeOff(piece);
        Audio.Play(Parts.Pop);
        Parts.Shelf.Refresh();
    }

    IEnumerator Swap(Friend next)
    {
        var before = star;
        star = next;
        Parts.Camera.StartRoutine(before.GoTo(before.Home));
        Parts.Shelf.ShowFrom(Parts.Friends.IndexOf(next) * piecesOfSet);
        yield return next.GoTo(Parts.Carpet.Position);
        next.Wave();
        Parts.Shelf.Refresh();
    }

    /// <summary>Let go over the table or the tub, a piece is worked on there. Anywhere else it is put on, or taken off if it is worn.</summary>
    void Take(Piece piece, Vector2 finger)
    {
        bool isForBench = IsOver(Parts.Table, finger) || IsOver(Parts.Tub, finger);
        if (isBusy && (isForBench || !isDressing)) waiting = () => Take(piece, finger);
        else if (isForBench) Do(IsOver(Parts.Table, finger) ? GoPainting(piece) : GoWashing(piece));
        else if (IsWorn(piece)) TakeOff(piece);
        else if (isDressing) Parts.StartRoutine(Hop(piece, finger));
        else Do(Dress(piece, finger));
    }

    static bool IsOver(Component place, Vector2 finger) => Pointers.Cast(finger).Object is { } hit && hit.Transform.IsBelow(place.Transform);

    /// <summary>More pieces may follow at once, also while the friend looks into the mirror.</summary>
    IEnumerator Dress(Piece piece, Vector2 from)
    {
        isDressing = true;
        int before = star.Worn.Count;
        yield return Hop(piece, from);
        for (float waited = 0; (waited < pauseBeforeLook || flying is not null) && waiting is null; waited += Time.Delta) yield return null;
        bool isProud = star.Worn.Count / piecesBetweenLooks > before / piecesBetweenLooks;
        if (waiting is null && isProud) yield return star.LookAtItself(Parts.Mirror.Transform.Position);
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
        picture.Sprite = Parts.Closet.PictureOf(piece);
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
        PutOn(piece);
    }

    void PutOn(Piece piece)
    {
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

    IEnumerator GoPainting(Piece piece)
    {
        last = piece;
        Say("house_paint");
        yield return Approach(Parts.Table);
        Parts.Table.Open(piece);
    }

    IEnumerator GoWashing(Piece piece)
    {
        Audio.Play(Parts.Splash);
        Say("house_wash");
        yield return Approach(Parts.Tub);
        Parts.Tub.Open(piece);
    }

    IEnumerator Approach(Bench bench)
    {
        isAway = true;
        Parts.Shelf.Slide(isIn: false);
        yield return Look(bench.View);
        ShowFriends(false);
    }

    /// <summary>They would stand behind the paint pots.</summary>
    void ShowFriends(bool areSeen)
    {
        int friends = 1 << star.Object.Layer;
        Parts.Camera.CullingMask = areSeen ? Parts.Camera.CullingMask | friends : Parts.Camera.CullingMask & ~friends;
    }

    /// <summary>What was painted is worn at once.</summary>
    IEnumerator BringPainted(Piece piece)
    {
        painted++;
        foreach (var friend in Parts.Friends) friend.ShowPaint(piece);
        Parts.Shelf.Refresh();
        yield return Return();
        PutOn(piece);
        Praise();
    }

    /// <summary>What was washed is worn if the child has chosen nothing else for that part of the body.</summary>
    IEnumerator BringWashed(Piece piece)
    {
        washed++;
        yield return Return();
        if (!star.Worn.ContainsKey(piece.Place)) PutOn(piece);
        Praise();
    }

    void Praise()
    {
        star.Sparkle(star.Transform.Position + new Vector3(0, 1.2f, -0.5f));
        Say("house_lovely");
    }

    /// <summary>Into the room, from wherever the child is in the house.</summary>
    IEnumerator Return()
    {
        isReturning = true;
        ShowFriends(true);
        if (isShowing) yield return LeaveStage();
        Parts.Shelf.Slide(isIn: true);
        yield return Look(Parts.View);
        isAway = isReturning = false;
        waiting = null; // of a finger that was still rubbing or tapping there
    }

    Tween Look(Transform view, float seconds = 0.8f)
    {
        Parts.Camera.Transform.RotateTo(view.Rotation, seconds).Ease(Ease.InOutSine);
        return Parts.Camera.Transform.MoveTo(view.Position, seconds).Ease(Ease.InOutSine);
    }

    // ---- the show ----

    IEnumerator Show()
    {
        isAway = isShowing = true;
        List<Friend> cast = [star, .. Parts.Friends.Where(friend => friend != star && friend.Worn.Count > 0)];
        Parts.Shelf.Slide(isIn: false);
        Parts.Music.Pause();
        yield return Parts.Drapes.Close();
        Place(Parts.Stage.View, isOnStage: true);
        Parts.Stage.Gather(cast);
        Say("house_stage");
        yield return Parts.Drapes.Open();
        yield return Parts.Stage.Play(cast);
        yield return LeaveStage();
        hasShown = true;
        yield return Look(Parts.Album.View);
        Parts.Album.ShowNewest();
        Say("house_photo");
        yield return Wait.Seconds(3);
        yield return Return();
        yield return Swap(Parts.Friends[(Parts.Friends.IndexOf(star) + 1) % Parts.Friends.Count]); // by turns
    }

    IEnumerator LeaveStage()
    {
        yield return Parts.Drapes.Close();
        Parts.Stage.Close();
        Place(Parts.View, isOnStage: false);
        foreach (var friend in Parts.Friends) friend.Place(friend == star ? Parts.Carpet.Position : friend.Home);
        Parts.Music.Play();
        yield return Parts.Drapes.Open();
        isShowing = false;
    }

    void Place(Transform view, bool isOnStage)
    {
        Parts.Stage.Lights.Active = isOnStage;
        Parts.Camera.Transform.Position = view.Position;
        Parts.Camera.Transform.Rotation = view.Rotation;
    }
}
