export { default } from './Grid.demo';
