/*
 * Merges the call tables of the feature modules into four lookup tables. Each module is imported
 * as a whole, and its exports are picked out by the names supplier, second, open and passport. The
 * merging happens once, on loading, so a call added to a feature's table afterwards doesn't show
 * up in the merged ones.
 */
import type { Handlers } from '../call';
import type { OpenHandlers, PassportHandlers } from '../jsonApis';
import { sessionCalls } from '../passports';
import * as account from './account';
import * as adjustments from './adjustments';
import * as bills from './bills';
import * as booking from './booking';
import * as comments from './comments';
import * as compensations from './compensations';
import * as complaints from './complaints';
import * as deliveryTerms from './deliveryTerms';
import * as distribution from './distribution';
import * as figures from './figures';
import * as fines from './fines';
import * as home from './home';
import * as invoices from './invoices';
import * as loan from './loan';
import * as marketing from './marketing';
import * as messages from './messages';
import * as onboarding from './onboarding';
import * as orders from './orders';
import * as prices from './prices';
import * as realtimeSales from './realtimeSales';
import * as receipts from './receipts';
import * as reconciliation from './reconciliation';
import * as returns from './returns';
import * as salesTasks from './salesTasks';
import * as serviceReceipts from './serviceReceipts';
import * as settlement from './settlement';
import * as stockUp from './stockUp';
import * as termination from './termination';
import * as uploads from './uploads';
import * as visits from './visits';
import * as warnings from './warnings';

/**
 * Every member is optional, since a feature exports just the tables that it serves. An export
 * under another name isn't merged anywhere.
 */
interface Feature {
  /** Calls of the supplier API, by path. */
  supplier?: Handlers;
  /** Calls of the second server, by method and path. */
  second?: Handlers;
  /** Calls of both servers that need no supplier account. */
  open?: OpenHandlers;
  passport?: PassportHandlers;
}

/**
 * Importing a feature isn't enough: its calls are merged only if it stands in this list. Where two
 * features share a path in the same table, the later one wins silently.
 */
const features: Feature[] = [
  account,
  adjustments,
  bills,
  booking,
  comments,
  compensations,
  complaints,
  deliveryTerms,
  distribution,
  figures,
  fines,
  home,
  invoices,
  loan,
  marketing,
  messages,
  onboarding,
  orders,
  prices,
  realtimeSales,
  receipts,
  reconciliation,
  returns,
  salesTasks,
  serviceReceipts,
  settlement,
  stockUp,
  termination,
  uploads,
  visits,
  warnings,
];

/**
 * Object.assign skips undefined sources, so features without this table need no filter. The empty
 * first argument keeps the features' own tables unchanged.
 */
export const supplierCalls: Handlers = Object.assign({}, ...features.map(feature => feature.supplier));
export const secondCalls: Handlers = Object.assign({}, ...features.map(feature => feature.second));
/**
 * sessionCalls comes before the features, so a feature's open call under the same path would
 * replace it.
 */
export const openCalls: OpenHandlers = Object.assign(
  {},
  sessionCalls,
  ...features.map(feature => feature.open),
);
export const passportCalls: PassportHandlers = Object.assign(
  {},
  ...features.map(feature => feature.passport),
);
