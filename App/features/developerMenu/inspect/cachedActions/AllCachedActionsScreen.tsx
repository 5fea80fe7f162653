/*
 * Lists the cached actions from the store by name, and each row leads to the screen with that
 * action's own entries. The two buttons below dispatch for all of them at once, one to expire and
 * one to clear. The list is selected from the store, so it redraws when the selection changes,
 * with no reload step.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { clearAllRetriableActionCache, expireAllRetriableActionCache } from '@/store/actions';
import { getAllCachedActions } from '@/store/selectors/requests';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';
import { DeveloperMenuRoutingRow } from '../../menu/DeveloperMenuRoutingRow';

/** The requests whose results are kept for a while. */
export function AllCachedActionsScreen() {
  const dispatch = useAppDispatch();
  // The selector hook is called inside this JSX, so no early return may come before it.
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <FlatList
        data={useSelector(getAllCachedActions)}
        keyExtractor={({ actionName }) => actionName}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <DeveloperMenuRoutingRow
            title={item.actionName}
            screenConfig={withProps(ScreenConfigs.DevMenu.CachedAction, item)}
          />
        )}
      />
      <Button onPress={() => dispatch(expireAllRetriableActionCache())}>{t('cacheExpireAllCTA')}</Button>
      <Button onPress={() => dispatch(clearAllRetriableActionCache())}>{t('cacheClearAllCTA')}</Button>
    </View>
  );
}
