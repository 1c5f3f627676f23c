import { createContext, type ReactNode, useContext, useMemo } from 'react';

interface GuideContextValue {
  guidePage?: string;
  /** Within the copy of an element that a guide shows: nothing there is to be guided itself. */
  isCopy?: boolean;
}

const GuideContext = createContext<GuideContextValue>({});

export const useGuide = () => useContext(GuideContext);

/** Names the page that the elements below belong to. */
export function GuideProvider({ guidePage, children }: { guidePage?: string; children?: ReactNode }) {
  const value = useMemo(() => ({ guidePage }), [guidePage]);
  return <GuideContext value={value}>{children}</GuideContext>;
}

const copy = { isCopy: true };

export const GuideCopy = ({ children }: { children?: ReactNode }) => (
  <GuideContext value={copy}>{children}</GuideContext>
);
