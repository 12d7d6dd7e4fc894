// Marks where an object stands, for the border that is drawn around it.
#ifdef VERTEX
void main() { gl_Position = _ViewProjection * vec4(toWorld(vec4(aPosition, 1.0)), 1.0); }
#endif

#ifdef FRAGMENT
void main() { oColor = vec4(1.0); }
#endif
