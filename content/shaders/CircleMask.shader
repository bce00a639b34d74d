@queue 3000
@blend alpha
@cull none
@depth test
// Covers all but a hole. In the picture of the hole, half opaque is its rim, so that it is sharp at every size.
uniform sampler2D _MaskTex;
uniform float _MaskScale = 3;
uniform vec4 _MaskCenter = vec4(0.5);
@vertex
void main() {
    uv = vertexUv;
    tint = vertexColor;
    tint.rgb *= tint.a;
    gl_Position = ToClip * (ToWorld * vec4(vertexPosition, 1));
}
@fragment
void main() {
    vec2 at = (uv - _MaskCenter.xy) / max(_MaskScale, 1e-4) + 0.5;
    float hole = texture(_MaskTex, clamp(at, 0, 1)).a;
    float soft = clamp(fwidth(hole), 1e-4, 0.5);
    if (_MaskScale <= 0 || at != clamp(at, 0, 1)) hole = 0;
    // The clay's edge is round: it catches light before it turns away.
    float edge = smoothstep(0.1, 0.5, hole);
    result = vec4(tint.rgb * (1 + 0.5 * edge * (1 - edge) - 0.15 * edge), tint.a) * (1 - smoothstep(0.5 - soft, 0.5 + soft, hole));
}
