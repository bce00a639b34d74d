using System.Reflection;
using Lumetto.Yiro;

/// <summary>
/// Calls static methods by the names of their library, type and method, so that scripts need no link to the services.
/// A call never fails: what is missing or broken gives the caller's default.
/// </summary>
public static class Quapi
{
    const int Android = 2, longestLine = 500;

    static readonly Dictionary<(string Key, int GenericArity), MethodInfo?> _methodCache = [];

    public static object? ReflectInvoke(string asmName, string typeName, string methodName, object?[]? args = null,
        Type[]? parameterTypes = null, Type[]? genericTypes = null, object? defaultVal = null)
    {
        try
        {
            string key = $"{asmName}|{typeName}|{methodName}|{GetArgsKey(parameterTypes)}";
            DebugBuild.Log("正在使用Quapi调用接口：" + key);
            MethodInfo? method;
            lock (_methodCache)
            {
                int arity = genericTypes?.Length ?? 0;
                if (!_methodCache.TryGetValue((key, arity), out method))
                    _methodCache[(key, arity)] = method = Find(asmName, typeName, methodName, parameterTypes, arity);
            }
            if (method is null)
            {
                Note("终端接口不存在，返回默认值:", defaultVal);
                return defaultVal;
            }
            if (method.IsGenericMethodDefinition) method = method.MakeGenericMethod(genericTypes!);
            object? result = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, args, null);
            Note("接口调用成功,返回值:", result);
            return result;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Note("终端接口调用出现异常，返回默认值:", defaultVal);
            return defaultVal;
        }
    }

    /// <summary>For developers alone, so a value that can't be written changes nothing.</summary>
    static void Note(string message, object? value)
    {
        if (!Device.IsDevelopment) return;
        try { DebugBuild.Log(message + Describe(value)); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Plain values as JSON. Of others the type is enough: written out, one could be the whole scene.</summary>
    static string Describe(object? value)
    {
        string text = value is null or string or LmJsonObject || value.GetType().IsPrimitive ? LmJson.Serialize(value) : value.ToString() ?? "";
        return text.Length > longestLine ? text[..longestLine] + "..." : text;
    }

    public static bool IsPlatform(int platform) => platform == Android;

    public static string GetArgsKey(Type[]? types) =>
        types is not { Length: > 0 } ? "()" : string.Join(',', types.Select(static type => type.IsGenericParameter ? type.Name : type.FullName ?? "Null"));

    /// <summary>Whether the method takes arguments of these declared types.</summary>
    public static bool ParametersMatches(MethodInfo method, Type[]? types)
    {
        var parameters = method.GetParameters();
        if (parameters.Length != (types?.Length ?? 0)) return false;
        for (int i = 0; i < parameters.Length; i++)
        {
            var wanted = parameters[i].ParameterType;
            if (!wanted.ContainsGenericParameters && !wanted.IsAssignableFrom(types![i])) return false;
        }
        return true;
    }

    // The type's own methods in the order in which they are written.
    static MethodInfo? Find(string asmName, string typeName, string methodName, Type[]? types, int genericArity) =>
        AppAssemblies.FindType(asmName, typeName)?
            .GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .OrderBy(static method => method.MetadataToken)
            .FirstOrDefault(method => method.Name == methodName && method.GetGenericArguments().Length == genericArity && ParametersMatches(method, types));
}
