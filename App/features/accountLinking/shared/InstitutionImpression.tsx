/*
 * Builds the analytics details for one institution and wraps the children in an impression that
 * carries them. The defaults fit a connected institution shown on a full screen; the search
 * overrides step, display type and position.
 */
import type { ReactNode } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import type { LinkingInstitution } from '../linkingRecords';

interface Props {
  entityName: string;
  /** Without one the event carries no details. */
  institution: Partial<LinkingInstitution> | null | undefined;
  /**
   * Reported as primary_source; the search passes the aggregator here.
   */
  source: string | undefined;
  state: string | null | undefined;
  errorCode?: string | null;
  step?: 'search' | 'login' | 'connected';
  displayType?: 'full_screen' | 'account_row' | 'search_result' | 'tile';
  position?: number;
  children: ReactNode;
}

/** Tells analytics that the member sees an institution, and how far its linking has come. */
export function InstitutionImpression({
  entityName,
  institution,
  source,
  state,
  errorCode,
  step = 'connected',
  displayType = 'full_screen',
  position = 0,
  children,
}: Props) {
  // Null fields become undefined, so an absent name or error code isn't reported as null. A
  // missing institution makes the whole payload null, which is turned into undefined below.
  const payload = institution && {
    element_position: position,
    additional_attributes: {
      marketplace_account_aggregation_institution_id: institution.id,
      source_institution_id: institution.externalId ?? undefined,
      debug_institution_name: institution.name ?? undefined,
      debug_institution_url: institution.loginUrl ?? undefined,
      primary_source: source,
      display_type: displayType,
      linking_step: step,
      linking_state: state ?? undefined,
      linking_error_code: errorCode ?? undefined,
    },
  };
  return (
    <ImpressionWrapper eventType="institution_link_impression" entityName={entityName} payload={payload ?? undefined}>
      {children}
    </ImpressionWrapper>
  );
}
