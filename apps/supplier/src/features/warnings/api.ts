import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

type Value = number | string | null;

/** A light on goods whose quality or delivery was at fault. Times are Unix seconds. */
export interface LightRecord {
  skuId?: Value;
  skuName?: string | null;
  warehouseName?: string | null;
  /** 1: it is on. */
  status?: Value;
  /** 1 quality, 2 delay, else shortage. */
  verticalLine?: Value;
  lightReason?: string | null;
  startTime?: Value;
  endTime?: Value;
  /** 1 yellow, 2 red, 3 yellow and close to red. */
  lightColor?: Value;
}

export const pageSize = 10;

export const fetchLights = (lightColor: number, page: number) =>
  accepted(api.listRedLight<LightRecord[]>({ pageSize, page, lightColor }));
