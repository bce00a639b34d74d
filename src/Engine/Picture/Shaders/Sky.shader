@queue 1000
@cull none
@depth off
@fragment
void main() { result = color; }
