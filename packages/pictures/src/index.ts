export { PicturePreview } from './PicturePreview';
