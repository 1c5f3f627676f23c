import * as library from '.';

test('every name of the library leads to something', () => {
  // The platform warns that its clipboard will leave one day.
  jest.spyOn(console, 'warn').mockImplementation();
  const pieces = Object.entries(library);
  expect(pieces.filter(([, piece]) => piece === undefined)).toEqual([]);
});
