@queue 3000
@cull none
@depth off
uniform sampler2D _MainTex;
@fragment
void main() { result = texture(_MainTex, uv); }
