/*
 * Lists a supplier's warning lights of the requested kind, one page at a time, with their times in
 * seconds.
 */
import { type Handlers, page, Refusal } from '../call';
import { seconds } from '../state/fines';
import { lights } from '../state/lights';

export const supplier: Handlers = {
  '/supplierRedLight/listRedLight': call => {
    const { lightColor } = call.body;
    // The comparison is strict, so the text "1" is refused.
    if (lightColor !== 1 && lightColor !== 2) throw new Refusal('预警类型有误');
    // Asking for 2 gives lights of colour 2, and asking for 1 gives those of other colours.
    const found = lights(call).filter(({ colour }) => (colour === 2) === (lightColor === 2));
    return page(found, call.body).rows.map(light => ({
      skuId: light.goods.id,
      skuName: light.goods.name,
      warehouseName: light.warehouse.name,
      status: light.isOn ? 1 : 0,
      verticalLine: light.fault,
      lightReason: light.reason,
      startTime: seconds(light.from),
      endTime: seconds(light.until),
      lightColor: light.colour,
    }));
  },
};
