export { default } from './Cell.demo';
