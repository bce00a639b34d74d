uniform sampler2D _Mask#;
uniform vec4 _ToU#;
uniform vec4 _ToV#;
uniform vec4 _Part#;
uniform vec4 _Edges#;
uniform vec4 _UvEdges#;
float cut#() {
    vec2 at = vec2(dot(_ToU#, vec4(place, 1)), dot(_ToV#, vec4(place, 1)));
    if (at.x < 0 || at.y < 0 || at.x > 1 || at.y > 1) discard;
    vec2 cut = vec2(slice(at.x, _Edges#.x, _Edges#.z, _UvEdges#.x, _UvEdges#.z), slice(at.y, _Edges#.y, _Edges#.w, _UvEdges#.y, _UvEdges#.w));
    return texture(_Mask#, _Part#.xy + cut * _Part#.zw).a;
}
