// A browser brings its own.
export {}
