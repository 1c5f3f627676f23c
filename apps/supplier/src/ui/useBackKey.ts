export { useBackKey } from '@zv/phone';
