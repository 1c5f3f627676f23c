import type { QualificationConfig } from './api';

/** A first-level class and its chosen second-level classes. */
export interface ClassSelection {
  class1Id: number | string;
  class1Name: string;
  class2Ids: string[];
}

export interface HeldCertificate {
  pic?: string;
  /** Its last day, in milliseconds. */
  endTime?: number;
}

export interface RequiredCertificate extends HeldCertificate {
  type: string;
  name: string;
}

const supplierTypeKeys: Record<number, string | undefined> = {
  7: 'wholesalers',
  21: 'brands',
  22: 'personal',
  23: 'agent',
};

export const supplierTypeKeyOf = (supplierType?: number): string | undefined =>
  supplierTypeKeys[Number(supplierType)];

/** The certificates that the classes require from this type of supplier. Each type is listed once. */
export function requiredBy(
  selections: readonly ClassSelection[],
  { license }: QualificationConfig,
  supplierTypeKey: string,
): { type: string; name: string }[] {
  const certificates = selections
    .flatMap(({ class2Ids }) => class2Ids)
    .flatMap(id => license?.[id]?.[supplierTypeKey] ?? []);
  const names = new Map(certificates.map(({ type, name }) => [String(type), name]));
  return [...names]
    .map(([type, name]) => ({ type, name }))
    .sort((one, other) => Number(one.type) - Number(other.type));
}

export const summaryOf = (selections: readonly ClassSelection[]): string =>
  selections
    .map(({ class1Name, class2Ids }) =>
      class2Ids.length > 0 ? `${class1Name}(${class2Ids.length}个二级分类)` : '',
    )
    .join('\r');
