/*
 * Shows the saved bills in a flat list that ends with a cell for adding another. The bills come
 * from the caller and are rendered in the order given, without sorting or filtering. The closing
 * cell needs nothing from the list: it gets the add flow from its own hook and reports its own
 * origin.
 */
import type { Bill } from 'auth-tools/types';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { QHImage } from '@/components/images/QHImage';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { ADD_BILLS_FLOW_ORIGIN_TYPES, VIEW_BILL_CTA_LOCATIONS } from '@/constants/bills';
import { GLOBAL_ICONS } from '@/constants/icons';
import { LIST_INITIAL_NUM_TO_RENDER } from '@/constants/screens';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { DEFAULT_BILL_ICON_CIRCLE_SIZE as CIRCLE_SIZE } from '../public/BillIcon';
import { MasterBillCell } from '../public/MasterBillCell';
import { AddABillImpression } from './AddABillImpression';
import { useStartAddBillsFlow } from './useStartAddBillsFlow';

const { colors } = DesignTokens;

/** Every saved bill, once. */
export const AllBillsList = memo(function AllBillsList({ allBills }: { allBills?: readonly Bill[] }) {
  // Without bills nothing is rendered, not even the cell for adding one, so the caller has to
  // offer another way in.
  if (!allBills?.length) return null;
  // A bill without an id is keyed by its position, which holds only as long as the order does.
  return (
    <VisibilityFlatList
      data={allBills}
      keyExtractor={(bill, index) => bill.id ?? String(index)}
      renderItem={({ item, index }) => (
        <MasterBillCell bill={item} index={index} location={VIEW_BILL_CTA_LOCATIONS.ALL_BILLS} />
      )}
      initialNumToRender={LIST_INITIAL_NUM_TO_RENDER}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={AddABillCell}
    />
  );
});

/**
 * Passed to the list as a component, not as an element, so it has to stay at module level: a
 * function created during render would be a new component type each time and would remount the
 * cell.
 */
function AddABillCell() {
  const startAddBillsFlow = useStartAddBillsFlow();
  return (
    <AddABillImpression location="all_bills">
      <Cell
        title={t('addABill')}
        titleColor={colors.blue}
        leftComponent={
          <View style={styles.circle}>
            <QHImage automationNodeName="PlusIcon" source={GLOBAL_ICONS.plus} tintColor={colors.blue} />
          </View>
        }
        onPress={() => startAddBillsFlow(ADD_BILLS_FLOW_ORIGIN_TYPES.ALL_BILLS_LIST_ADD_CELL)}
      />
    </AddABillImpression>
  );
}

/**
 * Takes its size from the default bill icon circle, so that the plus lines up with the icons of
 * the bills above.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors.blue,
  },
});
