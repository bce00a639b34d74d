using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Help in the shop for a child that has served nobody yet: from the choice of food to the customer's tub.</summary>
public sealed class ShopHint : IdleHint
{
    static MakeFoodcontrol Kitchen => MakeFoodcontrol.Instance;
    static MixingStoshControl Mixing => MixingStoshControl.Instance;

    /// <summary>The way of the hand over the dashed line.</summary>
    static readonly Vector3 alongLine = new(0.11f, 0, -0.152f);

    /// <summary>Grows with each thing that the child gets done.</summary>
    internal static int Progress => (int)FishGameControl.currentGamestate * 10000 + FishGameControl.currentGamestate switch
    {
        FishGameState.做菜 => (int)Kitchen._makefoodSection * 1000 + Kitchen.selectfood.Count * 100 + MouseSplitStosh.Instance.AllCuts,
        FishGameState.搅拌 => (int)Mixing.mixstoshSection * 1000 + (int)MixMachine.Instance.pressTime * 10 + MixMachine.Instance.stoshList.Count,
        _ => 0,
    };

    protected override int Step => Progress;

    protected override Hint? Next => FishGameControl.isFirst ? null : FishGameControl.currentGamestate switch
    {
        FishGameState.做菜 => Cook(),
        FishGameState.搅拌 => Mix(),
        FishGameState.售卖 when FishNpcControl.customer is { IsDestroyed: false } customer && customer.Get<FishNpcexit>() is { yutong: { } tub, isComplect: false } =>
            new(tub.Transform.Position + new Vector3(0, 0.05f, 0), customer.Transform.Find("顾客")!.Position + new Vector3(0, 0.3f, 0), Voices.GiveFish),
        _ => null,
    };

    /// <summary>The dashed line lies where the hand cuts.</summary>
    protected override void OnShown()
    {
        if (FishGameControl.currentGamestate != FishGameState.做菜 || Kitchen._makefoodSection != MakefoodSection.切食材) return;
        var line = Kitchen.tipLine!;
        line.Transform.Position = MouseSplitStosh.Instance.NextFood with { Y = line.Transform.Position.Y };
        line.Active = true;
    }

    static Hint? Cook()
    {
        switch (Kitchen._makefoodSection)
        {
            case MakefoodSection.选食材 when SelectMateria.Instance.ListedAt(Screen.Height / 2) is { } food:
                int free = Array.FindIndex(SelectMateria.Instance.foodpos, static place => place.ChildCount == 0);
                if (free < 0) return null;
                // The list hangs close before the camera: from there the hand would rush over the screen.
                var (camera, board) = (Camera.Main!, SelectMateria.Instance.foodpos[free].Position);
                var listed = camera.ScreenToWorld(camera.WorldToScreen(food.Transform.Position) with { Z = camera.WorldToScreen(board).Z });
                return new(listed, board, Voices.ChooseThree);
            case MakefoodSection.切食材 when MouseSplitStosh.Enabled:
                var middle = MouseSplitStosh.Instance.NextFood;
                return new(middle - alongLine / 2, middle + alongLine / 2, Voices.CutIt);
            case MakefoodSection.装食材 when FishBoardDrag.Enabled:
                return new(FishBoardDrag.Instance.HandPieces!.Position, Kitchen.foodbasin!.Transform.Position, Voices.FillBowl);
            default: return null;
        }
    }

    static Hint? Mix()
    {
        var machine = MixMachine.Instance;
        return Mixing.mixstoshSection switch
        {
            MixStoshSection.倒食物 => Pour(Mixing._foodbasin!, Voices.TipBowl),
            MixStoshSection.倒面粉 => Pour(Mixing._flourbox!, Voices.AddFlour),
            MixStoshSection.倒水 => Pour(Mixing._waterbasin!, Voices.AddWater),
            MixStoshSection.完成 when machine is { isClick: true, canAddtime: false } => new(machine.machineBtntippos!.Position, Voice: Voices.PressButton),
            _ => null,
        };
    }

    /// <summary>The hand ends over the mixer, beside its middle: there things pour.</summary>
    static Hint? Pour(SceneObject item, string voice) =>
        item.Get<MixDragbase>() is { canPour: false } thing ? new(item.Transform.Position, thing.targetTra!.Position + new Vector3(-0.06f, 0.16f, 0), voice) : null;
}
