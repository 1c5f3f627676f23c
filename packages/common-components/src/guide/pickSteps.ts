import { logUtils } from '../common/logUtils';
import type { ElementMarks, GuideNode, GuideText, VisibleWindow } from './guideNode';
import { isMeant, isNodeItemValid, isNodeItemValidWitCommonFilter } from './nodeChecks';

export interface NodeFilter extends ElementMarks {
  /** Texts and settings for the step of the matching element. */
  init?: GuideText & Partial<GuideNode>;
}

export interface StepOptions {
  /** In the order of the steps. Without filters, each element of the page is a step. */
  filterList?: readonly NodeFilter[];
  /** Conditions for all elements. */
  commonFilter?: VisibleWindow & Pick<ElementMarks, 'guidePage'>;
  eachFilterPickOnlyOne?: boolean;
  /** No guide unless every filter has found its element. */
  guideOnlyWhenFilterListMatch?: boolean;
  /** Can change the final list of steps. */
  generateGuideObjFunc?: (picked: GuideNode[]) => GuideNode[];
  maxGuideNodesCount?: number;
}

async function passing(nodes: readonly GuideNode[], passes: (node: GuideNode) => Promise<boolean>) {
  const answers = await Promise.all(nodes.map(passes));
  return nodes.filter((_, index) => answers[index]);
}

/** The steps of a guide over the elements of a page. */
export async function pickSteps(nodes: readonly GuideNode[], options: StepOptions): Promise<GuideNode[]> {
  const { filterList = [], commonFilter, generateGuideObjFunc } = options;
  const { eachFilterPickOnlyOne = true, guideOnlyWhenFilterListMatch = true } = options;
  const { maxGuideNodesCount = 12 } = options;

  const candidates = commonFilter
    ? await passing(nodes, node => isNodeItemValidWitCommonFilter(commonFilter, node))
    : [...nodes];
  let steps = filterList.length > 0 ? [] : candidates;
  for (const filter of filterList) {
    const found = await passing(candidates, node => isNodeItemValid(filter, node));
    if (__DEV__ && found.length === 0 && nodes.some(node => isMeant(filter, node))) {
      logUtils.warn('引导元素不在屏幕内，已跳过:', filter.elementType ?? '', filter.elementKey ?? '');
    }
    const picked = eachFilterPickOnlyOne ? found.slice(0, 1) : found;
    // Copies, because several steps can show one element with different texts.
    steps.push(...picked.map(node => ({ ...node, ...filter.init })));
  }
  if (generateGuideObjFunc) steps = generateGuideObjFunc(steps);
  else if (guideOnlyWhenFilterListMatch && steps.length < filterList.length) return [];

  if (steps.length <= maxGuideNodesCount) return steps;
  logUtils.error(`引导节点过多:${steps.length}，超过${maxGuideNodesCount}，请检查筛选条件`);
  return steps.slice(0, maxGuideNodesCount);
}
