export { default } from './Radio.demo';
