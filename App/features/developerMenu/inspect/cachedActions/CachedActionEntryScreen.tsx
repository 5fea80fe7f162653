/*
 * Shows one cache entry as a tree with a running countdown to its expiration, and can expire that
 * entry alone. The entry comes in through the props and not from the store, so the screen does not
 * follow later changes to it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { expireRetriableActionCache } from '@/store/actions';
import type { CacheEntry } from '@/store/slices/cachingMetadata';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Metrics } from '@/theme';
import { DrillableObjectView } from '../../public/DrillableObjectView';
import { InspectorScrollView } from '../InspectorScrollView';
import { ExpiringLabel } from './ExpiringLabel';

interface Props {
  actionName: string;
  /** As it was when the screen was opened. */
  actionMetadataInfo: CacheEntry;
}

/** One kept result, and how long it stays fresh. */
export function CachedActionEntryScreen({ actionName, actionMetadataInfo }: Props) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigate();
  const { cacheKey, expiration } = actionMetadataInfo;
  // Passes the cacheKey along with the name to point at this entry; CachedActionScreen leaves the
  // key out to address the whole action. The screen then closes, because its props would go on
  // showing the old expiration.
  const expire = () => {
    dispatch(expireRetriableActionCache(actionName, cacheKey));
    goBack();
  };

  return (
    <InspectorScrollView>
      <DrillableObjectView
        keyName={String(cacheKey)}
        value={actionMetadataInfo}
        autoExpandDepth={1}
        marginLeft={Metrics.SPACING_MEDIUM}
      />
      <TitleSubtitleView
        styles={styles.expiration}
        title={t('cacheExpirationLabel')}
        subtitle={<ExpiringLabel expiration={expiration} />}
      />
      <Button onPress={expire}>{t('cacheExpireCachedActionEntryCTA')}</Button>
    </InspectorScrollView>
  );
}

const styles = StyleSheet.create({ expiration: { marginTop: Metrics.SPACING_XL } });
