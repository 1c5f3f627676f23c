import { getClasslist } from '../usage/classList';
import { nodeRequest } from './clients';

type Value = number | string | null | undefined;

/** A GET that sends only the named fields of a record, and only those with a value. */
const get =
  <Name extends string>(url: string, ...names: Name[]) =>
  <Answer>(query: { [Field in Name]?: Value }) =>
    nodeRequest<Answer>({ url, params: Object.fromEntries(names.map(name => [name, query[name]])) });

/** Fields that all queries for targets have. */
const scope = ['classLine', 'class1Id', 'regionId'] as const;

/** Sales tasks and targets, breach records and complaints of the second API server. */
export const analyticsNodeService = {
  getClasslist,
  getSalestask: get('/lanjing/salestask/stats', 'class1Id', 'class2Id', 'supplierId', 'cityId'),
  getMonthstats: get(
    '/lanjing/salestask/monthstats',
    'bizType',
    'cityId',
    'dateKey',
    'num',
    'supplierId',
    'class1Id',
    'class2Id',
  ),
  getSupplierDeduction: get('/supplier/deduction', 'page', 'pageSize', 'startTime', 'endTime'),
  getSupplierDeductionMoney: get('/supplier/deductionMoney', 'startTime', 'endTime'),
  getList: get(
    '/complaint/list',
    'supplierId',
    'dateType',
    'startTime',
    'endTime',
    'lawClass2Id',
    'skuId',
    'pageSize',
    'page',
  ),
  getListOptions: get('/complaint/listOptions', 'supplierId'),
  fetchSalesTargetsList: get(
    '/lanjing/salestask/fetchSalesTargetsList',
    'bizType',
    'year',
    'activity',
    ...scope,
    'month',
    'cityId',
    'groupId',
    'class2Ids',
    'targetTypes',
  ),
  fetchYearSalesTargetsList: targetsOfPeriod('fetchYearSalesTargetsList'),
  fetchMonthSalesTargetsList: targetsOfPeriod('fetchMonthSalesTargetsList'),
};

function targetsOfPeriod(name: string) {
  return get(
    `/lanjing/salestask/${name}`,
    'bizType',
    'year',
    'activity',
    ...scope,
    'cityId',
    'month',
    'groupId',
    'class2Ids',
    'targetTypes',
  );
}
