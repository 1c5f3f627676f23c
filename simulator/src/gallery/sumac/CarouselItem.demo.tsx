export { default } from './Carousel.demo';
