// Marks where an object is seen, for the border that is drawn around it.
uniform sampler2D _SceneDepth;

#ifdef VERTEX
void main() { place(toWorld(vec4(aPosition, 1.0))); }
#endif

#ifdef FRAGMENT
void main() {
    float before = texelFetch(_SceneDepth, ivec2(gl_FragCoord.xy), 0).r;
    if (gl_FragCoord.z > before + 0.00002) discard;
    oColor = vec4(1.0);
}
#endif
