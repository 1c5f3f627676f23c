export { default } from './Tabs.demo';
