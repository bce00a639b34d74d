namespace Lumetto.JypTools;

// The same lists of named states, under the names that another kit gave them.

public class Position : CodingTools.Position;
public class LocalPosition : CodingTools.LocalPosition;
public class EulerAngles : CodingTools.EulerAngles;
public class LocalEulerAngles : CodingTools.LocalEulerAngles;
public class Scale : CodingTools.Scale;
public class AnchoredPosition : CodingTools.AnchoredPosition;
public class JBoxCollider : CodingTools.JBoxCollider;
