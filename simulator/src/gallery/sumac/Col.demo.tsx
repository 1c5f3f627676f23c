export { default } from './Row.demo';
