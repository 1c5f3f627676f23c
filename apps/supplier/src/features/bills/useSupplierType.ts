import { useStore } from '../../core/session/useStore';

/** Suppliers of this type read their bills; somebody else answers them. */
export const readingSupplier = 1;

/** The signed-in supplier's type. Who isn't known answers no bills either. */
export function useSupplierType(): number {
  const { token, supplierType } = useStore('userInfo').userInfo;
  return supplierType ?? (token ? 0 : readingSupplier);
}
