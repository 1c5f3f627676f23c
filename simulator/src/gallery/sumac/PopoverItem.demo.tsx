export { default } from './Popover.demo';
