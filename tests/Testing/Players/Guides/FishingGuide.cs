/*
 * Serves customers in the fishing game by choosing one gesture for the state the game is in. Next
 * sends selling, cooking, mixing and fishing to Sell, Cook, Mix and Fish, each of which returns
 * null while something has to finish first. Watch must see the game often enough to catch a result
 * before it is cleared, since that change is what counts a customer as served. Next, Successes and
 * News run it, while IsOver and HasServedAll use what it stored. At turns things of the scene and
 * of the canvas into the same screen units.
 */
using System.Numerics;
using Gofishing;

namespace Testing;

/// <summary>The fishing game as a child understands it: serve customers until so many have gone home with their fish.</summary>
/// <param name="customers">How many.</param>
public sealed class FishingGuide(int customers) : IGuide
{
    int served, news, caught, results;
    bool hasBegun;
    GameResult lastResult;

    /// <summary>What the child saw last.</summary>
    public object? Seen { get; private set; }
    /// <summary>
    /// Small steps count as well as customers: 2 served, 1 fish caught and 3 foods on the board
    /// make 14. The sum can fall when the board is cleared.
    /// </summary>
    public int Successes { get { Watch(); return served * 5 + caught + Work(); } }
    public int News { get { Watch(); return news; } }
    public bool IsOver => hasBegun && Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging;

    public bool HasServedAll => served >= customers;

    public Gesture? Next()
    {
        Watch();
        if (Scenes.Active.BuildIndex == 1) return hasBegun ? null : Press("PlayFishing");
        // Once enough customers are served, this comes before any state of the game, so no further
        // order is worked on.
        if (HasServedAll && !FishUImessage.isNullOfInstance) return Press("Canvas/Button");
        // The state can be set while its controller doesn't exist; the guards then make it a wait
        // instead of a call on nothing.
        return FishGameControl.currentGamestate switch
        {
            FishGameState.售卖 => Sell(),
            FishGameState.做菜 when !MakeFoodcontrol.isNullOfInstance => Cook(),
            FishGameState.搅拌 when !MixingStoshControl.isNullOfInstance => Mix(),
            FishGameState.钓鱼 when !GofishingControl.isNullOfInstance => Fish(),
            _ => null,
        };
    }

    public override string ToString() => $"{served} served, {results} of them with all their fish";

    /// <summary>Notes what has changed since the last look.</summary>
    void Watch()
    {
        // A customer is counted on the change from some result to 空, not when the result appears,
        // so one that stays for many frames counts once. In the start scene the change is ignored,
        // but lastResult still follows it.
        var result = FishGameControl.gameresult;
        // The next order takes the last result away.
        if (result == GameResult.空 && lastResult != GameResult.空 && Scenes.Active.BuildIndex != 1)
        {
            served++;
            if (lastResult == GameResult.成功) results++;
        }
        lastResult = result;
        caught = FishGameControl.Arrestfish;
        hasBegun |= !FishUImessage.isNullOfInstance;
        var now = new { Scene = Scenes.Active.Name, State = FishGameControl.currentGamestate, Step = Step(), Caught = caught };
        if (now.Equals(Seen)) return;
        Seen = now;
        news++;
    }

    /// <summary>Food on the board.</summary>
    static int Work() => MakeFoodcontrol.isNullOfInstance ? 0 : MakeFoodcontrol.Instance.selectfood.Count;

    static Gesture? Press(string path)
    {
        if (SceneObject.Find(path) is not { ActiveInScene: true } button) return null;
        // Takes the position as screen units without asking a camera, unlike At, so it suits only
        // buttons on a screen canvas.
        var point = button.Transform.Position;
        return Gesture.Tap(new(point.X, point.Y));
    }

