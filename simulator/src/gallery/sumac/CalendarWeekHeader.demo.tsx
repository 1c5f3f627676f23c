export { default } from './CalendarPanel.demo';
