/*
 * Gives each speaker of a conversation a figure, a camera picture and a box to talk in.
 * StartDialogue calls SetStage, which copies the stage and lets both speakers enter; ClearStage
 * undoes this at the end of the conversation or with the component. In between,
 * PlayDialogueContent quiets both speakers and lets one say the next line.
 */
namespace Lumetto.Zorbly.X;

// The two live on a small stage far away, where a camera films each for its box.
public partial class XDialogueControl
{
    const int pictureSize = 512;

    static readonly Vector3 farAway = new(1000);

    void SetStage()
    {
        // A conversation may start in place of another, whose stage and pictures would otherwise
        // stay behind.
        ClearStage();
        if (Resources.Load<SceneObject>("对话资源/渲染动作") is not { } stage) return;
        _renderCharacterGO = stage.Copy(farAway);
        finch.Enter(_renderCharacterGO.Transform, _fenfenActionPrefab);
        if (finch.Figure != null) UnificationUtility.FenfenDressCloths(finch.Figure.Transform);
        pet.Enter(_renderCharacterGO.Transform, _chongwuActionPrefab);
    }

    void ClearStage()
    {
        // The speakers are null until OnCreated has made them.
        finch?.Leave();
        pet?.Leave();
        _renderCharacterGO?.Destroy();
        _renderCharacterGO = null;
    }

    /// <summary>One of the two, with its box on the panel.</summary>
    sealed class Speaker(SceneObject panel, string name)
    {
        /// <summary>
        /// Everything is found by the speaker's name plus a suffix, here and on the stage, so
        /// renaming an object breaks the link.
        /// </summary>
        readonly RichTextLabel? label = panel.Transform.Find(name + "对话框")?.Object.GetInChildren<RichTextLabel>(includeInactive: true);
        RenderTexture? picture;

        public SceneObject Box { get; } = panel.Transform.Find(name + "对话框")?.Object ?? throw new InvalidDataException($"{panel.Name} has no box {name}对话框");
        public SceneObject? Figure { get; private set; }

        public void Enter(Transform stage, SceneObject? template)
        {
            if (stage.Find(name + "相机")?.Object.Get<Camera>() is { } camera)
            {
                picture = new(pictureSize, pictureSize);
                camera.Target = picture;
                if (Box.GetInChildren<RawImage>(includeInactive: true) is { } image) image.Texture = picture;
            }
            Figure = template?.Copy(stage.Find(name + "位置"));
            if (Figure == null) return;
            Figure.Transform.LocalPosition = Vector3.Zero;
            Figure.Transform.LocalRotation = Quaternion.Identity;
        }

        public void Leave()
        {
            // The picture was made in code and isn't part of the stage, so destroying the stage
            // wouldn't release it.
            if (picture is not null) Resources.Unload(picture);
            picture = null;
            Figure = null; // it ends with the stage
        }

        public void Say(DialogueContent line)
        {
            if (line._speakActionName != "") Figure?.GetInChildren<Animator>()?.Play(line._speakActionName);
            Box.Active = true;
            if (label == null) return;
            label.Text = ""; // not what was said before
            // PlayDialogueContent sets _playTime just before, so the words take as long as the
            // voice, or two seconds without one.
            label.Type(line._textContent, line._playTime);
        }

        public void Quiet()
        {
            // Otherwise the old line could go on typing into the label after the next one has
            // begun.
            if (label != null) Tweens.Of(label).Kill();
        }
    }
}
