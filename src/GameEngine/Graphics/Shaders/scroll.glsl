// A glow whose picture runs over the surface. The third coordinates, where a mesh has them, keep its border still.
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform vec4 _ScrollSpeed;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = (aUv0 + aUv2) * _MainTex_ST.xy + _MainTex_ST.zw + _ScrollSpeed.xy * _EngineTime;
    vColor = aColor * _Color;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;

void main() {
    vec4 c = texture(_MainTex, vUv) * vColor;
    oColor = vec4(c.rgb, c.a * (1.0 - fog()));
}
#endif
