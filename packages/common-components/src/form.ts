export { CheckBox } from './CheckBox/CheckBox';
