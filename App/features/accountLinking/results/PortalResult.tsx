import type { ReactNode } from 'react';
import { LoadableScreen } from '@/components/LoadableScreen';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { useGetFinancialPortalByIdLazyQuery } from '@/graphql/generated/hooks';
import type { LinkingInstitution } from '../linkingRecords';
import { PortalHeader } from '../shared/PortalHeader';
import { PortalResultLayout } from '../shared/PortalResultLayout';

interface Props {
  /** A first link that failed has left none; the screen then names no bank. */
  portalId: string | undefined;
  title: string;
  subtitle: ReactNode;
  /** Puts the content in the impression that the screen reports. */
  withImpression?: (content: ReactNode, institution?: LinkingInstitution | null) => ReactNode;
  /** What the member can do. */
  children: ReactNode;
}

/** How the linking of a bank has ended, under the bank's name. */
export function PortalResult({ portalId, title, subtitle, withImpression = (content) => content, children }: Props) {
  const [fetchPortal, { data, loading }] = useGetFinancialPortalByIdLazyQuery();
  const portal = data?.financialPortalById;

  const content = withImpression(
    <PortalResultLayout actions={children}>
      <PortalHeader financialPortal={portal} />
      <TitleSubtitleView title={title} subtitle={subtitle} />
    </PortalResultLayout>,
    portal?.marketplaceInstitution,
  );
  if (!portalId) return content;

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!portal?.marketplaceInstitution}
      handleRefresh={() => fetchPortal({ variables: { financialPortalId: portalId } })}
    >
      {content}
    </LoadableScreen>
  );
}
