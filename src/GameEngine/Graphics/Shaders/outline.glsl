// A hull around a body: its back faces, pushed outwards. Tangents carry smoothed normals where the edges are hard.
uniform sampler2D _MainTex;
uniform vec4 _OutlineColor;
uniform float _Outline;
uniform float _Cutoff;

#ifdef VERTEX
out vec2 vUv;

void main() {
    vec3 outward = dot(aTangent.xyz, aTangent.xyz) > 0.0001 ? aTangent.xyz : aNormal;
    vec3 world = toWorld(vec4(aPosition, 1.0));
    vec3 n = toWorld(vec4(outward, 0.0));
    if (dot(n, n) > 0.0) world += normalize(n) * _Outline;
    place(world);
    vUv = inPicture(aUv0);
}
#endif

#ifdef FRAGMENT
in vec2 vUv;

// In blocks: whoever stands inside the hull would see nothing else.
const float Nearest = 1.6;

void main() {
    if (length(vAway) < Nearest) discard;
#ifdef CUTOUT
    if (tileAt(_MainTex, vUv).a < min(_Cutoff, 0.9)) discard;
#endif
    oColor = vec4(_OutlineColor.rgb, 1.0);
}
#endif
