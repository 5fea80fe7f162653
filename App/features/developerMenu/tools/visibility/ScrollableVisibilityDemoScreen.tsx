/*
 * Switches between three scrolling demos by means of a segmented control. A single state holds the
 * key of the shown segment, and the segment configuration maps that key to a title and a
 * component. A button in the top bar opens an explanation as an alert, independently of the
 * segment.
 */
import { useState } from 'react';
import { useTopBarButtonPressed } from 'shell/navigation';
import { SegmentedView } from '@/components/SegmentedView';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { FlatListDemo, ScrollViewDemo, SectionListDemo } from './demos';

const SCROLL_VIEW_DEMO = 'scroll-view';
const FLAT_LIST_DEMO = 'flat-list';
const SECTION_LIST_DEMO = 'section-list';

/**
 * Defined outside the component, so each render passes the same array. The keys must stay
 * distinct, as the current segment is known by its key alone.
 */
const SEGMENTS = [
  { segmentKey: SCROLL_VIEW_DEMO, segmentTitle: 'Scroll View', SegmentComponent: ScrollViewDemo },
  { segmentKey: FLAT_LIST_DEMO, segmentTitle: 'Flat List', SegmentComponent: FlatListDemo },
  { segmentKey: SECTION_LIST_DEMO, segmentTitle: 'Section List', SegmentComponent: SectionListDemo },
];

/** Logs what the app takes for visible, in each kind of container that scrolls. */
export function ScrollableVisibilityDemoScreen() {
  // Starts with the scroll view, to which the change handler also falls back when it is called
  // without a key.
  const [currentSegmentKey, setCurrentSegmentKey] = useState(SCROLL_VIEW_DEMO);

  // The handler also hears of other top bar buttons and passes over those whose id isn't the
  // FAQ's.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.FAQ.id) return;
    openAlert({
      type: ALERT_TYPE.DEV_MENU_SCROLL_DEMO_FAQ,
      title: t('developerMenuScrollableVisibilityDemoFaqTitle'),
      message: t('developerMenuScrollableVisibilityDemoFaqDescription'),
    });
  });

  return (
    <SegmentedView
      segmentConfigs={SEGMENTS}
      currentSegmentKey={currentSegmentKey}
      onChangeSegment={(key = SCROLL_VIEW_DEMO) => setCurrentSegmentKey(key)}
    />
  );
}