    /// <summary>Anything that moves a section on.</summary>
    static int Step() => FishGameControl.currentGamestate switch
    {
        FishGameState.做菜 when !MakeFoodcontrol.isNullOfInstance =>
            Work() * 300 + (int)MakeFoodcontrol.Instance._makefoodSection * 1000 + (MouseSplitStosh.isNullOfInstance ? 0 : MouseSplitStosh.Instance.Onecutcount + MouseSplitStosh.Instance.Twocutcount + MouseSplitStosh.Instance.Threecutcount),
        FishGameState.搅拌 when !MixingStoshControl.isNullOfInstance => (int)MixingStoshControl.Instance.mixstoshSection * 1000 + MixMachine.Instance.stoshList.Count * 10 + MixMachine.Instance.clickCount,
        FishGameState.钓鱼 when !GofishingControl.isNullOfInstance =>
            (int)GofishingControl.Instance.currentSection * 1000 + (GofishingControl.Instance.isArrival ? 100 : 0) + (GofishingControl.targetFish != null ? 10 : 0) + (Drawfishline.Instance.haveLine ? 1 : 0),
        _ => 0,
    };

    static Gesture? Sell()
    {
        if (FishSellControl.isNullOfInstance || Camera.Main is null) return null;
        // Money comes before the next customer: while a named, active coin lies there and the sum
        // is above zero, it is tapped.
        if (FishSellControl.Instance.coins.Find(static coin => coin != null && coin.Active && coin.Name != "") is { } money && FishSellControl.Instance.goldSum > 0) return Gesture.Tap(At(money));
        if (FishNpcControl.customer is not { IsDestroyed: false } customer || customer.Get<FishNpcexit>() is not { yutong: { } box, isComplect: false }) return null;
        // With no fish caught there is nothing to hand over, so the box stays where it is.
        if (FishGameControl.Arrestfish == 0) return null;
        return new(At(box), At(customer.Transform.Find("顾客")!.Object), 0.8f);
    }

    static Gesture? Cook()
    {
        var section = MakeFoodcontrol.Instance;
        if (section._makefoodSection == MakefoodSection.选食材 && SceneObject.First<SelectMateria>() is null) return null;
        switch (section._makefoodSection)
        {
            case MakefoodSection.选食材:
                // Leaves out foods within 200 units of the upper or lower edge of the screen.
                var foods = SelectMateria.Instance.selectitem.Where(food => At(food.Object) is var place && place.Y > 200 && place.Y < Screen.Height - 200).ToArray();
                int next = section.selectfood.Count;
                if (next >= 3 || foods.Length == 0) return null;
                // Goes through the visible foods by the number already chosen; with two in sight
                // the picks are 0, 1, 0.
                var food = foods[next % foods.Length];
                var free = SelectMateria.Instance.foodpos.Where(static place => place.ChildCount == 0).ToArray();
                // The food's own value picks among the places still empty: value 5 with 3 free
                // gives index 2, with 2 free index 1.
                return new(At(food.Object), At(free[(int)food.selfFood % free.Length].Object), 0.9f);
            case MakefoodSection.切食材:
                int[] cuts = [MouseSplitStosh.Instance.Onecutcount, MouseSplitStosh.Instance.Twocutcount, MouseSplitStosh.Instance.Threecutcount];
                var middle = At(SelectMateria.Instance.foodpos[NextCut(cuts, (int)section.selectfood[0].Get<FishFoodname>()!.selfFood)].Object);
                // Changes each second through -50, -25, 0, 25 and 50: at 13.7 s, 13 % 5 is 3,
                // which gives 25. The stroke then runs from 65 above the middle to 15 below it.
                float lean = (int)Time.Now % 5 * 25 - 50; // a stroke that missed is not done again
                return new(middle + new Vector2(-130, lean + 40), middle + new Vector2(130, lean - 40), 0.35f);
            default:
                var hand = FishBoardDrag.Instance;
                if (!FishBoardDrag.Enabled || hand.HandPieces!.ChildCount == 0) return null;
                return new(At(hand.HandPieces.Object), At(section.foodbasin!), 0.8f);
        }
    }

    /// <summary>Children begin anywhere and go on in either direction: the food that was chosen first decides.</summary>
    static int NextCut(int[] cuts, int food)
    {
        // The remainder gives the first place, the quotient the direction: food 1 has step 1 and
        // order 1, 2, 0; food 4 has step 2 and order 1, 0, 2.
        int step = 1 + food / 3 % 2;
        int[] order = [food % 3, (food + step) % 3, (food + 2 * step) % 3];
        // A place is done after 8 cuts. When all three are, Find returns the default 0, so the
        // caller still gets a valid index.
        return Array.Find(order, place => cuts[place] < 8);
    }

