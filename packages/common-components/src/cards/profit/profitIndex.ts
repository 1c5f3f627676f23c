export { ProfitHeader, ProfitHeader as Profit } from './ProfitHeader';
