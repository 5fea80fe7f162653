/*
 * Lists the cache entries kept under one action name, live from the store; each row opens its
 * entry, and the button expires the action as a whole. A row hands over the entry itself together
 * with the name, since the next screen selects nothing from the store.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { expireRetriableActionCache } from '@/store/actions';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';
import { DeveloperMenuRoutingRow } from '../../menu/DeveloperMenuRoutingRow';

/** The kept results of one request. A bare link names none. */
export function CachedActionScreen({ actionName = '' }: { actionName?: string }) {
  const dispatch = useAppDispatch();
  // Undefined for a name that the store does not hold. The list is then blank and the button is
  // disabled; an empty array would count as present and leave the button enabled.
  const actionMetadataInfos = useSelector(({ cachingMetadata }: RootState) => cachingMetadata[actionName]);
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <FlatList
        data={actionMetadataInfos}
        keyExtractor={({ cacheKey }) => String(cacheKey)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <DeveloperMenuRoutingRow
            title={String(item.cacheKey)}
            screenConfig={withProps(ScreenConfigs.DevMenu.CachedActionEntry, { actionMetadataInfo: item, actionName })}
          />
        )}
      />
      <Button enabled={!!actionMetadataInfos} onPress={() => dispatch(expireRetriableActionCache(actionName))}>
        {t('cacheExpireCachedActionCTA')}
      </Button>
    </View>
  );
}
