import { useContext } from 'react';
import type { ScreenConfigRecord } from 'shell/navigation';
import { AnalyticsContext } from '@/components/contexts';
import { useHasError } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { APOLLO_ERROR_POLICY, APOLLO_FETCH_POLICY } from '@/constants/graphql';
import type { NumberField } from '../tab/useMemberHomeData';
import { memberHomeFieldErrorsVar } from './memberHomeFieldErrorsVar';
import { TopNumberTileContainer, type TopNumberTileContainerProps } from './TopNumberTileContainer';
import { TopNumberTileTitle } from './tileParts';
import { useTopNumberTilePress } from './useTopNumberTilePress';

/** Tiles ask nothing of the server: the home tab's query brings their numbers. */
export const FROM_CACHE = { fetchPolicy: APOLLO_FETCH_POLICY.CACHE_ONLY, errorPolicy: APOLLO_ERROR_POLICY.ALL };

export interface TilePlace {
  index: number;
  isWide: boolean;
}

interface Props extends TilePlace, Omit<TopNumberTileContainerProps, 'Title' | 'onPress' | 'isErrorState'> {
  title: string;
  /** The field of the home tab's query that holds the number. */
  rootField: NumberField;
  destination: ScreenConfigRecord;
  /** What the impression says of the tile. */
  report: {
    featureName: string;
    isEnrolled: boolean;
    message?: string | null;
    category?: string | null;
    change?: number;
  };
}

/** What the three tiles share: the error, the press and the impression. */
export function TopNumberTile({ index, title, rootField, destination, report, ...frame }: Props) {
  const hasError = useHasError(memberHomeFieldErrorsVar, rootField);
  const sectionIndex = useContext(AnalyticsContext)?.sectionIndex;
  const press = useTopNumberTilePress(hasError, destination);

  const entityName = hasError ? 'top_number_error' : 'top_number';
  const details = {
    feature_enrollment_status: report.isEnrolled ? 'enrolled' : 'unenrolled',
    top_number_message: report.message ?? null,
    top_number_category: report.category ?? null,
    top_number_change: report.change ?? null,
  };
  const payload = {
    section_name: 'top_numbers',
    section_position: sectionIndex,
    element_position: index,
    additional_attributes: { feature_name: report.featureName, ...(!hasError && details) },
  };

  return (
    // A failure that comes while the tile is in view is a new impression.
    <ImpressionWrapper
      key={entityName}
      eventType={`${entityName}_impression`}
      entityName={entityName}
      payload={payload}
    >
      <TopNumberTileContainer
        {...frame}
        Title={<TopNumberTileTitle title={title} isActivated={frame.isActivated} />}
        isErrorState={hasError}
        onPress={press}
      />
    </ImpressionWrapper>
  );
}
