export { CommonTask } from './CommonTask';
export { Task as TaskCard } from './Task';
export { TaskQuota } from './TaskQuota';
export { TaskStatus } from './TaskStatus';
export { TaskTip } from './TaskTip';
export { TaskTips } from './TaskTips';
