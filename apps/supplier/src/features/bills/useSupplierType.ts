import { useStore } from '../../core/session/useStore';

/** Suppliers of this type can only read their bills. */
export const readingSupplier = 1;

/** The signed-in supplier's type. */
export const useSupplierType = (): number => useStore('userInfo').userInfo.supplierType ?? 0;
