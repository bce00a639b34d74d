// The middle of four looks at a picture, as far apart as the offset says, in texels.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex;
uniform float _Offset = 1;
@fragment
void main() {
    vec2 step = _Offset / vec2(textureSize(_MainTex, 0));
    result = (texture(_MainTex, uv + step) + texture(_MainTex, uv - step) + texture(_MainTex, uv + vec2(step.x, -step.y)) + texture(_MainTex, uv + vec2(-step.x, step.y))) * .25;
}
