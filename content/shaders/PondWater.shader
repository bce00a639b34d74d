// Still, clear water: two colours from the near to the far, lines of light that drift over it, and the sun's path. What swims in
// it keeps its colours.
@queue 2600
uniform vec4 _Color = vec4(.2, .62, .7, 1);
uniform vec4 _Far = vec4(1, .8, .6, 1);
uniform vec4 _Glow = vec4(1, .97, .9, 1);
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
    float one = sin(at.x * 1.1 + 1.2 * sin(at.y * .9 + Time.x * .45)), two = sin(at.y * 2.1 + 1.1 * sin(at.x * .7 - Time.x * .35));
    float line = smoothstep(.86, .97, 1. - abs(one + two) * .5) * smoothstep(-.1, .6, sin(at.x * .8 + at.y * .5 + Time.x * .2));
    float far = howFar(at);
    float sun = exp(-pow((at.x - _Reach.z) * (.55 - .3 * far), 2.)) * (.35 + .65 * far);
    float light = line * (.42 + .3 * sun);
    float cover = .2 + .5 * light + .08 * sun;
    result = vec4(mix(water(far), _Glow.rgb, light) * cover, cover);
}
