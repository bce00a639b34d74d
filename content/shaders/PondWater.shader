// Still water: two colours from the near to the far, lines of light that drift over it, and the sun's path. What swims
// below its surface shines through, pale and calm.
@queue 2600
uniform vec4 _Color = vec4(.2, .62, .7, 1);
uniform vec4 _Far = vec4(1, .8, .6, 1);
uniform vec4 _Glow = vec4(1, .9, .7, 1);
uniform vec4 _Reach = vec4(8, -12, 0, 0); // where along z it has the near and the far colour, and the sun's path along x
float howFar(vec2 at) { return clamp((at.y - _Reach.x) / (_Reach.y - _Reach.x), 0., 1.); }
vec3 water(float far) { return mix(_Color.rgb, _Far.rgb, far * far); }
@vertex
void main() {
    place = (ToWorld * vec4(vertexPosition, 1)).xyz;
    gl_Position = ToClip * vec4(place - vec3(0, 1.5, 0), 1); // the bottom
}
@fragment
void main() { result = vec4(water(howFar(place.xz)), 1); }
@pass
@blend alpha
@fragment
void main() {
    vec2 at = place.xz;
    float one = sin(at.x * .9 + 1.2 * sin(at.y * .75 + Time.x * .45)), two = sin(at.y * 1.7 + 1.1 * sin(at.x * .6 - Time.x * .35));
    float line = smoothstep(.8, 1., 1. - abs(one + two) * .5);
    float far = howFar(at);
    float sun = exp(-pow((at.x - _Reach.z) * (.55 - .3 * far), 2.)) * (.35 + .65 * far);
    result = vec4(water(far) * .6 + _Glow.rgb * (line * (.07 + .3 * sun * (1. - .75 * far)) + sun * .1), .6);
}
