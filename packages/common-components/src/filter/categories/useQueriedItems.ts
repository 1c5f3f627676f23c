import { useState } from 'react';
import { entriesOf } from '../../common/commonUtils';
import { logUtils } from '../../common/logUtils';
import type { Item, Keyed, SubCategory } from '../beans/types';
import { useFilerContext } from '../filterContext';

/** The items of sub-categories. Some are requested only when their sub-category is shown. */
export function useQueriedItems() {
  const { getQueryItems } = useFilerContext();
  const [known, setKnown] = useState<{ [key: string]: readonly Item[] }>({});
  const [waiting, setWaiting] = useState<{ [key: string]: boolean }>({});

  async function load(sub: Keyed<SubCategory>) {
    const { key } = sub;
    if (!sub.needQuery || known[key] || waiting[key]) return;
    setWaiting(old => ({ ...old, [key]: true }));
    if (!getQueryItems) return logUtils.error('请实现异步获取筛选项方法 getQueryItems');
    try {
      const items = await getQueryItems({ item: sub, type: 'sort' });
      if (Array.isArray(items) && items.length > 0) setKnown(old => ({ ...old, [key]: items }));
    } catch {
      // The next press on the sub-category repeats the request, as it does after an empty answer.
    }
    setWaiting(old => ({ ...old, [key]: false }));
  }

  return {
    load,
    itemsOf: ({ key, menu }: Keyed<SubCategory>) => entriesOf(known[key] ?? menu),
    isLoading: ({ key, needQuery }: Keyed<SubCategory>) =>
      Boolean(needQuery) && !known[key] && waiting[key] !== false,
  };
}
