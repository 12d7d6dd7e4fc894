// The sky behind everything.
uniform mat4 _InverseViewProjection;

#ifdef VERTEX
out vec3 vWay;

void main() {
    gl_Position = vec4(aPosition.xy, 0.0, 1.0);
    vec4 near = _InverseViewProjection * vec4(aPosition.xy, -1.0, 1.0);
    vec4 far = _InverseViewProjection * vec4(aPosition.xy, 1.0, 1.0);
    vWay = far.xyz / far.w - near.xyz / near.w;
}
#endif

#ifdef FRAGMENT
in vec3 vWay;

void main() {
    // A little noise hides the steps between dark colours.
    float grain = fract(sin(dot(gl_FragCoord.xy, vec2(12.9898, 78.233))) * 43758.5453) - 0.5;
    oColor = vec4(skyAt(normalize(vWay)) + grain / 255.0, 1.0);
}
#endif
