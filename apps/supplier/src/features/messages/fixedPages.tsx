import type { ScreenProps } from '@zv/host';
import { settings } from '../../core/config/environment';
import { appUserAgent, PlatformPage } from '../../ui/web/PlatformPage';

/** A screen that shows one page of the platform's web host. */
const fixedWebPage = (title: string, path: string, userAgent?: string) =>
  function FixedWebPage({ history }: ScreenProps) {
    return (
      <PlatformPage history={history} title={title} url={settings.webHost + path} userAgent={userAgent} />
    );
  };

const letterPath = '/mapp/main/index#/circulation-rich-text-page?page_id=';

export const ALetter = fixedWebPage('致供应商的一封信', `${letterPath}1000518`, appUserAgent);
export const Material = fixedWebPage('物资开放业务', `${letterPath}1000541`, appUserAgent);
/** This page isn't only for the app: it expects a browser's user agent. */
export const SupplierSurvey = fixedWebPage('供应商调研', '/user-research/h5/#/answer/175');
