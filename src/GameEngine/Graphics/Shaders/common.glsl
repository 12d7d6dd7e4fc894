// Stands before every shader. Attributes that a mesh lacks read as white, full light and no normal.
#define HAS(keyword) ((_Keywords & keyword) != 0)

uniform int _Keywords;
uniform float _EngineTime;
uniform vec4 _FogColor;
uniform vec4 _FogRange;
uniform mat4 _ViewProjection;
uniform mat4 _LocalToWorld;
uniform vec3 _CameraPosition;
// What an object shows of its picture.
uniform vec4 _MainTex_ST;

#ifdef VERTEX
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aColor;
layout(location = 2) in vec2 aUv0;
layout(location = 3) in vec2 aUv1;
layout(location = 4) in vec2 aUv2;
layout(location = 5) in vec3 aNormal;
layout(location = 6) in vec4 aTangent;

#ifdef SKINNED
layout(location = 7) in float aBone;
// Three rows for each of 64 bones: more don't fit into a shader's memory on every machine.
uniform vec4 _Bones[192];

vec3 toWorld(vec4 v) {
    int row = int(aBone) * 3;
    return vec3(dot(_Bones[row], v), dot(_Bones[row + 1], v), dot(_Bones[row + 2], v));
}
#else
vec3 toWorld(vec4 v) { return (_LocalToWorld * v).xyz; }
#endif

// So many tiles stand in each row and column of the picture; 0 when it is one whole.
uniform float _Tiles;
flat out vec4 vTile;

// A vertex's place in its picture.
vec2 inPicture(vec2 uv) {
    vec2 at = uv * _MainTex_ST.xy + _MainTex_ST.zw;
    vec2 tile = floor((_MainTex_ST.x == 1.0 ? at : _MainTex_ST.zw) * _Tiles);
    vTile = _Tiles == 0.0 ? vec4(-1e9, -1e9, 1e9, 1e9) : vec4(tile + 0.002, tile + 0.998) / _Tiles;
    return at;
}

// From the camera to the point, for the fog.
out vec3 vAway;

void place(vec3 world) {
    vAway = world - _CameraPosition;
    gl_Position = _ViewProjection * vec4(world, 1.0);
}
#endif

// The sky: its own colour above, deeper overhead, the fog's at the horizon, and a glow around a low sun.
uniform vec4 _SkyColor;
uniform vec4 _ScatteringColor;
uniform vec4 _SunDir;
uniform float _FogGradient;

vec3 skyAt(vec3 way) {
    if (_SkyColor.a == 0.0) return _FogColor.rgb;
    float up = max(way.y, 0.0);
    // The farther one sees, the narrower the band of haze.
    float haze = exp(-up * (2.0 + _FogGradient));
    vec3 c = mix(_SkyColor.rgb * mix(vec3(1.0), vec3(0.58, 0.72, 0.94), smoothstep(0.1, 0.9, up)), _FogColor.rgb, haze);
    // Nights are blue, not black.
    c += vec3(0.006, 0.02, 0.062) * (0.55 + 0.45 * haze) * clamp(1.3 - 2.6 * _SkyColor.b, 0.0, 1.0);
    if (HAS(DYNAMIC_SKY)) {
        float near = dot(way, _SunDir.xyz);
        float band = exp(-abs(way.y) * 4.0);
        float glow = 0.62 * pow(near * 0.5 + 0.5, 5.0) * band + 0.5 * pow(max(near, 0.0), 26.0) * (0.4 + 0.6 * band);
        vec3 light = _ScatteringColor.rgb * clamp(glow * _ScatteringColor.a * 1.25, 0.0, 1.0);
        // Half as paint, half as light: mixed alone it turns brown, added alone it burns out.
        c = mix(mix(c, _ScatteringColor.rgb, max(light.r, light.g) * 0.55), vec3(1.0), light * 0.55);
    }
    return c;
}

#ifdef FRAGMENT
flat in vec4 vTile;

// Cards round corners to a part of a pixel, so a face's outermost pixels can lie beside it. From afar that is much of a texel or
// more, and there the neighbour of its tile would show.
vec2 inTile(vec2 uv) { return clamp(uv, vTile.xy, vTile.zw); }

vec4 tileAt(sampler2D picture, vec2 uv) { return textureGrad(picture, inTile(uv), dFdx(uv), dFdy(uv)); }

uniform sampler2D _ShadowMap;
uniform vec4 _ShadowX;
uniform vec4 _ShadowY;
uniform vec4 _ShadowZ;
uniform float _ShadowStrength;
uniform float _ShadowReach;
in vec3 vAway;
out vec4 oColor;

// How much things at the edge of the view may differ from the sky, as a share of its brightness, before the fog takes them.
const float FarContrast = 0.1;

