@queue 3900
@blend alpha
@cull none
@depth off
// A sheet of clay with a round hole. The mask's scale tells how far it has closed, from 0.2 (open) to 50; the point that
// stays where it is while the mask grows is the hole's middle.
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
@fragment
void main() {
    float size = _MainTexPlace.x;
    vec2 middle = size == 1. ? vec2(.5) : _MainTexPlace.zw / (1. - size);
    // The sheet is 2.2 times as wide as high.
    float far = length((uv - middle) * vec2(2.2, 1)), hole = 1.3 * (1. - (size - .2) / 49.8) - .02;
    float soft = fwidth(far), edge = smoothstep(0., .06, far - hole);
    float cover = smoothstep(hole - soft, hole + soft, far);
    result = vec4(_Color.rgb * (.85 + .15 * edge + .5 * edge * (1. - edge)), 1) * cover;
}
