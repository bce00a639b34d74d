@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform sampler2D _Mask;
uniform vec4 _ToU;
uniform vec4 _ToV;
uniform vec4 _Part;
uniform vec4 _Edges;
uniform vec4 _UvEdges;
@fragment
// Edges keep their size, the middle is stretched between them.
float slice(float at, float low, float high, float uvLow, float uvHigh) {
    if (at < low) return at / low * uvLow;
    if (at > 1 - high) return 1 - (1 - at) / high * uvHigh;
    return mix(uvLow, 1 - uvHigh, (at - low) / max(1 - low - high, 1e-6));
}
void main() {
    vec2 at = vec2(dot(_ToU, vec4(place, 1)), dot(_ToV, vec4(place, 1)));
    if (at.x < 0 || at.y < 0 || at.x > 1 || at.y > 1) discard;
    vec2 cut = vec2(slice(at.x, _Edges.x, _Edges.z, _UvEdges.x, _UvEdges.z), slice(at.y, _Edges.y, _Edges.w, _UvEdges.y, _UvEdges.w));
    result = texture(_MainTex, uv) * tint * texture(_Mask, _Part.xy + cut * _Part.zw).a;
}
