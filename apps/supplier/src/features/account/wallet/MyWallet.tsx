/*
 * Builds the wallet's address from the current user's data and shows that page.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { envConfig } from '../../../core/config/environment';
import { sessionStores } from '../../../core/session/sessionStores';
import { appUserAgent, PlatformPage } from '../../../ui/web/PlatformPage';

/** The address of the wallet's page for the current user. */
function walletAddress(): string {
  const { ticket, cityId, fSupplierBasic } = sessionStores.userInfo.userInfo;
  const query = { ticket, city_id: cityId, f_supplier_basic: fSupplierBasic };
  // A missing value stays as an empty field: cityId 5 without a ticket gives `ticket=&city_id=5`.
  const fields = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return `${envConfig.WALLET_URL}?${fields.join('&')}`;
}

export function MyWallet({ history }: ScreenProps) {
  // Passed uncalled, so the address is built once on mount and later renders keep it.
  const [url] = useState(walletAddress);
  return <PlatformPage history={history} url={url} userAgent={appUserAgent} />;
}
