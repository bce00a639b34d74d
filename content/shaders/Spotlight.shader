@queue 3000
@blend alpha
@cull none
@depth test
// Darkens all but a rectangle, whose edges are given as shares of the picture: left, bottom, right, top.
uniform vec4 _Rect = vec4(0);
// How round its corners are, as a share of the height. From half of the rectangle on, it is a circle.
uniform float _Corner = 0.03;
@vertex
void main() {
    uv = vertexUv;
    tint = vertexColor;
    tint.rgb *= tint.a;
    gl_Position = ToClip * (ToWorld * vec4(vertexPosition, 1));
}
@fragment
void main() {
    vec2 pixels = 1 / max(vec2(length(vec2(dFdx(uv.x), dFdy(uv.x))), length(vec2(dFdx(uv.y), dFdy(uv.y)))), vec2(1e-6));
    vec2 part = (_Rect.zw - _Rect.xy) / 2 * pixels;
    float corner = min(_Corner * pixels.y, min(part.x, part.y));
    vec2 beyond = abs((uv - (_Rect.xy + _Rect.zw) / 2) * pixels) - part + corner;
    float outside = length(max(beyond, vec2(0))) + min(max(beyond.x, beyond.y), 0) - corner;
    // A soft rim, so that the light seems to fall on what it shows.
    result = tint * smoothstep(-1, 0.012 * pixels.y, outside);
}
