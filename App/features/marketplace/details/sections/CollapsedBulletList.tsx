/*
 * Splits a list of bullets in two when it is longer than the limit: the first part is always
 * visible, the second sits in a Collapsible until the link is pressed. The link goes away with the
 * press, and the opening is reported once from an effect.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { useLatest } from '@/components/hooks';
import { Collapsible } from '@/components/layout/Collapsible';
import { BulletList } from '@/components/text/BulletList';
import { t } from '@/i18n';
import { Metrics } from '@/theme';

interface Props extends ComponentProps<typeof BulletList> {
  maxBulletsVisible?: number;
  /** The member has asked for the rest. */
  onToggleOpen?: () => void;
}

/** Shows its first bullets, and the others on request. It doesn't close again. */
export function CollapsedBulletList({ maxBulletsVisible = 3, onToggleOpen, ...list }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Kept in a ref because callers may pass a new function on each render. As a dependency of the
  // effect it would report again after every such render.
  const report = useLatest(onToggleOpen);
  // Also runs after mounting, when the list is still closed; the condition keeps that from being
  // reported.
  useEffect(() => {
    if (isOpen) report.current?.();
  }, [isOpen, report]);

  const { bullets, customStyles } = list;
  // Exactly three bullets with a limit of three need no link. Missing bullets take this way out
  // too, so the code below can count on a list.
  if (!bullets || bullets.length <= maxBulletsVisible) return <BulletList {...list} />;

  // Its length is also the number in the link: five bullets with a limit of three leave two.
  const hidden = bullets.slice(maxBulletsVisible);
  return (
    <View>
      <BulletList
        {...list}
        automationNodeName="visibleBullets"
        bullets={bullets.slice(0, maxBulletsVisible)}
        customStyles={{ ...customStyles, container: [customStyles?.container, styles.visible] }}
      />
      <Collapsible collapsed={!isOpen}>
        <BulletList
          {...list}
          automationNodeName="collapsedBullets"
          bullets={hidden}
          customStyles={{ ...customStyles, container: styles.hidden }}
        />
      </Collapsible>
      {!isOpen && (
        <View style={styles.more}>
          <Link onPress={() => setOpen(true)}>{t('plusMoreNumber', { count: hidden.length })}</Link>
        </View>
      )}
    </View>
  );
}

/**
 * Neither half keeps a bottom margin, so the gap between them comes from the second one's top
 * margin and looks like one list.
 */
const styles = StyleSheet.create({
  visible: { marginBottom: 0 },
  hidden: { marginTop: Metrics.SPACING_XS, marginBottom: 0 },
  more: { alignSelf: 'flex-start', marginTop: Metrics.SPACING_XS, marginStart: Metrics.SPACING_LARGE },
});
