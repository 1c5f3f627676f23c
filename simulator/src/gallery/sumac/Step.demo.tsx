export { default } from './Steps.demo';
