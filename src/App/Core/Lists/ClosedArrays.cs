// The closed forms that scene data names, one to three levels deep.

[Serializable] public class IntArray : Array<int>;
[Serializable] public class IntArray2D : Array<IntArray>;
[Serializable] public class IntArray3D : Array<IntArray2D>;

[Serializable] public class FloatArray : Array<float>;
[Serializable] public class FloatArray2D : Array<FloatArray>;
[Serializable] public class FloatArray3D : Array<FloatArray2D>;

[Serializable] public class StringArray : Array<string>;
[Serializable] public class StringArray2D : Array<StringArray>;
[Serializable] public class StringArray3D : Array<StringArray2D>;

[Serializable] public class ColorArray : Array<Color>;
[Serializable] public class ColorArray2D : Array<ColorArray>;
[Serializable] public class ColorArray3D : Array<ColorArray2D>;

[Serializable] public class Vector2Array : Array<Vector2>;
[Serializable] public class Vector2Array2D : Array<Vector2Array>;
[Serializable] public class Vector2Array3D : Array<Vector2Array2D>;

[Serializable] public class Vector3Array : Array<Vector3>;
[Serializable] public class Vector3Array2D : Array<Vector3Array>;
[Serializable] public class Vector3Array3D : Array<Vector3Array2D>;

[Serializable] public class Vector4Array : Array<Vector4>;
[Serializable] public class Vector4Array2D : Array<Vector4Array>;
[Serializable] public class Vector4Array3D : Array<Vector4Array2D>;

[Serializable] public class TransformArray : Array<Transform>;
[Serializable] public class TransformArray2D : Array<TransformArray>;
[Serializable] public class TransformArray3D : Array<TransformArray2D>;

[Serializable] public class SceneObjectArray : Array<SceneObject>;
[Serializable] public class SceneObjectArray2D : Array<SceneObjectArray>;
[Serializable] public class SceneObjectArray3D : Array<SceneObjectArray2D>;
