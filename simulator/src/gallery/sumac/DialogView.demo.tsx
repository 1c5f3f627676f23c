export { default } from './Dialog.demo';
