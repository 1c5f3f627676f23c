export { type NamedParts, useNamedParts } from '../../common/useNamedParts';
