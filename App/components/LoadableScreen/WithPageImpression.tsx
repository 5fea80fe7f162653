import { type ReactNode, useContext, useEffect } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { PageImpression } from '@/navigation/PageImpression';
import { NavigationContext } from '../contexts';

const logger = createNamedLogger('LoadableScreen');

interface Props {
  entityName: string;
  children: ReactNode;
}

/** The page impression of what `LoadableScreen` shows in place of its content, which has `PageImpression`. */
export function WithPageImpression({ entityName, children }: Props) {
  const { componentName, payload } = useContext(NavigationContext) ?? {};
  const isManual = payload?.pageImpressionConfig?.manualPageImpressions === true;

  useEffect(() => {
    if (isManual) return;
    logger.error(
      `${componentName} is using 'LoadableScreen', but is not setting 'pageImpressionConfig.manualPageImpressions' to 'true'!`,
    );
  }, [isManual, componentName]);

  if (!isManual) return children;
  // As a part of the payload, the name stands before one that the screen's config has for its content.
  return <PageImpression payload={{ entity_name: entityName }}>{children}</PageImpression>;
}
