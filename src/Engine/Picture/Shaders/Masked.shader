@queue 3000
@blend alpha
@cull none
@depth test
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);

@fragment
// Edges keep their size, the middle is stretched between them.
float slice(float at, float low, float high, float uvLow, float uvHigh) {
    if (at < low) return at / low * uvLow;
    if (at > 1 - high) return 1 - (1 - at) / high * uvHigh;
    return mix(uvLow, 1 - uvHigh, (at - low) / max(1 - low - high, 1e-6));
}
