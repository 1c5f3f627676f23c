export { LoadStatusImage } from './CommonImg';
export { CommonTags } from './CommonTags';
export { HumpPrice } from './HumpPrice';
export { Order } from './Order';
export { OrderDetail } from './OrderDetail';
export { OrderGood } from './OrderGood';
export { OrderManageInfo } from './OrderManageInfo';
