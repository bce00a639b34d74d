// Clay with a coat of paint or mud. Its dark parts, such as eyes, look through paint. What was rubbed off is light in a mask.
uniform sampler2D _MainTex, _Rubbed;
uniform float _IsMud = 0;
uniform float _Strength = 1;
@fragment
@include ClayLight
void main() {
    vec4 coat = texture(_MainTex, uv);
    // Mud is told by a mask.
    if (_IsMud > .5) coat = vec4(.5, .31, .19, 1) * coat.r * (1. - texture(_Rubbed, uv).r);
    else coat *= step(.9, color.r + color.g + color.b);
    coat *= _Strength;
    vec3 paint = color.rgb * (1. - coat.a) + coat.rgb;
    result = vec4(inClayLight(paint, color.a, normalize(normal), place), 1);
}
