// A ring of stripes that fades in and out.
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
    result = texture(_MainTex, uv * _MainTexPlace.xy + _MainTexPlace.zw) * _Color * _AlphaB;
}
