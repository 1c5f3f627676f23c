export { default } from './WithTheme.demo';
