export { default } from './Tabbar.demo';
