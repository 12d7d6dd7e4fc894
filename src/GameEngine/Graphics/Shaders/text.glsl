// Text in the world. The chat covers a part of the screen: plates don't show through it. Its right, lower and upper edge;
// without an upper one it reaches to the top.
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform vec4 _ChatSize;

#ifdef VERTEX
out vec2 vUv;
out vec4 vColor;
out vec3 vScreen;

void main() {
    vec3 world = toWorld(vec4(aPosition, 1.0));
    place(world);
    vUv = aUv0;
    vColor = aColor * _Color;
    vScreen = gl_Position.xyw;
}
#endif

#ifdef FRAGMENT
in vec2 vUv;
in vec4 vColor;
in vec3 vScreen;

void main() {
    vec2 at = vScreen.xy / vScreen.z * 0.5 + 0.5;
    if (_ChatSize.x != 0.0 && at.x < _ChatSize.x && at.y > _ChatSize.y) discard;
    // Small letters cover several texels with each pixel; the mean of four keeps them from flickering.
    vec2 dx = dFdx(vUv) * 0.25;
    vec2 dy = dFdy(vUv) * 0.25;
    float ink = texture(_MainTex, vUv + dx + dy).a + texture(_MainTex, vUv + dx - dy).a + texture(_MainTex, vUv - dx + dy).a + texture(_MainTex, vUv - dx - dy).a;
    float alpha = ink * 0.25 * vColor.a;
    if (alpha < 0.01) discard;
    oColor = vec4(vColor.rgb, alpha);
}
#endif
