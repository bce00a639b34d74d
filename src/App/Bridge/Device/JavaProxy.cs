namespace Lumetto.Product;

/// <summary>An object of the app that the host calls back, by the method names of a Java interface and on a thread of its choice.</summary>
public abstract class JavaProxy(string javaInterface)
{
    public string JavaInterface => javaInterface;
}
