export { OrderManageInfo } from './OrderManageInfo';
