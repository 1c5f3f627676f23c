/*
 * Decides whether a registered element suits a filter, by its marks and by its measured place.
 * Marks are compared first, so an element that fails them isn't measured.
 */
import { measureInWindow } from '@zvrn/sumac/kitUtils';
import { isEmpty } from '../common/commonUtils';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../device';
import type { ElementMarks, GuideNode, VisibleWindow } from './guideNode';

/** Whether the element is in a place where it can be shown. False if it has been removed. */
export async function isValidPosition(filter: VisibleWindow, node: GuideNode): Promise<boolean> {
  // A failed measurement becomes `undefined`, so one removed element counts as invalid instead of
  // rejecting the whole search.
  const place = await measureInWindow(node.elementWrapperRef?.current).catch(() => undefined);
  // The element's own bound comes before the filter's, then the screen's edge. `||` makes 0 fall
  // through.
  const bound = (name: keyof VisibleWindow, otherwise: number) => node[name] || filter[name] || otherwise;
  return (
    place !== undefined &&
    place.x >= bound('minVisiblePageX', 0) &&
    place.x <= bound('maxVisiblePageX', DEVICE_WIDTH) &&
    place.y >= bound('minVisiblePageY', 0) &&
    place.y <= bound('maxVisiblePageY', DEVICE_HEIGHT)
  );
}

export const isNodeItemValidWitCommonFilter = async (
  filter: VisibleWindow & Pick<ElementMarks, 'guidePage'>,
  node: GuideNode,
): Promise<boolean> =>
  (!filter.guidePage || filter.guidePage === node.guidePage) && isValidPosition(filter, node);

/** Whether the element matches the filter, apart from its place. */
export function isMeant({ elementType, elementData, elementKey, guidePage }: ElementMarks, node: GuideNode) {
  // A filter without `elementData` compares the node's record with itself, which passes. Keys are
  // compared as text, so "7" matches 7.
  return (
    (!elementType || elementType === node.elementType) &&
    (elementData ?? node.elementData) === node.elementData &&
    (isEmpty(elementKey) || String(elementKey) === String(node.elementKey)) &&
    (!guidePage || guidePage === node.guidePage)
  );
}

export const isNodeItemValid = async (filter: ElementMarks, node: GuideNode): Promise<boolean> =>
  isMeant(filter, node) && isValidPosition(filter, node);
