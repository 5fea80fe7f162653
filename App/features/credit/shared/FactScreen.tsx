import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { PageImpression } from '@/navigation/PageImpression';
import { evaluateFacts } from '@/store/facts/evaluateFacts';
import type { FACT_KEYS } from '@/store/facts/factKeys';
import { factorySelectors } from '@/store/facts/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';

type FactKey = keyof typeof FACT_KEYS;

interface Props {
  /** Evaluated together. The screen is loading while the last of them is. */
  facts: readonly [...FactKey[], FactKey];
  /** Nothing while the facts don't hold what the screen is about. */
  children: ReactNode;
}

/** A page about one record of the credit facts. It asks for them only if the record is missing, as after a link. */
export function FactScreen({ facts, children }: Props) {
  const dispatch = useAppDispatch();
  const isLoading = useSelector((state: RootState) =>
    factorySelectors.getHasPendingRequestsForFact(state, facts[facts.length - 1]),
  );
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!children}
      refreshOnMount={!children}
      handleRefresh={() => dispatch(evaluateFacts(facts))}
    >
      <PageImpression>
        <ScrollView style={ApplicationStyles.screen.mainContainer}>{children}</ScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}
