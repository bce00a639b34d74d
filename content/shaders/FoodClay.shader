// Clay that roasts: it browns from the outside in, the more the higher its degree from 0 to 1.
uniform vec4 _Color = vec4(1);
uniform float _Degree = 0;
@fragment
@include ClayLight
void main() {
    vec3 up = normalize(normal);
    float rim = 1. - max(dot(up, normalize(Eye - place)), 0.);
    vec3 brown = mix(vec3(.9, .72, .48), vec3(.5, .26, .14), smoothstep(.15, .8, rim));
    vec3 paint = color.rgb * _Color.rgb * mix(vec3(1), brown, _Degree * .6);
    result = vec4(inClayLight(paint, color.a, up, place), 1);
}
