// Only the distance counts, and where the picture has holes.
uniform sampler2D _MainTex;
uniform vec4 _MainTex_ST;
uniform float _Cutoff;

#ifdef VERTEX
out vec2 vUv;

void main() {
    place(toWorld(vec4(aPosition, 1.0)));
    vUv = aUv0 * _MainTex_ST.xy + _MainTex_ST.zw;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;

void main() {
    if (_Cutoff > 0.0 && texture(_MainTex, vUv).a < _Cutoff) discard;
    oColor = vec4(1.0);
}
#endif
