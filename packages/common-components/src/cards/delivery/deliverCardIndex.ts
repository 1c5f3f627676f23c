export { DeliverCard } from './DeliverCard';
export { DeliverLackItem } from './DeliverLackItem';
