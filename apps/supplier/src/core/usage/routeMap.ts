/*
 * Ties the names that screens report to a page id and a full address. `tracking` hands the map to
 * the tracer when it starts.
 */
import type { RouteMap } from '@zv/tracer';
import { settings } from '../config/environment';

/**
 * Plain joining, so each path brings its own leading slash. The origin is read once, when this
 * module loads.
 */
const page = (pageId: number, path: string) => ({ pageId, url: settings.webOrigin + path });

/** The pages whose views are reported, by the names that screens give them. */
export const tracerRouteMap: RouteMap = {
  LoginPage: page(4011, '/Login/LoginPage'),
  ToBeConfirmed: page(4041, '/confirm'),
  Appointment: page(4042, '/order1'),
  AlreadyBooked: page(4043, '/order2'),
  Storage: page(4044, '/storage'),
  InStorage: page(4045, '/instorage'),
  Order: page(4012, '/Order/Order'),
  AbnormalOrder: page(4046, '/abnormalOrder'),
  ServiceBill: page(3965, '/ServiceBill'),
  ServiceBillAppeal: page(4143, '/ServiceBillAppeal'),
  HomePage: page(4101, '/HomePage'),
  RedView: page(5032, '/RedLight/RedView'),
  YellowView: page(5031, '/RedLight/YellowView'),
};
