/**
 * Whether the packages of a lock file stand in npm's own list of what it has installed. That one leaves out the
 * project itself and what other systems need.
 */
exports.areInstalled = (wanted, installed) =>
  Object.entries(wanted).every(([place, { version, optional }]) =>
    place in installed ? installed[place].version === version : place === '' || optional === true,
  );
