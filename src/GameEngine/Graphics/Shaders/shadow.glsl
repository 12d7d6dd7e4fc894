// Only the distance counts, and where the picture has holes.
uniform sampler2D _MainTex;
uniform float _Cutoff;

#ifdef VERTEX
out vec2 vUv;

void main() {
    place(toWorld(vec4(aPosition, 1.0)));
    vUv = inPicture(aUv0);
}
#endif

#ifdef FRAGMENT
in vec2 vUv;

void main() {
    if (_Cutoff > 0.0 && tileAt(_MainTex, vUv).a < _Cutoff) discard;
    oColor = vec4(1.0);
}
#endif
