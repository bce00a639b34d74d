// Clay with a picture on it.
uniform sampler2D _MainTex;
uniform vec4 _MainTexPlace = vec4(1, 1, 0, 0);
uniform vec4 _Color = vec4(1);
@fragment
@include ClayLight
void main() {
    vec3 paint = color.rgb * _Color.rgb * texture(_MainTex, uv * _MainTexPlace.xy + _MainTexPlace.zw).rgb;
    result = vec4(inClayLight(paint, color.a, normalize(normal), place), 1);
}
