/**
 * Describes the simulator's sample warehouses, which other state modules pick by position and
 * whose ids and names go into their records.
 */
export interface Warehouse {
  id: number;
  name: string;
  lat: number;
  lng: number;
  address: string;
  ports: string[];
}

export const warehouses: Warehouse[] = [
  {
    id: 11,
    name: '北京新发地一号仓',
    lat: 39.8079,
    lng: 116.347,
    address: '北京市丰台区新发地农产品批发市场东门内200米',
    ports: ['1号收货口', '2号收货口', '3号收货口（叶菜专用）'],
  },
  {
    id: 12,
    name: '北京顺义常温仓',
    lat: 40.1301,
    lng: 116.6545,
    address: '北京市顺义区物流园八街12号',
    ports: ['A口', 'B口'],
  },
  {
    id: 13,
    name: '廊坊生鲜加工配送中心（冷链）',
    lat: 39.538,
    lng: 116.6837,
    address: '河北省廊坊市安次区龙河高新技术产业区富康道88号',
    ports: ['冷链1口', '冷链2口'],
  },
];

/**
 * Leaves out `ports`, so a caller that needs them must use the warehouse itself.
 */
export const placeOf = ({ id, lat, lng, name, address }: Warehouse) => ({ id, lat, lng, name, address });
