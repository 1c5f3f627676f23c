import type { RouteTable } from '@zv/host';
import { Welcome } from './Welcome';

export const routes: RouteTable = { Welcome };
