/*
 * Decides whether a statement was settled by acceptance, and which colour its status gets.
 */
import { appTheme } from '@zv/app-theme';
import { color } from '../../ui/theme/color';
import type { AccountStatement } from './api';

/**
 * Number() lets the text '3001' match as well as the number.
 */
export const isAcceptance = ({ settlementMethod }: AccountStatement): boolean =>
  Number(settlementMethod) === 3001;

const waits = '#FF8C40';
const failed = appTheme.$global_important;

const AcceptStatusColor: Record<string, string> = {
  待开票: waits,
  待签收: waits,
  开票中: color.statusGreen,
  开票失败: failed,
  已拒绝: failed,
  付款失败: failed,
  退票: failed,
};

/**
 * A missing or unlisted status gets the base text colour.
 */
export const acceptStatusColor = (label?: string | null): string =>
  AcceptStatusColor[label ?? ''] ?? appTheme.$color_text_base;
