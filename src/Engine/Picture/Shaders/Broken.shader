@cull none
@fragment
void main() { result = vec4(1, 0, 1, 1); }
