import * as library from '.';

test('every export of the library is defined', () => {
  // React Native warns that it will remove its clipboard.
  jest.spyOn(console, 'warn').mockImplementation();
  const pieces = Object.entries(library);
  expect(pieces.filter(([, piece]) => piece === undefined)).toEqual([]);
});
