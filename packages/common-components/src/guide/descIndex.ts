export { CommonDesc } from './CommonDesc';
export { FlatDesc } from './FlatDesc';
