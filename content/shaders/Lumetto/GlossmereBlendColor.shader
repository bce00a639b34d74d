// A new layer over what was painted before, where its mask is lit.
@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex, _MainTex2, _ColorTex;
@fragment
void main() { result = mix(texture(_MainTex, uv), texture(_MainTex2, uv), texture(_ColorTex, uv).r); }
