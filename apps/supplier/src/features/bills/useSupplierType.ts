import { storage } from '@zv/host';
import { useEffect, useState } from 'react';

/** Suppliers of this type read their bills; somebody else answers them. */
export const readingSupplier = 1;

/** The signed-in supplier's type, 0 until it is known. */
export function useSupplierType(): number {
  const [supplierType, setSupplierType] = useState(0);
  useEffect(() => {
    storage.getItem<{ supplierType?: number } | undefined>('supplier').then(
      supplier => setSupplierType(supplier?.supplierType ?? 0),
      () => {},
    );
  }, []);
  return supplierType;
}