    static Gesture? Mix()
    {
        var section = MixingStoshControl.Instance;
        var machine = MixMachine.Instance;
        switch (section.mixstoshSection)
        {
            case MixStoshSection.倒食物: return Pour(section._foodbasin!.Get<DragFoodbasin>()!);
            case MixStoshSection.倒面粉: return Pour(section._flourbox!.Get<DragFlourbox>()!);
            case MixStoshSection.倒水: return Pour(section._waterbasin!.Get<DragWaterbasin>()!);
            // The button waits until the water basin is gone and the camera stands still, because
            // its place on the screen is worked out from the camera.
            case MixStoshSection.完成 when machine.isClick && !section._waterbasin!.Active && !Tweens.IsTweening(Camera.Main!.Transform):
                var button = At(machine.machineBtntippos!.Object);
                // Both ends are the same, so this is a press held for 6 seconds.
                return new(button, button, 6);
            default: return null;
        }
    }

    /// <summary>
    /// Waits while the thing is pouring-ready, disabled or still moving. Otherwise it is dragged to
    /// a point 40 left of the target and 190 above it, not onto the target itself.
    /// </summary>
    static Gesture? Pour(MixDragbase item) => item.canPour || !item.Enabled || Tweens.IsTweening(item.Transform) ? null : new(At(item.Object), At(item.targetTra!.Object) + new Vector2(-40, 190), 0.9f);

    static Gesture? Fish()
    {
        var pond = GofishingControl.Instance;
        if (Camera.Main is null) return null;
        if (pond.currentSection == FishSection.挂鱼饵)
        {
            if (SceneObject.All<SphereCollider>().Find(static ball => ball.Object.Name.StartsWith("BaitBall", StringComparison.Ordinal) && ball.IsActiveAndEnabled) is not { } bait
                || Tweens.IsTweening(bait.Transform)) return null;
            // If the start of the line isn't found, the bait is dragged onto itself and stays put.
            return new(At(bait.Object), At(SceneObject.Find("鱼线起点") ?? bait.Object), 0.9f);
        }
        var wheel = FishingTurntable.Instance;
        if (wheel.turntable!.ActiveInScene && wheel.CanDrag)
        {
            // Two turns in three seconds.
            float turned = 4.2f * Time.Now;
            // Follows the clock, not the last gesture: 0.14 is what 4.2 radians a second cover in
            // two frames of 1/60 s. The finger stays down, so successive pieces join into one
            // turn.
            return new(Place(turned - 0.14f), Place(turned), 0, Lifts: false);

            // Angle 0 is straight up and growing angles go clockwise. The radius is 13% of the
            // shorter side of the screen, 130 on one of 1000.
            Vector2 Place(float angle) => new Vector2(wheel.rotateTram!.Position.X, wheel.rotateTram.Position.Y) + new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * 0.13f * MathF.Min(Screen.Height, Screen.Width);
        }
        if (Fishtip.Instance.ShowtargetMask!.Active) return Gesture.Tap(At(SceneObject.Find("敲湖面提示点")!));
        // A cast needs the line ready and the hook shown, with no bite and no arrival pending.
        if (!Drawfishline.Instance.canLunchbait || pond.isArrival || GofishingControl.targetFish != null || !pond.TossfishhookUI!.Active) return null;
        // Before the nose of a fish that swims near.
        var fish = GofishingControl.Allfishlist.Where(static fish => fish != null && fish.Transform.Position.Z is > -3 and < 4.5f && MathF.Abs(fish.Transform.Position.X + 0.8f) < 6).MinBy(static fish => -fish.Transform.Position.Z);
        // The chosen fish is the one with the greatest Z in the range, and MinBy gives null when
        // none is there.
        return fish is null ? null : Gesture.Tap(At(fish) + new Vector2(0, -10));
    }

    /// <summary>
    /// Things on a screen canvas already have screen positions; all others go through the main
    /// camera, which must exist by then.
    /// </summary>
    static Vector2 At(SceneObject thing)
    {
        if (thing.Transform is RectTransform && thing.GetInParents<Canvas>()!.Root.Place == CanvasPlace.Screen) return new(thing.Transform.Position.X, thing.Transform.Position.Y);
        var place = Camera.Main!.WorldToScreen(thing.Transform.Position);
        return new(place.X, place.Y);
    }
}
