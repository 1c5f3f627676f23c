/*
 * Checks the form of 200 random identifiers, and that no two are the same.
 */
import { uuid } from './uuid';

it('makes identifiers of version 4', () => {
  const made = Array.from({ length: 200 }, () => uuid.create());
  for (const id of made)
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(new Set(made).size).toBe(200);
});
