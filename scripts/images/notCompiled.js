/** The exit code of a build that lacks nothing but the compiler. Its programs can still be tried. */
export const notCompiled = 3;
