import type { History } from '@zv/host';
import { settings } from '../../core/config/environment';

/** The platform's agreements, policies and letters, with their titles. */
const titles = {
  userAgreement: '用户协议',
  privacyPolicy: '隐私协议',
  sdkList: 'SDK列表',
  loanConsent: '泽链贷个人信息告知同意函',
  walletAgreement: '钱包协议',
  cancellationRules: '注销规则',
} satisfies Record<keyof typeof settings.richTextPages, string>;

/** Opens one of them: `openRichText(history, 'loanConsent')`. */
export const openRichText = (history: History, page: keyof typeof titles): void =>
  history.push('WebViewLite', {
    url: `${settings.pageServer}/richText/${settings.richTextPages[page]}`,
    title: titles[page],
  });
