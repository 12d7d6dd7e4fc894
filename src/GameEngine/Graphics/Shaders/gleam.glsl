// A solid thing that shines by itself, with bands of light running over it.
uniform sampler2D _MainTex;
uniform vec4 _Color;

#ifdef VERTEX
out vec2 vUv;
out float vAlong;

void main() {
    place(toWorld(vec4(aPosition, 1.0)));
    vUv = inPicture(aUv0);
    vAlong = aPosition.x + aPosition.y + aPosition.z;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in float vAlong;

void main() {
    float band = smoothstep(0.55, 1.0, sin(vAlong * 3.0 - _EngineTime * 2.5));
    vec3 color = tileAt(_MainTex, vUv).rgb * 1.25 + _Color.rgb * (0.12 + 0.45 * band);
    oColor = vec4(fogged(color), 1.0);
}
#endif
