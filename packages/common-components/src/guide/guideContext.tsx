import { createContext, type ReactNode, useContext, useMemo } from 'react';

interface GuideContextValue {
  guidePage?: string;
  /** True inside the copy that a guide shows, so that nothing in it is registered again. */
  isCopy?: boolean;
}

const GuideContext = createContext<GuideContextValue>({});

export const useGuide = () => useContext(GuideContext);

/** Sets the page of all elements inside it. */
export function GuideProvider({ guidePage, children }: { guidePage?: string; children?: ReactNode }) {
  const value = useMemo(() => ({ guidePage }), [guidePage]);
  return <GuideContext value={value}>{children}</GuideContext>;
}

const copy = { isCopy: true };

export const GuideCopy = ({ children }: { children?: ReactNode }) => (
  <GuideContext value={copy}>{children}</GuideContext>
);
