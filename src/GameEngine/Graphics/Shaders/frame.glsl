// Lines along the edges of a side, equally thin at every distance.
uniform vec4 _Color;

#ifdef VERTEX
out vec2 vUv;

void main() {
    place(toWorld(vec4(aPosition, 1.0)));
    vUv = aUv0;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;

void main() {
    vec2 edge = min(vUv, 1.0 - vUv) / max(fwidth(vUv), vec2(1e-5));
    float line = 1.0 - smoothstep(1.2, 2.2, min(edge.x, edge.y));
    if (line <= 0.0) discard;
    oColor = vec4(_Color.rgb, _Color.a * line);
}
#endif
