/*
 * Lists the entries of the environment object in name order, one row each, and puts a mask in
 * place of values whose names look secret.
 */
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { ListItem } from '@/components/cells/ListItem';
import { Title } from '@/components/text/Title';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { environment } from '@/constants/environment';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { MASK } from './describeValue';

/**
 * Tested against the name, anywhere in it and in either case: DAG_16441_LOGIN matches through
 * LOGIN and gets the mask, QH_SITE_URL does not match and shows its value. An empty value is left
 * as it is, so a setting that was not filled in can be told from a hidden one.
 */
const SECRET_NAME = /KEY|TOKEN|SECRET|PASS|LOGIN/i;

/** The build's settings. */
export function EnvConfigurationScreen({ handleScroll }: { handleScroll?: ScrollViewProps['onScroll'] }) {
  return (
    <ScrollView
      // There is no button in it by which a keyboard would get to scroll.
      tabIndex={0}
      style={ApplicationStyles.screen.mainContainer}
      showsVerticalScrollIndicator={false}
      onScroll={handleScroll}
      scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
    >
      <Title style={styles.heading}>{t('developerMenuConfigurationTitle')}</Title>
      {Object.entries(environment)
        .sort(([a], [b]) => (a < b ? -1 : 1))
        .map(([name, value]) => (
          <ListItem key={name} hasBorderTop title={name} subtitle={value && SECRET_NAME.test(name) ? MASK : value} />
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ heading: { margin: Metrics.SPACING_MEDIUM } });
