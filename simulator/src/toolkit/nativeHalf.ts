// Replaces a package's native module, which a browser never calls.
export default undefined;
