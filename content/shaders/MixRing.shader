// A ring that fills as its picture is stretched from the half to the whole. What is missing shines while it rests.
@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
uniform float _AlphaB = 1;
@fragment
void main() {
    float done = _MainTexPlace.y * 2.0 - 1.0;
    vec4 missing = vec4(1.0, 0.97, 0.86, 0.25 + 0.35 * _AlphaB);
    result = (uv.x / 8.0 < done ? texture(_MainTex, uv) : missing) * _Color;
}
