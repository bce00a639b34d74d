namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>How far the barbecue is. Everything on the table listens to it.</summary>
public class BBQManager : Singleton<BBQManager>
{
    // Told of each change.
    [NotAuthored] public Action<BBQStep>? currStep;
    [NotAuthored] public Action<onObjectState>? currState;
    [NotAuthored] public Action<YMDregree>? currDegree;
    [NotAuthored] public Action<rotateState>? currRotate;

    /// <summary>The next place on the grill, later on the plate.</summary>
    [NotAuthored] public int PosNum;
    [NotAuthored] public int RotateNum;

    /// <summary>Slices on the skewer that is being filled.</summary>
    [NotAuthored] public int hgCount;

    public BBQStep currBBQStep { get; private set; }
    public onObjectState currOnState { get; private set; }
    public YMDregree currYMDegree { get; private set; }
    public rotateState currRotateDirection { get; private set; }

    /// <summary>Places on the grill, and on the plate for each kind of food.</summary>
    public Vector3[] r_YMPos { get; } = [new(-1.177f, -0.14f, 17.34f), new(-1.11f, -0.14f, 17.34f), new(-1.04f, -0.134f, 17.45f), new(-0.96f, -0.134f, 17.45f)];
    public Vector3[] completeHGPos { get; } = [new(-0.676f, -0.1f, 17.34f), new(-0.72f, -0.1f, 17.34f), new(-0.766f, -0.1f, 17.34f), new(-0.81f, -0.1f, 17.34f)];
    public Vector3[] completeYMPos { get; } = [new(-0.676f, -0.1f, 17.41f), new(-0.721f, -0.1f, 17.41f), new(-0.766f, -0.1f, 17.41f), new(-0.81f, -0.1f, 17.41f)];

    // What has changed is kept before, also while nobody listens.
    public void OnStepAction(BBQStep step) => currStep.Tell(currBBQStep = step);
    public void OnStateAction(onObjectState state) => currState.Tell(currOnState = state);
    public void OnDegreeAction(YMDregree degree) => currDegree.Tell(currYMDegree = degree);
    public void OnrotateAction(rotateState direction) => currRotate.Tell(currRotateDirection = direction);

    public void tweenComplete() => OnStateAction(onObjectState.CanMove);
}
