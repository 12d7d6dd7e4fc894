// Shines by itself: sky bodies, particles, lines, marks.
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform float _Cutoff;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = inPicture(aUv0);
    vColor = aColor * _Color;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;

void main() {
    vec4 t = tileAt(_MainTex, vUv);
#ifdef SOLID_TEXELS
    t.a = 1.0;
#endif
    vec4 c = t * vColor;
#ifdef MARKED
    c.rgb = marked(c.rgb);
#endif
#ifdef NEARBY
    c.a *= (1.0 - smoothstep(8.0, 26.0, length(vAway.xz))) * (1.0 - smoothstep(2.0, 7.0, abs(vAway.y)));
#endif
#ifdef FOGGED_TO_BLACK
    c.a *= 1.0 - fog();
#elif defined(FOGGED)
    c.rgb = fogged(c.rgb);
#endif
#ifdef PLATE
    if (isBelowChat()) discard;
#endif
#ifdef FACTOR
    // A mark is as bright as what it lies on.
    c.rgb = mix(vec3(0.5), c.rgb, c.a);
#endif
    oColor = c;
}
#endif
