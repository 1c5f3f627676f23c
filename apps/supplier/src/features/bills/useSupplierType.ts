import { useStore } from '../../core/session/useStore';

/** Suppliers of this type read their bills; somebody else answers them. */
export const readingSupplier = 1;

/** The signed-in supplier's type. */
export const useSupplierType = (): number => useStore('userInfo').userInfo.supplierType ?? 0;
