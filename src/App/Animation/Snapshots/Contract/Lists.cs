namespace Lumetto.CodingTools;

// What the lists of named states are made of, under the names that the toolkit has for it: they are of both kits.

/// <inheritdoc/>
public abstract class CustomEditorBase : JypTools.CustomEditorBase;

/// <inheritdoc/>
public abstract class AbstractInformation<T> : JypTools.AbstractInformation<T> where T : InformationBase, new();

/// <inheritdoc/>
[Serializable]
public class InformationBase : JypTools.InformationBase;
