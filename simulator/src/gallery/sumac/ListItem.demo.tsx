export { default } from './List.demo';
