/*
 * Passes the surrounding analytics context on with two positions added, which a tile further down
 * reads for its impression.
 */
import { type ReactNode, useContext, useMemo } from 'react';
import { AnalyticsContext } from '@/components/contexts';

interface Props {
  sectionIndex: number;
  itemIndex: number;
  children: ReactNode;
}

/** Tells its children where in the list they stand. */
export function SectionListItemAnalyticsWrapper({ sectionIndex, itemIndex, children }: Props) {
  const around = useContext(AnalyticsContext);
  // Without a provider above, the empty value passes through. Otherwise the memo keeps one object
  // until an input changes, so readers don't render again for nothing.
  const analytics = useMemo(() => around && { ...around, sectionIndex, itemIndex }, [around, sectionIndex, itemIndex]);
  return <AnalyticsContext.Provider value={analytics}>{children}</AnalyticsContext.Provider>;
}
