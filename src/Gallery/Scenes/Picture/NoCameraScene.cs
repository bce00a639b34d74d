/*
 * Makes no camera at all, only an object whose OnGui draws a button and ignores its result.
 */
namespace Gallery;

sealed class NoCameraScene : GalleryScene
{
    public override string Title => "Without a camera there is still the plain GUI, and a picture can be taken";

    public override void Build() => new SceneObject("Note").Add<Note>();

    sealed class Note : Component
    {
        protected override void OnGui() => Gui.Button(new(760, 490, 400, 100), "Nobody looks");
    }
}
