export { BasicLink } from './BasicLink';
export { BottomButtons } from './BottomButtons';
export { Store } from './Store';
