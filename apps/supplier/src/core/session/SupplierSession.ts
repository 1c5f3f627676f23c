/** The logged-in supplier: its record as the server gives it, and three fields added at login. */
export interface SupplierSession {
  token?: string;
  ticket?: string;
  /** Empty until the host has answered. */
  fingerPrintDevice?: string;
  id?: number;
  cityId?: number;
  cityName?: string;
  name?: string;
  passportId?: number;
  passportPhone?: string;
  fSupplierBasic?: number;
  supplierNo?: string;
  sourceFromStr?: string;
  roleId?: number;
  isCorporationSup?: number;
  sourceFrom?: number;
  supplierType?: number;
  extDataMap?: Record<string, unknown>;
  [field: string]: unknown;
}
