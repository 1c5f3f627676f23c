export { GuideWrapper } from './GuideWrapper';
export { GuideProvider } from './guideContext';
export { guideManager } from './guideManager';
export { GUIDE_COMPONENTS_TYPES } from './guideNode';
