// Clay with a coat of paint, and perhaps mud over it. Its dark parts, such as eyes, and its trims keep their own colours.
// What was rubbed off the mud is light in a mask.
uniform sampler2D _MainTex, _Mud, _Rubbed;
uniform vec4 _Trim1 = vec4(-1);
uniform vec4 _Trim2 = vec4(-1);
uniform vec4 _Trim3 = vec4(-1);
uniform float _Muddy = 0;
@fragment
@include ClayLight
float isNot(vec3 trim) { return step(.02, distance(color.rgb, trim)); }
void main() {
    vec4 coat = texture(_MainTex, uv) * step(.9, color.r + color.g + color.b) * isNot(_Trim1.rgb) * isNot(_Trim2.rgb) * isNot(_Trim3.rgb);
    vec3 paint = color.rgb * (1. - coat.a) + coat.rgb;
    if (_Muddy > 0.) paint = mix(paint, vec3(.5, .31, .19), _Muddy * texture(_Mud, uv).r * (1. - texture(_Rubbed, uv).r));
    result = vec4(inClayLight(paint, color.a, normalize(normal), place), 1);
}
