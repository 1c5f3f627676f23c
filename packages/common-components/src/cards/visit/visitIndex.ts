export { DateChoseGradual } from './DateChoseGradual';
export { ToolItem, Tools } from './Tools';
export { VisitRecordCard } from './VisitRecordCard';
