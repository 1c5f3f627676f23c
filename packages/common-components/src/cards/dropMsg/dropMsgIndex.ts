export { Audio } from './Audio';
export { DropMsg } from './DropMsg';
