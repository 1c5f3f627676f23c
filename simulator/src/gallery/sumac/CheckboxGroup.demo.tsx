export { default } from './Checkbox.demo';
