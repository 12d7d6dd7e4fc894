// Text in the world.
uniform sampler2D _MainTex;
uniform vec4 _Color;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = aUv0;
    vColor = aColor * _Color;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;

void main() {
    // Small letters cover several texels with each pixel; the mean of four keeps them from flickering.
    vec2 dx = dFdx(vUv) * 0.25;
    vec2 dy = dFdy(vUv) * 0.25;
    float ink = texture(_MainTex, vUv + dx + dy).a + texture(_MainTex, vUv + dx - dy).a + texture(_MainTex, vUv - dx + dy).a + texture(_MainTex, vUv - dx - dy).a;
    float alpha = ink * 0.25 * vColor.a;
    if (alpha < 0.01) discard;
#ifdef PLATE
    if (isBelowChat()) discard;
#endif
    oColor = vec4(vColor.rgb, alpha);
}
#endif
