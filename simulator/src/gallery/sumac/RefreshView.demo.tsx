export { default } from './PullRefresh.demo';
