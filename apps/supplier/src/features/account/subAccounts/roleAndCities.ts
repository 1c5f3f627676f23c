export interface RoleAndCities {
  roleId?: number;
  /** In the order in which the user chose them. */
  cityIds: readonly number[];
}

/** This role serves exactly one city. */
const ofOneCity = 2;

export const withRole = ({ cityIds }: RoleAndCities, roleId: number): RoleAndCities => ({
  roleId,
  cityIds: roleId === ofOneCity ? cityIds.slice(0, 1) : cityIds,
});

export function withCity({ roleId, cityIds }: RoleAndCities, id: number): RoleAndCities {
  if (roleId === ofOneCity) return { roleId, cityIds: [id] };
  return { roleId, cityIds: cityIds.includes(id) ? cityIds.filter(other => other !== id) : [...cityIds, id] };
}
