import type { ReactNode } from 'react';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { useGetFinancialPortalByIdQuery } from '@/graphql/generated/hooks';
import type { LinkingInstitution } from '../linkingRecords';
import { PortalHeader } from '../shared/PortalHeader';
import { PortalResultLayout } from '../shared/PortalResultLayout';

interface Props {
  /** A first link that failed has left none; the screen then names no bank. */
  portalId: string | undefined;
  title: string;
  subtitle: ReactNode;
  /** Puts the content in the impression that the screen reports. The institution comes later, or not at all. */
  withImpression: (content: ReactNode, institution?: LinkingInstitution | null) => ReactNode;
  /** What the member can do. */
  children: ReactNode;
}

/** How the linking of a bank has ended, under the bank's name as soon as that is known. */
export function PortalResult({ portalId, title, subtitle, withImpression, children }: Props) {
  const { data } = useGetFinancialPortalByIdQuery({
    variables: { financialPortalId: portalId ?? '' },
    skip: !portalId,
  });
  const portal = data?.financialPortalById;
  return withImpression(
    <PortalResultLayout actions={children}>
      <PortalHeader financialPortal={portal} />
      <TitleSubtitleView title={title} subtitle={subtitle} />
    </PortalResultLayout>,
    portal?.marketplaceInstitution,
  );
}
