/// <summary>An array with one place more than its size, so that it can be counted from 1.</summary>
public class MyGenericArray<T>(int size)
{
    public T[] array = new T[size + 1];

    public T getItem(int index) => array[index];
    public void setItem(int index, T value) => array[index] = value;
}
