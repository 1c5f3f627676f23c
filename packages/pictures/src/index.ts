export { PicturePreview } from './PicturePreview';
export { Thumbnail } from './Thumbnail';
