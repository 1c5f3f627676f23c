export { default } from './DropMenu.demo';
