namespace Engine;

/// <summary>One call on a component, as a type, so that the loop over thousands of them stays a plain virtual call.</summary>
interface ICall
{
    static abstract void On(Component component);
}