// 0: no fog, 1: nothing but fog.
float fog() {
    if (!HAS(USING_FOG)) return 0.0;
    float away = length(vAway);
    float wall = clamp((away - _FogRange.x) / max(_FogRange.y - _FogRange.x, 0.001), 0.0, 1.0);
    // Haze leads up to the fog: without it, a crisp tree top hangs in the sky before a hill that is gone.
    float haze = smoothstep(0.45, 1.1, away / max(_FogRange.y, 0.001));
    return max(wall, haze);
}

// What is far melts into the sky behind it.
vec3 fogged(vec3 c) {
    float f = fog();
    if (f == 0.0) return c;
    vec3 sky = skyAt(normalize(vAway));
    vec3 rest = c - sky;
    // Dark leaves would outlast the pale land that carries them and hang in the air: at last everything stands out equally little.
    float contrast = max(max(abs(rest.r), abs(rest.g)), abs(rest.b));
    float most = FarContrast * max(max(sky.r, sky.g), max(sky.b, 0.01));
    return sky + rest * ((1.0 - f) * mix(1.0, most / max(contrast, most), smoothstep(0.5, 0.9, f)));
}

float shadowTap(vec2 at, float depth) { return step(depth, texture(_ShadowMap, at).r); }

// How much light is left where something stands before the sun. Call it before any discard: it takes derivatives.
float sunlight() {
    if (!HAS(SHADOWS)) return 1.0;
    float fade = clamp((_ShadowReach - length(vAway)) / (_ShadowReach * 0.2), 0.0, 1.0);
    vec3 normal = normalize(cross(dFdx(vAway), dFdy(vAway)));
    normal = faceforward(normal, vAway, normal);
    float facing = -dot(normal, normalize(_ShadowZ.xyz));
#ifdef THIN
    // Light passes through blades and petals.
    normal *= sign(facing);
#else
    // A face that looks away from the sun is evenly dark. The map, with its coarse texels, would give it teeth.
    if (facing < 0.05) return 1.0 - _ShadowStrength * fade;
#endif
    // Looked up a little off the surface, so that a face doesn't shade itself in stripes.
    vec2 size = vec2(textureSize(_ShadowMap, 0));
    vec4 world = vec4(vAway + _CameraPosition + normal * (3.0 * _ShadowReach / size.x), 1.0);
    vec3 at = vec3(dot(_ShadowX, world), dot(_ShadowY, world), dot(_ShadowZ, world)) * 0.5 + 0.5;
    if (any(lessThan(at, vec3(0.0))) || any(greaterThan(at, vec3(1.0)))) return 1.0;
    // Four taps, weighted by their nearness: edges are soft and show no steps.
    vec2 share = fract(at.xy * size - 0.5);
    vec2 low = (floor(at.xy * size - 0.5) + 0.5) / size;
    vec2 high = low + 1.0 / size;
    float depth = at.z - 0.0002;
    float lit = mix(
        mix(shadowTap(low, depth), shadowTap(vec2(high.x, low.y), depth), share.x),
        mix(shadowTap(vec2(low.x, high.y), depth), shadowTap(high, depth), share.x), share.y);
    return 1.0 - (1.0 - lit) * _ShadowStrength * fade;
}

vec3 gray(vec3 c) { return vec3(dot(c, vec3(0.299, 0.587, 0.114))); }

// Texels with an alpha of 252 / 255 keep their own colour, whatever tint their block has: soil under tinted grass.
vec3 tintOf(vec3 tint, float alpha) {
    return alpha < 0.98 ? tint : mix(vec3(1.0), tint, clamp(alpha * 85.0 - 84.0, 0.0, 1.0));
}

// How areas and things are marked: not one's own, dangerous, warned.
vec3 marked(vec3 c) {
    if (HAS(GRAYSCALE)) c = mix(c, gray(c), 0.8) * 0.85;
    if (HAS(DANGEROUS)) c = mix(c, vec3(1.0, 0.1, 0.05) * (gray(c) + 0.25), 0.6);
    if (HAS(WARNING)) c = mix(c, vec3(1.0, 0.8, 0.1) * (gray(c) + 0.25), 0.6);
    return c;
}

#ifdef PLATE
// The right and the lower edge of what the chat covers, up to the top of the screen. Names, and what is said, don't show through it.
uniform vec4 _ChatSize;

bool isBelowChat() {
    vec4 screen = _ViewProjection * vec4(vAway + _CameraPosition, 1.0);
    vec2 at = screen.xy / screen.w * 0.5 + 0.5;
    return _ChatSize.x != 0.0 && at.x < _ChatSize.x && at.y > _ChatSize.y;
}
#endif
#endif
