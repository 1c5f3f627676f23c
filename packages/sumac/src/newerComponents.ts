// The components that only the newer release has, and its own forms of two that both have.

export { NewerCalendarAlert as CalendarAlert } from './CalendarAlert/NewerCalendarAlert';
export { CalendarPanel } from './CalendarPanel/CalendarPanel';
export { CalendarWeekHeader } from './CalendarWeekHeader/CalendarWeekHeader';
export { DefaultPage } from './DefaultPage/DefaultPage';
export { Col } from './Row/Col';
export { Row } from './Row/Row';
export { NewerSteps as Steps } from './Steps/NewerSteps';
export { Step } from './Steps/Step';
