/*
 * Dresses a small made-up dancer in shoes and checks which skins are seen and which joints they
 * hang on. Dancer builds a body with one foot joint and its own feet, while Shoes builds a
 * template with a skeleton of its own, partly the same by name. A test registers shoes with
 * AddCloth before ChangeCloth asks for them by name. The heights of the joints differ between body
 * and shoes, so a position tells which skeleton a bone ended up on.
 */
using Lumetto.CodingTools.ChangeCloth;

namespace App.Tests.Paint;

public class DressUpTests
{
    static Transform Joint(string name, Transform parent, float height)
    {
        var joint = new SceneObject(name, parent).Transform;
        joint.LocalPosition = new(0, height, 0);
        return joint;
    }

    /// <summary>
    /// The order of the bones counts: the tests read the foot as Bones[0] and the bell as Bones[1].
    /// </summary>
    static SkinnedMeshRenderer Skin(string name, Transform parent, params Transform[] bones)
    {
        var skin = new SceneObject(name, parent).Add<SkinnedMeshRenderer>();
        skin.Bones = bones;
        return skin;
    }

    /// <summary>
    /// The object stays inactive until the root bone and the own feet are set, so the role has both
    /// when it becomes active.
    /// </summary>
    static (ChangeClothesRole Role, SceneObject OwnFeet) Dancer()
    {
        var thing = new SceneObject("dancer") { Active = false };
        var root = Joint("Root", thing.Transform, 0);
        var feet = Skin("feet", thing.Transform, Joint("Foot", root, 1));
        var role = thing.Add<ChangeClothesRole>();
        role._rootBone = root;
        role._curClothInfos = [new() { _bodyPart = BodyPart.双脚, _clothDecorations = [feet] }];
        thing.Active = true;
        return (role, feet.Object);
    }

    /// <summary>Shoes with a bell on a joint of their own.</summary>
    static PartCloth Shoes(string name, bool isSeen = true)
    {
        var thing = SceneObject.NewTemplate(name);
        // The foot is at 7 here but at 1 on the dancer, so a shoe left on its own skeleton would
        // show in the height of its bell.
        var foot = Joint("Foot", Joint("Root", thing.Transform, 0), 7);
        var cloth = thing.Add<PartCloth>();
        cloth._clothName = name;
        cloth._clothInfo._bodyPart = BodyPart.双脚;
        // The dancer has a Foot but neither Lace nor Bell, so these two have to be brought along,
        // with the bell two levels below the foot.
        if (isSeen) cloth._clothInfo._clothDecorations = [Skin("shoe " + name, thing.Transform, foot, Joint("Bell", Joint("Lace", foot, 0.5f), 0.25f))];
        return cloth;
    }

    [GameFact]
    public void ClothesHangOnTheBodysJointsAndAreMadeOnce()
    {
        var (role, own) = Dancer();
        role.AddCloth(Shoes("red"));
        role.AddCloth(Shoes("blue"));
        role.ChangeCloth("red", BodyPart.双脚);
        var red = SceneObject.Find("dancer/shoe red")!.Get<SkinnedMeshRenderer>()!;
        var bell = red.Bones[1]!;
        Assert.Same(SceneObject.Find("dancer/Root/Foot"), red.Bones[0]!.Object);
        Assert.Equal("Foot", bell.Parent!.Parent!.Name);
        // The dancer's foot at 1, the lace at 0.5 and the bell at 0.25 make 1.75. On the
        // template's foot it would be 7.75.
        Assert.Equal(1.75f, bell.Position.Y, 1e-4f);
        Assert.False(own.Active);

        role.ChangeCloth("blue", BodyPart.双脚);
        Play.Frames(2);
        Assert.False(red.Object.Active);
        // Both shoes name the same extra joints, so the blue pair has to use the bell that came
        // with the red one instead of adding a second.
        Assert.Same(bell, SceneObject.Find("dancer/shoe blue")!.Get<SkinnedMeshRenderer>()!.Bones[1]);

        // An unchanged number of children shows that the red shoes are switched on again and not
        // made a second time.
        int count = role.Transform.Children.Count;
        role.ChangeCloth("red", BodyPart.双脚);
        Play.Frames(2);
        Assert.True(red.Object.Active && !own.Active);
        Assert.Equal(count, role.Transform.Children.Count);

        // Taking off what isn't worn any more uncovers nothing.
        role.ClearClothByName("blue");
        Assert.False(own.Active);
        role.ClearAllCloth();
        Assert.True(own.Active && !red.Object.Active);
    }

    [GameFact]
    public void ClothesPutOnBehindTheCurtainHangOnTheBodyToo()
    {
        // The clothes are changed while the dancer is inactive, and the bones must still be the
        // body's own once it is shown.
        var (role, _) = Dancer();
        role.AddCloth(Shoes("red"));
        role.Object.Active = false;
        role.ChangeCloth("red", BodyPart.双脚);
        role.Object.Active = true;
        Assert.Same(SceneObject.Find("dancer/Root/Foot"), SceneObject.Find("dancer/shoe red")!.Get<SkinnedMeshRenderer>()!.Bones[0]!.Object);
    }

    [GameFact]
    public void AfterAnInvisibleClothingTheBodyIsSeenAgain()
    {
        var (role, own) = Dancer();
        role.AddCloth(Shoes("nothing", isSeen: false));
        // This clothing has no skins to show, yet wearing it hides the own feet until the body
        // part is cleared.
        role.ChangeCloth("nothing", BodyPart.双脚);
        Assert.False(own.Active);
        role.ClearCloth(BodyPart.双脚);
        Assert.True(own.Active);
    }
}
