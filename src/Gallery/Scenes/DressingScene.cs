/*
 * Sets three dancing friends side by side and lets a touch change their clothes. Build gives each
 * Dancer its number as Next; OnStarted registers the clothes, dresses the friend from that number
 * on, and each touch then wears the next piece in the list.
 */
using Lumetto.CodingTools.ChangeCloth;

namespace Gallery;

sealed class DressingScene : GalleryScene
{
    /// <summary>
    /// The last three name the same slot.
    /// </summary>
    static readonly (string Cloth, string Slot)[] clothes =
        [("Boots", "双脚"), ("WornRainCoat", "装饰1"), ("WornRainHat", "装饰0"), ("WornStrawHat", "装饰0"), ("WornBow", "装饰0")];

    public override string Title => "Three friends who dance in clothes: a touch gives them something else to wear";
    public override float PictureAt => 1.3f;

    public override void Build()
    {
        var camera = LookFrom(0, 1.3f, -11);
        camera.FieldOfView = 20;
        camera.Transform.LookAt(new(0, 1.2f, 0));
        camera.Background = Color.Hex(0xd8f0ff);
        string[] friends = ["Finch", "Rabbit", "Hedgehog"];
        for (int i = 0; i < friends.Length; i++)
        {
            var friend = Resources.Load<SceneObject>($"models/{friends[i]}Doll")!.Copy();
            friend.Transform.Position = new(i * 2.6f - 2.6f, 0, 0);
            friend.Transform.Euler = new(0, 180, 0);
            // Next must be set before OnStarted, which reads it.
            friend.Add<Dancer>().Next = i;
        }
    }

    sealed class Dancer : Component, IPointerDown
    {
        public int Next;

        protected override void OnStarted()
        {
            var role = Get<ChangeClothesRole>()!;
            foreach (var (cloth, _) in clothes) role.AddCloth(Resources.Load<SceneObject>($"models/{cloth}")!.Get<PartCloth>());
            var touch = Object.Add<CapsuleCollider>();
            touch.Center = new(0, 1.1f, 0);
            touch.Height = 2.4f;
            touch.Radius = 0.8f;
            Get<Animator>()!.Play("happy");
            // Friend 0 puts on the boots, friend 1 pieces 1 and 2, friend 2 pieces 2, 3 and 4.
            // Next itself doesn't change here.
            for (int i = 0; i <= Next; i++) Wear(clothes[(i + Next) % clothes.Length]);
        }

        /// <summary>
        /// Next grows without end and the remainder wraps it: 4 gives the bow, 5 the boots again.
        /// </summary>
        public void OnPointerDown(PointerEvent press) => Wear(clothes[Next++ % clothes.Length]);

        void Wear((string Cloth, string Slot) piece)
        {
            Get<ChangeClothesRole>()!.ChangeCloth(piece.Cloth, piece.Slot, new() { Ani = Get<Animator>() });
            // Back to full size first, so that a touch during the last tween doesn't leave the
            // friend smaller.
            Transform.LocalScale = Vector3.One;
            Transform.ScaleFrom(0.9f, 0.3f).Ease(Ease.OutBack);
        }
    }
}
