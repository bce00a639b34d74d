// The usual look of models. The vertex colour's alpha tells how open the surface is there.
uniform vec4 _Color = vec4(1);
@fragment
@include ClayLight
void main() {
    result = vec4(inClayLight(color.rgb * _Color.rgb, color.a, normalize(normal), place), 1);
}
