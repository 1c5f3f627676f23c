// The older release's own forms of the components that differ completely.

export { OlderCalendarAlert as CalendarAlert } from './CalendarAlert/OlderCalendarAlert';
export { OlderSteps as Steps } from './Steps/OlderSteps';
