/*
 * Lists the entries of the devMenu slice, one expandable tree for each key, and follows the store
 * while the screen is open.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/state';
import { DrillableObjectView } from '../public/DrillableObjectView';
import { InspectorScrollView } from './InspectorScrollView';

/** What the developer menu itself keeps in the store. */
export function ActionLogsScreen() {
  const actionLogs = useSelector(({ devMenu }: RootState) => devMenu);
  return (
    <InspectorScrollView>
      {Object.entries(actionLogs).map(([key, value]) => (
        <DrillableObjectView key={key} keyName={`${key} action`} value={value} />
      ))}
    </InspectorScrollView>
  );
}
