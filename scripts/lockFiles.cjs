/**
 * Whether all packages of a lock file are in npm's own list of installed packages. That list doesn't contain
 * the project itself and packages for other systems.
 */
exports.areInstalled = (wanted, installed) =>
  Object.entries(wanted).every(([place, { version, optional }]) =>
    place in installed ? installed[place].version === version : place === '' || optional === true,
  );
